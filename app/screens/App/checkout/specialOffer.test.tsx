/*
 * Plays special offers through the rendered checkout against a sandbox marketplace. Each test
 * starts the app, lets openSpecialOffer bring up an offer or its inquiry, and acts as the guest.
 * The outcome is then read from the screen and, depending on the test, from the ledger of charges
 * or the state of the offer. Several tests change the sandbox's own objects midway, to play a host
 * who acts while the guest is looking.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import { type CheckoutApp, findButton, pinClock, renderCheckout, visit } from '@testing/renderCheckout';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { getListingAmenitiesDetails } from '@/domain/listings/amenities/getListingAmenitiesDetails';
import { ledgerOf } from '../../../../sandbox/booking/ledger';
import { specialOffersOf } from '../../../../sandbox/booking/specialOffers';
import { listingById } from '../../../../sandbox/data/lookups';
import { dayIn, dayText, HOUR, hourIn } from '../../../../sandbox/data/time';

beforeEach(pinClock);
// Puts the real timers back, so that faked ones do not carry over into the next test.
afterEach(() => jest.useRealTimers());

/** The one that waits for the demo guest. */
async function openSpecialOffer(app: CheckoutApp, changes = {}) {
  const { world } = app.marketplace;
  const [offer] = specialOffersOf(world);
  const inquiry = world.bookings.find(({ id }) => id === offer?.bookingId);
  // Fails at once with a clear message if the sandbox data has no offer, or an offer without its
  // booking.
  if (!offer || !inquiry) throw new Error('The demo guest has no offer');
  const { timeZone } = listingById(world, inquiry.listingId);
  // The hour at the listing, not where the test runs, since the screen takes day and hours in the
  // listing's time zone.
  const startTime = hourIn(timeZone, inquiry.start);
  // Opened first so that the checkout has a conversation beneath it, to which declining leads
  // back.
  await act(async () => app.navigation.navigate('ConversationScreen', { receivers: [] }));
  // Prices are kept in cents and passed on in whole units, so 15000 becomes 150. A start at 14
  // with three hours between the two times ends at 17. The changes come last and so win over the
  // values above.
  await act(async () =>
    app.navigation.navigate('BookingDetailsScreen', {
      ...inquiry.party,
      mode: 'special_offer_checkout',
      poolId: String(inquiry.listingId),
      bookingId: inquiry.id,
      specialOfferId: String(offer.id),
      customPrice: offer.price / 100,
      selectedDate: dayText(dayIn(timeZone, inquiry.start)),
      startTime,
      endTime: startTime + (inquiry.end.getTime() - inquiry.start.getTime()) / HOUR,
      ...changes,
    }),
  );
  // Waits for the button, so a test goes on only when the checkout can be seen. Either label will
  // do, as the changes may open it as something other than an offer.
  return { offer, accept: await findButton(/^(Accept|Confirm) and pay/) };
}

// The number is how many paid amenities the offer includes, and it cuts the lists below to one
// entry or none.
test.each([
  ['includes needs no notice', 1],
  ['leaves out is not asked for', 0],
])("a host's own price is what the guest pays, and what it %s", async (_, extras) => {
  const app = await renderCheckout();
  // Switched on beforehand, so that finding it off later shows that opening an offer resets it.
  act(() => checkoutStore.getState().setApplyCredits(true));
  const { world } = app.marketplace;
  const [offered] = specialOffersOf(world);
  const inquiry = world.bookings.find(({ id }) => id === offered?.bookingId);
  const id = inquiry?.listingId ?? 0;
  const { data } = await act(() =>
    app.client.query({ query: getListingAmenitiesDetails, variables: { id } }),
  );
  const paid = data?.poolPublic?.enabled_premium_amenities.find(({ price_amount }) => price_amount > 0);
  const amenityIds = [Number(paid?.id)].slice(0, extras);
  // Offer and inquiry get the same amenities, so that the two agree on what is included.
  for (const each of [offered, inquiry]) Object.assign(each ?? {}, { amenityIds });
  // With 999 hours of notice on each amenity, the payment below can go through only if an offer is
  // spared that rule.
  for (const extra of listingById(world, id).amenities) extra.noticeHours = 999;
  const premiumAmenities = [{ ...paid, active: true }].slice(0, extras);
  const { offer, accept } = await openSpecialOffer(app, { premiumAmenities });
  expect(checkoutStore.getState().applyCredits).toBe(false);
  expect(screen.queryByText('Add Promo Code?')).toBeNull();
  const total = checkoutStore.getState().pricing?.guestTotal ?? 0;
  expect(total).toBeGreaterThan(offer.price / 100);
  expect(screen.queryAllByText('1 amenity (1 paid)')).toHaveLength(extras);
  fireEvent.press(accept);
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  // The ledger counts in cents: a total of 165 is expected as 16500.
  expect(app.ledger()).toEqual([`charge booking ${total * 100}`]);
});

