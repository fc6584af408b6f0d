/*
 * Gives the client the rules and tables of the game in one answer. Most of it is constants shared
 * with the world's own logic; the features, the minimum version and the origin in the referral
 * link depend on the running server and the request.
 */
import type { GameConfigJson } from '#game/model/network/wire/config';
import { featuresAnswer } from '../answers/features';
import { get, Service } from '../http/Route';
import { FACES } from '../world/faces';
import { PITCH_LENGTH, STAKES, ZONES } from '../world/play/tables';
import { CONNECTION_REWARD, EMOJIS, REFERRAL_REWARD, TEAM_RULES } from '../world/rules';

const REFERRAL_PLACEHOLDER = '{key}';

export const configRoutes = [
  get(
    Service.GAME,
    '/game/config',
    ({ world, origin }): GameConfigJson => ({
      feature: featuresAnswer(world),
      availableEmojis: EMOJIS,
      multiplier: STAKES,
      player: { availableViewTypes: FACES },
      team: TEAM_RULES,
      minRequiredVersion: world.options.minRequiredVersion,
      pitch: { pitchLength: PITCH_LENGTH, zones: ZONES },
      referral: {
        link: `${origin}/?referrer=${REFERRAL_PLACEHOLDER}`,
        linkKeys: [REFERRAL_PLACEHOLDER],
        reward: REFERRAL_REWARD,
      },
      social: { socialPlatformConnectionReward: CONNECTION_REWARD },
    }),
  ),
];
