import { ModelProxy } from '#engine/framework/ModelProxy';
import { GameNotifications } from '#game/constants/game/GameNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { ProxyNames } from '#game/constants/ProxyNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsBonusVO } from '#game/model/score/vo/GoodsBonusVO';
import type { MultiplierConfigVO } from './vo/MultiplierConfigVO';

/** The ladder of multipliers, which are the stakes of a turn, and the player's choice among them. */
export class GoProcessProxy extends ModelProxy {
  static readonly NAME = ProxyNames.GO_PROCESS;
  /** The taps that pass while a turn is running. */
  static readonly ALLOWED_NOTIFICATIONS: readonly string[] = [
    LobbySceneNotifications.CHANGE_ACTIVE_OVERLAY_SCREEN_CLICKED,
    UpperUINotifications.QUICK_MATCH_RANKING_CLICKED,
  ];

  private selected = 1;
  private highest: number | null | undefined;
  /** Lowest multiplier first. */
  private ladder: readonly MultiplierConfigVO[] | undefined = [];

  constructor() {
    super(GoProcessProxy.NAME);
  }

  get selectedMultiplier(): number {
    return this.selected;
  }

  /** Null when the player can afford none; missing until it has first been worked out. */
  get maxAvailableMultiplier(): number | null | undefined {
    return this.highest;
  }

  setSelectedMultiplier(multiplier: number): void {
    this.selected = multiplier;
  }

  setMultiplierConfig(ladder: readonly MultiplierConfigVO[] | undefined): void {
    this.ladder = ladder;
  }

  processStaminaUpdate(notify = true): void {
    if (!this.ladder) return;
    const previous = this.highest;
    this.highest = this.ladder.findLast((row) => this.isOpen(row, true))?.multiplier ?? null;
    if (!notify || this.highest === null || previous === null) return;
    if (previous === undefined || previous < this.highest) {
      this.sendNotification(GameNotifications.MAX_GO_MULTIPLIER_INCREASED);
    }
  }

  /** The next open row above the current one, going round from the highest to the lowest. */
  selectNextMultiplier(current: number, checkStamina: boolean): number {
    const ladder = this.ladder ?? [];
    const next = ladder.findIndex(({ multiplier }) => multiplier === current) + 1;
    const candidates = [...ladder.slice(next), ...ladder.slice(0, next)];
    return candidates.find((row) => this.isOpen(row, checkStamina))?.multiplier ?? current;
  }

  getCurrentMultiplierBonus(): readonly GoodsBonusVO[] {
    return this.ladder?.find(({ multiplier }) => multiplier === this.selected)?.goodsBonus ?? [];
  }

  private isOpen({ levelRequired, staminaRequired }: MultiplierConfigVO, checkStamina: boolean): boolean {
    if (levelRequired > this.facade.retrieveProxy(PlayerProxy).level) return false;
    return !checkStamina || staminaRequired <= this.facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.STAMINA);
  }
}
