import { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { GameConfigJson, MultiplierJson, PitchJson } from '#game/model/network/wire/config';
import type { TeamConfigJson } from '#game/model/network/wire/team';
import { FEATURES } from '../answers/features';
import { get, Service } from '../http/Route';
import {
  CONNECTION_REWARD,
  EMOJIS,
  FACES,
  goods,
  LOWEST_LEAGUE,
  PITCH_LENGTH,
  REFERRAL_REWARD,
  SHOOTING_DISTANCE,
} from '../world/rules';

const { PRESENT, PASS_MINIGAME, DUEL_MINIGAME, GATE_SHOT_MINIGAME } = SlotSymbolType;

const REFERRAL_PLACEHOLDER = '{key}';

const MULTIPLIERS = [1, 2, 3, 5, 10, 15, 25, 50, 100].map(
  (multiplier, rung): MultiplierJson => ({
    multiplier,
    levelRequired: [1, 1, 2, 4, 8, 12, 18, 25, 35][rung],
    staminaRequired: rung === 0 ? 0 : 5 * multiplier,
    goodsBonus: rung === 0 ? [] : [goods(GoodsType.EXPERIENCE, rung / 20)],
  }),
);

const PITCH: PitchJson = {
  pitchLength: PITCH_LENGTH,
  zones: [
    { range: [0, 33], availableMinigames: [PRESENT, PASS_MINIGAME] },
    { range: [33, SHOOTING_DISTANCE], availableMinigames: [PRESENT, PASS_MINIGAME, DUEL_MINIGAME] },
    {
      range: [SHOOTING_DISTANCE, PITCH_LENGTH],
      availableMinigames: [PASS_MINIGAME, DUEL_MINIGAME, GATE_SHOT_MINIGAME],
    },
  ],
};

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
      feature: FEATURES,
      availableEmojis: EMOJIS,
      multiplier: MULTIPLIERS,
      player: { availableViewTypes: FACES },
      team: TEAM_RULES,
      minRequiredVersion: world.options.minRequiredVersion,
      pitch: PITCH,
      referral: {
        link: `${origin}/?referrer=${REFERRAL_PLACEHOLDER}`,
        linkKeys: [REFERRAL_PLACEHOLDER],
        reward: REFERRAL_REWARD,
      },
      social: { socialPlatformConnectionReward: CONNECTION_REWARD },
    }),
  ),
];
