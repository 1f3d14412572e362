/*
 * Runs the way from a listing page into its booking in the whole app, against a sandbox
 * marketplace. `open` renders a small stack whose page uses the real hooks, while the steps behind
 * it are empty screens. The tests press its texts and then read the open routes, their parameters
 * and the recorded events. They cover double presses, signing in midway, passes that are held or
 * just bought, and guests who are too young.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useRef } from 'react';
import { Text } from 'react-native';
import type { SheetHandle } from '@/components';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { whereabouts } from '@/core/navigation/whereabouts';
import { setAccessToken } from '@/core/session/accessToken';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { simulator } from '@/platform/simulator';
import { AuthenticationScreen } from '@/screens/App/auth/AuthenticationScreen';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import { demoUser } from '../../../sandbox/data/lookups';
import { showcaseOf } from '../../../sandbox/data/tables/showcase';
import { createMarketplace } from '../../../sandbox/marketplace';
import { hostPassById } from '../../../sandbox/passes/heldPasses';
import { useUnlockPass } from './pass-sale/useUnlockPass';
import { UnderAgeSheet } from './UnderAgeSheet';
import { useCheckoutNavigation } from './useCheckoutNavigation';

const Stack = createNativeStackNavigator();
const Empty = () => null;
const STEPS = [
  'SelectBookingOptionScreen',
  'SelectDateTimeScreen',
  'SelectGuestsScreen',
  'ListingPoolPassCheckout',
  'ConversationScreen',
];

const PHOTO =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

/**
 * No day and no hours: a booking from this page has to stop at the time question, or at the offer
 * of a pass that comes in its place.
 */
const party: BookingConfig = { adults: 3, pets: 1 };

/** Where the demo guest holds a pass. */
function findOwnPassListing() {
  // The id is looked up in a marketplace of its own, before the app is rendered with another. This
  // works as long as both are filled with the same data.
  const { world } = createMarketplace();
  const maya = world.users.find(({ firstName }) => firstName === 'Maya');
  const own = world.guestPasses.find(({ guestId }) => guestId === maya?.id);
  return String(own && hostPassById(world, own.passId).listingId);
}

function Page({ hasSheet }: { hasSheet: boolean }) {
  const { listing, loadingPasses, guestPass, availablePassesV2 } =
    ListingDetailContext.useListingDetailContext();
  // The ref is handed to the hook even if no sheet is rendered. Its `current` then stays null, and
  // the toast has to speak instead.
  const sheet = useRef<SheetHandle>(null);
  const { handleBookingOnPress, navigateToCheckoutAfterPassPurchase } = useCheckoutNavigation({
    bookingConfig: party,
    lfl: 'low-fee',
    underAgeSheetRef: sheet,
  });
  const { unlockPass } = useUnlockPass(() => RootNavigation.navigate('ListingPoolPassCheckout' as never));
  // Nothing is shown until the listing and its passes are there. `open` waits for "Continue", so a
  // test starts with the passes loaded.
  if (!listing?.id || loadingPasses) return null;
  const [pass] = availablePassesV2 ?? [];
  return (
    <>
      {pass && <Text onPress={() => unlockPass(pass, listing)}>Unlock pass</Text>}
      <Text onPress={() => handleBookingOnPress()}>Continue</Text>
      {guestPass && (
        <Text onPress={() => navigateToCheckoutAfterPassPurchase('PICKLEBALL_PRO', guestPass)}>Bought</Text>
      )}
      {hasSheet && <UnderAgeSheet sheetRef={sheet} listing={listing} />}
    </>
  );
}

/**
 * Without `as`, the page is opened by a visitor who isn't signed in.
 */
async function open({
  as,
  listingId = '1',
  hasSheet = false,
}: {
  as?: 'guest';
  listingId?: string;
  hasSheet?: boolean;
} = {}) {
  // Watching starts before the first render, so that events sent while the page opens are recorded
  // as well.
  const track = watchEvents();
  const sandbox = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="PoolDetailsLong">
        {() => (
          <ListingDetailContext.Provider listingId={listingId} bookingConfig={party}>
            <Page hasSheet={hasSheet} />
          </ListingDetailContext.Provider>
        )}
      </Stack.Screen>
      <Stack.Screen name="Authentication" component={AuthenticationScreen} />
      {STEPS.map((name) => (
        <Stack.Screen key={name} name={name} component={Empty} />
      ))}
    </Stack.Navigator>,
    { as },
  );
  const button = await screen.findByText('Continue');
  // A function, because events arrive after a press: each call filters what has been recorded by
  // then.
  const entries = () => track.mock.calls.filter(([name]) => name === 'userPressedToEnterBookingFlow');
  return { ...sandbox, button, entries };
}

const routes = () => RootNavigation.openRoutes().map(({ name }) => name);
const front = () => RootNavigation.openRoutes().at(-1);

