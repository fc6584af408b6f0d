/*
 * Builds the skins once, on loading, as this module's default export.
 */
import { playerSkins } from '../playerSkins';

export default playerSkins();
