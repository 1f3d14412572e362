/*
 * Runs the inquiry sheet together with `usePreApproveReservation` against the demo marketplace, as
 * guest and as host. `open` makes an inquiry, sets its status, then fetches and presents it;
 * `approve` presses the button and lets everything settle. The returned `booking` is the
 * marketplace's own record, while the sheet shows what was fetched, so changing the record after
 * `open` plays out an inquiry that has moved on meanwhile.
 */
import { inquire } from '@testing/inquire';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { type Booking, BookingStatus } from '../../../../../sandbox/data/Booking';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { PreapproveReservationSheet } from './PreapproveReservationSheet';
import { usePreApproveReservation } from './usePreApproveReservation';

const NOW = new Date('2031-07-02T19:15:00Z');
const onApproved = jest.fn();

beforeEach(() => {
  onApproved.mockClear();
  // With `setTimeout` faked, presenting the sheet and the delayed `onApproved` wait until the
  // clock is moved; the three left real let pending promises go on meanwhile.
  jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
});
afterEach(() => jest.useRealTimers());

/**
 * Set anew by each render of `Inquiry`, so `open` can hand over a reservation that it fetches only
 * after rendering.
 */
let show: (inquiry: Reservation) => void;

function Inquiry({ isHost, subtotal }: { isHost: boolean; subtotal: number | null }) {
  const [inquiry, setInquiry] = useState<Reservation>();
  const sheet = useRef<SheetHandle>(null);
  const { preApprove, loading } = usePreApproveReservation({ onApproved });
  show = (shown) => {
    setInquiry(shown);
    // The sheet renders nothing without an inquiry, so on the first call its ref is still empty:
    // presenting has to wait for the render that `setInquiry` brings.
    setTimeout(() => sheet.current?.present());
  };
  return (
    <PreapproveReservationSheet
      forwardRef={sheet}
      bookingInquiry={inquiry}
      isHost={isHost}
      subtotal={subtotal}
      securityDepositAmount={5000}
      submit={preApprove}
      loading={loading}
    />
  );
}

/** Until midnight, in Los Angeles. */
const EVENING = { start: new Date('2031-07-09T01:00Z'), end: new Date('2031-07-09T07:00Z') };

/** The demo guest asks the demo host about an evening. */
async function open(
  as: 'guest' | 'host',
  status: Booking['status'] = BookingStatus.Empty,
  subtotal: number | null = 200,
  times: Partial<Pick<Booking, 'start' | 'end' | 'leftOpen'>> = EVENING,
) {
  const { marketplace, client } = await renderWithApp(
    <Inquiry isHost={as === 'host'} subtotal={subtotal} />,
    {
      as,
      now: () => new Date(),
    },
  );
  const booking = await inquire(marketplace, {
    ...times,
    party: { adults: 2, children: 1, infants: 0, pets: 0 },
  });
  booking.status = status;
  const reservation = await fetchReservation(client, booking.id);
  if (!reservation) throw new Error('The inquiry was not found.');
  act(() => show(reservation));
  await settleSheets();
  return { marketplace, booking };
}

async function approve() {
  const button = screen.getByRole('button', { name: 'Confirm pre-approval' });
  fireEvent.press(button);
  // A second tap before the first has been answered; the first test below still counts one
  // request.
  fireEvent.press(button);
  await settleSheets();
}

const ask = ({ requests }: Marketplace) =>
  requests.filter(({ operationName }) => operationName === 'preApproveReservation');

// In the second case the mutation is carried out but its answer goes missing. The booking must
// then be found to be `PreApproved` without sending again.
test.each<[string, (marketplace: Marketplace, booking: Booking) => void]>([
  ['', () => {}],
  [
    ', also when the answer gets lost',
    ({ faults }) => faults.lose({ operation: 'preApproveReservation', times: 1 }),
  ],
])('the host pre-approves the inquiry that is shown%s', async (_, prepare) => {
  const { marketplace, booking } = await open('host');
  prepare(marketplace, booking);
  await approve();
  expect(booking.status).toBe(BookingStatus.PreApproved);
  expect(ask(marketplace)).toHaveLength(1);
  // The hook waits 200 ms (0.2 × 1000) after closing the sheet, which `approve` has let pass by
  // now.
  expect(onApproved).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Pre-approve this inquiry')).toBeNull();
});

test.each([
  [BookingStatus.InquiryExpired, /no longer open/],
  [BookingStatus.Pending, /^Maya has requested to book by now/],
])('what became of an inquiry meanwhile is told, and it stays in view: %s', async (status, problem) => {
  const { booking } = await open('host');
  // Changed behind the sheet's back: it still shows an open inquiry, so the button is there to
  // press and the refusal comes with the answer.
  booking.status = status;
  await approve();
  screen.getByText(problem);
  screen.getByText('Pre-approve this inquiry');
  expect(onApproved).not.toHaveBeenCalled();
});

// The harness passes 200 in dollars and a deposit of 5000 in cents, hence `$200` for both sides
// and `$50`, which stands in the guest's text alone.
test.each<[as: 'guest' | 'host', status: Booking['status'], texts: string[]]>([
  [
    'host',
    BookingStatus.Empty,
    [
      'Pre-approve this inquiry',
      'Your guest',
      'Maya',
      'Earning $200',
      'Estimated earnings before amenities.',
    ],
  ],
  ['host', BookingStatus.PreApproved, ['You pre-approved this inquiry']],
  [
    'guest',
    BookingStatus.Empty,
    [
      'Your inquiry to Daniel',
      'Your host',
      'You’d pay $200',
      'Estimated cost before amenities, taxes, and fees. Plus a $50 fully refundable security deposit.',
    ],
  ],
  ['guest', BookingStatus.PreApproved, ['Your inquiry was pre-approved']],
])('a %s reads an inquiry in status %d', async (as, status, texts) => {
  await open(as, status);
  // 01:00 UTC on July 9 is 6 PM on July 8 in Los Angeles, seven hours behind in summer; 2 adults
  // and 1 child make the 3 guests.
  const common = ['Jul 8, 2031', '6:00 PM — 12:00 AM', '3 guests', '2 adults, 1 kid'];
  for (const text of [...texts, ...common]) screen.getByText(text);
  const canAnswer = as === 'host' && status === BookingStatus.Empty;
  expect(screen.queryByRole('button', { name: 'Confirm pre-approval' }) !== null).toBe(canAnswer);
});

test.each(['guest', 'host'] as const)('a %s reads of no sum where none is known', async (as) => {
  await open(as, BookingStatus.Empty, null);
  screen.getByText('3 guests');
  expect(screen.queryByText(/\$0|Estimated/)).toBeNull();
});

test.each([
  ['guest', 'Your inquiry to Daniel'],
  ['host', 'Inquiry from Maya'],
] as const)('a %s reads of no day, time or sum where none was asked about', async (as, title) => {
  // A sum of 714 is passed, yet without a day it must stay hidden, and so must the approval
  // button, though a host with status `Empty` could otherwise answer.
  await open(as, BookingStatus.Empty, 714, {});
  screen.getByText(title);
  screen.getByText('3 guests');
  expect(screen.queryByText(/Date and time|\$|approv/i)).toBeNull();
});

test('a host can approve a day beforehand, and reads of no hours or sum that nobody has named', async () => {
  const { booking } = await open('host', BookingStatus.Empty, 714, { ...EVENING, leftOpen: 'hours' });
  screen.getByText('Jul 8, 2031');
  expect(screen.queryByText(/ — |\$/)).toBeNull();
  await approve();
  expect(booking.status).toBe(BookingStatus.PreApproved);
});
