/*
 * Turns the progress of one running scenario into a position on the shared loading bar. Progress
 * of an action without a track in the list is ignored.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import type { ActionProgressVO } from '#game/model/actions/ActionProgressVO';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';

/** Maps a scenario's own progress into its share of the bar, and fires the triggers that the bar has reached. */
export class HandleLoadingProgressUpdatedCommand extends SimpleCommand<ActionProgressVO> {
  execute({ body: { actionName, currentProgress } }: Notification<ActionProgressVO>): void {
    const loading = this.facade.retrieveProxy(LoadingProxy);
    const track = loading.loadingScenarioTrackProgressList.find((track) => track.actionName === actionName);
    if (!track) return;
    const [start, end] = track.persentageRange;
    // Progress runs from 0 to 100 within the track's range. With a range of 20 to 60, a progress
    // of 50 gives 20 + 50 * 40 / 100 = 40.
    const percentage = start + (currentProgress * (end - start)) / 100;
    for (const trigger of loading.getLoadingTriggers(percentage)) {
      // Removed before it is sent, so that later progress does not fire it again.
      loading.removeLoadingTrigger(trigger);
      this.sendNotification(trigger);
    }
    this.sendNotification(LoadingSceneNotifications.SET_LOADING_PROGRESS_BAR, percentage);
  }
}
