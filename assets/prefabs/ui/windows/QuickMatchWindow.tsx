/*
 * Builds the quick match window: a scoreboard with the state, score and time left, two team tabs,
 * and a scrolling ranking under its column heads. The title, subtitle and captions come from the
 * same event card data as the lobby's. The list itself starts without lines here.
 */
import {
  Caption,
  Colors,
  Divider,
  FitText,
  Halo,
  Image,
  RANKING_COLUMNS,
  RANKING_LINE,
  Row,
  ScrollList,
  Surface,
  Tab,
  Text,
  TextLooks,
  WindowFrame,
} from '#kit';
import { QUICK_MATCH } from '../lobby/match/eventCards';
import { CloseBigButton, LiveTag, matchArt, Score } from '../lobby/match/parts';

/**
 * The node's name and the picture's name are separate: the node Loosing shows the picture Losing,
 * and a lookup needs the name as written here.
 */
const STATES = [
  { name: 'Winning', sign: matchArt('Winning'), color: '#22b84a' },
  { name: 'Loosing', sign: matchArt('Losing'), color: Colors.red },
  { name: 'Draw', sign: matchArt('Level'), color: Colors.blue },
];

/**
 * The three states lie on the same spot and only Draw starts active, so switching to another one
 * must also turn the current one off.
 */
const Scoreboard = () => (
  <Surface name="Scoreboard" skin="Tile" y={530} width={1000} height={170}>
    <node name="MatchState" x={-400}>
      {STATES.map(({ name, sign, color }) => (
        <node name={name} active={name === 'Draw'}>
          <Halo size={190} color={color} />
          <Image src={sign} />
        </node>
      ))}
    </node>
    <Score name="ScoreLabel" text="-" y={4} fontSize={136} width={380} />
    <node name="Timer" x={360} width={240} height={150}>
      <Row name="Caption" y={40} height={44} spacing={6}>
        <LiveTag textKey={QUICK_MATCH.live} scale={0.85} />
        <FitText look={TextLooks.caption} textKey={QUICK_MATCH.captions.EndsIn} fontSize={32} maxWidth={130} />
      </Row>
      <Text name="TimerValue" text="-:-" y={-26} fontSize={68} width={230} />
    </node>
  </Surface>
);

/**
 * The tabs reach from -500 to 500 with a gap of 16 between them, as wide as the scoreboard. The
 * heads for rank and name take their x from the shared ranking columns, to stay above the list's
 * figures; the one for goals has its own x of 398. The list spans 242 down to -626, just under the
 * divider at 244.
 */
export default (
  <WindowFrame width={1040} height={1640} title={{ textKey: QUICK_MATCH.title }} closable>
    <Text name="SubTitle" textKey={QUICK_MATCH.subTitle} y={660} fontSize={40} width={800} color={Colors.green} />
    <Scoreboard />
    <Tab name="MyTeamTab" textKey="popup.quickMatch.yourTeam" selected x={-254} y={370} width={492} />
    <Tab name="EnemyTeamTab" textKey="popup.quickMatch.yourOpponent" x={254} y={370} width={492} />
    <node name="Columns" y={276}>
      <Caption
        name="Position"
        textKey="popup.quickMatch.tablePosition"
        x={RANKING_COLUMNS.rank}
        fontSize={32}
        width={100}
      />
      <Caption
        name="Player"
        textKey="popup.quickMatch.tablePlayer"
        align="left"
        x={RANKING_COLUMNS.name}
        fontSize={32}
        width={400}
      />
      <Caption name="Goal" textKey="popup.quickMatch.tableGoal" x={398} fontSize={32} width={140} />
    </node>
    <Divider y={244} width={1000} />
    <ScrollList y={-192} width={RANKING_LINE.width} height={868} spacing={RANKING_LINE.spacing} padding={12} />
    <CloseBigButton textKey="popup.quickMatch.closeButton" y={-718} />
  </WindowFrame>
);
