/*
 * Routes by which a player renames or deletes the account and fetches the key for inviting others.
 */
import type { ReferralKeyJson } from '#game/model/network/wire/user';
import { get, post, Service } from '../http/Route';
import { Refusal } from '../Refusal';
import { nicknameFault } from '../world/nicknames';

export const accountRoutes = [
  post(Service.USER, '/updateData', ({ world, me, body }) => {
    // Checks the raw member before anything is changed. The fault found becomes the code of the
    // refusal.
    const fault = nicknameFault(body.members.nickname);
    if (fault !== undefined) throw new Refusal('The nickname is not allowed', fault);
    world.players.edit(me, { name: body.text('nickname') });
    world.accounts.thankReferrer(me);
  }),

  post(Service.USER, '/delete', ({ world, me }) => world.accounts.delete(me)),

  get(Service.USER, '/referral/getReferrerKey', ({ me }): ReferralKeyJson => ({ key: me.account.referralKey })),
];
