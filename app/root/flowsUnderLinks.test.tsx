import { connectToSandbox } from '@testing/connectToSandbox';
import { inquire } from '@testing/inquire';
import { takesTouches } from '@testing/takesTouches';
import { act, fireEvent, renderAsync, screen, waitFor, within } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { localeStore } from '@/core/localization/localeStore';
import { PlaceLayout } from '@/core/navigation/places';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { navigateIncompleteListingToReadyToContinue } from '@/domain/listing-onboarding/resume/navigateIncompleteListingToReadyToContinue';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { simulator } from '@/platform/simulator';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import { openSpecialOffer } from '@/screens/App/messages/special-offers/openSpecialOffer';
import { ListingStatus } from '../../sandbox/data/Listing';
import { listingById } from '../../sandbox/data/lookups';
import type { DemoPerson } from '../../sandbox/demoAccounts';
import { cartOffersOf } from '../../sandbox/marketing/abandonedCarts';
import type { Marketplace } from '../../sandbox/marketplace';
import { App } from './App';

const NOW = new Date('2031-07-02T19:00Z');

const front = () => RootNavigation.openRoutes().at(-1);

/** What the screen in front draws, without those beneath it. */
function tree() {
  const key = front()?.key;
  return screen.UNSAFE_root.find(({ type, props }) => type === PlaceLayout && props.route.key === key);
}

const MARKS = ['busy', 'checked', 'selected', 'disabled', 'expanded'];

/** All that a person reads there, with what is typed, ticked or off. */
function read(node: ReactTestInstance | string = tree()): string[] {
  if (typeof node === 'string') return [node];
  const { type, props, children } = node;
  // A tab that is not open keeps its screen.
  if (props.activityState === 0) return [];
  const isHost = typeof type === 'string';
  const marks = isHost
    ? MARKS.filter((mark) => props.accessibilityState?.[mark] ?? props[`aria-${mark}`])
    : [];
  return [
    ...(`${type}` === 'TextInput' ? [`typed: ${props.value ?? props.defaultValue ?? ''}`] : []),
    ...(marks.length > 0 ? [`${props.accessibilityLabel ?? props['aria-label'] ?? ''} is ${marks}`] : []),
    ...children.flatMap(read),
  ];
}

const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 60)));

/** What is there once nothing changes any more. */
async function readAtRest() {
  let words = '';
  for (let calm = 0, tries = 0; calm < 3; tries++) {
    if (tries > 99) throw new Error(`${front()?.name} never comes to rest: ${words}`);
    await pause();
    const now = read().join('\n');
    calm = now === words && !/ is busy/.test(now) ? calm + 1 : 0;
    words = now;
  }
  return words.split('\n');
}

async function press(name: string | RegExp, role: 'button' | 'radio' | 'checkbox' = 'button') {
  const [control] = await waitFor(() =>
    within(tree()).getAllByRole(role, { name, disabled: false, busy: false }),
  );
  if (control) await act(async () => void fireEvent.press(control, { nativeEvent: {} }));
}

/** For sheets, which lie outside their screen, or count as hidden where nothing is laid out. */
async function pressInSheet(text: string) {
  const found = await waitFor(() => screen.getAllByText(text, { includeHiddenElements: true }));
  const button = found.at(-1) ?? null;
  await waitFor(() => expect(takesTouches(button)).toBe(true));
  if (button) await act(async () => void fireEvent.press(button, { nativeEvent: {} }));
}

async function type(text: string) {
  const [field] = within(tree()).UNSAFE_getAllByType(TextInput);
  if (field) await act(async () => void fireEvent.changeText(field, text));
}

const follow = (path: string) => act(async () => simulator.emit('link', `lagunex://lagunex.test/${path}`));

async function goBackTo(isIt: (route: { name: string; key?: string }) => boolean) {
  const names = RootNavigation.openRoutes().map(({ name }) => name);
  const steps = RootNavigation.openRoutes().toReversed().findIndex(isIt);
  if (steps < 0) throw new Error(`It is no longer open, but ${names}.`);
  for (let step = 0; step < steps; step++) await act(async () => RootNavigation.goBack());
}

/** Follows a link, does something there, and goes back to the very screen that it has left. */
async function lookElsewhere(path: string, lookRound?: () => Promise<unknown>) {
  const left = front()?.key;
  await follow(path);
  await waitFor(() => expect(front()?.key).not.toBe(left));
  await lookRound?.();
  await goBackTo(({ key }) => key === left);
}

/** Reads the screen in front as it is, and finds it so again after a look elsewhere. */
async function readTwice(name: string, ...elsewhere: Parameters<typeof lookElsewhere>) {
  const words = await readAtRest();
  expect(front()?.name).toBe(name);
  await lookElsewhere(...elsewhere);
  expect({ name, words: await readAtRest() }).toEqual({ name, words });
  return words;
}

