/*
 * Lays out one line of a team's member list: number, avatar and name from the left, level and the
 * caller's children from the right. The column positions are exported so that the titles above the
 * list can line up with them.
 */
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AvatarLayers, Colors, Medallion, Name, Row, Surface, sample, Text } from '#kit';
import { CaptainMarker, TraineeMarker } from './marks';

const HEIGHT = 128;

/** The middles of a member line's columns, from its left edge. */
export const MEMBER_COLUMNS = { number: 60, avatar: 176, name: 250 };

interface MemberLineProps extends NodeProps {
  width: number;
  /**
   * The most that the name itself may take. The markers follow it in the same row, 56 wide after a
   * gap of 12, and need room beyond this.
   */
  nameWidth: number;
}

/** Its children stand in a row at its right end, after the level. */
export function MemberLine({ width, nameWidth, children }: MemberLineProps) {
  // The node's origin is its middle, while the columns count from the left edge. At a width of 960
  // this is -480, which puts the avatar at -304.
  const left = -width / 2;
  return (
    <node width={width} height={HEIGHT}>
      <Surface name="Background" skin="Rounded" width={width} height={HEIGHT} opacity={25} />
      <Text name="NumberLabel" text={sample('12')} color={Colors.muted} x={left + MEMBER_COLUMNS.number} width={80} />
      <AvatarLayers src={AssetsNames.getCharacterAvatarById(3)} x={left + MEMBER_COLUMNS.avatar} size={96} />
      <Row name="NameGroup" anchorX={0} x={left + MEMBER_COLUMNS.name} spacing={12}>
        <Name text={sample('Marco Silva')} align="left" fontSize={48} maxWidth={nameWidth} />
        <CaptainMarker />
        <TraineeMarker />
      </Row>
      <Row name="Details" anchorX={1} x={width / 2 - 24} spacing={12}>
        <node name="Level" width={112}>
          <Medallion name="Medallion" text={sample('27')} size={80} />
        </node>
        {children}
      </Row>
    </node>
  );
}
