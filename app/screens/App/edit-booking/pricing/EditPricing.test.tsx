/*
 * Checks every text that a price change puts on the screen, and its order, for guests and hosts.
 * Each row of the table overlays its own values on a shared booking and fixes the price that the
 * `pricingSummary` query answers with. `Edited` puts these into the edit context, where
 * `EditPricing` and `MoneyInShort` work out their words from the old price and the new one. The
 * clock and the device's time zone are fixed for each test, as the cancellation deadlines depend
 * on them.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen } from '@testing-library/react-native';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { EditBookingState } from '@/domain/booking-changes/EditBookingState';
import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { simulator } from '@/platform/simulator';
import { EditPricing } from './EditPricing';
import { MoneyInShort } from './MoneyInShort';

type Edit = Partial<EditBookingContextValue>;

/**
 * One entry for each method. Spread into a booking, it replaces the whole former breakdown instead
 * of adding to it.
 */
const paidWith = (...methods: string[]) => ({
  paymentBreakdown: methods.map((paymentMethod) => ({ paymentMethod })),
});

/**
 * Three hours, from 10:00 to 13:00 in Los Angeles, where July is seven hours behind UTC. Fields
 * ending in `_minor` are in cents, so this deposit is $250, while the prices further down are in
 * dollars.
 */
const booking = {
  id: '7',
  status: BookingStatuses.Confirmed,
  start_datetime_utc: '2031-07-04 17:00:00',
  end_datetime_utc: '2031-07-04 20:00:00',
  pass_hours_used: 3,
  current_premium_amenities: [],
  pool: {
    id: '5',
    time_zone: 'America/Los_Angeles',
    country_code: 'US',
    cancellation_policy: { hours: 48 },
    security_deposit_minor: 25000,
    security_deposit_min_guests: 30,
  },
  ...paidWith('card', 'credits'),
};
/**
 * Merges one level deep, so a row that passes `pool` has to pass all of it. The cast hides missing
 * fields: code that starts to read another one finds undefined here.
 */
const asBooking = (parts: object) => ({ ...booking, ...parts }) as unknown as BookingInfo;

/** What it cost, and what it costs after the edits. */
const originalPricing = {
  guest_price: 120.4,
  host_earnings: 90,
  security_deposit: null,
} as Edit['originalPricing'];
/**
 * The answer for the edited booking. The defaults repeat the old earnings and ask for no deposit,
 * so `priced(120.4)` means that nothing has changed.
 */
const priced = (guest_price: number, host_earnings = 90, deposit = 0) => ({
  guest_price,
  host_earnings,
  security_deposit: { amount: deposit },
  subtotal: guest_price,
  display_sections: [],
  reservation_discounts: [],
  display_full_price: false,
  klarna_eligible: false,
  klarna_cancellation_fee: 2.5,
});

/**
 * The order of the spreads matters: the real context fills in what isn't named, and the row's
 * `edit` comes last so that it can replace any default. The default edit lasts from 10 to 14.5,
 * which is 4.5 hours.
 */
function Edited(edit: Edit) {
  const value: EditBookingContextValue = {
    ...useEditBookingContext(),
    bookingId: 7,
    booking: asBooking({}),
    hasEdits: true,
    localPendingBookingConfig: { selectedDate: '2031-07-04', startTime: 10, endTime: 14.5, adults: 2 },
    originalPricing,
    ...edit,
  };
  return (
    <EditBookingState value={value}>
      <EditPricing />
      <InShort />
    </EditBookingState>
  );
}

/**
 * A component of its own, so that the hook runs below `EditBookingState`. Called in `Edited`, it
 * would run above the provider rendered there.
 */
const InShort = () => <MoneyInShort change={useGetGuestPriceDifference()} />;

/**
 * Keeps the booked hours, so that the date is the one thing that differs.
 */
const startingOn = (selectedDate: string): Edit => ({
  localPendingBookingConfig: { selectedDate, startTime: 10, endTime: 13, adults: 2 },
});
const later = startingOn('2031-07-06');
const asHost = { currentUserIsHost: true };
/**
 * The 3 hours of the booked visit go back to the pass before the new ones are taken: 2 + 3 - 4.5
 * leaves the 0.5 hours that the row expects.
 */
