/*
 * Plays the whole path of a featured code against a sandbox marketplace, from the marketing card
 * to the sheet that takes the code off. `open` renders the stack, may feature a code on the pool
 * and puts a listing into the host's store. The tests then change the sandbox behind the app's
 * back or make a request stall or fail. They compare what the sandbox holds, what the store
 * believes and what the host reads, since these can drift apart.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { LinkHandler } from '@/core/links/LinkHandler';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { UNANSWERED } from '@/core/toast/tellRefusal';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { PromoCodesStack } from '@/screens/App/host/promo-codes/PromoCodesStack';
import { listingById } from '../../../../../../sandbox/data/lookups';
import { addCode, codesOf, featureCode, unfeature } from '../../../../../../sandbox/marketing/promoCodes';
import type { MarketplaceOptions } from '../../../../../../sandbox/marketplace';
import { FeaturedPromoCta } from './FeaturedPromoCta';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * The listing that owns the codes. Tests that start with listing 2 do so to have the store point
 * elsewhere.
 */
const POOL = 1;
/**
 * Has 15 characters, which the counter in the first test relies on, and its first 9 are one too
 * few.
 */
const MESSAGE = 'Summer is here!';
const NO_CODE = 'Guests may see no promo code now';

// Timers are faked so that sheets can be settled without real waiting. Microtasks and `nextTick`
// stay real so that answers still arrive, and `Date` does so that codes expire by the true clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'Date'] }));
afterEach(() => jest.useRealTimers());

/**
 * `featured` is a code's name, `selected` the listing in the store, and `answers` replaces what
 * the sandbox replies to an operation.
 */
type Options = { featured?: string; selected?: number; answers?: MarketplaceOptions['answers'] };

/** The host's marketing, for the pool, where `featured` is shown to guests. */
async function open({ featured, selected = POOL, answers }: Options = {}) {
  // Links are recorded and not followed. `spyOn` returns the existing spy if there is one, so the
  // calls of earlier tests are cleared first.
  const openLink = jest.spyOn(LinkHandler, 'handleLink').mockClear().mockResolvedValue();
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView">{() => <FeaturedPromoCta />}</Stack.Screen>
      <Stack.Screen name="PromoCodesManagement" component={PromoCodesStack} />
      <Stack.Screen name="ConversationScreen">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    { as: 'host', answers },
  );
  const { world, requests, now } = app.marketplace;
  const pool = listingById(world, POOL);
  const code = (name: string) => {
    const found = codesOf(world, pool).find((each) => each.code === name);
    // A mistyped name fails here with a clear message and not later on an undefined code.
    if (!found) throw new Error(`The pool has no code ${name}.`);
    return found;
  };
  // Happens before the listing is selected below, so that the query for that listing already finds
  // the code.
  if (featured) featureCode(world, pool, code(featured), undefined, now());

  // What the phone believes, kept apart from the sandbox. With `selected: 2` the store's listing
  // carries this code under the id "2", which lets a test see whether it is left alone.
  const record = featured && { id: String(code(featured).id), promo_code: featured, feature_text: null };
  const listing = {
    id: String(selected),
    listingType: { name: 'pool' },
    featured_promo_code: record ?? null,
  };
  await act(async () => hostAnalyticsStore.getState().setSelectedListing(listing as unknown as HostListing));
  return {
    ...app,
    openLink,
    pool,
    code,
    // The names of the requests that change the featured code, in the order they were sent. The
    // pattern fits both kinds, as "deactivateFeatured" contains "activateFeatured".
    changes: () =>
      requests.flatMap(({ operationName: name }) => (/activateFeatured/i.test(name ?? '') ? [name] : [])),
  };
}

/**
 * Waits for the button to appear, and settles the sheets afterwards so that the next step meets a
 * screen at rest.
 */
const press = async (name: string | RegExp) => {
  fireEvent.press(await screen.findByRole('button', { name }));
  await settleSheets();
};