async function openAs(person: DemoPerson, prepare?: (marketplace: Marketplace) => void) {
  jest.useFakeTimers({ now: NOW, advanceTimers: true, doNotFake: TIMERS });
  const { marketplace, client, sent } = await connectToSandbox({ now: () => new Date() });
  prepare?.(marketplace);
  localeStore.getState().setRegion('US');
  simulator.set({ locationPermission: 'granted', initialLink: 'lagunex://lagunex.test/invite' });
  await renderAsync(<App />);
  await waitFor(() => expect(front()?.name).toBe('Authentication'));
  setAuthData({ access_token: marketplace.signIn(person) });
  await act(endFlow);
  await waitFor(() => expect(front()?.name).toBe('Invite'));
  return { marketplace, client, sent };
}

/** Only the date is pinned, and it goes on from there. */
const TIMERS = [
  ...([
    'setTimeout',
    'clearTimeout',
    'setInterval',
    'clearInterval',
    'setImmediate',
    'clearImmediate',
  ] as const),
  ...([
    'requestAnimationFrame',
    'cancelAnimationFrame',
    'requestIdleCallback',
    'cancelIdleCallback',
  ] as const),
  ...(['hrtime', 'nextTick', 'performance', 'queueMicrotask'] as const),
];

afterEach(() => jest.useRealTimers());

test('a link to another listing changes nothing of a booking, on any of its screens', async () => {
  const { marketplace } = await openAs('guest');
  // The host is asked, so that there is a message to write.
  listingById(marketplace.world, 1).instantUpTo = 0;
  const last: Record<string, string[]> = {};

  async function holds(name: string) {
    last[name] = await readTwice(name, 'pooldetails/5', () => press('Continue'));
  }

  async function writeToHost() {
    await press('Friend hangout', 'radio');
    await type('Any shade?');
  }

  await act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId: '1' }));
  await holds('PoolDetailsLong');
  await press('Continue');
  await holds('SelectBookingOptionScreen');

  await press('Unlock pass');
  await press('Visa ending in 4242');
  await press(/^MasterCard/, 'radio');
  await press('Set payment method');
  await holds('ListingPoolPassCheckout');
  expect(last.ListingPoolPassCheckout).toContain('**** **** **** 4444');
  await act(async () => RootNavigation.goBack());

  await press('Select date & time');
  await press('Friday, July 4, 2031');
  await press('10:00 AM — 1:00 PM', 'radio');
  await holds('SelectDateTimeScreen');
  await press('Continue');

  await press('Increase Adults');
  await press('Increase Children (2-12)');
  await holds('SelectGuestsScreen');
  await press('Continue');

  await press(/^Single booking/, 'radio');
  await holds('SelectMembershipScreen');
  await press('Continue');

  await press(/^Grill/, 'checkbox');
  await holds('SelectPremiumAmenitiesScreen');
  await press('Continue');

  await writeToHost();
  await holds('SendMessageToHost');

  marketplace.faults.stall({ operation: 'pricingSummary', times: 1 });
  await press('Continue');
  await waitFor(() => expect(front()?.name).toBe('BookingDetailsScreen'));
  await lookElsewhere('pooldetails/5', async () => {
    await press('Continue');
    const words = await readAtRest();
    marketplace.faults.clear();
    expect(await readAtRest()).toEqual(words);
  });
  await press(/^Apply Lagunex credits/, 'checkbox');
  await holds('BookingDetailsScreen');
  expect(last.BookingDetailsScreen).toContain('2 adults, 1 child');

  await press('Visa ending in 4242');
  await press(/^MasterCard/, 'radio');
  await holds('SavedCards');
  await press('Set payment method');
  const checkout = await readAtRest();

  await goBackTo(({ name }) => name === 'PoolDetailsLong');
  await press('Continue');
  expect(await readAtRest()).toEqual(last.SelectPremiumAmenitiesScreen);
  await press('Continue');
  // What was said belongs to the booking that went out, or was given up.
  await writeToHost();
  await press('Continue');
  expect(await readAtRest()).toEqual(checkout);
});

