/*
 * Guards against forms that overwrite changes made elsewhere. Each row opens an editor, changes
 * one field directly in the marketplace, brings the app back to the front, edits something else in
 * the form and saves; the outside change must survive. Every row runs twice, once with answers
 * delayed from the return on. Two further tests cover the opposite cases: text that the host has
 * already typed wins over a newer stored value, and a failed question at the return leaves the
 * form standing.
 */
import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { settleSheets } from '@testing/settleSheets';
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes, RootStackParamList } from '@/core/navigation/routes';
import { navigateToOnboardingScreen } from '@/core/onboarding/navigateToOnboardingScreen';
import type { Listing } from '../../sandbox/data/Listing';
import { listingById } from '../../sandbox/data/lookups';
import type { PassType } from '../../sandbox/data/Pass';
import type { World } from '../../sandbox/data/World';
import { cartOffersOf, USUAL_OFFER } from '../../sandbox/marketing/abandonedCarts';
import { messageTemplatesOf } from '../../sandbox/templates/messageTemplates';
import { renderCommonNavigator } from './renderCommonNavigator';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Ids of the two listings that the rows edit. `open` hands out only the first as `listing`; the
 * row about bundles of hours reaches the second through the world's passes.
 */
const [POOL, HOT_TUB] = [1, 3];
const pool = { listingId: `${POOL}` };

/**
 * Only prepares the opening: nothing moves until the returned function is called, after the
 * navigator has been rendered. The generic ties the params to the route's name.
 */
const editor =
  <Name extends keyof RootRoutes>(name: Name, params: RootRoutes[Name]) =>
  () =>
    RootNavigation.dispatch(StackActions.push(name, params));

/** A step of listing a space, as the manage hub opens it. */
const step = (screenName: Parameters<typeof navigateToOnboardingScreen>[0]['screenName']) => () =>
  navigateToOnboardingScreen({
    listingId: POOL,
    listingType: 'pool',
    screenName,
    enteredFrom: EnteredFrom.HostExistingListingManagementV2,
  });

/** A field in the marketplace, and what it becomes there. */
const field = <Owner extends object, Key extends keyof Owner>(
  owner: Owner | null | undefined,
  key: Key,
  value: Owner[Key],
) => {
  // A lookup that finds nothing must stop the test, or the row would check a change that was never
  // made.
  if (!owner) throw new Error(`Nothing has a field "${String(key)}".`);
  return {
    value,
    // Reads from the owner at the time of the call, so the value is current as long as the owner
    // itself hasn't been replaced.
    read: () => owner[key],
    write() {
      owner[key] = value;
    },
  };
};
/**
 * Gives undefined for a listing without that amenity, which `field` turns into an error.
 */
const extra = ({ amenities }: Listing, name: string) =>
  amenities.find(({ amenity }) => amenity.name === name);
/**
 * Takes the last tier. The price rows edit the tier for up to 5 guests instead, so both changes
 * fall into one price list, where sending back an old copy would undo the other.
 */
const largestParty = ({ pricing }: Listing) =>
  pricing.scheme === 'TIERED' ? pricing.tiers.at(-1) : undefined;
const passOf = ({ passes }: World, id: number, type: PassType) =>
  passes.find((pass) => pass.listingId === id && pass.type === type);

const ROLES = ['button', 'radio', 'checkbox', 'switch'] as const;
/**
 * Returns the press as a function, so a row can list steps for controls that don't exist yet.
 * `group` narrows the search to one labelled part, which is needed where several questions offer
 * "Yes".
 */
const press = (name: string | RegExp, group?: string | RegExp) => () => {
  const place = group ? within(screen.getByLabelText(group)) : screen;
  // A sheet comes after the screen that it lies on.
  const controls = ROLES.flatMap((role) => place.queryAllByRole(role, { name }));
  // The controls are collected role by role, so the last one belongs to the last role that has a
  // match, and is the latest on the screen within it. With no match at all, the label decides, and
  // throws if it is missing as well.
  fireEvent.press(controls.at(-1) ?? place.getByLabelText(name));
};
/**
 * Takes the first field with the label, unlike `press`. `getAllByLabelText` throws when there is
 * none, so the root is never reached as a fallback and serves only the type.
 */
