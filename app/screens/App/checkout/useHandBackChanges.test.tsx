/*
 * Builds a stack of booking steps with a checkout on top, changes the checkout's store, goes back,
 * and reads what the route parameters of the steps have become. Two bookings of pool 9 lie in that
 * stack at once, and only the steps of the upper one may change. The screens draw nothing, as the
 * result is read from the navigation state alone.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { useHandBackChanges } from './useHandBackChanges';

const Stack = createNativeStackNavigator<RootStackParamList>();
const plan = { hostPass: { id: '12' } } as UpsellPassInfo;
const pass = { id: '3' } as GuestPass;
const pool = { id: '9' } as BookedListing;
const STEPS = [
  'PoolDetailsLong',
  'SelectBookingOptionScreen',
  'SelectDateTimeScreen',
  'SelectPremiumAmenitiesScreen',
  'SelectGuestsScreen',
] as const;
const TOWELS = { id: '5', title: 'Towels' };

function Checkout() {
  useHandBackChanges(pass, plan);
  return null;
}

test('back from the checkout, the steps before it know what was changed there', async () => {
  const { navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults} initialRouteName="SelectGuestsScreen">
      {STEPS.map((name) => (
        <Stack.Screen key={name} name={name}>
          {() => null}
        </Stack.Screen>
      ))}
      <Stack.Screen name="BookingDetailsScreen" component={Checkout} />
    </Stack.Navigator>,
  );
  const visit = { selectedDate: '2031-07-05', startTime: 13, endTime: 15 };
  const otherBooking = { ...visit, pool, adults: 3 };
  // Same pool and same visit as the booking above it, but 3 adults instead of 2. A hand-back that
  // went by the listing alone would overwrite these parameters, and the last assertion would fail.
  act(() => navigation.setParams(otherBooking));
  // A link has opened the same listing on top of it.
  act(() => navigation.navigate('PoolDetailsLong', { poolId: '9' }));
  act(() => navigation.navigate('SelectBookingOptionScreen', { pool, adults: 2 }));
  act(() => navigation.navigate('SelectDateTimeScreen', { pool, adults: 2 }));
  const params = { ...visit, pool, adults: 2, isReservation: false };
  act(() => navigation.navigate('SelectPremiumAmenitiesScreen', params));
  act(() => navigation.navigate('BookingDetailsScreen', { ...visit, adults: 2 }));

  const later = { selectedDate: '2031-07-06', startTime: 9, endTime: 12 };
  act(() => {
    const store = checkoutStore.getState();
    store.initializeStore({
      listingId: '9',
      bookingConfig: { ...later, adults: 12 },
      amenities: [{ ...TOWELS, active: false } as never],
    });
    store.setWithoutPass(true);
  });
  // Going back unmounts Checkout, and the cleanup of its layout effect reads the store at that
  // moment. The store therefore has to be changed before this.
  act(() => navigation.goBack());

  // Routes are listed from the bottom of the stack: the other booking, the details page, which is
  // skipped, and the three steps. The checkout has been popped already.
  const [others, , optionStep, dateStep, extrasStep] = navigation.getState()?.routes ?? [];
  const changed = {
    adults: 12,
    upsellPassInfo: plan,
    // Taken off, and still on offer.
    guestPass: pass,
    withoutPass: true,
    premiumAmenities: [{ id: '5', active: false }],
  };
  expect(optionStep?.params).toMatchObject({ ...changed, ...later });
  expect(extrasStep?.params).toMatchObject({ ...changed, ...later });
  // A party of 12 may not be confirmed at once, as the one of 2 was.
  expect(extrasStep?.params).toHaveProperty('isReservation', undefined);
  // Its picker has the day already.
  expect(dateStep?.params).toMatchObject(changed);
  // This step was opened with a pool and adults only, so a day found here could only come from the
  // hand-back.
  expect(dateStep?.params).not.toHaveProperty('selectedDate');
  expect(others?.params).toEqual(otherBooking);
});
