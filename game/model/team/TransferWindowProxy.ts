import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { RequestType } from '#game/constants/network/RequestType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { sendRequest } from '#game/model/network/requests';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import type { SeasonTransferVO } from '#game/model/season/vo/SeasonTransferVO';
import { TimeUtils } from '#game/utils/TimeUtils';
import type { TeamTransferWindowVO } from './vo/TeamTransferWindowVO';

/** The season's transfer windows and the player's free transfers. */
export class TransferWindowProxy extends ModelProxy {
  static readonly NAME = ProxyNames.TRANSFER_WINDOW;

  /** The server's verdict on the next transfer; missing until it has given one. */
  freeTransferAvailable: boolean | undefined;
  freeTransfersLeft: number | undefined;

  private windows: readonly SeasonTransferVO[] | undefined;
  private timer: Timer | undefined;

  constructor() {
    super(TransferWindowProxy.NAME);
  }

  setData(windows: readonly SeasonTransferVO[]): void {
    this.windows = windows;
    this.registerTimer();
  }

  /** Without an answer, forgets the last one. */
  setFreeTransfers(answer?: { freeTransferAvailable: boolean; freeTransfersLeft: number }): void {
    this.freeTransferAvailable = answer?.freeTransferAvailable;
    this.freeTransfersLeft = answer?.freeTransfersLeft;
  }

  createTransferWindowData(): TeamTransferWindowVO {
    const edge = this.getNextEdge(TimeUtils.currentTime());
    return {
      open: edge?.open ?? false,
      time: edge?.time ?? this.facade.retrieveProxy(SeasonProxy).seasonEnd,
      freeTransfers: this.freeTransfersLeft,
    };
  }

  override onReload(): void {
    this.setFreeTransfers();
  }

  override onRemove(): void {
    this.timer?.cancel();
  }

  /** When the first window that is not over will open or, if it is open, close. */
  private getNextEdge(now: number): { open: boolean; time: number } | undefined {
    const current = this.windows?.find(({ timeRange: [start, end] }) => start > now || end > now);
    if (!current) return undefined;
    const [start, end] = current.timeRange;
    const open = start < now;
    return { open, time: open ? end : start };
  }

  /** At its very start a window still counts as closed, so the refresh comes a millisecond after an edge. */
  private registerTimer(): void {
    this.timer?.cancel();
    const now = TimeUtils.currentTime();
    const edge = this.getNextEdge(now);
    if (!edge) return;
    // A time-out cannot be of any length, so a far edge is reached day by day.
    this.timer = engine.clock.after(Math.min(edge.time + 1 - now, TimeUtils.MS_PER_DAY), () => {
      this.registerTimer();
      if (TimeUtils.currentTime() > edge.time) this.refresh();
    });
  }

  /** A player who is choosing must see what a transfer costs from now on. */
  private refresh(): void {
    const showPrice = () => this.sendNotification(TeamNotifications.UPDATE_PRICE);
    this.sendNotification(TeamTransferNotifications.UPDATE);
    showPrice();
    if (!this.facade.retrieveProxy(ModelActionsProxy).hasAction(ScenarioNames.TEAM_TRANSFER_SCENARIO)) return;
    const { region } = this.facade.retrieveProxy(GeolocationProxy);
    sendRequest(RequestType.GET_TRANSFERS_DATA, { region }).setCallback(showPrice);
  }
}
