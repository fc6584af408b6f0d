/*
 * Gathers what the player screen shows in its general part and what its edit page starts from, and
 * sends both in one SET_GENERAL_INFO_DATA. The data comes from many proxies and is read afresh on
 * each run, so a change in one of them shows only after UPDATE_GENERAL_INFO is sent again.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { ItemInfo } from '#game/model/goldenBoot/ItemInfo';
import type { LobbyPlayerInfoVO } from '#game/model/lobby/vo/LobbyPlayerInfoVO';
import type { LobbyPlayerLevelBonusVO } from '#game/model/lobby/vo/LobbyPlayerLevelBonusVO';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { Player3DVO } from '#game/model/stadium/vo/Player3DVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { UserProxy } from '#game/model/user/UserProxy';

export class LobbyPlayerScreenGeneralInfoUpdateCommand extends SimpleCommand {
  /**
   * Both proxies are looked up while the command is constructed, so the facade must be available
   * by then.
   */
  private readonly user = this.facade.retrieveProxy(UserProxy);
  private readonly player = this.facade.retrieveProxy(PlayerProxy);

  execute(): void {
    // A face that hasn't been chosen is sent as null, not undefined.
    this.sendNotification(LobbySceneNotifications.PlayerScreen.SET_GENERAL_INFO_DATA, {
      infoData: this.createInfo(),
      editData: {
        defaultName: this.user.getNickname(),
        availableFaceTypes: this.player.availableViewTypes,
        selectedFaceId: this.player.currentViewType ?? null,
      },
    });
  }

  /**
   * The player may have no team. The team's name, emblem and league are then undefined, while the
   * avatar and colours are still asked for, so Player3DVO.of must accept a missing team.
   */
  private createInfo(): LobbyPlayerInfoVO {
    const teams = this.facade.retrieveProxy(TeamProxy);
    const team = teams.getMyTeam();
    return {
      avatar: teams.createMyAvatar(),
      nickname: this.user.getNickname(),
      level: this.player.level,
      goals: this.facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.GOALS),
      region: this.facade.retrieveProxy(GeolocationProxy).region,
      teamColors: Player3DVO.of(team, this.player.portrait),
      features: this.facade.retrieveProxy(FeatureProxy).createView(),
      levelBonus: this.createLevelBonus(),
      teamName: team?.name,
      teamAvatar: team?.createAvatar(),
      league: team?.league,
    };
  }

  /**
   * Adds to each bonus the golden skin data of the item that its goods type converts to. The
   * spread makes new objects, so the entries in PlayerProxy stay unchanged.
   */
  private createLevelBonus(): LobbyPlayerLevelBonusVO[] {
    const goldenBoot = this.facade.retrieveProxy(GoldenBootProxy);
    return this.player.levelBonus.map((bonus) => ({
      ...bonus,
      goldenSkin: goldenBoot.createGoldenSkinMeta(ItemInfo.convertGoodsToItem(bonus.type)),
    }));
  }
}
