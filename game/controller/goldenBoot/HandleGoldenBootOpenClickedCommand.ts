/*
 * Opens the Golden Boot page behind a loading overlay, with the reward tab in front. The pass
 * pictures are loaded before the page is shown, whereas the ranking is merely requested and
 * arrives later. A flag in GoldenBootProxy tells the leaderboard tab whether that request is still
 * out.
 */
import { GoldenBootTabType } from '#game/constants/goldenBoot/GoldenBootTabType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { RequestType } from '#game/constants/network/RequestType';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { showPage } from '#game/controller/lobby/match/pageSteps';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { call, hideLoadingOverlay, runScenario, send, showLoadingOverlay } from '#game/model/actions/steps';
import { LoadRemoteAssetAction } from '#game/model/assets/LoadRemoteAssetAction';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { GoldenSkinUtils } from '#game/model/goldenBoot/GoldenSkinUtils';
import { sendRequest } from '#game/model/network/requests';

const { GoldenBoot } = LobbySceneNotifications;

export class HandleGoldenBootOpenClickedCommand extends UserInputCommand {
  private readonly goldenBoot = this.facade.retrieveProxy(GoldenBootProxy);

  protected handledExecute(): void {
    // The check for new boots comes last, after the overlay is hidden, so that the animation it
    // may start is not covered.
    runScenario({
      steps: [
        showLoadingOverlay(),
        Object.values(GoldenSkinItem).map((item) => this.loadPassPicture(item)),
        showPage(MatchScreenType.GOLDEN_BOOT, GoldenBoot.CLOSE_CLICKED),
        send(GoldenBoot.SET_ACTIVE_TAB_STATE, GoldenBootTabType.REWARD),
        call(() => this.fetchRanking()),
        send(GoldenBoot.UPDATE),
        hideLoadingOverlay(),
        send(GoldenBoot.CHECK_GOLDEN_BOOT_INCREMENT),
      ],
    });
  }

  /**
   * Called once for each skin item while the step list is built, so season and version are those
   * at the moment of the tap.
   */
  private loadPassPicture(item: GoldenSkinItem): ModelAction {
    const { season, version } = this.goldenBoot.createSkinMetaData();
    // The default picture is handed over along with the season's addresses, as the one to fall
    // back on.
    return new LoadRemoteAssetAction(
      GoldenSkinUtils.createUrls(item, season, GoldenSkinViewType.PASS, version),
      GoldenSkinUtils.createDefaultUrl(item, GoldenSkinViewType.PASS),
    );
  }

  /** Only a tap on the ranking's tab waits for it. */
  private fetchRanking(): void {
    // Raised before the request is sent, because the answer's handler lowers it. In the other
    // order, a quick answer could leave the flag up and the tab waiting.
    this.goldenBoot.leaderboardRequestInProgress = true;
    sendRequest(RequestType.GET_GOLDEN_BOOT_LEADERBOARD);
  }
}
