import { Animation } from '#engine/animation/Animation';
import { Widget } from '#engine/ui/Widget';
import { NightBackground } from '#kit';
import LoadingScreenPlayers from '../../animations/LoadingScreenPlayers';

export const backgrounds = [
  <node name="Background_1" width={1920} height={1920}>
    <Widget centerX={240} centerY={0} />
    <NightBackground />
    <node name="PlayersAnimation">
      <Animation clips={[LoadingScreenPlayers]} />
      <node name="Players" x={-700} opacity={0} />
    </node>
  </node>,
  <NightBackground name="Background_2" active={false} />,
  <NightBackground name="Background_3" active={false} />,
];
