/*
 * The end strip, two tiles toward -z, with a goal on its outer edge.
 */
import { Goal } from '../../../models/goal';
import { FieldTile, TILE_LENGTH } from './fieldTile';

export default (
  <FieldTile name="FieldGateLeft" place={-2}>
    <Goal z={-TILE_LENGTH / 2} />
  </FieldTile>
);
