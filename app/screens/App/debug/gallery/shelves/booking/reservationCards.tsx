/*
 * Shows the reservation card in the states a guest can meet, along with its loading form and the
 * status pills. Cards walks through SAMPLES, turns each entry into a booking with `sample`, and
 * draws it under its caption. Start and end are counted from the moment of rendering, so a booking
 * that is due or running stays so whenever the gallery is opened. Nothing is fetched for the
 * bookings themselves; only the user id comes from the store and the pictures from the sandbox's
 * address.
 */
import { millisecondsInHour } from 'date-fns/constants';
import { presets } from 'korvane';
import { View } from 'react-native';
import { toSqlTime } from '@/components/utils/time/serverTimes';
import { userStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { ListingStatus } from '@/domain/listings/ListingStatus';
import { ReservationCard } from '@/domain/reservation-card/ReservationCard';
import { ReservationCardLoading } from '@/domain/reservation-card/ReservationCardLoading';
import { ReservationStatusPills } from '@/domain/reservation-card/ReservationStatusPills';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

/**
 * The zone given to the sample pool. Start and end are offsets from now, so changing it doesn't
 * move the bookings in time.
 */
const ZONE = 'America/Los_Angeles';
/**
 * SAMPLES reads these while the module loads, so they must be taken out of the enum above it.
 */
const { Confirmed, Cancelled, Completed, Empty } = BookingStatuses;

/** A booking of the signed-in person that begins `startsIn` hours from now. */
function sample(seed: number, startsIn: number, changes: Partial<ReservationForCard>): ReservationForCard {
  // Takes fractions and negative numbers: 0.6 is 36 minutes ahead, and -1 is an hour ago. As the
  // end is always three hours after the start, the running sample began an hour ago and has two
  // hours left.
  const write = (hours: number) => toSqlTime(Date.now() + hours * millisecondsInHour);
  const media = `${device.sandboxOrigin()}/media`;
  // `changes` is spread last and replaces whole top-level fields. An override of `user` or
  // `poolPrivate` must therefore be complete, as nothing is merged inside it. By default the
  // booking belongs to the signed-in person, or to id 1 when there is none; the friend's sample
  // replaces that with -1.
  return {
    __typename: 'Booking',
    id: '0',
    status: Confirmed,
    start_datetime_utc: write(startsIn),
    end_datetime_utc: write(startsIn + 3),
    adult_guests: 2,
    children_guests: 1,
    infant_guests: 1,
    pet_guests: 0,
    checked_in_at: null,
    swimmer_review: null,
    guest_pass_id: null,
    pass_hours_used: null,
    cancelled_by_role: null,
    booking_special_offer: null,
    booking_host_cancellation: null,
    booking_update_request: null,
    edited_fields: null,
    bookingInvites: [],
    current_premium_amenities: [],
    lifeguard: null,
    user: {
      __typename: 'UserPublic',
      id: userStore.getState().user?.id ?? '1',
      firstname: 'Maya',
      img_url: `${media}/avatars/any/1.svg`,
    },
    poolPrivate: {
      __typename: 'PoolPrivate',
      id: String(seed),
      status: ListingStatus.Live,
      title: 'Palm Court Oasis',
      images: [
        { __typename: 'PoolImage', id: '1', url: `${media}/listings/pool/${seed}/0.svg`, cover: true },
      ],
      country_code: 'US',
      time_zone: ZONE,
      max_guests: 12,
      guests_children_allowed: true,
      guests_infants_allowed: true,
      guests_pets_allowed: false,
      listingType: { __typename: 'ListingTypeRecord', id: '1', name: 'pool' },
      user: { __typename: 'UserPublic', id: '2', firstname: 'Daniel' },
    },
    ...changes,
  };
}

/**
 * Cards and `ignore` can be named here before they appear because function declarations are
 * hoisted. SAMPLES is a constant further down, which works only because Cards reads it on
 * rendering, after the module has loaded.
 */
export const reservationCards: Exhibit[] = [
  {
    name: 'ReservationCard',
    from: '@/domain/reservation-card/ReservationCard',
    use: "One of the guest's bookings, with what can be done about it now.",
    Demo: Cards,
  },
  {
    name: 'ReservationCardLoading',
    from: '@/domain/reservation-card/ReservationCardLoading',
    use: 'In its place until it has loaded.',
    Demo: ReservationCardLoading,
  },
  {
    name: 'ReservationStatusPills',
    from: '@/domain/reservation-card/ReservationStatusPills',
    use: "The guest's three lists of bookings. With counts, it opens the first that has any.",
    // The count is fixed at two and a change of tab is ignored, so no list follows the pills here.
    Demo: () => (
      // The pills run to the edges of a screen, whose margins are wider than the gallery's.
      <View style={{ paddingHorizontal: presets[1] }}>
        <ReservationStatusPills incomingInitialTab="today" onStateChange={ignore} upcomingCount={2} />
      </View>
    ),
  },
];

/**
 * Each entry holds the arguments of `sample` in order: seed, hours until the start, and overrides.
 * The caption is also the React key. For example, [6, -50, …] makes pool 6 with a booking that
 * began 50 hours ago and ended 47 hours ago. Seeds differ so that each card asks for a picture of
 * its own.
 */
const SAMPLES: Record<string, Parameters<typeof sample>> = {
  'check-in due': [1, 5, {}],
  'checked in, and about to start': [2, 0.6, { checked_in_at: '2026-01-01 00:00:00' }],
  running: [3, -1, { checked_in_at: '2026-01-01 00:00:00' }],
  'its host asks for a change': [
    4,
    72,
    {
      booking_update_request: {
        __typename: 'BookingUpdateRequest',
        id: '1',
        reschedule_reason_message: null,
        discount_offered_by_host: null,
        requested_by: { __typename: 'UserPublic', id: '2' },
      },
    },
  ],
  'called off by its host': [
    5,
    96,
    {
      status: Cancelled,
      cancelled_by_role: 'Host',
      booking_host_cancellation: {
        __typename: 'BookingHostCancellation',
        id: '1',
        guest_compensation: 'NotSelected',
      },
    },
  ],
  'over, and booked with a pass': [6, -50, { status: Completed, guest_pass_id: '1' }],
  'a friend has booked': [
    8,
    30,
    {
      user: { __typename: 'UserPublic', id: '-1', firstname: 'Owen', img_url: null },
    },
  ],
  'an inquiry, without a photo': [7, 200, { status: Empty }],
};

/**
 * Builds new bookings on every render, so their times move along with the clock.
 */
function Cards() {
  return Object.entries(SAMPLES).map(([caption, look]) => {
    const reservation = sample(...look);
    // The photo is removed afterwards because an override in SAMPLES would have to repeat the
    // entire pool. Changing the object in place touches no other card, as `sample` returns a new
    // one on each call.
    if (reservation.status === Empty) reservation.poolPrivate.images = [];
    return (
      <Specimen key={caption} caption={caption}>
        <ReservationCard reservation={reservation} onFinishEditBooking={ignore} />
      </Specimen>
    );
  });
}

/**
 * Stands in for the callbacks of the card and the pills, so finishing an edit or changing the tab
 * has no effect on the shelf.
 */
function ignore() {}
