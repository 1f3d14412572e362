/*
 * Runs a guest's own change through the Google Pay button against the sandbox marketplace, first
 * with a wallet that declines and then with one that approves. OwnChange supplies the edit context
 * and the status sheet, and Payment makes the edit and shows the button. Each row sets whether the
 * host must agree and which answers get lost. The checks then compare the booking, the ledger and
 * the words on screen.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { useState } from 'react';
import { Button } from '@/components';
import { EditBookingContext, useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { EditBookingState } from '@/domain/booking-changes/EditBookingState';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { stripeStore } from '@/domain/payments/stripeStore';
import { simulator } from '@/platform/simulator';
import { EditStatusSheet } from '@/screens/App/edit-booking/EditStatusSheet';
import { ledgerOf } from '../../../../../sandbox/booking/ledger';
import { BookingStatus } from '../../../../../sandbox/data/Booking';
import { listingById } from '../../../../../sandbox/data/lookups';
import { EditBookingGoogleApplePay } from './EditBookingGoogleApplePay';

const NOW = new Date('2031-07-02T19:10:00Z');
const GUEST = 1;

/**
 * Assigned whenever OwnChange renders, so the test can name a booking afterwards: the world to
 * pick it from exists only once renderWithApp has returned.
 */
let change: (bookingId: number) => void;

/** The guest wants to stay an hour longer. */
function OwnChange({ reason }: { reason?: string }) {
  const [bookingId, setBookingId] = useState<number>();
  change = setBookingId;
  return (
    <EditBookingContext bookingId={bookingId}>
      <Payment reason={reason} />
      <EditStatusSheet />
    </EditBookingContext>
  );
}

function Payment({ reason }: { reason?: string }) {
  const edit = useEditBookingContext();
  const price = useGetGuestPriceDifference();
  const { booking, bookingConfig } = edit;
  if (!booking || !bookingConfig) return null;

  // The override below reaches only the wallet button. "Stay longer" uses the outer edit, and
  // EditStatusSheet sits outside the override, so both work on the real state.
  const { selectedDate, startTime, endTime = 0 } = bookingConfig;
  // The host may have asked for something meanwhile, which this is no answer to.
  const asked = {
    editedFields: { adult_guests: 9 } as typeof edit.editedFields,
    booking: {
      ...booking,
      booking_update_request: { requested_by: { id: '99' } } as typeof booking.booking_update_request,
    },
  };
  return (
    <>
      <Button
        text="Stay longer"
        onPress={() => {
          // One more on endTime is the hour that the test later expects as addHours(end, 1).
          edit.setPendingTimeEdits({ selectedDate, startTime, endTime: endTime + 1 });
          edit.setSelectedPaymentMethod(GOOGLE_PAY_SOURCE);
        }}
      />
      <EditBookingState value={{ ...edit, ...asked }}>
        <EditBookingGoogleApplePay price={price} reason={reason} />
      </EditBookingState>
    </>
  );
}

async function press(name: string) {
  // A fresh button that pays takes no touch at first.
  await act(() => jest.advanceTimersByTimeAsync(800));
  // Two presses in a row stand for an impatient guest. The ledger check expects a single entry, so
  // a second payment would fail the test.
  const button = await screen.findByRole('button', { name });
  fireEvent.press(button);
  fireEvent.press(button);
  await settleSheets();
}

// The clock starts at NOW and moves only when advanced. These three stay real, so that work queued
// through them still runs while the timers are held.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const NOTE = 'The water is too warm to leave.';
type Row = {
  reason?: string;
  isAsked?: boolean;
  isLost?: boolean;
  isCutOff?: boolean;
  title: string;
  says?: RegExp;
};

// In the cut-off row the booking is changed and charged at once, but the lookup afterwards fails.
// With only the note to go by, the sheet speaks of a request, which is why its title differs from
// what the ledger shows.
test.each<[string, Row]>([
  ['made at once', { title: 'Changes accepted!' }],
  ['made at once in spite of its note', { reason: NOTE, title: 'Changes accepted!' }],
  [
    'asked of the host',
    { reason: NOTE, isAsked: true, title: 'Your request has been sent.', says: /has 24 hours/ },
  ],
  [
    'with a note, of which nobody can tell',
    { reason: NOTE, isCutOff: true, title: 'Your request has been sent.', says: /respond in time/ },
  ],
  ['made though nobody hears of the payment', { isLost: true, title: 'Changes accepted!' }],
])('a change of one’s own, %s, is taken back until a wallet pays for it', async (_, row) => {
  const { reason, isAsked = false, isLost, isCutOff, title, says = /updated/ } = row;
  const { marketplace } = await renderWithApp(<OwnChange reason={reason} />, {
    as: 'guest',
    now: () => NOW,
  });
  const { world, requests, faults } = marketplace;
  // Only of one that is near enough, the answer has no day.
  const booking = world.bookings.find(
    ({ guestId, status, start }) =>
      guestId === GUEST &&
      status === BookingStatus.Confirmed &&
      start > NOW &&
      start > addDays(NOW, 1) === isAsked,
  );
  // A limit of 0 makes the host decide, and 20 lets the change through at once. Throwing first
  // keeps a world without a fitting booking from looking like a failed payment.
  if (!booking) throw new Error('There is no such booking.');
  listingById(world, booking.listingId).instantUpTo = isAsked ? 0 : 20;
  // Taken before the edit, because booking is the world's own record and is read again after each
  // payment.
  const { end, price } = booking;
  act(() => {
    stripeStore.getState().setStripeKey('pk_us');
    change(booking.id);
  });
  await press('Stay longer');

  simulator.set({ walletAnswer: 'decline' });
  await press('Pay with Google Pay');
  expect(screen.getByText('Error using Google Pay')).toBeOnTheScreen();
  // After the declined wallet nothing may remain: no open change, the old end and an empty ledger.
  // The second attempt starts from there.
  expect([booking.change, booking.end, ledgerOf(world)]).toEqual([undefined, end, []]);

  simulator.set({ walletAnswer: 'approve' });
  if (isLost) faults.lose({ operation: 'confirmPayment', hangUp: true });
  // The press looks at the booking first.
  if (isCutOff) faults.fail({ operation: 'bookingEditInfo', skip: 1 });
  await press('Pay with Google Pay');
  // A change that waits for the host keeps its terms on booking.change. One made at once has none,
  // and the booking itself carries the new end and price.
  const { terms } = booking.change ?? { terms: booking };
  expect([!!booking.change, terms.end]).toEqual([isAsked, addHours(end, 1)]);
  // Only the added cost is taken: a total going from 100 to 120 gives 20, held while the host is
  // asked and charged otherwise. The array must match in length too, so one entry is all there may
  // be.
  expect(ledgerOf(world)).toMatchObject([
    { kind: isAsked ? 'hold' : 'charge', amount: terms.price.total - price.total },
  ]);
  expect(screen.getByRole('heading', { name: title })).toBeOnTheScreen();
  expect(screen.getByText(says)).toBeOnTheScreen();
  // The context shows a request by somebody else, yet paying for one's own change must not approve
  // that one.
  expect(requests.some(({ operationName }) => operationName === 'approveBookingChanges')).toBe(false);
});
