/** What the reward screens of a match and of a quick match have in common. */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Layout } from '#engine/ui/Layout';
import { Colors, Column, Fill, Panel, type RewardGroup, Text } from '#kit';
import { NAVIGATION_BAR_HEIGHT, Page } from '../screens';

export const REWARD_GROUPS: readonly RewardGroup[] = ['XP', 'Gold', 'Energy', 'GoldenBoots'];
export const CARD_WIDTH = 1020;
export const INNER_WIDTH = 940;

/** The navigation bar is away while a reward is shown, so the middle lies lower than on other pages. */
export const MIDDLE = -NAVIGATION_BAR_HEIGHT / 2;

const appear = new AnimationClip('RewardAppear', {
  paths: {
    'RewardPage/Result': {
      scale: [
        [0.12, 0],
        [0.5, 1, 'backOut'],
      ],
    },
    'RewardPage/Card': {
      opacity: [
        [0, 0],
        [0.15, 255],
      ],
      scale: [
        [0, 0.88],
        [0.3, 1, 'backOut'],
      ],
    },
  },
});

export const NotQualified = () => (
  <Text
    name="NotQualifiedLabel"
    textKey="popup.quickMatch.notQualified"
    color={Colors.alert}
    width={INNER_WIDTH}
    height={70}
  />
);

/** `result` stands over a card that is as high as its shown children. `over` lies on top of both. */
export function RewardPage({
  result,
  over,
  children,
  ...page
}: NodeProps & Record<'result' | 'over', NodeProps['children']>) {
  return (
    <Page {...page}>
      <Animation clips={[appear]} />
      <Fill name="Shade" color={Colors.backdrop} opacity={150} />
      <Column name="RewardPage" y={MIDDLE} width={CARD_WIDTH} spacing={0}>
        <node name="Result" width={CARD_WIDTH} height={400}>
          {result}
        </node>
        <Panel name="Card" width={CARD_WIDTH}>
          <Layout type="column" spacingY={20} paddingTop={40} paddingBottom={40} />
          {children}
        </Panel>
      </Column>
      {over}
    </Page>
  );
}
