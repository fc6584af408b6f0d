/*
 * Runs a chain of passes in which offer holds a stage and play resolves it, then calls offer again
 * for the next stage. The outcome is drawn from the options of the stage and laid on whichever
 * target was chosen, so the choice of team-mate does not change the odds. A miss, a gate shot or
 * the last stage ends the chain.
 */
import { SlotActionType } from '#game/constants/game/SlotActionType';
import type { PassInfoJson } from '#game/model/network/wire/game';
import type { PassJson } from '#game/model/network/wire/minigame';
import { Refusal } from '../../Refusal';
import type { Person } from '../State';
import type { World } from '../World';
import type { Position } from './Pitch';
import { PASS_STAGES, PASS_TARGETS, type PassOption, skillEdge } from './tables';

const { PASS_THE_BALL } = SlotActionType;

/**
 * The results are built in this order and read back by targetId, so each target must equal its own
 * index here.
 */
const ALL_TARGETS = PASS_TARGETS[5];

/** Passes up the pitch, to fewer team-mates at each stage, until one misses or the last has arrived. */
export class Passes {
  constructor(private readonly world: World) {}

  offer(position: Position<Person>, stage = 0): PassInfoJson {
    this.world.turns.hold(position, { type: PASS_THE_BALL, stage });
    return { currentStage: stage, nextStageOptions: PASS_STAGES[stage].length };
  }

  play(person: Person, targetId: number, shown: unknown[]): PassJson {
    const { turns, spoils, gateShots, random } = this.world;
    const { position, offer } = turns.held(person, PASS_THE_BALL);
    const options = PASS_STAGES[offer.stage];
    const targets = PASS_TARGETS[options.length];
    // The client must name exactly the targets of the held stage, in whatever order, so a pass
    // meant for a stage with another number of targets is refused.
    const isAsOffered = shown.length === targets.length && targets.every((target) => shown.includes(target));
    if (!isAsOffered || !targets.includes(targetId)) throw new Refusal('No such team-mate at this stage');
    person.account.action = undefined;

    const picked = this.draw(options, person);
    // Compared by identity, so an option that merely equals the picked one still goes to another
    // target.
    const others = random.shuffle(options.filter((option) => option !== picked));
    const revealed = ALL_TARGETS.map((target) => {
      const option = target === targetId ? picked : targets.includes(target) ? others.pop() : undefined;
      return { fail: !!option?.fail, gateShot: !!option?.gateShot, reward: spoils.worth(position, option?.pay ?? []) };
    });
    const { fail, gateShot, reward } = revealed[targetId];
    const nextStage = offer.stage + 1;
    // With three stages, a pass that arrives at stage 2 makes nextStage 3 and ends the chain, so
    // offer is not asked for a stage that does not exist.
    const finished = fail || gateShot || nextStage === PASS_STAGES.length;
    return {
      fail,
      finished,
      targetId,
      options: revealed,
      levelUpInfo: spoils.award(position, reward),
      gateShot: gateShot ? gateShots.offer(position) : undefined,
      ...(finished ? { currentStage: nextStage } : this.offer(position, nextStage)),
    };
  }

  private draw(options: PassOption[], { account }: Person): PassOption {
    const { random, script } = this.world;
    const arriving = options.filter(({ fail }) => !fail);
    switch (script.passes.shift()) {
      case 'arrives':
        return random.pick(arriving.filter(({ gateShot }) => !gateShot));
      case 'misses':
        return random.pick(options.filter(({ fail }) => fail));
      case 'gateShot':
        return arriving.find(({ gateShot }) => gateShot) ?? random.pick(arriving);
      default:
        // With one failing option in five and an edge of 0.1, a pass misses 0.9 * 0.2 = 0.18 of
        // the time.
        return random.pick(random.chance(skillEdge(account.skills.speed)) ? arriving : options);
    }
  }
}