test('a link to another space changes nothing of one that a host lists, or of what they change', async () => {
  const { marketplace, client } = await openAs('host');
  const { world } = marketplace;
  // A draft that has all its answers, so that each step can be stood on.
  const draft = listingById(world, 1);
  Object.assign(draft, { status: ListingStatus.Waitlisted, onboardingPercent: 4 });
  const others = () => JSON.stringify(world.listings.filter(({ id }) => id !== draft.id));
  const before = others();
  const last: Record<string, string[]> = {};
  /** The photos of another unfinished space, and a live one's restroom. */
  const links = ['hosts/onboarding/v2/468', 'host?tab=manage&listingId=2&formId=restroom'];

  async function holds(name: string, link = links[0] ?? '') {
    last[name] = await readTwice(name, link, readAtRest);
    links.reverse();
  }
  const goTo = (step: 'ListingType') => act(async () => RootNavigation.navigate(`Onboarding_V2_${step}`));
  const step = async (name: string, change: () => Promise<unknown>) => {
    await goTo(name as 'ListingType');
    await readAtRest();
    await change();
    await holds(`Onboarding_V2_${name}`);
  };

  await act(
    async () => void navigateIncompleteListingToReadyToContinue({ listingId: 1, listingType: 'pool' }),
  );
  await press('Continue');
  await holds('Onboarding_V2_BasicsIntro');
  await follow('hosts/onboarding/v2/1');
  await holds('Onboarding_V2_AddPhotos');
  await step('ListingType', () => press(/^Home/, 'radio'));
  await press(/^Pool/, 'radio');
  await step('LocationInput', async () => {
    await type('1200 Venice Blvd');
    await press(/^1200 Venice Boulevard/);
  });
  await press('Continue');
  await step('PrivacyLevel', () => press(/^Secluded/, 'radio'));
  await press('Continue');
  await step('AvailabilitySettings', () => press('Seasonally', 'radio'));
  await press('Continue');
  await step('BasePrice', () => press('Higher price'));
  await press('Continue');
  await step('ListingTitle', () => type('Olive Grove Oasis'));
  await press('Continue');
  expect(others()).toBe(before);

  await goBackTo(({ name }) => name === 'Onboarding_V2_ListingType');
  for (const name of ['LocationInput', 'PrivacyLevel', 'AvailabilitySettings', 'BasePrice', 'ListingTitle']) {
    await goTo(name as 'ListingType');
    const route = `Onboarding_V2_${name}`;
    expect({ route, words: await readAtRest() }).toEqual({ route, words: last[route] });
  }

  await act(async () => RootNavigation.navigate('DynamicForm', { listingId: '2', screen: 'parking' }));
  await press('Metered street parking', 'checkbox');
  await holds('DynamicForm');

  Object.assign(draft, { status: ListingStatus.Live, onboardingPercent: 100 });
  const day = { start: new Date('2031-07-05T01:00Z'), end: new Date('2031-07-05T04:00Z') };
  const asked = await inquire(marketplace, {
    ...day,
    party: { adults: 3, children: 1, infants: 0, pets: 0 },
  });
  const maya = { id: `${asked.guestId}`, firstName: 'Maya', lastName: '', imageUrl: null };
  const reservation = await fetchReservation(client, asked.id);
  await act(async () =>
    openSpecialOffer({ booking: reservation, otherParticipant: maya, enteredFrom: 'Messages' }),
  );
  await readAtRest();
  // As its sheet does.
  await act(async () => checkoutStore.getState().setCustomPrice(150));
  await holds('SpecialOffers');

  await act(async () => RootNavigation.navigate('ConversationScreen', { receivers: [maya] }));
  await type('There is shade until noon');
  await holds('ConversationScreen', 'messages/3');
});

test("a link to another space changes nothing of a court's calendar, settings and offer", async () => {
  const { marketplace, sent } = await openAs('host', ({ setFlag }) => {
    // The tabs with a calendar, where links also select the most.
    setFlag('onboarding_v2', false);
    setFlag('pro_tab_mobile', false);
  });
  const { world } = marketplace;
  const [pool, court] = [listingById(world, 1), listingById(world, 2)];
  // The link to its off season then leads on to its status.
  pool.status = ListingStatus.Paused;
  pool.availability.pause = { from: '2031-07-01', to: '2031-09-01' };

  const holds = (name: string) =>
    // Unless something lies on the tabs, the other links lead to one of them.
    readTwice(name, 'host/1/photos', async () => {
      await follow('host?listingId=1&showOffseason=true');
      await press('Listing status');
      await readAtRest();
      await follow('host?listingId=1&forwardScreen=ListingStatus');
      await readAtRest();
      await follow('calendar/1');
      await readAtRest();
    });
  async function chooseDays() {
    await follow('calendar/2');
    await press('Friday, July 4, 2031');
    await press('Saturday, July 5, 2031');
  }
  const closeAll = () => goBackTo(({ name }) => name === 'HostView');

  await chooseDays();
  await holds('CalendarScreen');
  await closeAll();
  await chooseDays();
  await press('Manage');
  await holds('HostView');
  await press(/^Manage Availability/);
  await pressInSheet('Block Entire dates');
  await waitFor(() => expect(court.availability.blocks).toHaveLength(2));
  expect(pool.availability.blocks).toEqual([]);

  await act(async () => RootNavigation.navigate('GeneralSettings', { poolId: '2' }));
  await press('Monday', 'checkbox');
  await holds('GeneralSettings');

  await follow('host?listingId=2&forwardScreen=ListingStatus');
  await press('Unlist my court');
  await pressInSheet('Hosting is too much work');
  await pressInSheet('Next');
  await holds('UnlistListing');
  await press('Unlist court');
  await pressInSheet('Not right now');
  await pressInSheet('Unlist my court');
  await waitFor(() => expect(court.status).toBe(ListingStatus.Deactivated));
  expect(sent('setGeneralListingAvailability')[0]?.variables).toMatchObject({
    input: { statusReason: 'Hosting is too much work' },
  });

  await closeAll();
  await follow('host?tab=marketing&listingId=2');
  await press(/^Abandon cart discounts/);
  await holds('AbandonCartIntro');
  await press('Get started');
  await type('Come back!');
  await holds('AbandonCartForm');
  await press('Activate abandon cart promo');
  await waitFor(() => expect([...cartOffersOf(world).keys()]).toEqual([court.id]));
});
