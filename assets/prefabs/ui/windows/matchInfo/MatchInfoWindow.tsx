/*
 * Lays out the match info window with two pages, rules and rewards, that occupy the same rectangle
 * over one well. The rules page is active at the start, and the rewards page is inactive. Below
 * them sit the arrows with the page number, then the close button. The arrows share one picture
 * set, which scaleX mirrors for the right one.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import {
  BodyText,
  Halo,
  Headline,
  Image,
  OneOf,
  Pressable,
  ScrollList,
  sample,
  Text,
  Title,
  Well,
  WindowFrame,
} from '#kit';
import { CloseBigButton, matchArt } from '../../lobby/match/parts';

/**
 * Shared by the well and both pages, so they cannot drift apart. It spans y 440 to -460, which
 * leaves 22 above the page switch, whose top is at -482.
 */
const PAGE = { y: -10, width: 920, height: 900 };

/** `side` is -1 for the left arrow and 1 for the right one. */
const Arrow = ({ name, side }: { name: string; side: number }) => (
  <Pressable
    name={name}
    skin="SmallButtonQuiet"
    x={side * 190}
    width={120}
    height={96}
    press={{ enableAutoGray: true }}
  >
    <node name="Icon" y={4} width={64} height={64} scaleX={-side}>
      <OneOf of={[matchArt('Arrow'), matchArt('ArrowSpent')]} />
    </node>
  </Pressable>
);

/**
 * Positions inside a page are relative to the page's own centre. On the rewards page the
 * description ends at 241 and the list starts at 230, so a taller text would run into the list.
 */
export default (
  <WindowFrame width={980} height={1520} closable>
    <Halo x={-300} y={630} size={400} />
    <Image name="Trophy" src={AssetsNames.getPlayerSeasonTrophyIcon(1, 1)} x={-300} y={640} />
    <Title
      name="TitleLabel"
      text={sample('EUROPEAN\nLEAGUE')}
      align="left"
      x={-140}
      y={596}
      fontSize={84}
      width={520}
      height={210}
    />
    <Well {...PAGE} />
    <node name="RulesPage" {...PAGE}>
      <ScrollList width={910} height={880} spacing={14} />
    </node>
    <node name="RewardsPage" {...PAGE} active={false}>
      <Headline textKey="popup.matchInfo.rewards" y={392} fontSize={64} width={840} />
      <BodyText
        name="DescriptionLabel"
        text={sample('Every Team member gets a reward respectively to the place of his Team in the EUROPEAN LEAGUE.')}
        y={296}
        fontSize={38}
        width={840}
        height={110}
      />
      <ScrollList y={-105} width={910} height={670} padding={10} />
    </node>
    <node name="PageSwitch" y={-530} width={500} height={96}>
      <Arrow name="LeftButton" side={-1} />
      <Text name="PageLabel" text={sample('01 / 02')} fontSize={52} width={220} />
      <Arrow name="RightButton" side={1} />
    </node>
    <CloseBigButton textKey="popup.matchInfo.closeButton" y={-660} />
  </WindowFrame>
);
