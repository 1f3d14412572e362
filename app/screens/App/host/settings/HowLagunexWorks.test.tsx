/*
 * Checks the guest maximum as plain arithmetic, then walks a host through the whole explanation
 * against the sandbox marketplace. The walk meets one failed load and one refused save on its way,
 * and ends by reading the stored listing and the requests that were sent.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { demoUser, listingsOfHost } from '../../../../../sandbox/data/lookups';
import { HowLagunexWorks } from './HowLagunexWorks';
import { choicesUpTo, startMaximum } from './how-lagunex-works/guestMaximum';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Today = () => <Text>Today</Text>;
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

// Each row holds the guests, the starting maximum and the number of choices. For 12 guests the
// start is 10, but for 13 it is 13. For 80 it is 30, the same as for 30, while the choices grow
// from 6 to 10.
test.each([
  [0, 5, 0],
  [3, 3, 1],
  [12, 10, 3],
  [13, 13, 3],
  [30, 30, 6],
  [80, 30, 10],
])('a space for %i guests starts at %i, with %i choices', (maxGuests, start, count) => {
  expect(startMaximum(maxGuests)).toBe(start);
  expect(choicesUpTo(maxGuests)).toHaveLength(count);
});

test('a host agrees to what reviewing every request costs, and saves it once the server does', async () => {
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="HostView" component={Today} />
      <Stack.Screen name="HowLagunexWorks" component={HowLagunexWorks} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { marketplace, navigation } = app;
  const [listing] = listingsOfHost(marketplace.world, demoUser(marketplace.world, 'host').id);
  if (!listing) throw new Error('The demo host has no listing.');
  // Must be set before the screen loads. The type puts "Court" into the headings, and 5 differs
  // from 13, the start for 13 guests, so "5 guests" can only be the stored choice.
  Object.assign(listing, { type: 'tennisCourt', maxGuests: 13, instantUpTo: 5 });
  marketplace.faults.fail({ operation: 'getListingAvailabilityDetails', times: 1 });
  await act(async () => navigation.navigate('HowLagunexWorks', { listingId: listing.id }));
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));

  await screen.findByText('1. Guests Find Your Court');
  // As they chose when they listed it.
  await screen.findByText('5 guests');
  fireEvent.press(screen.getByText('I want to review every request'));
  const [first, ...others] = await screen.findAllByRole('checkbox');
  // Ticks all boxes but the first, to show that one open box is enough to keep "Confirm" disabled.
  for (const box of others) fireEvent.press(box);
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  if (first) fireEvent.press(first);
  await press('Confirm');
  await screen.findByText('2. Your Court Gets Booked!');

  const operation = 'setGeneralListingAvailability';
  // The refusal must leave the host on the second step, where the same button saves again.
  marketplace.faults.fail({ operation, times: 1, message: 'Not on a Sunday.' });
  await press('Yep, continue!');
  await screen.findByText('Not on a Sunday.');
  await press('Yep, continue!');
  await screen.findByText('Today');
  // Reviewing every request is stored as 0, in place of the earlier 5.
  expect(listing.instantUpTo).toBe(0);
  // Exactly one, so the refused save did not complete the to-do.
  expect(app.sent('completeListingPostOnboardingStep')).toHaveLength(1);
});
