/*
 * Builds the complete data of the golden boot screen and sends it in one SET_DATA notification.
 * The progress is worked out first, because the steps and their reward buttons are all measured
 * against it. The pass, the header and the buttons draw on GoldenBootProxy, while the balance
 * comes from ScoreProxy and the listed price from PaymentsProxy. No model is written here, so the
 * command can be run again after a change to redraw the screen.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import type { GoldenBootPassVO } from '#game/model/goldenBoot/vo/GoldenBootPassVO';
import type { GoldenBootRewardButtonVO } from '#game/model/goldenBoot/vo/GoldenBootRewardButtonVO';
import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';
import type { GoldenBootRewardVO } from '#game/model/goldenBoot/vo/GoldenBootRewardVO';
import type { GoldenBootStepViewVO } from '#game/model/goldenBoot/vo/GoldenBootStepViewVO';
import type { GoldenBootStepVO } from '#game/model/goldenBoot/vo/GoldenBootStepVO';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { PaymentsProxy } from '#game/model/store/PaymentsProxy';
import { purchasablePass } from './purchasablePass';

/**
 * Stands in front of the configured steps so that the track has a stretch from zero to the first
 * milestone. It has no rewards, so it gets no buttons.
 */
const START: GoldenBootStepVO = { milestone: 0, freeReward: null, premiumReward: null };

export class UpdateGoldenBootScreenCommand extends SimpleCommand {
  private readonly goldenBoot = this.facade.retrieveProxy(GoldenBootProxy);

  execute(): void {
    // A balance of 50 with an increment of 20 gives a progress of 30; an increment of 60 gives 0,
    // not a negative number.
    const balance = this.facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.GOLDEN_BOOT);
    // The increment outlives a season and an account; the balance does not.
    const currentProgress = Math.max(balance - this.goldenBoot.bootsIncrement, 0);
    this.sendNotification(LobbySceneNotifications.GoldenBoot.SET_DATA, {
      currentProgress,
      header: this.goldenBoot.createHeaderViewVO(),
      pass: this.createPass(),
      steps: this.createSteps(currentProgress),
    });
  }

  private createPass(): GoldenBootPassVO {
    return {
      isActive: this.goldenBoot.passActive,
      price: this.createPrice(),
      paymentsAvailable: purchasablePass() !== undefined,
      refillBonus: this.goldenBoot.refillBonus ?? 0,
    };
  }

  private createPrice(): string {
    const pass = this.goldenBoot.getGoldenPassConfig();
    if (!pass) return '';
    const listed = this.facade.retrieveProxy(PaymentsProxy).findProduct(pass.productId);
    // The store's own price wins. If it is missing or empty, the configured dollar price is used,
    // so 4.99 becomes "$4.99"; without that, or when it is 0, the text stays empty.
    return listed?.priceValue || (pass.price.usd ? `$${pass.price.usd}` : '');
  }

  private createSteps(progress: number): GoldenBootStepViewVO[] {
    const { steps } = this.goldenBoot;
    if (steps.length === 0) return [];
    // START shifts the list by one, so the same index in steps is the next step. Milestones 10 and
    // 30 give the pairs 0 to 10, 10 to 30, and 30 with no next milestone.
    return [START, ...steps].map(({ milestone, freeReward, premiumReward }, index) => ({
      milestone,
      nextMilestone: steps.at(index)?.milestone,
      currentValue: progress,
      freeReward: this.createButton(freeReward, { milestone, isPremium: false }, progress),
      premiumReward: this.createButton(premiumReward, { milestone, isPremium: true }, progress),
    }));
  }

  private createButton(
    reward: GoldenBootRewardVO | null,
    identifier: GoldenBootRewardIdentifierVO,
    progress: number,
  ): GoldenBootRewardButtonVO | undefined {
    if (!reward) return undefined;
    const { type, claimed, goodsReward, count, skin } = reward;
    // A reward opens when its milestone is reached exactly: progress 10 unlocks milestone 10. The
    // lock ignores the pass, which travels separately in isPremiumUnlocked. A goods value of 0 or
    // none falls back to count.
    return {
      identifier,
      claimed,
      isPremiumUnlocked: this.goldenBoot.passActive,
      locked: progress < identifier.milestone,
      meta: this.goldenBoot.createSkinMetaData(),
      reward: { type, goods: goodsReward?.type, value: goodsReward?.value || count, skin },
    };
  }
}