test('a double press opens one step, tells of one entry, and brings no reason of an earlier try', async () => {
  const { button, entries } = await open({ as: 'guest' });
  checkoutStore.getState().setMessageForHost('From last time');
  // Both presses share one `act`, so the second still meets the handler of the same render. A
  // state such as `isOpening` can't hold it back there; the check that the page is in front has
  // to.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });

  expect(routes()).toEqual(['PoolDetailsLong', 'SelectBookingOptionScreen']);
  expect(front()?.params).toMatchObject({
    poolId: '1',
    adults: 3,
    pets: 1,
    lfl: 'low-fee',
    // Nobody can know before the hours are chosen.
    isReservation: undefined,
  });
  expect(checkoutStore.getState().messageForHost).toBeUndefined();
  // The event waits for the checkout id, so it comes later than the navigation, which is expected
  // at once above.
  await waitFor(() => expect(entries()).toHaveLength(1));
  expect(entries()[0]?.[1]).toMatchObject({ listingId: '1', content_ids: 1, hasPassUpsellDisplayed: false });
});

test('a guest who signs in to book brings the pass that they hold', async () => {
  const { button, marketplace } = await open({ listingId: findOwnPassListing() });
  fireEvent.press(button);
  expect(routes()).toEqual(['PoolDetailsLong', 'Authentication']);

  // Stands in for the sign-in screens: the token is stored, and `endFlow` then lets the
  // interrupted press go on.
  setAuthData({ access_token: marketplace.signIn('guest') });
  await act(endFlow);
  // The party has no hours, and a guest who holds the pass isn't offered one, so the booking goes
  // straight to the time.
  await waitFor(() => expect(routes()).toEqual(['PoolDetailsLong', 'SelectDateTimeScreen']));
  expect(front()?.params).toMatchObject({ guestPass: { isActive: true } });
});

describe('a visitor who signs in to book reaches the booking', () => {
  const enter = async (label: string, text: string) =>
    fireEvent.changeText(await screen.findByLabelText(label), text);
  async function goOn(name = 'Continue') {
    const button = await screen.findByRole('button', { name });
    await act(async () => fireEvent.press(button));
  }
  // Waits until the given step is the last one of the sign-in, since the next step opens after an
  // answer from the marketplace.
  const expectStep = (step: string) => waitFor(() => expect(whereabouts.signInSteps().at(-1)).toBe(step));

  /** Texts a code to the number, which a test build fills in. */
  async function giveNumber(number: string) {
    await enter('Mobile number', number);
    await goOn();
    await expectStep('VerifyMobile');
    await waitFor(() => expect(screen.getByLabelText('Verification code')).not.toHaveDisplayValue(''));
    await goOn();
  }

  async function completeProfile() {
    await expectStep('CompleteProfile');
    await enter('First name', 'Robin');
    await enter('Last name', 'Waters');
    // Puts the photo straight into the store, in place of picking one on the device.
    act(() => useAuthStore.getState().setProfileDetails({ img_url: PHOTO }));
    await goOn();
  }

  test.each([
    ['mobile', 'known'],
    ['mobile', 'new'],
    ['Google', 'known'],
    ['Google', 'new'],
    ['Facebook', 'known'],
    ['Facebook', 'new'],
    ['Apple', 'known'],
    ['Apple', 'new'],
    // The answer that would show the completed profile doesn't come.
    ['Google', 'incomplete'],
  ])('by %s, with an account that is %s', async (way, account) => {
    // `signOnAnswer` decides whose account a sign-on with Google, Facebook or Apple yields. By
    // mobile, the number that is typed decides instead.
    simulator.set({
      pushPermission: 'authorized',
      signOnAnswer: account === 'new' ? 'newcomer' : 'guest',
    });
    const { button, marketplace } = await open();
    // Begins before the old token is set below. Signing on drops that token, which counts as a
    // sign-out, so the check at the end leaves out the known accounts.
    const hasSignedOut = watchSession();
    // An outage at the start leaves a token without its user.
    if (account === 'known') await setAccessToken({ accessToken: marketplace.signIn('host') });
    // Without a picture the demo guest's profile is incomplete, which brings up the profile step
    // for an account that already exists.
    if (account === 'incomplete') demoUser(marketplace.world, 'guest').avatarPath = null;
    fireEvent.press(button);

    if (way === 'mobile') await giveNumber(account === 'new' ? '2135550199' : '2135550101');
    else await goOn(`Continue with ${way}`);
    // A new account is asked for what its way of signing on did not supply: the email address
    // after a mobile number, the mobile number after the others.
    if (account === 'new' && way === 'mobile') {
      await enter('Email address', 'noor@lagunex.test');
      await goOn();
    } else if (account === 'new') {
      await giveNumber('2135550199');
    }
    if (account === 'incomplete') {
      await expectStep('CompleteProfile');
      // Set once the profile step is open, so the sign-on itself still gets its answers and the
      // failure hits what follows.
      marketplace.faults.fail({ operation: 'getMe' });
    }
    if (account !== 'known') await completeProfile();
    await waitFor(() => expect(routes()).toEqual(['PoolDetailsLong', 'SelectBookingOptionScreen']));
    // Else a search that was under way would never show its results.
    if (account !== 'known') expect(hasSignedOut()).toBe(false);
  });
});

