/*
 * Spends skill points against a running back-end that loses answers, and checks the balance on the
 * server's side after each request is answered.
 */
import { expect, it, vi } from 'vitest';
import { RequestType } from '#game/constants/network/RequestType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { sendRequest } from '#game/model/network/requests';
import { online, signIn, startGameBackend, until } from '#test/support/backend';
import { assembleGame } from '#test/support/game';

it('pays once for a request whose answers got lost, and again for the next one like it', async () => {
  const backend = await startGameBackend();
  assembleGame(online(backend));
  await signIn(backend);
  backend.switches.setBalance(GoodsType.SKILL_POINT, 5);
  backend.faults.loseAnswer('/player/applySkillPoints', 3);
  // From 5 points the first round leaves 4, although its request had to be repeated. The second
  // round sends the same content and leaves 3, so equal content alone must not pass for a repeat.
  for (const left of [4, 3]) {
    const answered = vi.fn();
    sendRequest(RequestType.APPLY_PLAYER_SKILLS, { attack: 1, defend: 0, speed: 0 }).setCallback(answered);
    await until(() => answered.mock.calls.length);
    expect(answered).toHaveBeenCalledWith(null, null);
    expect(backend.switches.balance(GoodsType.SKILL_POINT)).toBe(left);
  }
});
