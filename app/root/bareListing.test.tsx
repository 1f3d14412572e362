import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList, RouteName } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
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

const thinOut = (reply: unknown) =>
  JSON.parse(JSON.stringify(reply), function (this: { __typename?: string }, key, value) {
    return MISSING.includes(key) || MISSING.includes(`${this.__typename}.${key}`) ? null : value;
  });

/** The demo host's pool, of which the server knows next to nothing. */
async function open(name: RouteName) {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView">{() => null}</Stack.Screen>
      {renderCommonNavigator(Stack)}
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { answer } = marketplace;
  marketplace.answer = async (request) => thinOut(await answer(request));
  await act(async () => {
    navigation.dispatch(CommonActions.navigate(name, { listingId: '1' }));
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

test('a listing without a price begins with the suggested ones', async () => {
  await open('ManagePoolPricingScreen');
  fireEvent.press(await screen.findByText('Price'));
  expect(await screen.findByRole('button', { name: 'Edit the price for up to 5 guests' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Save prices' })).toBeEnabled();
});
