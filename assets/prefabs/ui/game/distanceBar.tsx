/*
 * Draws the pitch as a bar with lights for its zones and the player's portrait on top. The
 * container's anchor is at the bar's left end, so zones and player count their `x` from there:
 * zone 0 starts at 0, zone 2 at twice the zone width. Zones are empty nodes that only mark places.
 * Children come first in the tree, before the frame.
 */
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AvatarRing, Choice, Colors, Image, Portrait, Surface, Text, TextLooks } from '#kit';
import { BAR, ZONE_COUNT, ZONE_WIDTH } from '../../../textures/matchUI/distanceBar/layout';

const ZONES = Array.from({ length: ZONE_COUNT }, (_, zone) => zone);
/**
 * In the order of the zones, so a light's place in the list is its zone's number.
 */
const LIGHTS = ZONES.map((zone) => `textures/matchUI/distanceBar/Light_${zone}`);

/** The pitch as a strip of zones, on which the player's face marks how far he has come. */
export const DistanceProgressBar = ({ children, ...node }: NodeProps) => (
  <node name="DistanceProgressBar" {...BAR} {...node}>
    {children}
    <Surface name="Frame" skin="Row" width={BAR.width + 24} height={BAR.height + 24} />
    <Image name="Pitch" src="textures/matchUI/distanceBar/Pitch" {...BAR} />
    <Choice name="Light" of={LIGHTS} {...BAR} />
    <node name="PlayerContainer" anchorX={0} x={-BAR.width / 2} {...BAR}>
      {ZONES.map((zone) => (
        <node name={`Zone_${zone}`} anchorX={0} x={zone * ZONE_WIDTH} width={ZONE_WIDTH} height={BAR.height} />
      ))}
      <node name="Player" x={216}>
        <Portrait size={108} />
        <AvatarRing size={108} color={Colors.gold} />
        <node name="BallContainer">
          <Image name="Ball" src={AssetsNames.COMMON_SKIN_BALL_PROGRESS} x={54} y={-28} size={54} />
        </node>
        <Text look={TextLooks.overArt} fontSize={44} y={-62} />
      </node>
    </node>
  </node>
);
