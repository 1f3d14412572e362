/*
 * Plays through a payment that the app's end interrupts, against the sandbox marketplace.
 * interruptPayment books through the real hook and stops once the booking is stored and sent. Each
 * test then decides what became of the payment, runs settleInterruptedPayment as the next start
 * would, and checks the message and, where the matter is closed, that the stored record is
 * emptied.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { connectionStore } from '@/core/graphql/connectionStore';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { storage } from '@/platform/storage';
import { completeStay } from '../../../sandbox/booking/moveBooking';
import { paymentIntentsOf, settlePayment } from '../../../sandbox/booking/paymentIntents';
import { BookingStatus } from '../../../sandbox/data/Booking';
import type { Marketplace } from '../../../sandbox/marketplace';
import { awaitedPayment } from './awaitedPayment';
import { settleInterruptedPayment } from './interruptedPayment';
import { useBookListing } from './useBookListing';

/**
 * The button appears only once the listing has loaded, so finding "Pay" also means that there is
 * something to book.
 */
function Pay({ isWallet }: { isWallet: boolean }) {
  const { listing } = ListingDetailContext.useListingDetailContext();
  const { submitBooking } = useBookListing({ listing: listing?.id ? listing : undefined });
  return listing?.id ? <Text onPress={() => submitBooking(isWallet)}>Pay</Text> : null;
}

/** The wallet's sheet is open, or the card's payment on its way, and the app ends. */
async function interruptPayment(isWallet: boolean, onTheWay?: (marketplace: Marketplace) => void) {
  const app = await renderWithApp(
    <ListingDetailContext.Provider listingId="1" bookingConfig={{ adults: 2 }}>
      <Pay isWallet={isWallet} />
    </ListingDetailContext.Provider>,
    { as: 'guest', now: () => new Date('2027-06-21T19:00:00Z') },
  );
  const visit = { selectedDate: '2027-06-29', startTime: 10, endTime: 12, adults: 2 };
  act(() => checkoutStore.getState().updateBookingConfig(visit));
  act(() => checkoutStore.getState().setPaymentMethod({ id: 'card_1_visa' }));
  onTheWay?.(app.marketplace);
  fireEvent.press(await screen.findByText('Pay'));
  // A wallet's record gets its bookingId only after the server has answered. For a card, the stay
  // is stored without waiting for that answer, which these tests hold up.
  const mark = isWallet ? /"bookingId":\d/ : /"stay":/;
  await waitFor(async () => expect(await storage.getItem('awaited-payment')).toMatch(mark));
  await waitFor(() => expect(app.sent('bookPool')).toHaveLength(1));
  // settleInterruptedPayment returns at once while a payment holds the lock, so it must be
  // released here, as a restart would do.
  act(() => usePaymentLock.setState({ isPaying: false }));
  return { ...app, start: () => act(() => settleInterruptedPayment(app.client)) };
}

const approve = (marketplace: Marketplace) =>
  settlePayment(marketplace, paymentIntentsOf(marketplace.world).at(-1)?.clientSecret ?? '', 'approved');

/**
 * Pays first, then moves the booking to its end, so that it has to be found among the past ones.
 */
function stay(marketplace: Marketplace) {
  approve(marketplace);
  const booking = marketplace.world.bookings.at(-1);
  if (booking) completeStay(marketplace.world, booking, booking.end);
}

test.each([
  ['was not paid', () => {}, /nothing was charged/, BookingStatus.PaymentFailed],
  ['was paid', approve, /went through/, BookingStatus.Confirmed],
  ['was paid, and is over', stay, /went through/, BookingStatus.Completed],
])(
  'an interrupted booking that %s is settled at the next start, or with the next connection',
  async (_, happen, words, status) => {
    const { marketplace, client } = await interruptPayment(true);
    happen(marketplace);
    marketplace.faults.fail({ status: 503 });
    // Not awaited, because it waits for the outage to end and would block the test. Until then it
    // must say nothing.
    void settleInterruptedPayment(client);
    await waitFor(() => expect(connectionStore.getState().status).toBe('unreachable'));
    expect(screen.queryByText(words)).toBeNull();

    // The fault has to go before the retry, or the server would still be unreachable. The waiting
    // call then asks again by itself.
    marketplace.faults.clear();
    await act(() => connectionStore.getState().retry());
    expect(await screen.findByText(words)).toBeOnTheScreen();
    expect(marketplace.world.bookings.at(-1)?.status).toBe(status);
    // Forgetting the payment leaves none of the stored fields, so the record is written as an
    // empty object.
    expect(await storage.getItem('awaited-payment')).toBe('{}');
  },
);

test('a card payment in whose middle the app ended is told of, too', async () => {
  const { start } = await interruptPayment(false, ({ faults }) => faults.delay({ operation: 'bookPool' }));
  await start();
  expect(await screen.findByText(/went through: .*, Tue, Jun 29, 10:00 AM, for \$\d/)).toBeOnTheScreen();
  expect(await storage.getItem('awaited-payment')).toBe('{}');
});

test('as long as a card may still be charged, nobody says that it was not', async () => {
  // No booking is found here, but the request is recent, so mayStillArrive holds back the news
  // that nothing was charged.
  const { start } = await interruptPayment(false, ({ faults }) => faults.stall({ operation: 'bookPool' }));
  await start();
  expect(await screen.findByText(/cannot tell yet/)).toBeOnTheScreen();

  // Moves the sending a minute back and keeps the stay. This relies on paymentContext.timeoutMs
  // being no more than 60,000; with a longer one, the message would still be that we cannot tell.
  awaitedPayment.setState({ sentAt: Date.now() - 60_000 });
  await start();
  expect(await screen.findByText(/nothing was charged/)).toBeOnTheScreen();
});
