/*
 * Draws the card of a match between two teams, with one header for each side and the changing
 * content in the middle. The middle holds two groups in the same place: the time with its play
 * button, shown at first, and the score with its claim button, which starts inactive. Highlight
 * and lock are inactive too. Siblings are drawn in order, so the locked group comes last to cover
 * the rest.
 */
import { Sprite } from '#engine/2d/Sprite';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { KeyData } from '#engine/animation/Track';
import { picture } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import {
  Colors,
  Column,
  FitText,
  Flag,
  Glyph,
  GoldButton,
  Image,
  iconPath,
  Panel,
  Pressable,
  Row,
  Sliced,
  Surface,
  sample,
  skinPath,
  Text,
  TextLooks,
} from '#kit';
import { CARD, CardShade, InfoButton, matchArt, Score } from './parts';
import { SIDES, Stat, TeamHeader } from './teamHeaders';

/**
 * Relative to "Content", which carries the animation. The names have to match the nodes in
 * `TimeGroup`.
 */
const CLOCK = 'LabelGroup/TimerLabel';
const LIVE = 'LabelGroup/DescriptionLabel';

/** A value for each second, without blending: a list at rest is then drawn once a second for it. */
const beats = (...values: number[]) => values.map((value, second): KeyData<number> => [second, value, 'step']);

/**
 * In each round of four seconds the timer is seen for three and the live caption for one, as their
 * opacities are opposite. The duration is given because the last keys lie at second 3 and would
 * otherwise have no time to be seen.
 */
const liveClock = new AnimationClip('MatchLive', {
  wrapMode: 'loop',
  duration: 4,
  paths: {
    [CLOCK]: { opacity: beats(255, 255, 255, 0) },
    [LIVE]: { opacity: beats(0, 0, 0, 255) },
    LiveIcon: { scale: beats(0.7, 1, 0.7, 1) },
  },
});

/**
 * Entry 0 is the big button and entry 1 the small one. The sprite starts with entry 0, so the
 * first look agrees with the list.
 */
const PLAY_LOOKS = [{ primary: picture(matchArt('PlayBig')) }, { primary: picture(matchArt('PlaySmall')) }];

/**
 * Timer and caption lie on the same spot with equal size and width, so the clip can swap them
 * without a shift. The caption starts at opacity 0, which keeps the two from overlapping before
 * the clip runs. The clock icon is the inactive alternative to the live disc at the same x.
 */
const TimeGroup = () => (
  <node name="TimeGroup" width={380} height={200} y={-24}>
    <Surface name="Back" skin="Tile" y={40} width={300} height={116} />
    <node name="Content" y={56}>
      <Animation clips={[liveClock]} />
      <Glyph name="ClockIcon" of="Clock" x={-104} size={44} color={Colors.muted} active={false} />
      <Image name="LiveIcon" src={skinPath('Disc')} x={-104} size={30} color={Colors.red} />
      <node name="LabelGroup" x={26}>
        <Text name="TimerLabel" text={sample('07:42')} fontSize={58} width={196} />
        <Text
          name="DescriptionLabel"
          textKey="scene.lobby.match.live"
          fontSize={58}
          width={196}
          color={Colors.alert}
          opacity={0}
        />
      </node>
    </node>
    <Pressable y={-40} press={{ spriteGroups: PLAY_LOOKS }}>
      <Sprite spriteFrame={PLAY_LOOKS[0].primary} sizeMode="raw" />
      <Text look={TextLooks.button} text={sample('PLAY')} y={5} fontSize={72} width={290} height={90} />
    </Pressable>
  </node>
);

/**
 * Replaces `TimeGroup` in the middle of the card, so the two should not be active together.
 */
const ScoreGroup = () => (
  <Column name="ScoreGroup" y={-22} width={380} spacing={0} active={false}>
    <node name="Score" width={380} height={116}>
      <Score text={sample('2:1')} y={4} width={360} />
    </node>
    <GoldButton name="ClaimButton" textKey="scene.lobby.matchReward.buttonCollect" width={380} height={96} />
  </Column>
);

/**
 * Half of its height of 54 is 27, so the tab's upper edge lies exactly on the card's. The node has
 * no width of its own: the layout derives it from flag and title plus 30 on either side, with the
 * title limited to 360.
 */
const Competition = () => (
  <node name="MatchInfo" y={CARD.height / 2 - 27} height={54}>
    <Sliced src={matchArt('TitleTab')} />
    <Layout type="row" spacingX={12} paddingLeft={30} paddingRight={30} />
    <node name="Flag" width={46} height={46} active={false}>
      <Flag name="Sprite" size={46} />
    </node>
    <FitText look={TextLooks.onGold} text={sample('EUROPEAN LEAGUE')} fontSize={36} maxWidth={360} />
  </node>
);

/**
 * Has the size of the card, so that the shade dims all of it behind the plate.
 */
const LockedGroup = () => (
  <node name="LockedGroup" {...CARD} active={false}>
    <CardShade />
    <Surface name="Plate" skin="Tile" y={-24} width={410} height={216}>
      <Image src={iconPath('Lock')} y={50} size={84} />
      <Text textKey="scene.lobby.match.tutorialLocked" y={-46} fontSize={40} width={350} height={100} />
    </Surface>
  </node>
);

/**
 * The team headers share one description, with `side` turned into the x position. The picture of
 * the player's own side is anchored at its left edge, 4 units inside the card.
 */
export default (
  <node {...CARD}>
    <Panel name="Background" {...CARD}>
      <Image name="OwnSide" src={matchArt('OwnSide')} anchorX={0} x={4 - CARD.width / 2} />
      <Image name="Lines" src={matchArt('PitchLines')} width={1046} height={286} opacity={16} />
    </Panel>
    <node name="Highlight" {...CARD} active={false}>
      <Sliced src={matchArt('CardRim')} />
    </node>
    {SIDES.map((side) => (
      <TeamHeader side={side} x={side * 356} logoY={44} logoSize={168}>
        <Row name="Stats" y={-110} height={36} spacing={10}>
          <Stat name="StarsLabel" glyph="Star" color={Colors.gold} text={sample('248')} />
          <Stat name="OnlineLabel" glyph="Person" color={Colors.green} text={sample('7')} />
        </Row>
      </TeamHeader>
    ))}
    <TimeGroup />
    <ScoreGroup />
    <Competition />
    <InfoButton x={480} y={100} />
    <LockedGroup />
  </node>
);
