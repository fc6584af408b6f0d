import type { GamePlayerAvatarVO } from '#game/model/game/vo/GamePlayerAvatarVO';
import type { PrototypeControllerVO } from '#game/model/game/vo/PrototypeControllerVO';
import type { GameFieldFormation, Position } from './GameFieldFormation';
import { GameFieldFormationFactory } from './GameFieldFormationFactory';
import { sortTeamPlayers } from './sortTeamPlayers';

/** A team in a formation of its own: who of it plays, and where he stands at the player's present distance. */
export class GameFieldTeam {
  static readonly MAX_PLAYERS_PER_TEAM = 8;

  readonly isLeft: boolean;
  private readonly formation: GameFieldFormation;

  constructor(
    private readonly data: PrototypeControllerVO,
    private readonly isMyTeam: boolean,
  ) {
    this.isLeft = isMyTeam === data.myTeamLeft;
    this.formation = GameFieldFormationFactory.getRandomFormation(isMyTeam, data.tutorialFormation);
  }

  /** Only a tutorial has a place for the player himself. Elsewhere his distance takes him to one. */
  get myPosition(): Position | undefined {
    return this.formation.tutorialFormation ? this.positionAt(this.formation.lastIndex) : undefined;
  }

  /** Decides anew who deserves to play: the last ones of the list that it gives. */
  rank(): readonly GamePlayerAvatarVO[] {
    const side = this.isMyTeam ? 'myTeam' : 'enemyTeam';
    this.data[side] = sortTeamPlayers(this.data[side]);
    return this.data[side];
  }

  /** Everyone who plays but the player himself, who takes up a place too. The opponent whom he faces keeps the goal. */
  lineUp(): Map<GamePlayerAvatarVO, Position> {
    const { myTeam, enemyTeam, opponent } = this.data;
    const keeper = !this.isMyTeam && opponent ? [opponent] : [];
    const places = GameFieldTeam.MAX_PLAYERS_PER_TEAM - (this.isMyTeam ? 1 : keeper.length);
    const playing = [...keeper, ...(this.isMyTeam ? myTeam : enemyTeam).slice(-places)];
    return new Map(playing.map((record, index) => [record, this.positionAt(index)]));
  }

  private positionAt(index: number): Position {
    const { myPlayer, pitchLength } = this.data;
    return this.formation.evaluatePosition(index, pitchLength > 0 ? myPlayer.score / pitchLength : 0);
  }
}
