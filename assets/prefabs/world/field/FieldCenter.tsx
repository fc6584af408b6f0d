/*
 * The middle strip of the pitch: place 0 leaves its grass unshifted.
 */
import { FieldTile } from './fieldTile';

export default <FieldTile name="FieldCenter" place={0} />;
