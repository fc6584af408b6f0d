import type { GameConfigJson } from '#game/model/network/wire/config';
import type { TeamConfigJson } from '#game/model/network/wire/team';
import { featuresAnswer } from '../answers/features';
import { get, Service } from '../http/Route';
import { PITCH_LENGTH, STAKES, ZONES } from '../world/play/tables';
import { CONNECTION_REWARD, EMOJIS, FACES, LOWEST_LEAGUE, REFERRAL_REWARD } from '../world/rules';

const REFERRAL_PLACEHOLDER = '{key}';

const TEAM_RULES: TeamConfigJson = {
  createPrice: 100,
  updatePrice: 50,
  closedTransferPrice: 50,
  createTeamAvailable: true,
  nameLength: 20,
  descriptionLength: 120,
  startLeague: LOWEST_LEAGUE,
};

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
