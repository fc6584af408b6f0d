import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';

/** Tells every view which skins the player owns now; the others go back to their standard pictures. */
export class UpdateGoldenSkinsCommand extends SimpleCommand {
  execute(): void {
    const skinOf = (item: GoldenSkinItem) => this.facade.retrieveProxy(GoldenBootProxy).createGoldenSkinMeta(item);
    this.sendNotification(GoldenSkinNotificiations.GLOVE_UPDATED, skinOf(GoldenSkinItem.GLOVE));
    this.sendNotification(GoldenSkinNotificiations.CARDS_UPDATED, skinOf(GoldenSkinItem.CARDS_BACK));
    this.sendNotification(GoldenSkinNotificiations.BALL_UPDATED, skinOf(GoldenSkinItem.GOLDEN_BALL));
  }
}