test('a host shows a code to guests with a few words, finds it there again, and takes it off', async () => {
  const { pool, openLink, sent, marketplace } = await open();
  // 1e9 milliseconds are about eleven and a half days, so the code is far from expiring during the
  // test.
  const redeemBy = new Date(Date.now() + 1e9);
  addCode(marketplace.world, pool, { code: 'H-SMALL', percentOff: 5, redeemBy, maxRedemptions: 5 });
  await press(/^Display promos on your listing/);
  await press('Get started');
  // These codes belong to the pool too, but don't qualify. The choice must leave them out and
  // still offer H-NEIGHBORS.
  expect(screen.queryByRole('button', { name: /H-FIRST20|H-SPRING10|H-SMALL/ })).toBeNull();
  await press(/^H-NEIGHBORS/);

  const field = await screen.findByPlaceholderText(/^We just renovated/);
  // Nine characters and three blanks make twelve, yet one more is asked for. So blanks at the end
  // don't count, and the least is ten.
  fireEvent.changeText(field, `${MESSAGE.slice(0, 9)}   `);
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
  screen.getByText('At least 1 more characters required.');
  fireEvent.changeText(field, MESSAGE);
  screen.getByText('15/100');
  const done = screen.getByRole('button', { name: 'Done' });
  fireEvent.press(done);
  // The second press comes before anything has settled, and must not send a second request.
  fireEvent.press(done);
  await settleSheets();
  expect(sent('activateFeaturedPromoCode')).toHaveLength(1);
  expect(pool.featuredPromo).toMatchObject({ code: 'H-NEIGHBORS', text: MESSAGE });
  // The store has to hold the code along with its message, since other screens read it from there.
  expect(hostAnalyticsStore.getState().selectedListing?.featured_promo_code).toMatchObject({
    promo_code: 'H-NEIGHBORS',
    feature_text: MESSAGE,
  });

  await press('Close');
  // Closing the sheet after adding a code leads to the listing's marketing, exactly once.
  expect(openLink.mock.calls).toEqual([
    [{ data: { url: expect.stringMatching(/listingId=1&tab=marketing$/) } }],
  ]);
});

test('whoever is quicker than the answer still comes to the code that guests see, and takes it off', async () => {
  const { pool, navigation, openLink, marketplace } = await open({ featured: 'H-SUNNY15' });
  await press(/^Display promos on your listing/);
  expect(screen.getByText('H-SUNNY15')).toBeOnTheScreen();
  expect(navigation.getCurrentRoute()?.name).toBe('HostView');

  // From here on no fresh lookup is answered, so whatever the card shows after the removal has to
  // come from what the phone noted itself.
  marketplace.faults.stall({ operation: 'getListingFeaturedPromoId' });
  await press('Remove from listing');
  await press('Remove');
  expect(pool.featuredPromo).toBeNull();
  expect(hostAnalyticsStore.getState().selectedListing?.featured_promo_code).toBeNull();
  expect(screen.queryByText('H-SUNNY15')).toBeNull();
  // The card already stands in the marketing, so its sheet closes without opening the tab again.
  expect(openLink).not.toHaveBeenCalled();

  // Holds at once, before the listing has been fetched again.
  await press(/^Display promos on your listing/);
  await screen.findByRole('heading', { name: 'Add promos to your listing' });
});

test('a press on the card is forgotten once the host has left it', async () => {
  // Starts on listing 2 so that the pool's query is first made after the stall is in place. The
  // press then has to wait.
  const { navigation, marketplace } = await open({ selected: 2 });
  marketplace.faults.stall({ operation: 'getListingFeaturedPromoId' });
  await act(async () => hostAnalyticsStore.getState().setSelectedListingId(String(POOL)));
  await press(/^Display promos on your listing/);
  await act(async () => navigation.navigate('ConversationScreen', {} as never));
  // Lets the held answer through while another screen is in front. The waiting press must not
  // navigate now.
  marketplace.faults.clear();
  await settleSheets();
  expect(navigation.getCurrentRoute()?.name).toBe('ConversationScreen');
});

