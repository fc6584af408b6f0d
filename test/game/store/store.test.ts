/*
 * Plays the store end to end against a test backend: energy for gold, gold for money, personal
 * offers and the popup that ends the lobby's sequence. Most tests enter through one helper that
 * signs up, opens the shop and returns the backend, the phone and a reader for the server's
 * balances. Faults are then injected into single requests, and the balances held by the server are
 * compared with those the game shows. Unfinished orders live in the phone's storage, which is how
 * a later launch can complete them.
 */
import { describe, expect, it, vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { SocialShareNotifications } from '#game/constants/sharing/SocialShareNotifications';
import { SocialNetworkNotifications } from '#game/constants/social/SocialNetworkNotifications';
import { PurchaseNotifications } from '#game/constants/store/PurchaseNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import type { FlyingIconVO } from '#game/model/flyingIcon/vo/FlyingIconVO';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';
import { MemoryStore } from '#game/platform/MemoryStore';
import type { PaymentDialog } from '#game/platform/SandboxStore';
import { SandboxStore } from '#game/platform/SandboxStore';
import { TimeUtils } from '#game/utils/TimeUtils';
import type { Faults } from '#server/http/Faults';
import { OFFERS } from '#server/world/catalogue';
import { playFor, requestsTo, startGameBackend, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { balanceOf, type GameOptions } from '#test/support/game';
import { playNextMatch } from '#test/support/match';
import { expectCountersSettled, isRunning } from '#test/support/minigame';
import { isInLobby, launchOnline, press, requireShown, shown, signUp, textAt } from '#test/support/road';
import { isAllowed } from '#test/support/scene';
import { WireClient } from '#test/support/WireClient';
import { readImage } from '#tools/art/readImage';

const { EXPERIENCE, GOLD, STAMINA } = GoodsType;
const CARDS = 'Store/Content/Layout';
const PRICE = 'Button/Layout/Label';

/** An Android phone, whose storage and unfinished orders outlast a launch. */
function phone() {
  const storage = new MemoryStore();
  const sheet = vi.fn<PaymentDialog>(async () => 'pay');
  // Each call without an argument builds a new store over the same storage and payment sheet. A
  // second launch thus meets the orders of the first, while calls to the sheet keep adding up.
  const options = (store = new SandboxStore(storage, sheet)): GameOptions => ({
    settings: { platform: BuildTypePlatform.ANDROID },
    platform: { storage, store },
  });
  return { storage, sheet, options };
}

async function inStore({ signedIn = true, gold = 100, store = undefined as SandboxStore | undefined } = {}) {
  const backend = await startGameBackend({ promotions: true, lively: false, readImage });
  const { switches } = backend;
  // Has to be set up before the sign-up below, as it takes effect when the new user is created.
  switches.forNewcomer(() => switches.setBalance(GOLD, gold));
  const device = phone();
  const game = await launchOnline(backend, device.options(store));
  // A guest sign-up matters to the tests on buying for money, where the game asks for a real
  // sign-in first.
  await signUp(signedIn ? 'ButtonGoogle' : 'ButtonGuest');
  await until(isInLobby);
  await press('LowerUI/ShopButton');
  await until(() => shown(CARDS));
  return { ...game, ...device, backend, held: (type: GoodsType) => switches.balance(type) };
}

async function tapCard(tab: 'TabEnergy' | 'TabGold', index: number): Promise<void> {
  await press(`Tabs/${tab}`);
  await playFor(100);
  // The index counts all children of the layout, also inactive ones, unlike the card texts read
  // below. If the card list is not shown, the tap goes to the corner at 0, 0.
  tap(shown(CARDS)?.children[index].require('Button') ?? { x: 0, y: 0 });
}

const onCards = (path: string) =>
  (shown(CARDS)?.children ?? [])
    .filter(({ active }) => active)
    .map((card) => card.requireComponent(Label, path).string);
/**
 * Input being allowed is not enough: a purchase may still be under validation while the screen
 * already reacts.
 */
const isAtRest = () => isAllowed() && !isRunning('purchaseValidationScenario');

describe('energy for gold', () => {
  it('is paid once although the answer got lost, and is shown in its window', async () => {
    const { backend, held } = await inStore({ signedIn: false });
    const energy = held(STAMINA);
    // The server handles the request but its answer is lost twice, so the game has to repeat an
    // order that was already carried out.
    backend.faults.loseAnswer('/validate', 2);
    await tapCard('TabEnergy', 0);
    await until(() => shown('StoreEnergyRewardWindow'));
    expect(textAt('StoreEnergyRewardWindow/Content/RewardLabel')).toBe('25 ENERGY');
    // The button is hit twice in a row, and the window must still close normally.
    tap(shown('StoreEnergyRewardWindow/Content/Button') ?? { x: 0, y: 0 });
    await press('StoreEnergyRewardWindow/Content/Button');
    await until(() => !shown('StoreEnergyRewardWindow'));
    // One purchase costs 50 of the 100 gold and brings 25 energy. Paying for each repeated request
    // would have used up the gold.
    expect([held(GOLD), held(STAMINA)]).toEqual([50, energy + 25]);
    expect([balanceOf(GOLD), balanceOf(STAMINA)]).toEqual([50, energy + 25]);
  });

  // The boundary of the price: exactly 100 is enough and leaves 0, while 99 is one short and stays
  // untouched.
  it.each([
    [100, 0],
    [99, 99],
  ])('that costs 100 leaves of %d gold %d', async (gold, left) => {
    const { held } = await inStore({ gold });
    await tapCard('TabEnergy', 1);
    await playFor(1000);
    expect(held(GOLD)).toBe(left);
  });
});

describe('gold for money', () => {
  it.each([
    ['pay', 200],
    ['cancel', 100],
    ['fail', 100],
  ] as const)('after "%s" leaves %d gold, and the store usable', async (choice, gold) => {
    const { sheet, held } = await inStore();
    sheet.mockResolvedValue(choice);
    await tapCard('TabGold', 0);
    await until(isAtRest);
    // The first figure is the server's, the second the game's own; they must agree after every
    // outcome.
    expect([held(GOLD), balanceOf(GOLD)]).toEqual([gold, gold]);
    // A second order has to reach the payment sheet, which shows that a cancelled or failed one
    // leaves nothing locked.
    await tapCard('TabGold', 0);
    expect(sheet).toHaveBeenCalledTimes(2);
  });

  it('flies from its card to the score bar, which counts it in', async () => {
    const { recorder } = await inStore();
    const onBar = () => Number(textAt('GoldBalance/CountLabel'));
    await tapCard('TabGold', 0);
    await until(() => recorder.names.includes(FlyingIconNotifications.CREATE_ICON));
    const flights = recorder.bodiesOf<FlyingIconVO>(FlyingIconNotifications.CREATE_ICON);
    // The icon must start at the world position of the card that was tapped.
    expect(flights).toMatchObject([{ type: FlyingIconType.GOLD, position: shown(CARDS)?.children[0].worldPosition }]);
    // The bar still shows the old 100 when the icon sets off, and the player may already act.
    expect([onBar(), isAllowed()]).toEqual([100, true]);
    // A value strictly between 100 and 200 has to be seen, so a bar that jumps straight to the
    // total fails here.
    await until(() => onBar() > 100 && onBar() < 200);
    await until(() => onBar() === 200);
  });

  // Closing the invitation drops the order, while signing in from it carries on with the order
  // without another tap on the card.
  it.each([
    ['CloseButton', 0],
    ['ButtonGoogle', 1],
  ])('asks a guest to sign in first; after %s it orders %d times', async (button, orders) => {
    const { sheet } = await inStore({ signedIn: false });
    await tapCard('TabGold', 0);
    await until(() => shown('LoginInvitationWindow'));
    await press(button);
    await until(() => !shown('LoginInvitationWindow') && isAtRest());
    expect(sheet).toHaveBeenCalledTimes(orders);
  });

  it('is no longer ordered for a guest whose lobby was loaded anew under the invitation', async () => {
    const { sheet } = await inStore({ signedIn: false });
    await tapCard('TabGold', 0);
    await until(() => shown('LoginInvitationWindow') && isAllowed());
    // The lobby is loaded anew while the order for the first card still waits for a sign-in.
    facade.sendNotification(LobbySceneNotifications.LOAD_SCENE);
    await until(() => !isInLobby());
    await press('LowerUI/ShopButton');
    await tapCard('TabGold', 1);
    await press('ButtonGoogle');
    await until(() => !shown('LoginInvitationWindow') && isAtRest());
    // Only the second card's product may be ordered. Had the waiting order survived the reload,
    // the sheet would also have been called for gold_100.
    expect(sheet.mock.calls).toEqual([['gold_550']]);
  });

  // The three faults differ in what the server knows: in the first two cases it has credited
  // nothing, in the last it has already added the gold and must not do so again.
  it.each<[string, (faults: Faults) => unknown]>([
    ['never arrives', (faults) => faults.drop('/validate', Number.POSITIVE_INFINITY)],
    ['is refused', (faults) => faults.fail('/validate', -1)],
    ['is served but never answered', (faults) => faults.loseAnswer('/validate', Number.POSITIVE_INFINITY)],
  ])('comes exactly once at the next launches when the validation %s', async (_, sabotage) => {
    const { backend, sheet, options, held } = await inStore();
    sabotage(backend.faults);
    await tapCard('TabGold', 1);
    await until(() => shown('MessagePopup'));
    backend.faults.clear();
    // The first launch validates the open order once; the second finds nothing left to validate.
    // Both must show 100 + 550 = 650.
    for (const validations of [1, 0]) {
      // Emptying the log makes each pass count the requests of its own launch only.
      backend.requests.length = 0;
      await launchOnline(backend, options());
      await until(() => isInLobby() && isAtRest());
      expect([held(GOLD), balanceOf(GOLD)]).toEqual([650, 650]);
      expect(requestsTo(backend, '/validate')).toHaveLength(validations);
    }
    // Finishing an order later must not ask the player to pay again.
    expect(sheet).toHaveBeenCalledOnce();
  });

  it('may be paid in the middle of a turn, whose experience counts once', async () => {
    // The store is created here so that the test can order from it directly while a match is on
    // screen.
    const store = new SandboxStore();
    const { backend, held } = await inStore({ store });
    await press('ShopContent/CloseButton');
    await playFor(100);
    await playNextMatch();
    backend.switches.nextTurns('CCC');
    // The turn's answer is held back until the returned function is called, so the purchase runs
    // while the turn is still open.
    const answer = backend.faults.answerLate('/go');
    await press('GoButton');
    await until(() => requestsTo(backend, '/go').length);
    void store.order('gold_100');
    await playFor(1000);
    answer();
    await until(() => balanceOf(GOLD) === 200 && isAtRest());
    // Both the purchase and the turn can bring a new score. If the game added the turn's
    // experience on top of a balance that already contained it, it would exceed the server's.
    expect(balanceOf(EXPERIENCE)).toBe(held(EXPERIENCE));
  });

  it('is finished by an answer that comes after a reload', async () => {
    const { backend, storage, held } = await inStore();
    const answer = backend.faults.answerLate('/validate');
    await tapCard('TabGold', 1);
    // More than 100 gold on the server means the order has been served, although the game has no
    // answer yet.
    await until(() => held(GOLD) > 100);
    facade.sendNotification('applicationReload');
    answer();
    await until(() => !isInLobby());
    // The lobby has to be seen leaving before it is awaited again; otherwise the old lobby would
    // satisfy the second wait at once.
    await until(() => isInLobby() && isAtRest());
    // The stored entry must be gone as well, or the next launch would take the order for an
    // unfinished one.
    expect([held(GOLD), balanceOf(GOLD), storage.getItem('testStore.gold_550')]).toEqual([650, 650, null]);
  });

  it("is finished by an answer that comes after a logout, and asks for nobody's balances", async () => {
    const { backend, storage } = await inStore();
    const answer = backend.faults.answerLate('/validate');
    await tapCard('TabGold', 1);
    await until(() => requestsTo(backend, '/validate').length > 0);
    facade.sendNotification(SocialNetworkNotifications.LOGOUT);
    await until(() => shown('ButtonGuest'));
    answer();
    // The order is finished although nobody is signed in any more: the entry vanishes from the
    // phone's storage.
    await until(() => storage.getItem('testStore.gold_550') === null);
    // Gives a stray request for balances time to fail and open an error popup over the login
    // screen.
    await playFor(2000);
    expect([shown('MessagePopup'), !!shown('ButtonGuest')]).toEqual([undefined, true]);
  });
});

it('sells for money after a reload if the first catalogue was refused', async () => {
  const backend = await startGameBackend({ lively: false });
  // Nothing lifts this fault before the reload, so the test relies on it striking the first
  // request only.
  backend.faults.fail('/config', -1);
  await launchOnline(backend, phone().options());
  await signUp();
  await until(isInLobby);
  facade.sendNotification('applicationReload');
  await until(() => !isInLobby());
  await until(isInLobby);
  await press('LowerUI/ShopButton');
  await press('Tabs/TabGold');
  expect(onCards(PRICE)).toHaveLength(6);
});

it("shows only what the phone's store sells, at its prices", async () => {
  const store = new SandboxStore();
  await inStore({ store });
  const unsold = ['gold_100', 'starter_pack'];
  // All products get the same foreign price, and two are marked as not for sale: the smallest gold
  // pack and the first personal offer.
  store.products = store.products.map((each) => ({ ...each, price: '1,09 €', valid: !unsold.includes(each.id) }));
  facade.sendNotification(StoreNotifications.UPDATE);
  await press('Tabs/TabGold');
  // Without the pack of 100 the first visible card is the one for 550, and five of the six prices
  // remain.
  expect([onCards('RewardLabel')[0], onCards(PRICE)]).toEqual(['550', Array(5).fill('1,09 €')]);
  facade.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
  await playFor(1000);
  // The first offer's product is not sold here, so neither the popup nor the panel in the store
  // may appear.
  expect([shown('Store/PersonalOffer'), shown('PersonalOfferWindow')]).toEqual([undefined, undefined]);

  // GO without energy must lead somewhere all the same.
  await press('ShopContent/CloseButton');
  await playFor(100);
  await playNextMatch();
  // Only the game's own balance is set to zero; that is enough for the button to lead to the
  // store.
  facade.retrieveProxy(ScoreProxy).setGoodsBalance(STAMINA, 0);
  await press('GoButton');
  await until(() => shown(CARDS));
});

it('ends a purchase with the old catalogue when the new one is refused', async () => {
  const { backend } = await inStore();
  // Set after the store has opened, so it strikes the catalogue request that follows the purchase
  // and not the first one.
  backend.faults.fail('/config', -1);
  await tapCard('TabGold', 0);
  await until(() => balanceOf(GOLD) === 200 && isAtRest());
  expect([onCards(PRICE).length, shown('MessagePopup')]).toEqual([6, undefined]);
});

it('unlocks a golden pass that was paid before the page closed', async () => {
  const { backend, options, storage } = await inStore();
  // Planting this entry imitates an order that was paid but never finished. The next launch reads
  // the same storage and must complete it.
  storage.setItem('testStore.golden_boot_pass', 'sandbox:golden_boot_pass:1');
  await launchOnline(backend, options());
  await until(() => isInLobby() && isAtRest());
  expect(facade.retrieveProxy(GoldenBootProxy).passActive).toBe(true);
});

describe('a personal offer', () => {
  const currentOffer = () => facade.retrieveProxy(StoreProxy).getCurrentPersonalOffer()?.productId;

  // Closing leaves the 100 gold as it is, while buying the first offer adds 200. Either way the
  // next offer takes its place.
  it.each([
    ['ButtonClose', 100],
    ['ButtonBuy', 300],
  ])('is followed by the next after %s', async (button, gold) => {
    const { held } = await inStore();
    facade.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
    await press(`PersonalOfferWindow/Content/Sprite/${button}`);
    await until(() => !shown('PersonalOfferWindow') && isAtRest());
    // The panel in the store has to change too, not only the offer held by the proxy.
    await until(() => textAt('PersonalOffer/Sprite/ButtonBuy/Label') === 'FOR ONLY $ 3.99');
    expect([held(GOLD), currentOffer()]).toEqual([gold, 'power_pack']);
  });

  it('is bought as its popup shows it, though the answer to an earlier closing has named the next', async () => {
    const { backend, sheet, held } = await inStore();
    // With this answer held back, the game still has the first offer when the popup is opened for
    // the second time.
    const answer = backend.faults.answerLate('/personalOffer/offerClosed');
    facade.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
    await press('PersonalOfferWindow/Content/Sprite/ButtonClose');
    await until(() => !shown('PersonalOfferWindow') && isAtRest());
    facade.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
    await until(() => shown('PersonalOfferWindow') && isAllowed());
    answer();
    // From here on the popup shows one offer while the proxy already holds the next, which is the
    // state under test.
    await until(() => currentOffer() === 'power_pack');
    await press('PersonalOfferWindow/Content/Sprite/ButtonBuy');
    await until(() => !shown('PersonalOfferWindow') && isAtRest());
    // The product ordered is the one the popup displays, and its 200 gold arrives once.
    expect([sheet.mock.calls, held(GOLD), balanceOf(GOLD)]).toEqual([[['starter_pack']], 300, 300]);
    await playFor(2000);
    expectCountersSettled(backend);
    // Buying the earlier offer must not move the current one a second step forward.
    expect(currentOffer()).toBe('power_pack');
  });

  it('stays, without a word, when its closing is refused', async () => {
    const { backend, recorder } = await inStore();
    backend.faults.fail('/personalOffer/offerClosed', -1);
    facade.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
    await press('PersonalOfferWindow/Content/Sprite/ButtonClose');
    // Waiting for the error notification proves that the refusal has arrived before the offer is
    // checked.
    await until(() => recorder.names.includes(PurchaseNotifications.HANDLE_PERSONAL_OFFER_CLOSED_RESPONSE_ERROR));
    await until(() => !shown('PersonalOfferWindow') && isAtRest());
    expect([currentOffer(), shown('MessagePopup')]).toEqual(['starter_pack', undefined]);
  });

  it('opens afresh after a reload under its popup', async () => {
    await inStore();
    facade.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
    await until(() => shown('PersonalOfferWindow') && isAllowed());
    // The reload happens with the popup open, so any state that marks it as open must not outlive
    // the old lobby.
    facade.sendNotification('applicationReload');
    await until(() => !isInLobby());
    await until(() => isInLobby() && isAtRest());
    facade.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
    await press('PersonalOfferWindow/Content/Sprite/ButtonClose');
    await until(() => !shown('PersonalOfferWindow') && currentOffer() === 'power_pack');
  });

  it('opens no popup if it has gone while that loaded, and gives its room in the store to the cards', async () => {
    await inStore();
    const tabs = shown('Store/Tabs');
    const before = tabs?.y ?? 0;
    facade.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
    // The offer is removed in the same step that started the scenario, before the popup has had
    // time to load.
    facade.retrieveProxy(StoreProxy).setCurrentPersonalOffer(undefined);
    facade.sendNotification(StoreNotifications.UPDATE);
    await playFor(1000);
    expect([shown('PersonalOfferWindow'), shown('Store/PersonalOffer'), isAllowed()]).toEqual([
      undefined,
      undefined,
      true,
    ]);
    // The tabs take over the 340 units that the offer's panel occupied.
    expect(tabs?.y).toBe(before + 340);
  });

  it('shows the picture in its language, else the plain one, else none, and asks for no address twice', async () => {
    const { backend, host } = await inStore();
    backend.switches.varyOfferPictures();
    const asked: string[] = [];
    // The width tells which address a picture came from.
    vi.spyOn(host, 'loadImage').mockImplementation(async (url) => {
      if (!url.includes('/images/')) return { width: 1, height: 1 };
      // Push returns the new length, so the third address asked for yields a picture 3 wide, and
      // asked[3 - 1] names it again. The address is noted before the request, so missing pictures
      // count as asked for too.
      const width = asked.push(url.slice(url.lastIndexOf('/') + 1));
      if (!(await fetch(url)).ok) throw new Error('No such picture');
      return { width, height: 1 };
    });

    const pictures: (string | undefined)[] = [];
    // Going through the offers twice lets the second round show that both found and missing
    // pictures are remembered.
    for (const { productId } of [...OFFERS, ...OFFERS]) {
      await until(() => currentOffer() === productId && !shown('PersonalOfferWindow') && isAtRest());
      facade.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
      await until(() => shown('PersonalOfferWindow/Content/Sprite/ButtonBuy'));
      const picture = requireShown('PersonalOfferWindow/Content/Sprite').requireComponent(Sprite).spriteFrame;
      pictures.push(picture ? asked[picture.size.width - 1] : undefined);
      await press('PersonalOfferWindow/Content/Sprite/ButtonClose');
    }
    // The first offer has a picture in its language, the second only the plain one and the third
    // none.
    const round = ['offer_150_200_en.png', 'offer_500_300.png', undefined];
    expect(pictures).toEqual([...round, ...round]);
    // A set drops repeated entries, so the lists are equal only if no address was asked for twice.
    expect(asked).toEqual([...new Set(asked)]);
  });

  it.each(OFFERS)('has pictures of $productId', async ({ skinId }) => {
    const { url } = await startGameBackend({ readImage });
    // The plain picture and the banner exist, while an unknown suffix does not. In the last
    // address the dot segments are resolved by URL parsing, so the request leaves the skin's name
    // out.
    const statuses = ['', '_banner', '_xx', '/../offer'].map(
      async (kind) => (await fetch(`${url}/images/${skinId}${kind}.png`)).status,
    );
    expect(await Promise.all(statuses)).toEqual([200, 200, 404, 404]);
  });
});

describe("the lobby's last popup", () => {
  it('counts a sale down and leads to the gold packs, once a run', async () => {
    await inStore();
    // This is 1 hour, 2 minutes and 3.5 seconds ahead. The label awaited below stands at 01:02:01,
    // so it is reached only if the timer really counts down.
    facade.retrieveProxy(StoreProxy).promotionEndTs = engine.clock.date() + 3_723_500;
    facade.sendNotification(SocialShareNotifications.SOCIAL_SHARE_STEP_COMPLETED);
    await until(() => textAt('SaleWindow/Content/TimerLabel') === '01 :02 :01');
    await press('SaleWindow/Content/Button');
    await until(() => !shown('SaleWindow'));
    expect([onCards('BackMultisprite/PromotionMarker/Label')[0], onCards(PRICE)[0]]).toEqual(['-20%', '$ 0.79']);
    facade.sendNotification(SocialShareNotifications.SOCIAL_SHARE_STEP_COMPLETED);
    // Input stays allowed right after the second notification, so no popup has been started again.
    expect(isAllowed()).toBe(true);
  });

  it.each([
    ['never', () => null, true],
    ['at a time that is no number', () => 'soon', true],
    ['yesterday', (today: number) => `${today - 1}`, true],
    ['today', (today: number) => `${today}`, false],
  ])('is the offer, if that was last shown %s', async (_, lastShown, opens) => {
    const { storage, recorder } = await inStore();
    const stored = lastShown(TimeUtils.getLocalDayStart(engine.clock.date()));
    if (stored) storage.setItem('lastPOShown', stored);
    // Without a promotion there is no sale window to show, which leaves the turn to the offer.
    facade.retrieveProxy(StoreProxy).promotion = undefined;
    facade.sendNotification(SocialShareNotifications.SOCIAL_SHARE_STEP_COMPLETED);
    expect(recorder.names.includes(StoreNotifications.START_PERSONAL_OFFER_SCENARIO)).toBe(opens);
  });
});

it.each([
  ['no token', { productId: 'gold_100' }],
  ["another product's token", { productId: 'gold_15000', purchaseToken: 'sandbox:gold_100:1' }],
  ['an unknown product', { productId: 'gold_1', purchaseToken: 'sandbox:gold_1:1' }],
  ['too little gold', { productId: 'energy_2000' }],
])('the payment service refuses %s', async (_, order) => {
  const backend = await startGameBackend();
  const client = await WireClient.guest(backend);
  const before = await client.data('/score');
  expect(await client.code('/validate', order)).toBe(-1);
  // A refusal must leave the whole score as it was, not just withhold the goods.
  expect(await client.data('/score')).toEqual(before);
});
