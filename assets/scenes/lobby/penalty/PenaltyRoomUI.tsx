/*
 * Builds the penalty room as three pages: the search for an opponent, the result, and the ranking.
 * The first two share the face-to-face layout of `Versus`, which takes extras for either player,
 * such as the searching pulse or the round signs. The last two end in `NextGame`, which hands its
 * children to both the multiplier and the play button. The result's clip reaches into that shared
 * layout by node path, so the names used there must stay in step with it.
 */
import type { TextKey } from '#assets/i18n/TextTable';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip, type NodeTracks } from '#engine/animation/AnimationClip';
import type { Children, NodeProps } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import { GoodsType } from '#game/constants/score/GoodsType';
import {
  AvatarLayers,
  AvatarRing,
  Colors,
  FitText,
  Glyph,
  type GlyphName,
  GoodsIcon,
  goodsPath,
  Halo,
  Headline,
  Image,
  type ImageProps,
  iconPath,
  Layer,
  LightBurst,
  Name,
  Panel,
  Pressable,
  RankingList,
  RewardRow,
  Row,
  SecondaryButton,
  Surface,
  skinPath,
  Text,
  TextLooks,
  Title,
} from '#kit';
import { PENALTY_ROOM } from '../../../prefabs/ui/lobby/match/eventCards';
import { PenaltyMultiplier } from '../../../prefabs/ui/lobby/match/penaltyMultiplier';
import { Timers } from '../../../prefabs/ui/lobby/match/timers';
import { Banner, Shade } from '../match/rankingParts';
import { CARD_WIDTH, INNER_WIDTH } from '../matchReward/rewardParts';
import { Page } from '../screens';

/**
 * Height of the two players on the result page. The winner's crown reaches 225 + 160 + 60 = 445,
 * just under the panel's upper edge at 460.
 */
const PLAYERS_Y = 225;
/** More than a shoot-out has. */
const ROUNDS = Array.from({ length: 10 }, (_, index) => `Round_${index}`);

/** One after the other. */
const roundsAppear = ROUNDS.map((name, index): [string, NodeTracks] => {
  // Round 0 starts at 0.4, when the title and rewards have settled, and round 9 at 1.48, ending at
  // 1.73. Each takes 0.25 but the next follows after 0.12, so neighbours overlap.
  const start = 0.4 + index * 0.12;
  // A path and its tracks, as `Object.fromEntries` needs them. The path follows the nodes built by
  // `Versus`, `Player` and `rounds`; a change of nesting there has to be made here too.
  return [
    `PvpContent/MyPlayer/Rounds/${name}`,
    {
      scale: [
        [start, 0],
        [start + 0.25, 1, 'backOut'],
      ],
    },
  ];
});

/**
 * One clip serves both outcomes: the winning title pops up, the losing one merely fades in. Both
 * titles stand at y 610, so they would overlap if both were active.
 */
const resultAppear = new AnimationClip('ResultAppear', {
  paths: {
    ...Object.fromEntries(roundsAppear),
    Won: {
      scale: [
        [0, 0],
        [0.4, 1, 'backOut'],
      ],
    },
    Lost: {
      opacity: [
        [0, 0],
        [0.4, 255],
      ],
    },
    RewardsContainer: {
      scale: [
        [0.1, 0],
        [0.4, 1, 'backOut'],
      ],
    },
  },
});

/**
 * The ring grows from 250 to about 362 and is fully transparent by then, so the jump back to its
 * first size at each loop can't be seen.
 */
const searching = new AnimationClip('Searching', {
  wrapMode: 'loop',
  self: {
    scale: [
      [0, 1],
      [1.2, 1.45, 'quadOut'],
    ],
    opacity: [
      [0, 255],
      [1.2, 0],
    ],
  },
});

/** The local player stands on the left, side -1. */
const Player = ({ side, children }: { side: -1 | 1; children?: Children }) => (
  <node name={side < 0 ? 'MyPlayer' : 'Opponent'} x={side * 290}>
    {children}
    <AvatarLayers size={250} ringColor={side < 0 ? Colors.blue : Colors.red} />
    <node name="NameContent" y={-180}>
      <Name name="Label" look={TextLooks.title} text={side < 0 ? '' : '?'} fontSize={56} width={370} />
    </node>
  </node>
);

/**
 * The extras come before the avatar in `Player`, so halo, crown and pulse are drawn behind it.
 */
const Versus = ({ mine, theirs, ...node }: NodeProps & { mine?: Children; theirs?: Children }) => (
  <node name="PvpContent" {...node}>
    <Player side={-1}>{mine}</Player>
    <Headline text="VS" fontSize={110} />
    <Player side={1}>{theirs}</Player>
  </node>
);

/**
 * Goes to both players and is off for both until the winner's is switched on. Its name is the same
 * on either side, so reach it through `MyPlayer` or `Opponent`.
 */
const winnerBadge = (
  <node name="WinnerBadge" active={false}>
    <Halo size={440} />
    <Image src={iconPath('Crown')} y={160} size={120} />
  </node>
);

/**
 * The disc's size matches the 48 width of a round, and ten rounds with gaps of 6 take up 534. The
 * spread comes after the defaults, so a caller can replace them.
 */
const Sign = ({ of, ...disc }: ImageProps & { of: GlyphName }) => (
  <Image src={skinPath('Disc')} size={48} {...disc}>
    <Glyph of={of} y={-1} size={34} />
  </Image>
);