const pass = { hoursLeft: 2 } as Edit['guestPass'];
/**
 * This pass ends at 13:00, so of a visit from 10 to 14.5 it covers 3 hours, and 2 + 3 - 3 leaves
 * 2.
 */
const untilOne = { hoursLeft: 2, pass: { availableTimes: [{ from: '08:00', to: '13:00' }] } };
const SAME = 'Your price stays the same.';
const MORE = 'You pay $10.00 more.';
const HOST_MORE = 'You earn $97.50 instead of $90.00.';
const PAID = ['Pay', 'Already paid', '$120.40'];
const NO_KLARNA =
  'Klarna does not support increasing the transaction amount. To make this change, use another payment method';
const KLARNA_REFUND = 'Refund will be processed through Klarna';
/**
 * The visit on July 6 begins at 10:00, and the policy's 48 hours before that fall on July 4 at
 * 10:00. For one on July 3 the deadline would be July 1, which has passed by the clock set below.
 */
const NEW_DEADLINE =
  'After this change: Get a full refund if you cancel before 10:00 AM on July 4, 2031, Los Angeles time.';
/**
 * Takes its numbers from the pool above. The edit itself has just 2 adults: the row gets this
 * notice from a deposit of 250 in the answer where the old price had none.
 */
const DEPOSIT = 'Bookings over 30 guests include a $250 refundable security deposit';

beforeEach(() => {
  jest.useFakeTimers({
    now: new Date('2031-07-02T19:10:00Z'),
    doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'],
  });
  // Deliberately not the pool's zone. A deadline formatted in the device's time would read 1:00 PM
  // instead of 10:00 AM.
  simulator.set({ timeZone: 'America/Toronto' });
});
afterEach(() => {
  jest.useRealTimers();
  // The simulator's setting outlives a test, so it is cleared again.
  simulator.set({ timeZone: undefined });
});