const OWN = /^This is your own space/;
const HELD = 'You already have a pass for this space.';

// The columns are: the title, whether the guest is signed in beforehand, the text to press, who
// signs in, the state given to their passes, and the words that stop them. Where the words are
// undefined, the purchase must open.
test.each([
  ['signs in to book their own space', false, 'Continue', 'host', undefined, OWN],
  ['signs in for a pass of their own space', false, 'Unlock pass', 'host', undefined, OWN],
  ['signs in for a pass, and has one on trial', false, 'Unlock pass', 'guest', 'PENDING', HELD],
  ['signs in for a pass, and has cancelled theirs', false, 'Unlock pass', 'guest', 'CANCELED', undefined],
  ['is signed in, and has a pass on trial', true, 'Unlock pass', 'guest', 'PENDING', HELD],
  ['is signed in, and has cancelled their pass', true, 'Unlock pass', 'guest', 'CANCELED', undefined],
] as const)('who %s', async (_, isSignedIn, name, as, state, words) => {
  const listingId = as === 'guest' ? findOwnPassListing() : '1';
  const { marketplace } = await open({ as: isSignedIn ? 'guest' : undefined, listingId });
  const guest = demoUser(marketplace.world, 'guest');
  // Changed after `open`, when a signed-in guest's page has already loaded the pass in its former
  // state. The outcome thus depends on a fresh answer, not on what the page remembers.
  for (const held of marketplace.world.guestPasses)
    if (state && held.guestId === guest.id) held.state = state;
  fireEvent.press(screen.getByText(name));
  if (!isSignedIn) {
    setAuthData({ access_token: marketplace.signIn(as) });
    await act(endFlow);
  }
  if (words) expect(await screen.findByText(words)).toBeOnTheScreen();
  // Where words appear, the sign-in has to be gone and the listing page left as the one open
  // screen.
  const expected = words ? ['PoolDetailsLong'] : ['PoolDetailsLong', 'ListingPoolPassCheckout'];
  await waitFor(() => expect(routes()).toEqual(expected));
});

test('after buying a pass, the booking takes the place of the purchase, and of nothing that lies on it', async () => {
  await open({ as: 'guest', listingId: findOwnPassListing() });
  const buy = await screen.findByText('Bought');
  // A link can open something while the pass is being paid.
  act(() => RootNavigation.navigate('ConversationScreen', { receivers: [] }));
  fireEvent.press(buy);
  // The listing page plays the part of the purchase screen here. It is replaced where it lies,
  // beneath the conversation, which stays in front.
  expect(routes()).toEqual(['SelectDateTimeScreen', 'ConversationScreen']);
  expect(RootNavigation.openRoutes()[0]?.params).toMatchObject({
    openPoolPassPurchaseSuccess: true,
    purchasedPassType: 'PICKLEBALL_PRO',
  });
});

test.each([
  [true, "Verify you're 18 or invite a parent to book"],
  [false, 'You must be 18 or older to book'],
])('a guest who is too young goes no further, with a sheet (%s) or without', async (hasSheet, words) => {
  const { button, entries } = await open({ as: 'guest', hasSheet });
  // The age changes after the page has been rendered, so the press has to go by the user as they
  // are at that moment.
  act(() => userStore.getState().updateUser({ is_under_age: true }));
  fireEvent.press(button);

  expect(await screen.findByText(words)).toBeTruthy();
  expect(routes()).toEqual(['PoolDetailsLong']);
  // The age is checked before the entry is logged, so a guest who is turned away leaves no event.
  expect(entries()).toEqual([]);
});

test.each([
  ['Send a text', 'textMessage'],
  ['Share invite link', 'open'],
])('by "%s" a parent gets the hidden address of a hidden listing', async (row, way) => {
  // The path must carry an `s` before the id: a hidden listing with the id 42 has to be shared as
  // `/pooldetails/s42?`, followed by its query.
  const listingId = String(showcaseOf(createMarketplace().world).stealth.id);
  const { button } = await open({ as: 'guest', hasSheet: true, listingId });
  act(() => userStore.getState().updateUser({ is_under_age: true }));
  fireEvent.press(button);
  fireEvent.press(await screen.findByText(row));
  await waitFor(() => expect(screen.queryByText(row)).toBeNull());
  const message = expect.stringContaining(`/pooldetails/s${listingId}?`);
  expect(simulator.calls('share')).toMatchObject([{ action: way, details: { message } }]);
});