const type = (name: string | RegExp, text: string) => () =>
  fireEvent.changeText(screen.getAllByLabelText(name)[0] ?? screen.root, text);

/**
 * `changed` is a function because it is called twice: before the change and again after the save,
 * when the marketplace may hold new objects. The edits run in their order, as a later one may need
 * the sheet that an earlier one has opened.
 */
type Row = [
  open: (world: World) => unknown,
  changed: (listing: Listing, world: World) => ReturnType<typeof field>,
  ...edits: (() => unknown)[],
];

const GATE = 'The gate opens with 2420.';
const FIRST_PRICE = 'Set your price for up to 5 guests';

/**
 * In each row, the outside change and the edit touch different values that are saved from the same
 * form. With the house rules, a text is added elsewhere while the host allows alcohol: a form that
 * sent back all it had loaded would erase the text.
 */
const ROWS: Record<string, Row> = {
  'house rules': [
    editor('PreferencesRules', pool),
    ({ rules }) => field(rules, 'additional', 'Bring a towel.'),
    press('Yes', 'Alcohol'),
  ],
  'greeting and access': [
    editor('GreetingAndAccess', pool),
    ({ arrival }) => field(arrival, 'instructions', GATE),
    press("I don't have security cameras"),
  ],
  'title and description': [
    editor('ManageListingTitleDescription', pool),
    (listing) => field(listing, 'title', 'Lemon pool'),
    type('Description', 'Come in.'),
  ],
  'title and description, first generation': [
    editor('ListingProfileScreen', pool),
    (listing) => field(listing, 'title', 'Lemon pool'),
    type(/^Description/, 'Come in.'),
  ],
  amenities: [
    editor('SpaceAmenities', pool),
    (listing) => field(extra(listing, 'Grill'), 'price', 4000),
    press(/Grill/),
    type('Add amenity details (optional)', 'Bring charcoal.'),
    press('Save amenity'),
  ],
  'add-ons': [
    editor('ManageHostServices', pool),
    (listing) => field(extra(listing, 'Grill'), 'price', 4000),
    press('Grill'),
  ],
  guests: [
    editor('ManageGuestSettings', pool),
    (listing) => field(listing, 'maxGuests', 12),
    press('Yes', /^Infants/),
  ],
  'guests, first generation': [
    editor('Guests', pool),
    (listing) => field(listing, 'maxGuests', 12),
    press('Yes', /^Infants/),
  ],
  prices: [
    editor('ManagePoolPricingV2', pool),
    (listing) => field(largestParty(listing), 'hourly', 30000),
    press('Change the price for 1 to 5 guests'),
    type('1 to 5 guests', '50'),
    press('Set price'),
  ],
  'prices, first generation': [
    editor('TieredPricing', { ...pool, onDone: RootNavigation.goBack }),
    (listing) => field(largestParty(listing), 'hourly', 30000),
    press('Edit the price for up to 5 guests'),
    type(FIRST_PRICE, '50'),
    press('Set price'),
  ],
  discounts: [
    editor('ManagePromotions', pool),
    ({ promotions }) => field(promotions, 'sameDay', 15),
    press('Off-peak discount'),
  ],
  'an offer to who leaves the checkout': [
    (world) => {
      // The offer has to exist before the form opens and before `field` looks for it. The spread
      // gives the marketplace its own copy, so writing 35 percent later does not alter the shared
      // USUAL_OFFER.
      cartOffersOf(world).set(POOL, { ...USUAL_OFFER, isActive: true });
      editor('AbandonCartForm', pool)();
    },
    (_, world) => field(cartOffersOf(world).get(POOL), 'percentOff', 35),
    type('Leave an automated note', 'The water is warm!'),
  ],
  'an automated message': [
    (world) => {
      // Turns the first template into the one that the form will open, and switches it on, so that
      // switching it off elsewhere is a real change.
      Object.assign(messageTemplatesOf(world)[0] ?? {}, { event: 'BOOKING_CONFIRMATION', isEnabled: true });
      editor('AddEditAutomatedMessageTemplate', { ...pool, eventName: 'BOOKING_CONFIRMATION' })();
    },
    (_, world) => field(messageTemplatesOf(world)[0], 'isEnabled', false),
    type('Title', 'Hello'),
  ],
  'days and hours': [
    editor('GeneralSettings', { poolId: POOL }),
    ({ availability }) => field(availability, 'closes', 20),
    press('Sunday'),
  ],
  'a break that isn’t shown': [
    editor('GeneralSettings', { poolId: POOL }),
    ({ availability }) => field(availability, 'bufferMinutes', 120),
    press('Sunday'),
  ],
  'a pass': [
    editor('PoolPassesEdit', { listingId: POOL, passType: 'VIP_ACCESS' }),
    (_, world) => field(passOf(world, POOL, 'VIP_ACCESS'), 'state', 'INACTIVE'),
    press('Up to 5'),
  ],
  'bundles of hours': [
    editor('MembershipManagement', { listingID: HOT_TUB }),
    (_, world) => field(passOf(world, HOT_TUB, 'FIXED_HOURS'), 'state', 'INACTIVE'),
    press('Allow holiday bookings'),
  ],
  'a deposit': [
    editor('SecurityDepositSetup', pool),
    ({ deposit }) => field(deposit, 'fromGuests', 20),
    press('Edit security deposit set up'),
    press('$250'),
  ],
  parking: [
    editor('DynamicForm', { ...pool, screen: 'parking' }),
    ({ arrival }) => field(arrival, 'parkingNote', 'Not in front of the gate.'),
    press('More'),
  ],
  'the step "Parking"': [
    step('Onboarding_V2_GuestParking'),
    ({ arrival }) => field(arrival, 'parkingNote', 'Not in front of the gate.'),
    press('More'),
  ],
  'the step "Access"': [
    step('Onboarding_V2_GuestAccess'),
    ({ arrival }) => field(arrival, 'instructions', GATE),
    press('Front Door'),
  ],
  'the step "Special features"': [
    step('Onboarding_V2_SpecialFeatures'),
    (listing) => field(extra(listing, 'Grill'), 'price', 4000),
    press('Grotto'),
  ],
  'the step "Privacy"': [
    step('Onboarding_V2_PrivacyLevel'),
    ({ rules }) => field(rules, 'securityCameras', false),
    press(/^Secluded/),
  ],
  'the step "Rules"': [
    step('Onboarding_V2_AllowedActivities'),
    ({ rules }) => field(rules, 'additional', 'Bring a towel.'),
    press('Alcohol'),
  ],
  'the step "Availability"': [
    step('Onboarding_V2_AvailabilitySettings'),
    ({ availability }) => field(availability, 'closes', 20),
    press('Seasonally'),
  ],
  'the step "Booking preferences"': [
    step('Onboarding_V2_BookingPreferences'),
    ({ availability }) => field(availability, 'bufferMinutes', 120),
    press(/^Notice/),
    press('1 day'),
    press('Save'),
  ],
  'the step "Instant booking"': [
    step('Onboarding_V2_InstantBookingOptIn'),
    (listing) => field(listing, 'instantUpTo', 4),
    press(/^Hybrid/),
  ],
  'the step "Guest capacity"': [
    step('Onboarding_V2_GuestCapacity'),
    ({ rules }) => field(rules, 'infants', true),
    press(/^Increase/),
  ],
  'the step "Guest rules"': [
    step('Onboarding_V2_GuestDemographics'),
    ({ rules }) => field(rules, 'children', false),
    press('Yes', /^Infants/),
  ],
  'the step "Guests", first generation': [
    step('Onboarding_GuestCount'),
    ({ rules }) => field(rules, 'infants', true),
    type('Guests', '12'),
  ],
  'the step "Price list"': [
    step('Onboarding_V2_FullPriceList'),
    (listing) => field(largestParty(listing), 'hourly', 30000),
    press('Change the price for 1 to 5 guests'),
    press('Lower price'),
    press('Set price'),
  ],
  'the step "Prices", first generation': [
    step('Onboarding_Price'),
    (listing) => field(largestParty(listing), 'hourly', 30000),
    press('Edit the price for up to 5 guests'),
    type(FIRST_PRICE, '50'),
    press('Set price'),
  ],
  'the step "Off-peak hours"': [
    step('Onboarding_V2_OffPeakPricing'),
    ({ promotions }) => field(promotions, 'offPeak', 15),
    press('Weekday discount'),
  ],
};

