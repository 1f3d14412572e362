/*
 * Shows a booking card in the states a host can meet, and the tabs with their empty and loading
 * cards. `STATES` holds only what sets each booking apart; `sample` lays that over a complete
 * confirmed booking and works out its times from the present, so that a booking described as ahead
 * or over stays so whenever the gallery is opened.
 */
import { millisecondsInHour } from 'date-fns/constants';
import { presets } from 'korvane';
import { View } from 'react-native';
import { toSqlTime } from '@/components/utils/time/serverTimes';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { ReservationStatusCard } from '@/domain/hosting/reservation-card/ReservationStatusCard';
import { EmptyListCard } from '@/domain/hosting/reservations/EmptyListCard';
import type { ListedReservation } from '@/domain/hosting/reservations/hostBookings';
import { LoadingListCard } from '@/domain/hosting/reservations/LoadingListCard';
import { ReservationStatusTabs } from '@/domain/hosting/reservations/ReservationStatusTabs';
import type { Partnership } from '@/domain/partnerships/Partnership';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * Shared by two states below: one uses it as it is, the other adds an `upsold_pass_id` equal to
 * this `guest_pass_id`.
 */
const pass = {
  guest_pass_id: '3',
  guestPassName: 'Palm Court - Weekday',
  guestPass: { hours_left: -1, price_no_fees: 120 },
} as Partial<ListedReservation>;

/**
 * Each entry has a caption, the hours until the start, the changes to the sample and, for one of
 * them, a partnership. The parts refer to each other: `cancelled_by` '7' is the id of the sample's
 * guest, and the survey's answer and question are matched by the key `song`. With a stay of two
 * hours, -1 is a booking halfway through, and -30 one that ended 28 hours ago.
 */
const STATES: [caption: string, startsIn: number, Partial<ListedReservation>, Partnership?][] = [
  ['a request', 50, { status: BookingStatuses.Pending, show_contact_option: false }],
  [
    'a request at a partner’s',
    50,
    { status: BookingStatuses.Pending, survey_response: { song: 'Golden Hour' } },
    { listingTypeId: 1, survey: [{ song: 'What shall we play first' }] } as unknown as Partnership,
  ],
  ['a change', 50, { edited_fields: {} as ListedReservation['edited_fields'] }],
  ['ahead, paid with a pass', 50, pass],
  ['under way, with a pass sold', -1, { ...pass, upsold_pass_id: '3' }],
  ['over', -30, { status: BookingStatuses.Completed }],
  ['called off by the guest', 50, { status: BookingStatuses.Cancelled, cancelled_by: '7' }],
  ['declined', 50, { status: BookingStatuses.Declined }],
  ['expired', 50, { status: BookingStatuses.Expired }],
];

export const hostReservations: Exhibit[] = [
  {
    name: 'ReservationStatusCard',
    from: '@/domain/hosting/reservation-card/ReservationStatusCard',
    use: 'A booking as its host sees it, with the answers to a request.',
    // The captions are also the React keys and so must be unique. The bookings can't serve for
    // that, as they share the id '0'.
    Demo: () =>
      STATES.map(([caption, startsIn, changes, partnership]) => (
        <Specimen key={caption} caption={caption}>
          <ReservationStatusCard
            reservation={sample(startsIn, changes)}
            navigation={RootNavigation}
            refetch={() => {}}
            partnership={partnership}
            onContactSupport={() => {}}
          />
        </Specimen>
      )),
  },
  {
    name: 'ReservationStatusTabs',
    from: '@/domain/hosting/reservations/ReservationStatusTabs',
    use: 'The two lists of a host’s bookings, with their cards for nothing and for waiting.',
    // The cast widens the initial value to both tabs; without it the state could be typed more
    // narrowly than `setStatus` needs. The empty card follows the chosen tab, while the loading
    // card takes no status.
    Demo: () => (
      <WithValue initial={'Upcoming' as 'Upcoming' | 'Past'}>
        {(status, setStatus) => (
          <>
            {/* The tabs run to the edges of a screen, whose margins are wider than the gallery's. */}
            <View style={{ paddingHorizontal: presets[1] }}>
              <ReservationStatusTabs status={status} setStatus={setStatus} />
            </View>
            <Specimen caption="EmptyListCard">
              <EmptyListCard status={status} />
            </Specimen>
            <Specimen caption="LoadingListCard">
              <LoadingListCard />
            </Specimen>
          </>
        )}
      </WithValue>
    ),
  },
];

/** A stay of two hours that begins `startsIn` hours from now. */
function sample(startsIn: number, changes: Partial<ListedReservation>) {
  // `changes` comes last and replaces whole fields without merging nested ones, so a change to
  // `user` or `poolPrivate` has to bring the complete object. A `startsIn` of 50 gives a start in
  // 50 hours and an end in 52.
  const reservation: Partial<ListedReservation> = {
    id: '0',
    status: BookingStatuses.Confirmed,
    start_datetime_utc: inHours(startsIn),
    end_datetime_utc: inHours(startsIn + 2),
    created_at: inHours(-20),
    expiration_limit: 24,
    adult_guests: 3,
    children_guests: 1,
    infant_guests: 0,
    pet_guests: 0,
    guest_last_name: 'Whitlock',
    user: {
      __typename: 'UserPublic',
      id: '7',
      firstname: 'Imogen',
      formatted_name: 'Imogen W.',
      img_url: `${device.sandboxOrigin()}/media/avatars/any/4.svg`,
    },
    poolPrivate: {
      title: 'Palm Court Oasis',
      time_zone: 'America/Los_Angeles',
      country_code: 'US',
      listingType: { id: '1', name: 'pool' },
    } as ListedReservation['poolPrivate'],
    show_contact_option: true,
    ...changes,
  };
  // The cast vouches for fields that the sample leaves out. When the card begins to read another
  // field, the compiler won't point here, and it has to be added by hand.
  return reservation as ListedReservation;
}

/**
 * Negative hours lie in the past: -20 is 72,000,000 milliseconds before now. The clock is read at
 * each call, so a new render moves the times along.
 */
const inHours = (hours: number) => toSqlTime(Date.now() + hours * millisecondsInHour);
