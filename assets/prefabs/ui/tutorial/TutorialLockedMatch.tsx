/*
 * Draws a locked match card in the size of the lobby's: a shaded panel with a league icon, a lock
 * over the icon's lower right, and the reason as text beside them.
 */
import { Colors, Halo, Image, iconPath, LeagueIcon, Panel, sample, Text } from '#kit';
import { CARD, CardShade } from '../lobby/match/parts';

export default (
  <Panel name="" {...CARD}>
    <CardShade opacity={110} />
    <Halo x={-370} size={320} opacity={70} />
    <LeagueIcon league={5} x={-370} size={210} />
    <Image name="Lock" src={iconPath('Lock')} x={-296} y={-70} size={92} />
    <Text
      text={sample('YOU NEED TO COMPLETE THE TRAINING TO JOIN A TEAM AND PLAY IN THE LEAGUE 5')}
      align="left"
      x={-200}
      fontSize={50}
      width={680}
      height={220}
      color={Colors.text}
    />
  </Panel>
);