test('a booking that a link opens on top of an offer has a checkout of its own, and leaves the offer as it was', async () => {
  const app = await renderCheckout();
  await openSpecialOffer(app);
  act(() => checkoutStore.getState().setMessageForHost('For my grandmother'));
  // Kept from before the second checkout opens, to prove at the end that the offer is still
  // charged at its own total.
  const total = checkoutStore.getState().pricing?.guestTotal ?? 0;

  await act(async () => app.navigation.dispatch(StackActions.push('PoolDetailsLong')));
  // Has to come before the screen opens, because startCheckout begins a booking by itself only for
  // an offer.
  act(() => checkoutStore.getState().beginBooking());
  await act(async () => app.navigation.dispatch(CommonActions.navigate('BookingDetailsScreen', visit)));
  await findButton(/^Confirm and pay • \$165\.00/);
  expect(checkoutStore.getState()).toMatchObject({ listingId: '1', messageForHost: undefined });

  // Takes away both the second checkout and the listing under it, which uncovers the offer again.
  await act(async () => app.navigation.dispatch(StackActions.pop(2)));
  expect(checkoutStore.getState().messageForHost).toBe('For my grandmother');
  fireEvent.press(await findButton(/^Accept and pay/));
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.ledger()).toEqual([`charge booking ${total * 100}`]);
});

test.each([
  ['paid', 'Accept and pay'],
  ['declined', 'Decline special offer'],
])('an offer that the host has replaced meanwhile is not %s', async (_, name) => {
  const app = await renderCheckout();
  const { offer } = await openSpecialOffer(app);
  const offers = specialOffersOf(app.marketplace.world);
  // This is the sandbox's own object, so the change takes effect there while the screen still
  // shows the old offer.
  offer.state = 'withdrawn';
  offers.push({ ...offer, id: 99, price: 2 * offer.price, state: 'open' });
  fireEvent.press(screen.getByRole('button', { name }));
  // Declining asks once more and paying does not, so the second press depends on what is there.
  const sure = screen.queryByText('Decline');
  if (sure) fireEvent.press(sure);
  expect(await screen.findByText(/^Your host has changed this offer/)).toBeOnTheScreen();
  // The last entry is the replacement, which must be neither accepted nor declined in place of the
  // old offer.
  expect(offers.at(-1)?.state).toBe('open');
  expect(app.ledger()).toEqual([]);
});

test('an offer that the host replaces while the payment is on its way is told at what it has cost', async () => {
  const app = await renderCheckout();
  const { offer, accept } = await openSpecialOffer(app);
  app.marketplace.faults.stall({ operation: 'bookPool', times: 1 });
  fireEvent.press(accept);
  // The offer may be replaced only once the request is out. Earlier, the case would be that of the
  // test above.
  await waitFor(() => expect(app.marketplace.requests.at(-1)?.operationName).toBe('bookPool'));
  offer.state = 'withdrawn';
  specialOffersOf(app.marketplace.world).push({ ...offer, id: 99, price: 2 * offer.price, state: 'open' });
  app.marketplace.faults.clear();

  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  // The expected cost comes from the actual charge, so a charge of 16500 must be told as 165.
  const [charge] = ledgerOf(app.marketplace.world);
  const cost = (charge?.amount ?? 0) / 100;
  expect(screen.getByText(new RegExp(`costs \\$${cost}`))).toBeOnTheScreen();
});

test('an inquiry is not paid at the price of an offer that has come meanwhile', async () => {
  const app = await renderCheckout();
  // Undefined values override those of the helper, which opens the same booking without its offer.
  const asInquiry = { mode: undefined, specialOfferId: undefined };
  const { accept } = await openSpecialOffer(app, asInquiry);
  fireEvent.press(accept);
  expect(await screen.findByText(/^Your host has made you a special offer/)).toBeOnTheScreen();
  expect(app.ledger()).toEqual([]);
});

test('an offer can be declined, which leads back to where it was read, also when the answer gets lost', async () => {
  const app = await renderCheckout();
  const { offer } = await openSpecialOffer(app);
  // Loses one answer, so the way back must not depend on the first reply arriving.
  app.marketplace.faults.lose({ operation: 'declineBookingSpecialOffer', times: 1 });
  fireEvent.press(screen.getByRole('button', { name: 'Decline special offer' }));
  fireEvent.press(await screen.findByText('Decline'));
  await waitFor(() => expect(app.openRoutes()?.at(-1)).toBe('ConversationScreen'));
  expect(offer.state).toBe('declined');
});
