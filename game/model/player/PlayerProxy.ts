import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { FACE_PORTRAITS } from '#game/constants/user/portraits';
import type { GoodsBonusVO } from '#game/model/score/vo/GoodsBonusVO';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { isSameId } from '#game/utils/isSameId';
import { TimeUtils } from '#game/utils/TimeUtils';
import type { PlayerConfigVO } from './vo/PlayerConfigVO';
import type { PlayerInventoryItemVO } from './vo/PlayerInventoryItemVO';
import type { PlayerSkillVO } from './vo/PlayerSkillVO';

/** The player's character as the game service describes it. The balances are in `ScoreProxy`. */
export class PlayerProxy extends ModelProxy {
  static readonly NAME = ProxyNames.PLAYER;
  /** The maximum without extra shields. */
  static readonly SHIELD_COUNT = 3;

  level = 0;
  levelStartXp = 0;
  /** Missing at the top level. */
  nextLevelXp: number | null | undefined;
  levelBonus: GoodsBonusVO[] = [];
  shields = 0;
  extraShields = 0;
  extraShieldExpiresAt: number | null | undefined;
  skills: PlayerSkillVO = {};
  /** The character's face. */
  currentViewType = 0;
  globalRegion: string | undefined;

  private inventory: PlayerInventoryItemVO[] = [];
  private config: PlayerConfigVO | null | undefined;

  constructor() {
    super(PlayerProxy.NAME);
  }

  /** The number of the built-in portrait that shows his face. */
  get portrait(): number | undefined {
    return FACE_PORTRAITS[this.currentViewType];
  }

  get maxShields(): number {
    return PlayerProxy.SHIELD_COUNT + this.extraShields;
  }

  get availableViewTypes(): number[] {
    return this.config?.availableViewTypes ?? [0];
  }

  setConfig(config: PlayerConfigVO | null | undefined): void {
    this.config = config;
  }

  setInventory(items: PlayerInventoryItemVO[]): void {
    this.inventory = items;
  }

  /** Expired items included. */
  getInventory(): readonly PlayerInventoryItemVO[] {
    return this.inventory;
  }

  hasInventoryItem(id: string): boolean {
    const now = TimeUtils.currentTime();
    return this.inventory.some((item) => isSameId(item.id, id) && item.expiresAt > now);
  }

  /** The item lasts until the season ends. */
  addInventoryItem(id: string): void {
    this.inventory.push({ id, expiresAt: this.facade.retrieveProxy(SeasonProxy).seasonEnd });
  }
}
