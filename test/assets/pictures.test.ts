/*
 * Holds the lists of pictures that the game looks up by name, and checks them against the assets.
 * One list is grouped by atlas, the other holds pictures that are fetched singly. The tests load
 * them, compare them with the name table and add up the memory of their textures. A new texture
 * name in that table therefore has to be entered in one of the two lists, or the completeness test
 * fails.
 */
import { beforeEach, expect, it } from 'vitest';
import { SpriteAtlas } from '#engine/assets/SpriteAtlas';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { engine } from '#engine/core/Engine';
import { AssetsNames as Names } from '#game/constants/assets/AssetsNames';
import { GoldenSkinUtils } from '#game/model/goldenBoot/GoldenSkinUtils';
import { CountryCodes } from '#game/utils/CountryCodes';
import { StringUtils } from '#game/utils/StringUtils';
import { bootEngine } from '#test/support/engine';

/**
 * Both ends are included: range(21, 26) gives six numbers, 21 to 26.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
const MULTIPLIERS = [1, 2, 3, 5, 10, 15, 25, 50, 100];
const GATE_SHOT = 2;
/** The Netherlands Antilles are no more, and have no flag. */
const COUNTRIES = Object.keys(CountryCodes.CODES).filter((country) => CountryCodes.CODES[country] !== 'AN');

/** What the game counts on finding once it has loaded an atlas. */
const ATLASES: Record<string, string[]> = {
  [Names.SLOT_CARD_ATLAS]: [Names.SLOT_CARD_BACK, ...[...'CDEGKLOPSTV'].map(Names.getSlotCard)],
  [Names.BOT_AVATAR_ATLAS]: [...range(1, 9), ...range(21, 26)].map(Names.getCharacterAvatarById),
  [Names.TEAM_AVATAR_ATLAS]: [
    ...range(1, 10).map(Names.getTeamAvatarFrame),
    ...range(1, 5).map(Names.getTeamAvatarFrameMask),
    ...range(1, 15).map(Names.getTeamAvatarPattern),
    ...range(1, 16).map(Names.getTeamAvatarSymbol),
  ],
  [Names.STORE_ATLAS]: [
    ...range(1, 6).map((icon) => Names.getStoreProductIcon(1, icon)),
    ...range(1, 7).map((icon) => Names.getStoreProductIcon(3, icon)),
  ],
  [Names.SEASON_TROPHY_ATLAS]: range(1, 7).flatMap((type) =>
    range(0, 3).map((place) => Names.getPlayerSeasonTrophyIcon(type, place)),
  ),
  [Names.GO_BUTTON_MULTIPLIER_ATLAS]: MULTIPLIERS.map(Names.getGoButtonMultiplier),
  [Names.PENALTY_BUTTON_MULTIPLIER_ATLAS]: MULTIPLIERS.map(Names.getPenaltyButtonMultiplier),
  [Names.TEAM_CREATION_UNIFORM_ATLAS]: range(1, 9).map(Names.getTeamCreationUniformIcon),
  [Names.COUNTRY_FLAGS_ATLAS]: COUNTRIES.map((country) =>
    Names.getCountryFlagByUnicode(String(StringUtils.countryNameToFlagResourceName(country))),
  ),
  [Names.LEAGUE_ICON_ATLAS]: range(0, 5).map(Names.getLeagueIcon),
  [Names.NEWS_ICON_ATLAS]: [
    ...[1, 2, 3, 5, 6].map(Names.getPresentSmallGoodsIcon),
    ...MULTIPLIERS.map((multiplier) => Names.getPresentSmallActionIcon(GATE_SHOT, multiplier)),
  ],
  [Names.GOLDEN_BOOT_REWARD_ICON_ATLAS]: [
    ...[false, true].flatMap((premium) =>
      [1, 2, 3, 5].map((goods) => Names.getGoldenBootRewardIcon(premium, 1, goods)),
    ),
    ...[2, 3].map((reward) => Names.getGoldenBootRewardIcon(true, reward)),
  ],
  [Names.COMMON_SKINS_ATLAS]: [
    Names.COMMON_SKIN_GLOVE,
    Names.COMMON_SKIN_GOAL_POINTS,
    Names.COMMON_SKIN_BALL_PROGRESS,
    Names.COMMON_SKIN_BALL_MINIGAME,
    Names.COMMON_SKIN_BALL_FIELD,
  ],
  [Names.GOODS_ICONS_ATALS]: range(1, 11).map(Names.getGoodsIcon),
  [Names.GAME_EMOJIS_ATLAS]: [Names.DEFAULT_EMOJI, ...range(1, 7).map(Names.getGameEmoji)],
};

