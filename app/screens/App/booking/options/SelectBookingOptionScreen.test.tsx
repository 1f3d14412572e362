import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderInListing } from '@testing/renderInListing';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { purchaseFullPassMutation } from '@/domain/passes/guestPassDocuments';
import { demoUser } from '../../../../../sandbox/data/lookups';
import { SelectBookingOptionScreen } from './SelectBookingOptionScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Empty = () => null;

function Road() {
  const { listing, availablePassesV2 } = ListingDetailContext.useListingDetailContext();
  if (!listing?.id || !availablePassesV2?.length) return null;
  return (
    <Stack.Navigator>
      <Stack.Screen
        name="SelectBookingOptionScreen"
        component={SelectBookingOptionScreen}
        initialParams={{ poolDetails: listing, availablePassesV2, adults: 3, lfl: 'low-fee' }}
      />
      <Stack.Screen name="SelectDateTimeScreen" component={Empty} />
      <Stack.Screen name="ListingPoolPassCheckout" component={Empty} />
    </Stack.Navigator>
  );
}

test.each([
  ['bought a pass', 'PAID', true],
  // It is paid for after its first visit, and covers nothing before.
  ['begun a trial', 'PENDING', false],
] as const)('a guest who has %s on the way is offered no other', async (_what, state, isOfUse) => {
  const { navigation, client, marketplace } = await renderInListing(<Road />, { as: 'guest' });
  const [unlock] = await screen.findAllByRole('button', { name: 'Unlock pass' });
  if (unlock) fireEvent.press(unlock, { nativeEvent: {} });
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('ListingPoolPassCheckout'));
  const purchase = navigation.getCurrentRoute();
  expect(purchase?.params).toMatchObject({ pass: { title: 'Early Bird' }, lfl: 'low-fee' });

  const { pass } = (purchase?.params ?? {}) as { pass: { id: string } };
  const [card] = demoUser(marketplace.world, 'guest').cards;
  const input = { passId: pass.id, paymentSourceId: String(card?.id) };
  await act(() => client.mutate({ mutation: purchaseFullPassMutation, variables: { input } }));
  Object.assign(marketplace.world.guestPasses.at(-1) ?? {}, { state });
  act(() => navigation.goBack());
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Unlock pass' })).toBeNull());

  fireEvent.press(screen.getByRole('button', { name: 'Select date & time' }));
  const next = navigation.getCurrentRoute();
  expect(next).toMatchObject({
    name: 'SelectDateTimeScreen',
    params: { pool: { id: '1' }, adults: 3, lfl: 'low-fee' },
  });
  expect(((next?.params ?? {}) as BookingFlowParams).guestPass?.passId).toBe(isOfUse ? pass.id : undefined);
});