// Each row has a name, the context's values, the answered price and the full list of texts. Where
// the guest's price stays the same, as with "earnings alone that change", the amounts are left out
// and the short sentence stands alone.
test.each<[string, Edit, ReturnType<typeof priced>, string[]]>([
  ['a refund', {}, priced(100.3), [...PAID, 'Refund amount', '$20.10', 'You get $20.10 back.']],
  [
    'a refund of what Klarna has paid alone',
    { booking: asBooking(paidWith('klarna')) },
    priced(100),
    [...PAID, 'Refund amount', '$20.40', KLARNA_REFUND, 'You get $20.40 back.'],
  ],
  [
    'a first deposit',
    {},
    priced(120.4, 90, 250),
    [DEPOSIT, 'Payment method', 'Add', 'Choose a card for the deposit.', SAME],
  ],
  [
    'a higher price, with nothing to pay it with',
    {},
    priced(130.4, 97),
    [...PAID, 'New charges', '$10.00', 'Payment method', 'Add', 'Choose how to pay the difference.', MORE],
  ],
  [
    'a higher price of what Klarna has paid',
    { booking: asBooking(paidWith('klarna')) },
    priced(130.4, 97),
    [...PAID, 'New charges', '$10.00', 'Payment method', 'Add', 'Klarna', NO_KLARNA, MORE],
  ],
  [
    'a host’s view of a guest’s pass',
    { ...asHost, guestPass: pass },
    priced(150, 97.5),
    [
      'Earnings',
      'Already paid',
      '$90.00',
      'New charges',
      '$97.50',
      'This will use 4.5 hours',
      "They'll have 0.5 hours left",
      HOST_MORE,
    ],
  ],
  [
    'a host’s view of a pass that is good for a part of the visit',
    { ...asHost, guestPass: untilOne as Edit['guestPass'] },
    priced(150, 97.5),
    [
      'Earnings',
      'Already paid',
      '$90.00',
      'New charges',
      '$97.50',
      'This will use 3 hours',
      "They'll have 2 hours left",
      HOST_MORE,
    ],
  ],
  [
    'a host’s view of a pass without an hour count',
    { ...asHost, guestPass: { ...pass, hoursLeft: -1 } as Edit['guestPass'] },
    priced(150, 97.5),
    ['Earnings', 'Already paid', '$90.00', 'New charges', '$97.50', HOST_MORE],
  ],
  [
    'a host’s partial refund',
    { ...asHost, isFromRefund: true },
    priced(100.4, 75),
    ['Amount to refund', '$20.00', 'Earnings', 'New charges', '$75.00', 'You earn $75.00 instead of $90.00.'],
  ],
  ['earnings alone that change', asHost, priced(120.4, 60), ['You earn $60.00 instead of $90.00.']],
  [
    'a higher price of a request, for which its first card goes on holding a part',
    { booking: asBooking({ status: BookingStatuses.Pending }) },
    priced(150.4),
    [
      ...['Pay', 'Price now', '$120.40', 'New price', '$150.40'],
      ...['For the other $30.00', 'Add', 'Choose how to pay the difference.', 'The new price is $150.40.'],
    ],
  ],
  [
    'a lower price that nobody has paid yet',
    { booking: asBooking({ status: BookingStatuses.Approved, ...paidWith('klarna') }) },
    priced(100.3),
    ['Pay', 'Price now', '$120.40', 'New price', '$100.30', 'The new price is $100.30.'],
  ],
  [
    'a lower price of a request that credits pay in part',
    {
      booking: asBooking({ status: BookingStatuses.Pending }),
      originalPricing: { ...originalPricing, credit_pricing: { amount: 25 } } as Edit['originalPricing'],
    },
    priced(100.3),
    [
      'Pay',
      'Price now',
      '$120.40',
      'New price',
      '$100.30',
      'The new price is $100.30. You get $25.00 in credits back.',
    ],
  ],
  [
    'a host’s view of an unpaid request',
    { ...asHost, booking: asBooking({ status: BookingStatuses.Pending }) },
    priced(150, 97.5),
    ['Earnings', 'Earnings now', '$90.00', 'New earnings', '$97.50', HOST_MORE],
  ],
  ['until when a visit can be cancelled that begins later', later, priced(120.4), [SAME, NEW_DEADLINE]],
  [
    'that a visit can’t be cancelled for free any more once it begins sooner',
    startingOn('2031-07-03'),
    priced(120.4),
    [SAME, 'After this change: This booking is non-refundable'],
  ],
  [
    'what Klarna keeps of a visit that begins later',
    { ...later, booking: asBooking(paidWith('klarna')) },
    priced(120.4),
    [SAME, NEW_DEADLINE.replace('refund', "refund excluding Klarna's $2.50 transaction fee")],
  ],
  [
    'nothing of a refund for a later visit that a pass pays for',
    { ...later, originalPricing: { ...originalPricing, guest_price: 0 } as Edit['originalPricing'] },
    priced(0),
    [SAME],
  ],
  [
    'that a request that begins sooner can be cancelled for free until it is accepted',
    { ...startingOn('2031-07-03'), booking: asBooking({ status: BookingStatuses.Pending }) },
    priced(120.4),
    [
      SAME,
      'After this change: You can cancel for free until your host accepts. After that, this booking is non-refundable.',
    ],
  ],
  [
    'nothing of a refund to the host of a later visit',
    { ...later, ...asHost },
    priced(120.4),
    ['Your earnings stay the same.'],
  ],
])('%s is told', async (_, edit, price, texts) => {
  await renderWithApp(<Edited {...edit} />, { as: 'guest', answers: { pricingSummary: price } });
  // Lets updates that are still waiting on resolved promises reach the screen before the texts are
  // read.
  await act(async () => {});
  // Takes each text with at least one character, in the order of the tree, and joins those
  // rendered in pieces.
  const shown = screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));
  // The link comes with the heading wherever amounts are shown, so it is dropped to keep the rows
  // short. Otherwise the lists must be equal, and an extra or misplaced line fails.
  expect(shown.filter((text) => text !== 'View breakdown')).toEqual(texts);
});
