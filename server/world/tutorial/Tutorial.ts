import { GoodsType } from '#game/constants/score/GoodsType';
import type { TutorialModuleJson } from '#game/model/network/wire/tutorial';
import { levelAnswer } from '../../answers/player';
import { playerAnswer } from '../../answers/team';
import { energy, levelRewards, levelStart } from '../rules';
import type { Person } from '../State';
import type { World } from '../World';
import { earningsOf, turnsOf } from './earnings';
import { trainingCamp } from './trainingCamp';

/**
 * A newcomer's way through the tutorial. A module is played on the device alone and booked here at its end, so one
 * that is broken off or skipped has never happened.
 */
export class Tutorial {
  constructor(private readonly world: World) {}

  begin({ account }: Person): void {
    account.tutorialProgress = 0;
  }

  end({ account }: Person): void {
    account.tutorialProgress = undefined;
  }

  /** The one that the person is to play now. */
  moduleOf(person: Person): TutorialModuleJson | null {
    const { tutorialProgress } = person.account;
    return tutorialProgress === undefined ? null : (this.modulesFor(person).at(tutorialProgress) ?? null);
  }

  /** Returns the next one. */
  completeModule(person: Person): TutorialModuleJson | null {
    const played = this.moduleOf(person);
    if (!played) return null;
    this.book(person, played);
    this.world.accounts.thankReferrer(person);
    person.account.tutorialProgress = (person.account.tutorialProgress ?? 0) + 1;
    const next = this.moduleOf(person);
    if (!next) this.end(person);
    return next;
  }

  /** The experience brings the level, and with it the rewards that the module's level-up has shown. */
  private book(person: Person, module: TutorialModuleJson): void {
    const { wallets } = this.world;
    wallets.grant(person, ...earningsOf(module));
    wallets.pay(person, energy(Math.min(turnsOf(module), wallets.balance(person, GoodsType.STAMINA))));
  }

  private modulesFor(person: Person): TutorialModuleJson[] {
    const { world } = this;
    const modules = trainingCamp(playerAnswer(person), (level) => ({
      ...levelAnswer(world, { ...person, experience: levelStart(level) }),
      rewards: levelRewards(level),
    }));
    return world.script.tutorial?.(modules) ?? modules;
  }
}
