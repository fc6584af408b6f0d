import type { PrototypeControllerVO } from '#game/model/game/vo/PrototypeControllerVO';
import { AbstractGameFieldViewLogic } from './AbstractGameFieldViewLogic';

/** A penalty segment shows only the player and the keeper whom he faces. */
export class PenaltyGameFieldViewLogic extends AbstractGameFieldViewLogic {
  protected build(data: PrototypeControllerVO): void {
    this.buildEnemyTeam(data);
    this.createAvatar(data.myPlayer, data.myTeamLeft).position = this.targets.require('Striker').position;
  }

  protected buildEnemyTeam({ opponent }: PrototypeControllerVO): void {
    if (opponent) this.createAvatar(opponent, true).position = this.targets.require('Goalkeeper').position;
  }
}
