/*
 * Builds what the pass minigame shows: a scene with five players of the current match's own team,
 * and a UI window with the distance progress. Both view logics get the same golden ball skin. Each
 * is wrapped in its mediator and handed over by notification, the scene first and the window after
 * it.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { pickPortraits } from '#game/model/stadium/pickPortraits';
import { Player3DVO } from '#game/model/stadium/vo/Player3DVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { PassMinigameMediator } from '#game/view/mediators/minigame/pass/PassMinigameMediator';
import { PassMinigameUIWindowMediator } from '#game/view/mediators/minigame/pass/PassMinigameUIWindowMediator';
import { PassMinigameUIWindowViewLogic } from '#game/view/vl/minigame/pass/PassMinigameUIWindowViewLogic';
import { PassMinigameViewLogic } from '#game/view/vl/minigame/pass/PassMinigameViewLogic';

const PLAYER_COUNT = 5;

export class CreatePassMinigameViewCommand extends SimpleCommand {
  execute(): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    const myTeam = this.facade.retrieveProxy(TeamProxy).getTeam(contests.currentMatchMyTeam);
    // The same team object supplies the portraits here and the Player3DVO of each below, so faces
    // and kit belong together.
    const portraits = pickPortraits(PLAYER_COUNT, myTeam, [this.facade.retrieveProxy(PlayerProxy).portrait]);
    const skin = this.facade.retrieveProxy(GoldenBootProxy).createGoldenSkinMeta(GoldenSkinItem.GOLDEN_BALL);

    const scene = new PassMinigameViewLogic(BundleAssetsLoader.instantiate(AssetsNames.PASS_MINIGAME_VIEW), skin);
    // The index serves as the id, so five portraits get the ids 0 to 4. The spread comes after it,
    // so an id among the fields of Player3DVO would win over the index.
    scene.setData({ players: portraits.map((portrait, id) => ({ id, ...Player3DVO.of(myTeam, portrait) })) });
    this.sendNotification(SceneNotifications.ADD_SCENE_MEDIATOR, new PassMinigameMediator(scene));

    const node = BundleAssetsLoader.instantiate(AssetsNames.PASS_MINIGAME_UI);
    const window = new PassMinigameUIWindowViewLogic(node, contests.createDistanceProgressBarData(), skin);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new PassMinigameUIWindowMediator(window));
    // Sent last, when the new window has already been put forward for registration and can take
    // the update.
    this.sendNotification(LobbySceneNotifications.Game.UPDATE_GAME_DISTANCE);
  }
}