// The listed functions stay real so that promises and native callbacks can go on, while timeouts
// follow the fake clock. The nine-second delay below therefore costs no such time.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

async function open(openEditor: Row[0]) {
  // The empty "HostView" is the first screen, so an editor is pushed on top of something and can
  // close after a save.
  const { marketplace, sent } = await renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="HostView">{() => null}</Stack.Screen>
      {renderCommonNavigator(Stack as never)}
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { world, faults } = marketplace;
  await settleAfter(() => openEditor(world));
  const listing = listingById(world, POOL);
  // A snapshot of what the rows can store: the listing, the passes, the templates and the offers.
  // The offers are a map, which JSON would write as an empty object, so they are spread into pairs
  // first.
  const readAll = () =>
    JSON.stringify([listing, world.passes, messageTemplatesOf(world), [...cartOffersOf(world)]]);
  return {
    world,
    faults,
    listing,
    sent,
    async comeBack() {
      await comeToFront();
      await settleSheets();
    },
    /** Also makes sure that something was stored: what saves nothing leaves everything alone. */
    async save() {
      // Has to be taken before the press, but after the outside change, which would otherwise
      // count as something saved.
      const before = readAll();
      await settleAfter(press(/^(Done|Save|Set up|Update)/));
      // Under fake timers, `waitFor` moves the clock itself by 500 ms a check. Its 60 seconds
      // leave room for about 120 checks, and so for several answers that are 9 seconds late.
      await waitFor(() => expect(readAll() === before).toBe(false), { timeout: 60_000, interval: 500 });
    },
  };
}

