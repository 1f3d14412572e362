/*
 * Walks a guest from the choice of how to book, through the amenities, to the checkout, and checks
 * on which steps a pass trial is kept and priced. The real screens stand in one stack and work on
 * the same checkoutStore, while the booking and the passes on offer enter through route params.
 * The size of the party is changed straight in the store, and the walk then goes back and forth to
 * see what the steps remember.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { findButton, findCommit, visit } from '@testing/renderCheckout';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { type ListingRecord, toListingRecord } from '@/domain/listing-detail/ListingRecord';
import { useListingQuery } from '@/domain/listing-detail/useListingQuery';
import {
  availableListingPassesFromQuery,
  passesForListing,
  passesForListingVariables,
} from '@/domain/passes/listingPassesQueries';
import { SelectPremiumAmenitiesScreen } from '@/screens/App/booking/amenities/SelectPremiumAmenitiesScreen';
import { SelectMembershipScreen } from '@/screens/App/booking/options/SelectMembershipScreen';
import { BookingDetailsScreen } from '@/screens/App/checkout/BookingDetailsScreen';

const NOW = new Date('2027-06-21T19:00:00Z');

// The clock stands three days before the visit of June 24. Microtasks and immediates stay real, so
// that awaited queries and navigation can still settle.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Filled whenever ListingPage renders, so that page comes first in the stack and needs its listing
 * before the params are put together.
 */
let pool: ListingRecord;

function ListingPage() {
  pool = toListingRecord(useListingQuery('1', { adults: 2 }).data) as ListingRecord;
  return null;
}

const press = async (name: RegExp) => {
  const button = await findButton(name);
  await act(async () => void fireEvent.press(button));
};

/**
 * Changes the party without a control on the screen; the spread carries the date and the hours
 * over.
 */
const setAdults = (adults: number) =>
  act(() => {
    const { bookingConfig, updateBookingConfig } = checkoutStore.getState();
    updateBookingConfig({ ...bookingConfig, adults });
  });

test('a trial that has to wait for a smaller party is kept on the steps after its choice, and priced on none', async () => {
  const { client, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="PoolDetailsLong" component={ListingPage} />
      <Stack.Screen name="SelectMembershipScreen" component={SelectMembershipScreen} />
      <Stack.Screen name="SelectPremiumAmenitiesScreen" component={SelectPremiumAmenitiesScreen} />
      <Stack.Screen name="BookingDetailsScreen" component={BookingDetailsScreen} />
    </Stack.Navigator>,
    { as: 'guest', now: () => NOW },
  );
  const { data } = await client.query({ query: passesForListing, variables: passesForListingVariables(1) });
  const availablePasses = availableListingPassesFromQuery(data);
  // The steps take the whole pool in place of its id.
  const { poolId, ...booking } = visit;
  const params = { ...booking, selectedDate: '2027-06-24', pool, availablePasses, instantOverride: true };
  await act(async () => navigation.navigate('SelectMembershipScreen', params));

  fireEvent.press(await screen.findByRole('radio', { name: /^Book a Vedu Zivu trial, \$/ }));
  await press(/^Continue/);
  expect(await screen.findByText('$90')).toBeOnTheScreen();
  await press(/^Continue/);
  expect((await findCommit()).props.accessibilityLabel).toMatch(/\$99\.00$/);

  // Eleven adults are too many for this trial: the step before shows $225 and the checkout gives
  // the reason. With two again, $99.00 returns without a new choice.
  setAdults(11);
  await findButton(/ • /);
  await act(async () => navigation.goBack());
  expect(await screen.findByText('$225')).toBeOnTheScreen();
  await press(/^Continue/);
  await screen.findByText(/^Your pass trial isn't part of this price/);
  setAdults(2);
  expect((await findCommit()).props.accessibilityLabel).toMatch(/\$99\.00$/);

  // Where the guest chooses how to book, nothing begins but what is ticked.
  setAdults(11);
  await findButton(/ • /);
  await act(async () => navigation.goBack());
  await act(async () => navigation.goBack());
  expect(await screen.findByRole('radio', { name: /^Single booking/ })).toBeChecked();
  expect(screen.queryByRole('radio', { name: /trial/ })).toBeNull();
  await press(/^Continue/);
  await press(/^Continue/);
  await findButton(/ • /);
  // The single booking was carried on this time, so a party small enough for the trial still pays
  // $165.00 and not $99.00.
  setAdults(2);
  expect((await findCommit()).props.accessibilityLabel).toMatch(/\$165\.00$/);
  await act(async () => navigation.goBack());
  await act(async () => navigation.goBack());
  expect(await screen.findByRole('radio', { name: /trial/ })).not.toBeChecked();
});
