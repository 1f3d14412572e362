/*
 * Renders the whole reservation card against the sandbox and checks which buttons it offers, in
 * which order, and where each leads. `Stay` queries the demo guest's current booking and lays the
 * changes of a case over it; `draw` renders that with navigation replaced by a spy. The clock is
 * frozen at `NOW`, and `stay` writes its times relative to it, so "today", "running" and "over"
 * don't depend on when the tests run.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useQuery } from '@/core/graphql/hooks';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { ListingStatus } from '@/domain/listings/ListingStatus';
import type { Partnership } from '@/domain/partnerships/Partnership';
import { usePartnershipStore } from '@/domain/partnerships/partnershipStore';
import { guestBookingsListByState, type ReservationForCard } from '@/domain/reservations/reservationForCard';
import { ReservationCard } from './ReservationCard';

// A Monday noon in Los Angeles.
const NOW = Date.parse('2027-06-21T19:00:00Z');
const HOUR = 3_600_000;

// `queueMicrotask` and `nextTick` stay real, so work queued through them goes on without the fake
// clock being advanced.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * `listingStatus` stands apart because it belongs to the nested `poolPrivate`; the other fields
 * replace those of the reservation itself.
 */
type Changes = Partial<Omit<ReservationForCard, '__typename'>> & { listingStatus?: ListingStatus };

/** From and to so many hours from now. */
function stay(from: number, to: number, more: Changes = {}): Changes {
  // Cuts the ISO string down to the form "date, space, time", without a zone. `stay(5, 7)` gives
  // 2027-06-22 00:00:00 to 02:00:00 in UTC, which is 17:00 to 19:00 on the same Monday in Los
  // Angeles, hence still today.
  const write = (hours: number) => new Date(NOW + hours * HOUR).toISOString().slice(0, 19).replace('T', ' ');
  return { checked_in_at: null, start_datetime_utc: write(from), end_datetime_utc: write(to), ...more };
}

/** The stay that the demo guest is in, with changes. */
function Stay({ changes }: { changes?: Changes }) {
  const { data } = useQuery(guestBookingsListByState, {
    variables: { input: { status: 'Today', count: 1 } },
  });
  const first = data?.guestBookings.data[0];
  if (!first) return null;
  // Unless a case says otherwise the listing is live. `own` is spread last below, so a case's
  // fields win over the queried ones.
  const { listingStatus = ListingStatus.Live, ...own } = changes ?? {};
  const poolPrivate = { ...first.poolPrivate, status: listingStatus };
  return <ReservationCard reservation={{ ...first, poolPrivate, ...own }} onFinishEditBooking={() => {}} />;
}

/**
 * Waits for the card, not for its buttons: those that depend on further loading may come later.
 * The returned spy keeps presses from navigating and records where they would have led.
 */
async function draw(changes?: Changes) {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
  await renderWithApp(<Stay changes={changes} />, { as: 'guest', now: () => new Date() });
  await screen.findByTestId('reservation-card');
  return navigate;
}

/**
 * Anchored at both ends, so only a text that is exactly one of these labels counts; "Extend your
 * booking instantly…" does not. A new button has to be added here, or the tests won't see it.
 */
const LABEL =
  /^(Message|See details|Rebook|Rate|Check in|Review changes|Extend booking|Add guests|Choose a refund option)$/;
const labels = () => screen.queryAllByText(LABEL).map((text) => text.props.children);

const change = { id: '1', requested_by: { id: '2' } } as ReservationForCard['booking_update_request'];
/**
 * A host's cancellation whose compensation is still open, which is what brings up the refund
 * notice. The cases add the cancelled status themselves.
 */
const notChosen = {
  cancelled_by_role: 'Host',
  booking_host_cancellation: { id: '1', guest_compensation: 'NotSelected' },
} as Changes;

