/*
 * Lays out the reward popup of a live match: the match header, the main reward, then a compact row
 * of bonuses under a divider, closed by one button.
 */
import { Layout } from '#engine/ui/Layout';
import { Backdrop, Caption, Divider, Headline, Layer, Panel, PrimaryButton, RewardRow } from '#kit';
import { MatchHeader } from '../lobby/match/matchHeader';

/**
 * The panel's children carry no y of their own. The layout places them 26 apart in the order
 * written here, so moving a line in the markup moves it on the screen.
 */
export default (
  <Layer>
    <Backdrop color="#000000" />
    <Panel name="Content" hot width={960}>
      <Layout spacingY={26} paddingTop={44} paddingBottom={56} />
      <Headline textKey="popup.liveMatchReward.title" fontSize={112} width={860} />
      <MatchHeader />
      <Caption name="RewardLabel" textKey="popup.liveMatchReward.text" fontSize={44} width={860} />
      <RewardRow groups={['Energy', 'Gold']} preview={{ Energy: '+20', Gold: '+50' }} />
      <Divider name="Separator" />
      <Caption name="BonusLabel" textKey="popup.liveMatchReward.bonus" fontSize={44} width={860} />
      <RewardRow
        name="Bonus"
        compact
        spacing={50}
        groups={['XP', 'Energy', 'Distance']}
        preview={{ XP: '+5%', Energy: '+12.5%', Distance: '+10%' }}
      />
      <PrimaryButton
        name="OkButton"
        textKey="popup.liveMatchReward.button"
        width={640}
        press={{ enableAutoGray: true }}
      />
    </Panel>
  </Layer>
);
