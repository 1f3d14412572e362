import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { useHandBackChanges } from './useHandBackChanges';

const Stack = createNativeStackNavigator<RootStackParamList>();
const plan = { hostPass: { id: '12' } } as UpsellPassInfo;
const pass = { id: '3' } as GuestPass;
const pool = { id: '9' } as BookedListing;
const TOWELS = { id: '5', title: 'Towels' };

function Checkout() {
  useHandBackChanges(pass, plan);
  return null;
}

test('back from the checkout, the steps before it know what was changed there', async () => {
  const { navigation } = await renderWithApp(
    <Stack.Navigator initialRouteName="SelectDateTimeScreen">
      <Stack.Screen name="SelectDateTimeScreen" initialParams={{ pool }}>
        {() => null}
      </Stack.Screen>
      <Stack.Screen name="SelectPremiumAmenitiesScreen">{() => null}</Stack.Screen>
      <Stack.Screen name="SelectGuestsScreen">{() => null}</Stack.Screen>
      <Stack.Screen name="BookingDetailsScreen" component={Checkout} />
    </Stack.Navigator>,
  );
  const visit = { selectedDate: '2031-07-05', startTime: 13, endTime: 15 };
  act(() => {
    const params = { ...visit, pool, adults: 2, isReservation: false };
    navigation.navigate('SelectPremiumAmenitiesScreen', params);
  });
  // Opened by a link meanwhile.
  act(() => navigation.navigate('SelectGuestsScreen', { pool: { id: '4' } as BookedListing, adults: 3 }));
  act(() => navigation.navigate('BookingDetailsScreen', { ...visit, adults: 2 }));

  act(() => {
    const store = checkoutStore.getState();
    const bookingConfig = { selectedDate: '2031-07-06', startTime: 9, endTime: 12, adults: 12 };
    store.initializeStore({
      listingId: '9',
      bookingConfig,
      amenities: [{ ...TOWELS, active: false } as never],
    });
    store.setWithoutPass(true);
  });
  act(() => navigation.goBack());

  const [dateStep, extrasStep, otherBooking] = navigation.getState()?.routes ?? [];
  const changed = {
    adults: 12,
    upsellPassInfo: plan,
    // Taken off, and still on offer.
    guestPass: pass,
    withoutPass: true,
    premiumAmenities: [{ id: '5', active: false }],
  };
  expect(extrasStep?.params).toMatchObject({ ...changed, selectedDate: '2031-07-06', startTime: 9 });
  // A party of 12 may not be confirmed at once, as the one of 2 was.
  expect(extrasStep?.params).toHaveProperty('isReservation', undefined);
  // Its picker has the day already.
  expect(dateStep?.params).toMatchObject(changed);
  expect(dateStep?.params).not.toHaveProperty('selectedDate');
  expect(otherBooking?.params).toEqual({ pool: { id: '4' }, adults: 3 });
});
