/*
 * Runs the booking option screen inside a small navigator, with a listing and its passes from the
 * sandbox. Road supplies the route params once the listing's page has loaded, and the tests then
 * change the sandbox's world and refetch, to see whether the screen follows. They cover a pass
 * that was bought on the way, passes that go off sale, and the price of a single booking. Empty
 * screens stand in for the next steps, so that only the route and its params are checked there.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderInListing } from '@testing/renderInListing';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import type { RootStackParamList } from '@/core/navigation/routes';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { purchaseFullPassMutation } from '@/domain/passes/guestPassDocuments';
import { refetchPasses } from '@/domain/passes/refetchPasses';
import { pricingDetails } from '@/domain/pricing/pricingDetailsQuery';
import { demoUser, listingById } from '../../../../../sandbox/data/lookups';
import { SelectBookingOptionScreen } from './SelectBookingOptionScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Empty = () => null;

/**
 * Stands in for the page that leads to the screen. The visit is spread last in the params, so its
 * values replace the defaults, such as 6 adults in place of 3.
 */
function Road({ visit }: { visit?: BookingFlowParams }) {
  const page = ListingDetailContext.useListingDetailContext();
  const [opened, setOpened] = useState<typeof page>();
  // Keeps the page as it was when passes first came. Later refetches don't reach the params, so a
  // test sees what the screen finds out for itself. Setting state while rendering is allowed here
  // because the check on opened lets it happen once.
  if (!opened && page.availablePassesV2?.length) setOpened(page);
  if (!opened?.listing?.id) return null;
  const { listing, availablePasses, availablePassesV2 } = opened;
  return (
    <Stack.Navigator>
      <Stack.Screen
        name="SelectBookingOptionScreen"
        component={SelectBookingOptionScreen}
        initialParams={{
          poolDetails: listing,
          availablePasses,
          availablePassesV2,
          adults: 3,
          lfl: 'low-fee',
          ...visit,
        }}
      />
      <Stack.Screen name="SelectDateTimeScreen" component={Empty} />
      <Stack.Screen name="ListingPoolPassCheckout" component={Empty} />
    </Stack.Navigator>
  );
}

// Both kinds of pass must hide the offers, but only the paid one may go along to the next step.
// The last column says which.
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
  // The purchase is sent straight through the client, without the checkout's form. The state is
  // then written into the newest guest pass in the sandbox, so that both cases share one path up
  // to here.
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
  // The paid pass travels in guestPass with the id that was bought. For the pending one the param
  // must be undefined, or the next step would treat the booking as covered.
  expect(((next?.params ?? {}) as BookingFlowParams).guestPass?.passId).toBe(isOfUse ? pass.id : undefined);
});

test('a pass that has gone off sale is offered no longer, and the last one leaves the standard booking', async () => {
  const { client, marketplace } = await renderInListing(<Road />, { as: 'guest' });
  // Counts the offers by their buttons, with queryAll, as that gives an empty list at zero where
  // getAll would throw.
  const findOffers = () => screen.queryAllByRole('button', { name: 'Unlock pass' }).length;
  await screen.findAllByRole('button', { name: 'Unlock pass' });
  const before = findOffers();
  // The filter returns the world's own objects, so changing a state below changes what the sandbox
  // sells. The list is taken before any of them is inactive.
  const onSale = marketplace.world.passes.filter(
    ({ listingId, state }) => listingId === 1 && state === 'ACTIVE',
  );
  const [refused, ...others] = onSale;
  Object.assign(refused ?? {}, { state: 'INACTIVE' });
  // While the query fails, the screen has to keep what it showed, even though one pass is already
  // off sale. Only the refetch after the fault is cleared may take one away.
  marketplace.faults.fail({ operation: 'listingPassesForGuestWithV2AvailablePasses' });
  await act(() => refetchPasses(client));
  expect(findOffers()).toBe(before);

  marketplace.faults.clear();
  await act(() => refetchPasses(client));
  expect(findOffers()).toBe(before - 1);
  for (const pass of others) pass.state = 'INACTIVE';
  await act(() => refetchPasses(client));
  // With the last pass gone, the line that introduces the monthly passes has to go too, and the
  // standard booking stays.
  expect(findOffers()).toBe(0);
  expect(screen.queryByText(/monthly pass/)).toBeNull();
  expect(screen.getByRole('button', { name: 'Select date & time' })).toBeOnTheScreen();
});

test('a single booking is offered at the price of its day and party, as on the page before', async () => {
  const visit = { selectedDate: '2031-07-05', adults: 6 };
  const { client, marketplace } = await renderInListing(<Road visit={visit} />, { as: 'guest' });
  expect(await screen.findByText('From $75 / hr')).toBeOnTheScreen();
  // Key 6 is the day of the visit, a Saturday. 20 percent off $75 leaves $60, which the screen
  // must show after the refetch without being opened again.
  listingById(marketplace.world, 1).dayDiscounts = { 6: 20 };
  await act(() => client.refetchQueries({ include: [pricingDetails] }));
  expect(screen.getByText('From $60 / hr')).toBeOnTheScreen();
});