test('a code that has run out is not said to be among the deals', async () => {
  const { code } = await open({ featured: 'H-SUNNY15', selected: 2 });
  // Set before the pool is selected, so that the very first answer for it has the expired code.
  // The code is still featured, but no longer valid.
  code('H-SUNNY15').redeemBy = new Date(0);
  await act(async () => hostAnalyticsStore.getState().setSelectedListingId(String(POOL)));
  await press(/^Display promos on your listing/);
  await screen.findByRole('heading', { name: 'Add promos to your listing' });
});

// Two ways to lose a code: the first leaves it featured but used up, the second leaves the listing
// without one. The card has to lead to the education screen in both.
test.each<[string, (app: Awaited<ReturnType<typeof open>>) => void]>([
  ['used up', ({ code }) => Object.assign(code('H-SUNNY15'), { timesRedeemed: 999 })],
  ['taken off on another phone', ({ marketplace, pool }) => unfeature(marketplace.world, pool)],
])('a code that is %s meanwhile is no longer said to be live', async (_what, happen) => {
  const app = await open({ featured: 'H-SUNNY15' });
  await act(async () => app.navigation.navigate('ConversationScreen', {} as never));
  // Happens while the card lies behind another screen. Going back makes it load again, which is
  // how it learns of the change.
  happen(app);
  await act(async () => app.navigation.goBack());
  await settleSheets();
  await press(/^Display promos on your listing/);
  await screen.findByRole('heading', { name: 'Add promos to your listing' });
});

/**
 * Goes straight to the message screen, past the choice of codes. This lets a test try codes that
 * the choice would not offer, such as H-FIRST20.
 */
const toMessage = (name: string, { code, navigation }: Awaited<ReturnType<typeof open>>) =>
  act(async () => {
    const { id, percentOff: discountPercent, redeemBy, maxRedemptions } = code(name);
    // Only the fields that the flow reads are filled in, hence the cast to `ListingPromocode`
    // below.
    const promo = {
      id: String(id),
      name,
      discountPercent,
      expirationDate: redeemBy?.toISOString(),
      maxRedemptions,
    };
    navigation.navigate('PromoCodesManagement', {
      listingId: String(POOL),
      screen: 'FeaturedPromoCodeMessage',
      params: { listingId: String(POOL), promo: promo as ListingPromocode },
    });
  });

/** Opens the card of the host's marketing, while only what the phone knows counts. */
const openCard = async ({ navigation }: Awaited<ReturnType<typeof open>>) => {
  // `pop` returns to the card that is already in the stack and doesn't push a second one.
  await act(async () => navigation.navigate('HostView', {} as never, { pop: true }));
  await settleSheets();
  await press(/^Display promos on your listing/);
};

test.each([
  ['takes the place of the one before', POOL, 'H-NEIGHBORS'],
  ["leaves another listing's alone", 2, 'H-SUNNY15'],
])('a code without a message %s', async (_what, selected, known) => {
  // Either way the pool shows H-SUNNY15 to guests. Only the store differs: in the second case its
  // listing is number 2, whose record must survive a change to the pool.
  const app = await open({ featured: 'H-SUNNY15', selected });
  await toMessage('H-NEIGHBORS', app);
  app.marketplace.faults.stall({ operation: 'getListingFeaturedPromoId', skip: 1 });
  await press('Skip');
  // The order counts: the former code has to be off before the new one is sent.
  expect(app.changes()).toEqual(['deactivateFeaturedPromoCode', 'activateFeaturedPromoCode']);
  expect(app.pool.featuredPromo).toMatchObject({ code: 'H-NEIGHBORS', text: undefined });
  expect(hostAnalyticsStore.getState().selectedListing?.featured_promo_code?.promo_code).toBe(known);
  // With listing 2 selected, the card would not speak of the pool.
  if (selected !== POOL) return;
  await openCard(app);
  screen.getByText('H-NEIGHBORS');
});

