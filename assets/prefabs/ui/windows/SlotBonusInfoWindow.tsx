/*
 * Explains how slot bonuses are worked out, with one tile each for goal points, distance and
 * experience. A formula is a list of cells, either signs or terms with a sample number. Each tile
 * walks the same list twice, once for the heads and once for the numbers beneath, so the two rows
 * match cell by cell. The heads set the columns and the number row is given a reference to them.
 */
import type { TextKey } from '#assets/i18n/tables';
import { nodeAt } from '#engine/prefab/refs';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ColumnFollowerComponent } from '#game/view/component/ColumnFollowerComponent';
import {
  BodyText,
  Caption,
  Colors,
  Column,
  Divider,
  FitText,
  goodsPath,
  Image,
  Row,
  SecondaryButton,
  Surface,
  sample,
  Text,
  TextLooks,
  WindowFrame,
} from '#kit';

const WIDTH = 964;

/** `width` is that of the head, and so of the column; `maxWidth` that of the number under it. */
const TERMS = {
  Reward: { textKey: 'window.slotBonusInfo.reward', width: 140, maxWidth: 140 },
  Initial: { textKey: 'window.slotBonusInfo.initial', width: 100, maxWidth: 100 },
  LiveMatch: { textKey: 'window.slotBonusInfo.liveMatch', width: 116, maxWidth: 130 },
  Level: { textKey: 'window.slotBonusInfo.levelBonus', width: 116, maxWidth: 130 },
  MultiplierBonus: { textKey: 'window.slotBonusInfo.multiplierBonus', width: 136, maxWidth: 130 },
  Multiplier: { textKey: 'window.slotBonusInfo.multiplier', width: 136, maxWidth: 180 },
} as const;

/** A sign, or a term with a sample of its number. */
type Cell = string | readonly [term: keyof typeof TERMS, sample: string];

/** The sign before the level's column is hidden together with it. */
function Sign({ text, before }: { text: string; before?: Cell }) {
  // A sign followed by another sign yields its first character here, and a last sign yields
  // undefined, so both fall through to Signs. In the bonuses the first plus stands before Level
  // and becomes LevelSigns, the second does not.
  const name = before?.[0] === 'Level' ? 'LevelSigns' : 'Signs';
  return <Caption name={name} text={text} fontSize={42} />;
}

const Heads = ({ formula }: { formula: Cell[] }) => (
  <Row name="FormulaLayout" y={-8} height={76} spacing={0}>
    {formula.map((cell, index) => {
      // The next cell decides the sign's name; past the end of the list it is undefined.
      if (typeof cell === 'string') return <Sign text={cell} before={formula[index + 1]} />;
      const { textKey, width } = TERMS[cell[0]];
      return <Caption name={cell[0]} textKey={textKey} fontSize={28} lineHeight={30} width={width} height={76} />;
    })}
  </Row>
);

/**
 * The reference is relative to this node, so the heads must stay a sibling named FormulaLayout.
 * Signs are repeated here too, which gives both rows the same sequence of cells.
 */
const Numbers = ({ formula }: { formula: Cell[] }) => (
  <node name="PlayerLayout" y={-88}>
    <ColumnFollowerComponent heads={nodeAt('../FormulaLayout')} />
    {formula.map((cell, index) => {
      if (typeof cell === 'string') return <Sign text={cell} before={formula[index + 1]} />;
      const [term, figure] = cell;
      // The result stands out in large gold type; the terms that lead to it stay small.
      const look = term === 'Reward' ? { look: TextLooks.button, color: Colors.gold, fontSize: 58 } : { fontSize: 40 };
      return <FitText name={term} text={sample(figure)} {...look} maxWidth={TERMS[term].maxWidth} />;
    })}
  </node>
);

/**
 * Passes one formula to both rows, which keeps their columns equal.
 */
const Line = (props: { name: string; goods: GoodsType; title: TextKey; formula: Cell[] }) => (
  <Surface name={props.name} skin="Tile" width={WIDTH} height={280}>
    <Image src={goodsPath(props.goods)} x={-420} y={88} size={76} />
    <Text
      name="Title"
      look={TextLooks.button}
      textKey={props.title}
      fontSize={50}
      align="left"
      x={-368}
      y={88}
      width={800}
    />
    <Divider name="Separator" y={40} width={WIDTH - 40} />
    <Heads formula={props.formula} />
    <Numbers formula={props.formula} />
  </Surface>
);

/**
 * These pieces begin with their own sign, so they can be chained after the initial value in any
 * tile.
 */
const LIVE_MATCH: Cell[] = ['+', ['LiveMatch', '10%']];
const BONUSES: Cell[] = ['+', ['Level', '12.5%'], '+', ['MultiplierBonus', '7.5%']];
/**
 * Closes the round bracket that the formula has to open before the initial value, so a tile
 * without the multiplier, such as Distance, opens none.
 */
const MULTIPLIER: Cell[] = [')* ', ['Multiplier', '5']];

/**
 * The samples add up and should be changed together. Distance is 10 plus 10%, 12.5% and 7.5%,
 * which is 13; experience is 100 plus the same 30%, times 5, which is 650; goal points are 1 plus
 * 20%, times 5, which is 6. The column hangs from its top at y 550 and takes 3 * 280 + 170 and
 * three gaps of 20, so it ends at -520, above the button.
 */
export default (
  <WindowFrame title={{ textKey: 'window.slotBonusInfo.title' }} closable width={1020} height={1460}>
    <Column name="Content" y={550} anchorY={1} width={WIDTH} spacing={20}>
      <Line
        name="GoalPoints"
        goods={GoodsType.GOAL_POINTS}
        title="window.slotBonusInfo.goalPoints"
        formula={[['Reward', '6'], '=⌊(', ['Initial', '1'], ...BONUSES, ...MULTIPLIER, '⌋']}
      />
      <Line
        name="Distance"
        goods={GoodsType.DISTANCE}
        title="window.slotBonusInfo.distance"
        formula={[['Reward', '13'], '=', ['Initial', '10'], ...LIVE_MATCH, ...BONUSES]}
      />
      <Line
        name="Experience"
        goods={GoodsType.EXPERIENCE}
        title="window.slotBonusInfo.experience"
        formula={[['Reward', '650'], '=[(', ['Initial', '100'], ...LIVE_MATCH, ...BONUSES, ...MULTIPLIER, ']']}
      />
      <BodyText
        name="Help"
        textKey="window.slotBonusInfo.help"
        fontSize={36}
        align="left"
        anchorX={0.5}
        width={WIDTH - 60}
        height={170}
      />
    </Column>
    <SecondaryButton name="CloseButtonBig" textKey="window.slotBonusInfo.closeButton" y={-620} width={560} />
  </WindowFrame>
);
