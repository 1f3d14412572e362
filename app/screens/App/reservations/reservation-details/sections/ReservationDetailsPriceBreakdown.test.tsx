/*
 * Renders the price panel with a fixed pricing summary and checks who sees which amount, when the
 * receipt can be opened and when a pass is named. The summary holds different totals for host and
 * guest, so a mix-up of the two would show. Each test varies the role, the status or the pass
 * fields through one helper.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { ReservationDetailsPriceBreakdown } from './ReservationDetailsPriceBreakdown';

const line = { title: 'Service fee', amount: '$16.80', subtitle: null };
const marks = { is_discount: false, is_total: false, is_subtotal: false, is_premium: false };

/**
 * The fields of `pass` are spread last and so override the rest of the reservation. The same
 * object serves as the spread props and as `reservation`, as the panel reads from both.
 */
function drawPanel({ status = BookingStatuses.Confirmed, isHost = false, isAttendee = false, pass = {} }) {
  const reservation = { id: '41', status, poolPrivate: { country_code: 'US' }, ...pass } as Reservation;
  return renderWithApp(
    <ReservationDetailsPriceBreakdown
      {...reservation}
      reservation={reservation}
      isHost={isHost}
      isAttendee={isAttendee}
      guestPass={null}
      pricingSummary={{
        loading: false,
        hostEarnings: 212.5,
        guestTotal: 275,
        sections: [{ lines: [{ ...line, ...marks }] }] as never,
        reservationDiscounts: [],
      }}
    />,
  );
}

test('a host sees the earnings, and each opening of the receipt is tracked', async () => {
  const track = watchEvents();
  await drawPanel({ isHost: true });
  expect(screen.getByText('$212.50')).toBeOnTheScreen();
  expect(screen.queryByText('Service fee')).not.toBeOnTheScreen();

  fireEvent.press(screen.getByRole('switch', { name: 'show breakdown' }));
  expect(screen.getByText('Service fee')).toBeOnTheScreen();
  // The id is text in the reservation and a number in the event. A partial match leaves room for
  // the pass attributes sent along with it.
  expect(track.mock.calls).toEqual([
    ['hostPressedSeeBreakdownFromReservationPage', expect.objectContaining({ bookingId: 41 })],
  ]);

  fireEvent.press(screen.getByRole('switch', { name: 'hide breakdown' }));
  expect(screen.queryByText('Service fee')).not.toBeOnTheScreen();
  // Still one call after closing: folding the receipt is not an opening.
  expect(track).toHaveBeenCalledTimes(1);
});

test('a guest sees the price, which is no business of those whom they invite', async () => {
  await drawPanel({});
  expect(screen.getByText('$275.00')).toBeOnTheScreen();
  // `screen` now refers to this second render, so the price of the first cannot be found by
  // mistake.
  await drawPanel({ isAttendee: true });
  expect(screen.queryByText('$275.00')).not.toBeOnTheScreen();
});

test('an expired request costs nothing and has no receipt', async () => {
  await drawPanel({ status: BookingStatuses.Expired });
  expect(screen.getByText('$0')).toBeOnTheScreen();
  expect(screen.queryByRole('switch')).not.toBeOnTheScreen();
});

test.each([
  [2, 1],
  // It was moved to a day without the pass.
  [0, 0],
  // Not every server names them.
  [null, 1],
])('of a booking that takes %p hours of a pass, the panel says so: %p', async (pass_hours_used, times) => {
  // Five hours left is not the unlimited value, so the label falls back to the plain word "Pass".
  await drawPanel({ pass: { guest_pass_id: '3', guestPass: { hours_left: 5 }, pass_hours_used } });
  expect(screen.queryAllByText('Booked with Pass')).toHaveLength(times);
});
