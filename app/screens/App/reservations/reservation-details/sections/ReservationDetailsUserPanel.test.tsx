/*
 * Checks who may rate whom after a stay, first on `canRateStay` alone and then through the user
 * panel. The first half is a table of stays, each judged once for the guest and once for the host.
 * The second renders the panel inside a reservation context with navigation replaced by a spy, so
 * the tests read where it would have gone.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { userStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import {
  ReservationDetailsContext,
  type ReservationDetailsValue,
} from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { canRateStay } from './canRateStay';
import { ReservationDetailsUserPanel } from './ReservationDetailsUserPanel';

const { Confirmed, Cancelled, Completed } = BookingStatuses;
/**
 * Cuts "2031-06-04T23:00:00.000Z" to its first 19 characters and puts a space for the T, which
 * gives the SQL form, in UTC, that the reservation uses.
 */
const minutesFromNow = (minutes: number) =>
  new Date(Date.now() + minutes * 60_000).toISOString().slice(0, 19).replace('T', ' ');

/**
 * Over for a minute and reviewed by nobody, so both sides may rate it. Each case below departs
 * from that in what it names.
 */
const stay = (changes: Partial<Reservation> = {}) =>
  ({
    id: '7',
    status: Completed,
    end_datetime_utc: minutesFromNow(-1),
    host_review: null,
    swimmer_review: null,
    ...changes,
  }) as Reservation;

// The last two columns are the answers for the guest and for the host. A review blocks just the
// side that wrote it, and the end time counts even while the status is still confirmed.
test.each([
  ['has just ended, though not marked so', { status: Confirmed }, true, true],
  ['is about to end', { status: Confirmed, end_datetime_utc: minutesFromNow(1) }, false, false],
  ['was cancelled', { status: Cancelled }, false, false],
  ['the host has reviewed', { host_review: '3' }, true, false],
  ['the guest has reviewed', { swimmer_review: '3' }, false, true],
  ['both have reviewed', { host_review: '3', swimmer_review: '4' }, false, false],
])('a stay that %s', (_case, changes, byGuest, byHost) => {
  // The second argument says whether the host is asking.
  expect([canRateStay(stay(changes), false), canRateStay(stay(changes), true)]).toEqual([byGuest, byHost]);
});

/**
 * Half an hour into June by UTC. Read in a zone west of it, the date would fall in May and the
 * month on the panel would be wrong.
 */
const person = {
  id: '5',
  formatted_name: 'Ada L.',
  created_at: '2021-06-01 00:30:00',
} as Reservation['user'];

/**
 * Signs in with the same role that the context states. `props` come last, so a test can override
 * any default of the panel.
 */
async function show(isHost: boolean, props: Partial<Parameters<typeof ReservationDetailsUserPanel>[0]> = {}) {
  // The spy is in place before rendering, because the panel may navigate by itself as soon as it
  // appears.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
  await renderWithApp(
    <ReservationDetailsContext value={{ isHost } as ReservationDetailsValue}>
      <ReservationDetailsUserPanel
        user={person}
        contact={() => {}}
        reservation={stay()}
        isAttendee={false}
        goToReview={false}
        isPartnershipReservation={false}
        {...props}
      />
    </ReservationDetailsContext>,
    { as: isHost ? 'host' : 'guest' },
  );
  return navigate;
}

// Removes the spy, so the calls of one test are not counted in another.
afterEach(() => jest.restoreAllMocks());

test('a host without a photo or a number rates the guest', async () => {
  const navigate = await show(true);
  // Clears both fields after the render, to show that an incomplete profile does not divert the
  // host from the review.
  act(() => userStore.getState().updateUser({ img_url: null, mobile_number: null }));
  expect(screen.getByText('On Lagunex since Jun 2021')).toBeOnTheScreen();
  expect(navigate).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'Rate this guest' }));
  // Compares the whole list of calls, so a second navigation would fail as well. The host's route
  // names its parameter differently from the guest's below.
  expect(navigate.mock.calls).toEqual([
    ['HostBookingReview', { bookingPendingReviewOrId: '7', fromScreen: 'ReservationDetails' }],
  ]);
});

test('the review opens by itself for whoever came to write it, if it may be written', async () => {
  const navigate = await show(false, { goToReview: true });
  // Nothing was pressed: `goToReview` alone led here, and only once.
  expect(navigate.mock.calls).toEqual([['Reviews', { bookingId: '7', fromScreen: 'ReservationDetails' }]]);
});

test('nobody rates a stay of a partner, and an invited guest has no conversation', async () => {
  // Asks for the review on purpose, so that the partnership has to overrule it. Being an attendee
  // is what removes the message button.
  const navigate = await show(false, { goToReview: true, isPartnershipReservation: true, isAttendee: true });
  expect(navigate).not.toHaveBeenCalled();
  expect(screen.queryByText('Rate this host')).toBeNull();
  expect(screen.queryByText('Send message')).toBeNull();
});
