/*
 * Builds the result of a pass round by laying the fields of this answer over the stage record that
 * the go parser reads from the same data.
 */
import type { PassMinigameResultVO } from '#game/model/minigame/pass/vo/PassMinigameResultVO';
import type { PassJson } from '#game/model/network/wire/minigame';
import { GoResponseParser } from '../game/GoResponseParser';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { LevelDataParser } from '../player/LevelDataParser';
import { listOf, type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';

export class PassMinigameParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly levels = new LevelDataParser();
  private readonly go = new GoResponseParser();

  override parseResponse(data: Maybe<PassJson>): Partial<PassMinigameResultVO> {
    // Runs before the null check, so that an empty answer still yields a stage record.
    const stage = this.go.parsePassMinigame(data);
    if (!data) return stage;
    // The stage is spread first, so picked keys win over it, but a null key is left out by `pick`
    // and keeps the stage's value. An empty option becomes undefined and holds its index.
    return {
      ...stage,
      ...pick(data, 'fail', 'finished', 'targetId'),
      gateShot: this.go.parseGateShot(data.gateShot),
      levelUpInfo: this.levels.parseLevelUp(data.levelUpInfo),
      options: listOf(data.options).map((json) =>
        json ? { ...pick(json, 'fail', 'gateShot'), reward: this.goods.parseArray(json.reward) } : undefined,
      ),
    } satisfies PassMinigameResultVO;
  }
}
