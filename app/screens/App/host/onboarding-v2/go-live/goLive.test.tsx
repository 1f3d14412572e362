import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { appStore } from '@/core/stores/appStore';
import { pressBackButton } from '@/platform/backButton';
import { ListingStatus } from '../../../../../../sandbox/data/Listing';
import { demoUser, listingsOfHost } from '../../../../../../sandbox/data/lookups';
import { OnboardingAllSetV2 } from './OnboardingAllSetV2';
import { OnboardingLive } from './OnboardingLive';

// Its many scraps, drawn frame by frame, would take most of the test's time. The journeys show them.
jest.mock('@/components/motion/Confetti', () => ({ Confetti: () => null }));

const Stack = createNativeStackNavigator<RootStackParamList>();
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

test('a listing that lacks something says what, and goes live once it is whole; nobody returns to its steps', async () => {
  const events = watchEvents();
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView">{() => <Text>Host tabs</Text>}</Stack.Screen>
      <Stack.Screen name="Onboarding_V2_ListingTitle">{() => <Text>The title</Text>}</Stack.Screen>
      <Stack.Screen name="Onboarding_V2_ReadyToGoLive" component={OnboardingAllSetV2} />
      <Stack.Screen name="Onboarding_V2_YouAreLive" component={OnboardingLive} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { world, faults } = app.marketplace;
  const [listing] = listingsOfHost(world, demoUser(world, 'host').id);
  if (!listing) throw new Error('The demo host has no listing.');
  const { title } = listing;
  Object.assign(listing, { status: ListingStatus.Waitlisted, onboardingPercent: 94, title: '' });
  const open = () => act(async () => app.navigation.navigate('Onboarding_V2_ReadyToGoLive'));
  await act(async () => {
    appStore.getState().setOnboardingV2(true);
    onboardingStore.getState().restoreOnboarding(listing.id, 'pool', [], 'HostOnboardingFlow');
  });

  await open();
  await press('Publish');
  await screen.findByText(/give your listing a title/);
  await press('Add a title');
  await screen.findByText('The title');
  expect(listing.status).toBe(ListingStatus.Waitlisted);

  listing.title = title;
  await open();
  await screen.findByText(title);
  faults.fail({ operation: 'setPoolsDiscountFirstBooking', message: 'No offers today.' });
  await press('Publish');
  await screen.findByText(/You're live!/);
  await screen.findByText('No offers today.');
  expect(listing.status).toBe(ListingStatus.Live);
  await waitFor(() => expect(app.sent('completeOnBoardingScreen')).toHaveLength(3));

  await act(async () => void pressBackButton());
  screen.getByText('Host tabs');
  expect(app.navigation.getRootState()?.routes).toHaveLength(1);
  const submissions = events.mock.calls.filter(([name]) => name === 'hostSubmittedListingForReview');
  expect(submissions).toHaveLength(1);
});