/**
 * Views by item, which are turned into addresses below. The ball has 5 named views and 11 frames,
 * 0 to 10, so with the cards, backs and glove this makes 16 + 3 + 3 + 2 = 24 pictures.
 */
const GOLDEN_SKINS = {
  premium_ball: ['field', 'minigame', 'pass', 'progress', 'score', ...range(0, 10).map((frame) => `frame_${frame}`)],
  premium_card: ['G', 'K', 'S'],
  premium_cards_back: ['pass', 'score', 'slot'],
  premium_glove: ['pass', 'score'],
};

const LOADED_SINGLY = [
  Names.SYSTEM_AVATAR,
  'textures/DefaultAvatar',
  ...[1, 3, 5].flatMap((goods) => range(1, 3).map((view) => Names.getPresentLargeGoodsIcon(goods, view))),
  ...MULTIPLIERS.map((multiplier) => Names.getPresentLargeActionIcon(GATE_SHOT, multiplier)),
  ...Object.entries(GOLDEN_SKINS).flatMap(([item, views]) =>
    views.map((view) => GoldenSkinUtils.createDefaultUrl(item, view)),
  ),
];

/** Of a picture that came out empty, the build keeps a single pixel. */
const isDrawn = (frame: SpriteFrame | undefined) => frame !== undefined && frame.region.width > 1;

beforeEach(() => void bootEngine());

it.each(Object.entries(ATLASES))('%s brings all of its pictures', async (atlas, pictures) => {
  await engine.assets.fetch(atlas, SpriteAtlas);
  // Just the atlas was fetched, and get looks up what is there already, so a picture passes if the
  // atlas itself brought it. Filtering, rather than checking one by one, makes a failure name the
  // missing paths together.
  expect(pictures.filter((path) => !isDrawn(engine.assets.get(path, SpriteFrame)))).toEqual([]);
});

it('has the pictures that are loaded one by one', async () => {
  for (const path of LOADED_SINGLY) expect(isDrawn(await engine.assets.fetch(path, SpriteFrame)), path).toBe(true);
});

it('leaves no picture or atlas of the name table unchecked', () => {
  // The table also holds functions that build a path from arguments. They are skipped here, so
  // their pictures are covered by the calls in the lists above and by nothing in this test.
  const named = Object.values(Names).filter((path) => typeof path === 'string' && path.startsWith('textures/'));
  // An entry is an atlas name beside an array of pictures, so it takes two levels of flattening to
  // get one list of paths. The lists may hold more than the table names, but not less.
  expect([...Object.entries(ATLASES).flat(2), ...LOADED_SINGLY]).toEqual(expect.arrayContaining(named));
});

it('keeps the named atlases within what a phone can hold at once', async () => {
  // Pictures of one atlas share a texture. The set counts that texture once, however many pictures
  // lead to it.
  const textures = new Set<SpriteFrame['texture']>();
  for (const path of Object.values(ATLASES).flat())
    textures.add((await engine.assets.fetch(path, SpriteFrame)).texture);
  // Counts 4 bytes for a pixel. A texture of 2048 by 2048 takes 4 * 2048 * 2048 bytes, which is 16
  // MiB, so three of that size would already reach the limit of 48 and fail.
  const bytes = [...textures].reduce((sum, { width, height }) => sum + 4 * width * height, 0);
  expect(bytes / 2 ** 20).toBeLessThan(48);
});
