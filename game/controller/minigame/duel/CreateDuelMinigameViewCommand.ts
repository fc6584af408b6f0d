/*
 * Builds both halves of the duel minigame from the duel held in GameProxy: a 3D scene with three
 * footballers and a ball, and a window with the cards of both sides. Each half is instantiated
 * from its own asset, wrapped in view logic and given a mediator. The scene comes first and the
 * window after it.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import type { DuelMinigameInfoVO } from '#game/model/minigame/duel/vo/DuelMinigameInfoVO';
import type { DuelMinigameVO } from '#game/model/minigame/duel/vo/DuelMinigameVO';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import { pickPortraits } from '#game/model/stadium/pickPortraits';
import { Player3DVO } from '#game/model/stadium/vo/Player3DVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { DuelMinigameMediator } from '#game/view/mediators/minigame/duel/DuelMinigameMediator';
import { DuelMinigameUIMediator } from '#game/view/mediators/minigame/duel/DuelMinigameUIMediator';
import { DuelMinigameUIViewLogic } from '#game/view/vl/minigame/duel/DuelMinigameUIViewLogic';
import { DuelMinigameViewLogic } from '#game/view/vl/minigame/duel/DuelMinigameViewLogic';

export class CreateDuelMinigameViewCommand extends SimpleCommand {
  private readonly teams = this.facade.retrieveProxy(TeamProxy);

  execute(): void {
    const duel = this.facade.retrieveProxy(GameProxy).duelMinigame;
    // Without a duel neither half is created.
    if (!duel) return;
    this.createScene(duel.opponent);
    this.createWindow(duel);
  }

  private createScene({ opponentAvatar }: DuelMinigameInfoVO): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    const node = BundleAssetsLoader.instantiate(AssetsNames.DUEL_MINIGAME);
    this.facade.retrieveProxy(CurrentSceneProxy).getCurrentSceneNode()?.addChild(node);
    // Either team may be undefined, and the code below passes it on in that state.
    const [myTeam, opponents] = [this.teams.getMyTeam(), this.teams.getTeam(contests.currentMatchOpponent)];
    const { portrait } = this.facade.retrieveProxy(PlayerProxy);
    // Drawn in any case, but used just when the opponent's avatar brings no skin of its own.
    const [somebody] = pickPortraits(1, opponents, [portrait]);
    // The fallback applies to null and undefined, so a skin id of 0 or an empty string would be
    // kept.
    const defender = opponentAvatar.skinId ?? somebody;
    // Has to follow the choice of the defender, whose portrait goes into this call's list next to
    // the player's.
    const [assistant] = pickPortraits(1, myTeam, [portrait, defender]);
    const view = new DuelMinigameViewLogic(node);
    view.setData({
      player: Player3DVO.of(myTeam, portrait),
      assistant: Player3DVO.of(myTeam, assistant),
      defender: Player3DVO.of(opponents, defender),
      ballSkin: { skin: this.facade.retrieveProxy(GoldenBootProxy).createGoldenSkinMeta(GoldenSkinItem.GOLDEN_BALL) },
    });
    // The scene's mediator is registered directly, after the view has its data; the window's is
    // handed over by notification instead.
    this.facade.registerMediator(new DuelMinigameMediator(view));
  }

  private createWindow({ myCards, enemyCards, opponent }: DuelMinigameVO): void {
    // If the player is not found in the team, an empty object stands in for their details, so the
    // window still opens. The enemy's details come from the duel itself and need no team.
    const view = new DuelMinigameUIViewLogic(BundleAssetsLoader.instantiate(AssetsNames.DUEL_MINIGAME_UI), {
      myCards,
      opponentCards: enemyCards,
      me: this.teams.getMyTeam()?.getPlayer(this.facade.retrieveProxy(UserProxy).getUserId()) ?? {},
      enemy: { avatar: opponent.opponentAvatar, name: opponent.opponentName, level: opponent.opponentLevel },
    });
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new DuelMinigameUIMediator(view));
  }
}