// Each row names a stay, its changes and the exact labels in the order drawn. Several differ in
// one point only: a change request is offered for review at 72 hours ahead, but not once an unpaid
// stay has ended or support has cancelled it. Without changes to its times, a row uses the demo
// booking's own, which is running.
test.each<[string, Changes, string[]]>([
  ['ahead', stay(72, 74), ['Message', 'See details']],
  ['ahead, with a change to answer', stay(72, 74, { booking_update_request: change }), ['Review changes']],
  ['approved and unpaid', stay(72, 74, { status: BookingStatuses.Approved }), ['Message', 'See details']],
  [
    'approved and unpaid, with a change to answer',
    stay(72, 74, { status: BookingStatuses.Approved, booking_update_request: change }),
    ['Review changes'],
  ],
  [
    'approved, and still unpaid at its end, with a change to answer',
    stay(-5, -3, { status: BookingStatuses.Approved, booking_update_request: change }),
    ['See details'],
  ],
  [
    'cancelled by support while a change was open',
    stay(72, 74, { status: BookingStatuses.CancelledAdmin, booking_update_request: change }),
    ['See details'],
  ],
  ['to check in to', stay(5, 7), ['Check in']],
  [
    'to check in to, with a change',
    stay(5, 7, { booking_update_request: change }),
    ['Check in', 'Review changes'],
  ],
  ['that runs, while a change waits', { edited_fields: {} as never }, ['Message', 'See details']],
  ['of a friend', stay(5, 7, { user: { id: '9' } as never }), ['See details']],
  [
    'of a friend, over',
    stay(-50, -48, { status: BookingStatuses.Completed, user: { id: '9' } as never }),
    ['Rate', 'Rebook'],
  ],
  ['over, though not marked so', stay(-5, -3), ['Rate', 'See details']],
  ['over', stay(-50, -48, { status: BookingStatuses.Completed }), ['Rate', 'Rebook']],
  [
    'over, at a space that is unlisted by now',
    stay(-50, -48, { status: BookingStatuses.Completed, listingStatus: ListingStatus.Deactivated }),
    ['Rate'],
  ],
  [
    'over and rated',
    stay(-50, -48, { status: BookingStatuses.Completed, swimmer_review: '4' }),
    ['See details', 'Rebook'],
  ],
  [
    'called off by its host',
    stay(50, 52, { status: BookingStatuses.Cancelled, ...notChosen }),
    ['See details', 'Choose a refund option'],
  ],
  ['pre-approved', stay(50, 52, { status: BookingStatuses.PreApproved }), []],
])('a stay %s', async (_what, changes, expected) => {
  await draw(changes);
  // Retried, because the first drawing may still lack labels, and compared as a whole list, so an
  // extra button fails as well as a missing one.
  await waitFor(() => expect(labels()).toEqual(expected));
});

// A pass id alone doesn't earn the badge; with 0 hours used it must be absent.
test.each([
  ['which pays for hours of it', 2, 1],
  ['which pays for nothing since it was moved', 0, 0],
])('a stay with a pass %s', async (_what, pass_hours_used, badges) => {
  await draw({ guest_pass_id: '3', pass_hours_used });
  expect(screen.queryAllByText('Booked with Pass')).toHaveLength(badges);
});

test('a stay that runs can go on and be joined, and offers no more than a partner allows', async () => {
  await draw();
  await screen.findByText(/^Extend your booking instantly/);
  expect(labels()).toEqual(['Message', 'See details', 'Extend booking', 'Add guests']);

  const partner = { id: 1, listingTypeName: 'pool' } as Partnership;
  // The store is changed from outside React, so `act` lets the mounted card render again before
  // the labels are read.
  act(() => usePartnershipStore.getState().setActivePartnerships([partner]));
  expect(labels()).toEqual(['Message', 'See details']);

  // The partnership is still active for these two drawings. The completed stay, which offers Rate
  // and Rebook without a partner, then offers nothing, and the rated one keeps only See details.
  await draw(stay(-50, -48, { status: BookingStatuses.Completed }));
  expect(labels()).toEqual([]);
  await draw(stay(-50, -48, { status: BookingStatuses.Completed, swimmer_review: '4' }));
  expect(labels()).toEqual(['See details']);
});

// Pairs a label with the changes that make it appear and with the navigation its press should
// cause. Check in and Rate reach the same screen; only Rate adds `goToReview`.
test.each<[string, Changes, object[]]>([
  [
    'Message',
    {},
    ['ConversationScreen', { receivers: [expect.objectContaining({ lastName: '', imageUrl: '' })] }],
  ],
  ['Check in', stay(5, 7), ['ReservationDetails', { bookingId: 7, isHost: false }]],
  ['Rate', stay(-5, -3), ['ReservationDetails', { bookingId: 7, isHost: false, goToReview: true }]],
  [
    'Rebook',
    stay(-5, -3, { status: BookingStatuses.Completed }),
    ['PoolDetailsLong', { poolId: expect.any(String), isSearched: false }],
  ],
  [
    'Review changes',
    { booking_update_request: change },
    ['EditBookingScreen', { bookingId: 7, screen: 'EditBookingReviewChangesScreen' }],
  ],
  [
    'Choose a refund option',
    { status: BookingStatuses.Cancelled, ...notChosen },
    ['GuestRefund', expect.anything()],
  ],
] as never)('"%s" leads on', async (label, changes, [name, params]) => {
  const track = watchEvents();
  // The fixed id makes the expected values predictable: navigation gets the number 7, while the
  // tracked event keeps the string '7'.
  const navigate = await draw({ id: '7', ...changes });
  fireEvent.press(await screen.findByRole('button', { name: label }));
  // Only the screen and its parameters are compared; a third argument, such as `{ pop: false }`
  // for the change review, is cut off. Comparing the full list of calls also proves that one press
  // navigates once.
  expect(navigate.mock.calls.map((call) => call.slice(0, 2))).toEqual([[name, params]]);
  const isTracked = label === 'Check in' || label === 'Review changes';
  // The other labels must send no event at all, hence the comparison with an empty list.
  expect(track.mock.calls).toEqual(
    isTracked ? [['guestPressedReviewChangesFromHost', { bookingId: '7' }]] : [],
  );
});
