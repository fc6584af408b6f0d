/*
 * Builds both halves of the gate shot's view: the window with the goalkeeper's name, avatar and
 * team, and the 3D scene with striker, goalkeeper and ball. The data comes from the two teams of
 * the current match, the gateShotInfo of the minigame's action and the player's golden ball skin.
 * Each half is filled before its mediator is handed over. The stadium has to be created first,
 * because the scene takes its gates from there.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { pickPortraits } from '#game/model/stadium/pickPortraits';
import { Player3DVO } from '#game/model/stadium/vo/Player3DVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import { I18n } from '#game/utils/I18n';
import { GateShotMediator } from '#game/view/mediators/minigame/gateShot/GateShotMediator';
import { GateShotWindowMediator } from '#game/view/mediators/minigame/gateShot/GateShotWindowMediator';
import { StadiumMediator } from '#game/view/mediators/stadium/StadiumMediator';
import { GateShotViewLogic } from '#game/view/vl/minigame/gateShot/GateShotViewLogic';
import { GateShotWindowViewLogic } from '#game/view/vl/minigame/gateShot/GateShotWindowViewLogic';

export class CreateGateShotViewCommand extends SimpleCommand {
  execute(): void {
    const { currentMatchMyTeam, currentMatchOpponent } = this.facade.retrieveProxy(ContestProxy);
    const teams = this.facade.retrieveProxy(TeamProxy);
    const [myTeam, opponents] = [teams.getTeam(currentMatchMyTeam), teams.getTeam(currentMatchOpponent)];
    // May be undefined: the name then becomes the placeholder, and the 3D goalkeeper gets a picked
    // portrait.
    const goalkeeper = this.facade.retrieveProxy(GameActionProxy).minigame.action?.gateShotInfo;
    // The same skin goes to the window and to the ball in the scene, so that the two agree.
    const skin = this.facade.retrieveProxy(GoldenBootProxy).createGoldenSkinMeta(GoldenSkinItem.GOLDEN_BALL);

    const window = new GateShotWindowViewLogic(BundleAssetsLoader.instantiate(AssetsNames.GATE_SHOT_UI));
    // The name falls back with ||, so an empty one is replaced by the placeholder too.
    window.setData({
      playerName: goalkeeper?.opponentName || I18n.get('game.playerPlaceholderName'),
      playerAvatar: goalkeeper?.opponentAvatar,
      playerTeamAvatar: opponents?.createAvatar() ?? TeamAvatarVO.DEFAULT_VIEW,
      goldenSkin: skin,
    });
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new GateShotWindowMediator(window));

    // Without a stadium mediator the gates are undefined, and the scene is built with that.
    const gates = this.facade.retrieveMediator(StadiumMediator)?.viewLogic.rightGates;
    const scene = new GateShotViewLogic(BundleAssetsLoader.instantiate(AssetsNames.GATE_SHOT_VIEW), gates);
    const { portrait } = this.facade.retrieveProxy(PlayerProxy);
    // A spare face for the goalkeeper, used only when the action gives no skinId. A skinId of 0
    // would still be used, because ?? replaces only null and undefined.
    const [somebody] = pickPortraits(1, opponents, [portrait]);
    scene.setData({
      striker: Player3DVO.of(myTeam, portrait),
      goalkeeper: Player3DVO.of(opponents, goalkeeper?.opponentAvatar.skinId ?? somebody),
      ball: { skin },
    });
    this.sendNotification(SceneNotifications.ADD_SCENE_MEDIATOR, new GateShotMediator(scene));
  }
}