const CASES = Object.entries(ROWS).flatMap(([name, row]) => [
  { name, row, isLate: false },
  { name: `${name}, before the latest answer has come`, row, isLate: true },
]);

// The order is the point: the form has loaded the old value before `write` changes it, and the
// edits come only after the return. The save then has to combine the host's edit with a value that
// the form did not load at first.
test.each(CASES)('$name: a save leaves alone what was changed elsewhere', async ({ row, isLate }) => {
  const [openEditor, findField, ...edits] = row;
  const { faults, listing, world, comeBack, save } = await open(openEditor);
  const { value, read, write } = findField(listing, world);
  // If the marketplace already held the value, the check at the end would pass without proving
  // anything.
  expect(read()).not.toEqual(value);
  write();
  // Set after the form has opened, so its first load is quick and only what it asks from the
  // return on comes late.
  if (isLate) faults.delay({ ms: 9000 });
  await comeBack();
  for (const edit of edits) await settleAfter(edit);
  await save();
  // Looks the field up anew, because the save may have put another object in the place of the one
  // that was written to.
  expect(findField(listing, world).read()).toEqual(value);
});

test('what a host has typed before the app comes back is saved', async () => {
  const { listing, comeBack, save } = await open(editor('GreetingAndAccess', pool));
  await settleAfter(type('Access instructions', GATE));
  // Unlike in the rows above, this is the very field that the host has typed into, and the stored
  // value changes after the typing. Taking the newer answer into the form would lose the host's
  // text.
  listing.arrival.instructions = 'Ring the bell.';
  await comeBack();
  await save();
  expect(listing.arrival.instructions).toBe(GATE);
});

test('a form stays in sight if its question at a return gets no answer', async () => {
  const operation = 'getListingDetailsForAccessScreen';
  const { faults, sent, comeBack } = await open(editor('GreetingAndAccess', pool));
  await settleAfter(type('Access instructions', GATE));
  // Set once the form is filled, so that only the repeated question fails and not the first load.
  faults.fail({ operation, status: 503 });
  const asked = sent(operation).length;
  await comeBack();
  // Proves that the return did ask again. Without this, the test would also pass for a form that
  // never asks and so never meets the failure.
  expect(sent(operation).length).toBeGreaterThan(asked);
  expect(screen.getByDisplayValue(GATE)).toBeOnTheScreen();
});