test.each([
  ['an error', undefined],
  ['a refusal', { deactivateFeaturedPromoCode: { __typename: 'BaseError', message: 'Not on a Sunday.' } }],
])('a code that can not be taken off stays, and the host hears why from %s', async (_what, answers) => {
  const app = await open({ featured: 'H-SUNNY15', answers });
  // The first case breaks the request itself. The second gets a regular answer of type `BaseError`
  // through `answers`. The host must read the same words from both.
  if (!answers)
    app.marketplace.faults.fail({ operation: 'deactivateFeaturedPromoCode', message: 'Not on a Sunday.' });
  await toMessage('H-NEIGHBORS', app);
  await press('Skip');
  screen.getByText('Not on a Sunday.');
  expect(app.pool.featuredPromo?.code).toBe('H-SUNNY15');
});

test.each([
  ['the one before, with its text', 'H-SUNNY15'],
  ['the one that the host has chosen on another phone', 'H-NEIGHBORS'],
  ['none, if the host has taken it off on another phone', undefined],
])('a code that is refused leaves %s', async (_what, shown) => {
  const app = await open({ featured: 'H-SUNNY15' });
  const { world, now, faults } = app.marketplace;
  // From here the sandbox differs from the store, which still names H-SUNNY15, as if another phone
  // had been used. Whatever is put in place now is what must remain after the refusal.
  unfeature(world, app.pool);
  if (shown) featureCode(world, app.pool, app.code(shown), MESSAGE, now());
  await toMessage('H-FIRST20', app);
  faults.stall({ operation: 'getListingFeaturedPromoId', skip: 1 });
  await press('Skip');
  await settleSheets();
  screen.getByText('This promo code can no longer be used.');
  // The warning is for an unclear outcome. Here it is known what guests see, even if that is
  // nothing.
  expect(screen.queryByText(NO_CODE)).toBeNull();
  // `shown && MESSAGE` expects the text only where a code is expected. Without one both are
  // undefined.
  expect([app.pool.featuredPromo?.code, app.pool.featuredPromo?.text]).toEqual([shown, shown && MESSAGE]);

  // The store started with H-SUNNY15 and must now name what guests see, not what the phone
  // believed before.
  expect(hostAnalyticsStore.getState().selectedListing?.featured_promo_code?.promo_code).toBe(shown);
  await openCard(app);
  screen.getByText(shown ?? 'Add promos to your listing');
});

// `as const` keeps `fault` to the two names, so that it can pick a method of `faults`.
test.each([
  ['refused, and the former one with it,', 'fail'],
  ['sent without an answer', 'cut'],
] as const)('a code that is %s may leave none', async (_what, fault) => {
  const app = await open({ featured: 'H-SUNNY15' });
  app.marketplace.faults[fault]({ operation: 'activateFeaturedPromoCode' });
  await toMessage('H-FIRST20', app);
  await press('Skip');
  await settleSheets();
  // The former code is off and no other has taken its place, so the host has to be warned.
  expect(app.pool.featuredPromo).toBeNull();
  screen.getByText(NO_CODE);
});

test('nothing changes while nobody knows which code guests see', async () => {
  const app = await open({ featured: 'H-SUNNY15' });
  await toMessage('H-NEIGHBORS', app);
  // Without this lookup it is unclear which code would be replaced, so the test expects no change
  // to be sent at all, and a button that can be pressed again.
  app.marketplace.faults.fail({ operation: 'getListingFeaturedPromoId' });
  await press('Skip');
  screen.getByText(UNANSWERED);
  expect(app.changes()).toEqual([]);
  expect(screen.getByRole('button', { name: 'Skip' })).toBeEnabled();
});

// Starts without a featured code, so nothing has to be taken off first and the refusal concerns
// the new code alone.
test('a code that is refused is not called added, and the host keeps the message', async () => {
  const app = await open();
  await toMessage('H-FIRST20', app);
  fireEvent.changeText(await screen.findByPlaceholderText(/^We just renovated/), MESSAGE);
  await press('Done');
  screen.getByText('This promo code can no longer be used.');
  expect(screen.queryByText('Your promo has been added to your listing')).toBeNull();
  // The text must still be in its field, so that the host need not type it again.
  expect(screen.getByDisplayValue(MESSAGE)).toBeOnTheScreen();
});
