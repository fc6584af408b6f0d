/*
 * Puts long and wide content on one hidden page: a ranking of 500 rows, a sideways strip with an
 * entry for each kind of goods, and a rich text that mixes tags, a picture and several alphabets.
 * The rows and entries are built up front from index and enum value, so their texts follow from
 * position alone.
 */
import { Mask } from '#engine/2d/Mask';
import { SpriteAtlas } from '#engine/assets/SpriteAtlas';
import { asset, nodeAt } from '#engine/prefab/refs';
import { RichText } from '#engine/text/RichText';
import { ScrollView } from '#engine/ui/ScrollView';
import { GoodsType } from '#game/constants/score/GoodsType';
import { Colors, Image, iconPath, ListRow, Panel, RewardEntry, Row, ScrollList, Text, Title, Well } from '#kit';

const NAMES = ['MILA', 'KAI', 'BEN', 'LEO', 'ZOFIA', 'ΕΛΕΝΗ', 'MATTEO'];
const MEDALS = ['Medal_1', 'Medal_2', 'Medal_3'] as const;
/**
 * Counted from zero, so this is fourth place, the first row without a medal.
 */
const OWN_ROW = 3;

/**
 * Index 2 gives the third medal, BEN and 4980; index 3 gives "4", YOU and 4970 in a highlighted
 * row. The last, 499, still has 10 points, so 500 rows is the most that keeps the score above
 * zero.
 */
const rankRow = (index: number) => (
  <ListRow hot={index === OWN_ROW} width={916}>
    {index < MEDALS.length ? (
      <Image src={iconPath(MEDALS[index])} x={-384} size={92} />
    ) : (
      <Text x={-384} fontSize={54} color={Colors.muted} text={String(index + 1)} />
    )}
    <Text x={-300} align="left" fontSize={52} text={index === OWN_ROW ? 'YOU' : NAMES[index % NAMES.length]} />
    <RewardEntry compact x={340} goods={GoodsType.GOAL_POINTS} text={String(5000 - index * 10)} />
  </ListRow>
);

/**
 * A numeric enum's object also maps its values back to names, so the strings have to be dropped.
 */
const ALL_GOODS = Object.values(GoodsType).filter((value) => typeof value === 'number');

/**
 * The goods row is anchored at its left end and placed at -480, the left edge of the 960-wide
 * mask, so the strip begins with its first entry in view.
 */
export const listsPage = (
  <node name="Lists" active={false}>
    <Panel name="Ranking" y={182} height={1000}>
      <Title x={-470} y={424} align="left" text="500 ROWS" />
      <Well y={-60} width={960} height={820} />
      <ScrollList y={-60} width={960} height={808}>
        {Array.from({ length: 500 }, (_, index) => rankRow(index))}
      </ScrollList>
    </Panel>
    <Panel name="Goods" y={-500} height={280}>
      <ScrollView content={nodeAt('Mask/Layout')} horizontal vertical={false} />
      <node name="Mask" width={960} height={220}>
        <Mask />
        <Row x={-480} anchorX={0} height={220} spacing={40}>
          {ALL_GOODS.map((goods) => (
            <RewardEntry goods={goods} text={`+${goods * 5}`} />
          ))}
        </Row>
      </node>
    </Panel>
    <Panel y={-802} height={240}>
      <node name="RichText" color={Colors.text}>
        <RichText
          fontSize={46}
          maxWidth={920}
          imageAtlas={asset('textures/goods/AutoAtlas', SpriteAtlas)}
          string={`Score a <b>goal</b> to win <img src='Goods_2' /> <color=${Colors.gold}><size=60>250</size></color> and <u>climb the table</u>. Καλή επιτυχία! Życzę szczęścia!`}
        />
      </node>
    </Panel>
  </node>
);