/** How the shoot-out went for the local player: the view shows as many as there were, each with one of its signs. */
const rounds = (
  <Row name="Rounds" y={-250} height={48} spacing={6}>
    {ROUNDS.map((name) => (
      <node name={name} width={48}>
        <Sign name="Won" of="Tick" color="#22b84a" />
        <Sign name="Lost" of="Close" color={Colors.red} />
      </node>
    ))}
  </Row>
);

/** What both the result and the ranking end with: the stake and the next game. */
const NextGame = ({ y, textKey, children }: { y: number; textKey: TextKey; children?: Children }) => [
  <PenaltyMultiplier x={-395} y={y}>
    {children}
  </PenaltyMultiplier>,
  <Pressable name="PlayAgainButton" skin="ButtonPrimary" x={90} y={y} width={760} height={118}>
    {children}
    <Row name="Container" y={5} height={90} spacing={10}>
      <FitText look={TextLooks.button} textKey={textKey} fontSize={64} maxWidth={520} />
      <GoodsIcon goods={GoodsType.STAMINA} size={64} />
      <FitText name="Energy" look={TextLooks.button} text="" fontSize={60} maxWidth={100} />
    </Row>
  </Pressable>,
];

/**
 * The pulse is as large as the opponent's avatar and lies behind it, so it shows only once it
 * grows past the edge. The opponent's name is a question mark for now, and the timer's label
 * starts empty.
 */
const QueueContent = () => (
  <Page name="QueueContent">
    <Halo y={560} size={480} color={Colors.white} opacity={60} />
    <Image src={PENALTY_ROOM.art} y={560} size={224} />
    <Headline textKey={PENALTY_ROOM.title} y={370} fontSize={110} width={INNER_WIDTH} />
    <Panel y={-130} width={CARD_WIDTH} height={800} />
    <Versus
      y={50}
      theirs={
        <AvatarRing name="Pulse" size={250} color={Colors.red}>
          <Animation clips={[searching]} defaultClip={searching} playOnLoad />
        </AvatarRing>
      }
    />
    <Text
      textKey="scene.lobby.penaltyRoom.lookingForOpponent"
      y={-270}
      fontSize={54}
      width={INNER_WIDTH}
      color={Colors.green}
    />
    <Surface name="Timer" skin="Pill" y={-400} width={340} height={110}>
      <node name="TimerContainerStartsIn">
        <Text name="TimerLabel" look={TextLooks.title} text="" fontSize={76} width={300} />
      </node>
    </Surface>
  </Page>
);

/**
 * The clip sits on the page itself, so its paths start from the page's direct children; `Won`,
 * `Lost`, `RewardsContainer` and `PvpContent` must stay at this level. `NextGame` gets no children
 * here and keeps its fixed y.
 */
const RewardContent = () => (
  <Page name="RewardContent">
    <Animation clips={[resultAppear]} />
    <node name="Won" y={610}>
      <LightBurst size={900} />
      <Headline textKey="scene.lobby.penaltyRoom.titleWon" fontSize={160} width={INNER_WIDTH} />
    </node>
    <Title name="Lost" textKey="scene.lobby.penaltyRoom.titleLose" y={610} fontSize={140} width={INNER_WIDTH} />
    <Panel y={-125} width={CARD_WIDTH} height={1170} />
    <Versus y={PLAYERS_Y} mine={[winnerBadge, rounds]} theirs={winnerBadge} />
    <RewardRow name="RewardsContainer" groups={['PenaltyPoints', 'XP', 'Energy', 'Gold']} y={-200} />
    <Timers captions={PENALTY_ROOM.captions} phase="EndsIn" x={-270} y={-420} width={400} />
    <SecondaryButton
      name="LeaderboardButton"
      icon={goodsPath(GoodsType.PENALTY_POINT)}
      text=""
      x={215}
      y={-420}
      width={510}
    />
    <NextGame y={-590} textKey="scene.lobby.penaltyRoom.buttonPlayAgain" />
  </Page>
);

/**
 * Here `NextGame` gets a widget that holds both the multiplier and the button 44 above the bottom,
 * whatever the screen's height, so its y of 0 isn't the final place. The button's top is then at
 * 44 + 118 = 162, and the list, which ends 180 above the bottom, clears it by 18. Keep these
 * numbers in step.
 */
const LeaderboardContent = () => (
  <Page name="LeaderboardContent">
    <Shade />
    <Banner name="Header" height={150}>
      <Image src={PENALTY_ROOM.art} x={-420} size={124} />
      <Title textKey={PENALTY_ROOM.title} align="left" x={-336} width={460} />
    </Banner>
    <Timers captions={PENALTY_ROOM.captions} phase="EndsIn" x={316} active={false}>
      <Widget top={48} />
    </Timers>
    <Layer name="Leaderboard">
      <RankingList top={180} bottom={180} />
    </Layer>
    <NextGame y={0} textKey="scene.lobby.penaltyMatch.buttonPlay">
      <Widget bottom={44} />
    </NextGame>
  </Page>
);

/**
 * All three pages are built together as siblings, and a later one lies over those before it, so
 * pages above the wanted one have to be hidden.
 */
export const PenaltyRoomUI = () => (
  <Page name="PenaltyRoomUI">
    <QueueContent />
    <RewardContent />
    <LeaderboardContent />
  </Page>
);
