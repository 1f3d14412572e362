/*
 * Opens single screens for a listing of which the server's replies leave fields null, and checks
 * that each still shows its content. `open` renders the common screens over an empty "HostView",
 * wraps the marketplace's `answer` so that replies pass through `leaveOut`, and then navigates.
 * The first table and the last test use the long list of missing fields; the tests in between
 * leave out only the kind of space.
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList, RouteName } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import type { DemoRole } from '../../sandbox/demoAccounts';
import { renderCommonNavigator } from './renderCommonNavigator';

const Stack = createNativeStackNavigator<RootStackParamList>();

/** What a server may not know of a listing. */
const MISSING = [
  'currentPoolPrice',
  'onboardingPercentageComplete',
  'totalPercentageComplete',
  'MyPool.description',
  'MyPool.listingType',
];

/**
 * Copies the reply through JSON and swaps each missing field for null. Null keeps the key in
 * place, whereas a reviver that returns undefined would delete it.
 */
const leaveOut = (missing: string[], reply: unknown) =>
  JSON.parse(JSON.stringify(reply), function (this: { __typename?: string }, key, value) {
    // `this` is the object that holds the key, which is why the reviver can't be an arrow
    // function. "currentPoolPrice" is emptied wherever it occurs, but "MyPool.description" only in
    // objects whose `__typename` is "MyPool".
    return missing.includes(key) || missing.includes(`${this.__typename}.${key}`) ? null : value;
  });

/** The demo host's pool, of which the server knows next to nothing. */
async function open(name: RouteName, { as = 'host' as DemoRole, missing = MISSING, params = {} } = {}) {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView">{() => null}</Stack.Screen>
      {renderCommonNavigator(Stack)}
    </Stack.Navigator>,
    { as },
  );
  // The old function is kept first, since the new one calls it. Replies given while
  // `renderWithApp` ran are still whole; those to later requests are thinned.
  const { answer } = marketplace;
  marketplace.answer = async (request) => leaveOut(missing, await answer(request));
  await act(async () => {
    // The id goes two ways, into the route's params and into the onboarding store. A test's own
    // params are spread last and so can replace it.
    navigation.dispatch(CommonActions.navigate(name, { listingId: '1', ...params }));
    onboardingStore.getState().setListingId('1');
  });
}

test.each<[RouteName, sees: string | RegExp]>([
  ['ManageListingScreen', 'Gallery & Description'],
  ['ListingProfileScreen', /^Make your space stand out/],
  ['ListingPhotosScreen', /showcase your space's best features/],
  ['HowLagunexWorks', /^Your space will be visible/],
  ['FansChooseAudience', /close to booking your space/],
  ['ManageGuestSettings', /^Who’s allowed/],
  ['ManagePoolPricingV2', "You're using tiered pricing"],
  ['Onboarding_V2_ReadyToGoLive', 'Your listing is ready to go live!'],
  ['Onboarding_V2_YouAreLive', /You're live!$/],
])('%s opens for a listing without a text, a price or a kind', async (name, sees) => {
  await open(name);
  expect(await screen.findByText(sees)).toBeOnTheScreen();
});

describe('without a kind of space,', () => {
  // Replaces the default list instead of adding to it, so prices and descriptions are there in
  // these tests. Without a type before the dot, the name is emptied in objects of every type.
  const missing = ['listingType'];

  test.each<[string, RouteName, object, sees: string]>([
    ['its menu', 'ManageSpaceScreen', {}, 'Space details'],
    ['its prices', 'ManagePoolPricingV2', {}, '6 to 10 guests'],
    ['a pass', 'PoolPassesEdit', { passType: 'VIP_ACCESS' }, 'Pass pricing'],
    ['its guest settings', 'Guests', {}, 'Children allowed? (2-12)'],
    ['its rules', 'PreferencesRules', {}, "What's allowed at your space?"],
  ])('a host opens %s', async (_, name, params, sees) => {
    await open(name, { missing, params });
    expect(await screen.findByText(sees)).toBeOnTheScreen();
  });

  test('a guest reads its page', async () => {
    await open('PoolDetailsLong', { as: 'guest', missing, params: { poolId: '1' } });
    expect(await screen.findByText('Restroom available')).toBeOnTheScreen();
  });

  test('a guest can cancel a booking', async () => {
    await open('ReservationDetails', { as: 'guest', missing, params: { bookingId: 1 } });
    fireEvent.press(await screen.findByText('Cancel Reservation'));
    expect(await screen.findByText("What's your reason for canceling?")).toBeOnTheScreen();
  });
});

test('a listing without a price begins with the suggested ones', async () => {
  await open('ManagePoolPricingScreen');
  fireEvent.press(await screen.findByText('Price'));
  expect(await screen.findByRole('button', { name: 'Edit the price for up to 5 guests' })).toBeOnTheScreen();
  // Nothing has been edited at this point: the suggested prices alone must be enough to save.
  expect(screen.getByRole('button', { name: 'Save prices' })).toBeEnabled();
});
