/*
 * The strip one tile from the middle toward +z, plain turf only.
 */
import { FieldTile } from './fieldTile';

export default <FieldTile name="FieldFlat" place={1} />;
