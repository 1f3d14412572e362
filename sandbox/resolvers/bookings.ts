/*
 * Lists the bookings of guests and hosts a page at a time, opens a single one, and answers the
 * fields of a booking. Each list gathers its records, drops those that do not belong in it, and
 * hands the rest to `pageOf`, which applies the tab, the order and the slice. The field resolvers
 * then read the stored record, turn cents into whole units, and look up the listing, the guest and
 * the reviews by id. What depends on who is asking, such as the host's earnings, is decided field
 * by field from the viewer in the context.
 */
import { extrasOf } from '../booking/asBooked';
import { policyOf } from '../booking/planRefund';
import { canAddService } from '../booking/services';
import { bookingsJoinedBy, hasJoined } from '../booking-invites/bookingInvites';
import { CREDIT_PER_INVITE } from '../booking-invites/invitesExperiment';
import { findReadableBooking, hiddenFromJoined } from '../booking-invites/readingRights';
import { rewardFor } from '../booking-invites/rewardInvites';
import { type Context, type Resolvers, refuse, requireUser } from '../context';
import {
  ANSWER_HOURS,
  answerHoursOf,
  type Booking,
  type BookingReason,
  BookingStatus,
  isAhead,
  isInquiry,
  isPaid,
  lacksPayment,
  namedStart,
  statusName,
} from '../data/Booking';
import type { Cents } from '../data/countries';
import { bookingsOfGuest, bookingsOfHost, listingById, userById } from '../data/lookups';
import { sliceOf } from '../data/paging';
import { reviewBy } from '../data/ratings';
import { dayIn, utcText } from '../data/time';
import { keptByHost } from '../pricing/countedServices';

/**
 * Days are compared in the listing's time zone, not in UTC: at 02:00 UTC on the 22nd it is still
 * the 21st in Los Angeles. Earlier days count too, so a visit that runs past midnight stays under
 * `Today` until it is over and does not slip into `UpcomingFuture`.
 */
function startsByToday(booking: Booking, { world, now }: Context): boolean {
  const { timeZone } = listingById(world, booking.listingId);
  return dayIn(timeZone, booking.start) <= dayIn(timeZone, now());
}

/**
 * `Today` and `UpcomingFuture` divide `Upcoming` between them and `Past` takes the rest, so a
 * booking is on exactly one of those three tabs at a given moment. A change to one condition has
 * to keep that split. The keys are also the statuses that `ListArgs` accepts.
 */
const filters = {
  Upcoming: (booking, { now }) => isAhead(booking, now()),
  Today: (booking, context) => isAhead(booking, context.now()) && startsByToday(booking, context),
  UpcomingFuture: (booking, context) => isAhead(booking, context.now()) && !startsByToday(booking, context),
  Past: (booking, { now }) => !isAhead(booking, now()),
} satisfies Record<string, (booking: Booking, context: Context) => boolean>;

/** A question that names no hours comes after the visits of its day. */
const placeInTime = ({ leftOpen, start, end }: Booking) => (leftOpen ? end : start).getTime();

const orders = {
  BookingStartAsc: (a, b) => placeInTime(a) - placeInTime(b),
  BookingStartDesc: (a, b) => placeInTime(b) - placeInTime(a),
  CreatedAtAsc: (a, b) => a.createdAt.getTime() - b.createdAt.getTime(),
  CreatedAtDesc: (a, b) => b.createdAt.getTime() - a.createdAt.getTime(),
} satisfies Record<string, (a: Booking, b: Booking) => number>;

interface ListArgs {
  input: {
    count: number;
    skip?: number | null;
    sort?: keyof typeof orders | null;
    status: keyof typeof filters;
  };
}

/**
 * Filtering and sorting come before the cut, so `skip` counts the matches of the chosen tab in the
 * chosen order. `filter` returns a new array, which is why sorting in place leaves the caller's
 * list as it was. Without a sort, the earliest start comes first.
 */
function pageOf(bookings: Booking[], { input }: ListArgs, context: Context) {
  const offset = input.skip ?? 0;
  if (input.count < 1 || offset < 0) refuse('The count must be at least 1, and skip at least 0.');
  const matches = bookings
    .filter((booking) => filters[input.status](booking, context))
    .sort(orders[input.sort ?? 'BookingStartAsc']);
  const { data, position, hasMore } = sliceOf(matches, offset, input.count);
  return { data, paginatorInfo: { ...position, offset, hasMoreItems: hasMore } };
}

/** To a host, a question is no booking either. */
const isHosts = (booking: Booking) => !isInquiry(booking) && !lacksPayment(booking);

/**
 * The app's words for the sides: a guest is called a swimmer there.
 */
const roleNames = { guest: 'Swimmer', host: 'Host', admin: 'Admin' };

const hostIdOf = (booking: Booking, { world }: Context) => listingById(world, booking.listingId).hostId;

/**
 * Only the host of the booking's own listing gets the amount, in whole units: 8550 becomes 85.5.
 * For others, and with nobody signed in, the answer is null, which differs from earning 0.
 */
const forHost = (booking: Booking, context: Context, amount: Cents) =>
  hostIdOf(booking, context) === context.viewer?.id ? amount / 100 : null;

/** Whoever came along writes a review of their own. */
const reviewerOf = (booking: Booking, { world, viewer }: Context) =>
  viewer && hasJoined(world, booking, viewer.id) ? viewer.id : booking.guestId;

export const resolvers: Resolvers = {
  Query: {
    // Bookings made and bookings joined are put together before paging, so that they share one
    // order and one total.
    guestBookings(_root, args: ListArgs, context) {
      const user = requireUser(context);
      const bookings = [...bookingsOfGuest(context.world, user.id), ...bookingsJoinedBy(context.world, user)];
      // Each is shown with its day.
      return pageOf(bookings.filter(namedStart), args, context);
    },

    // Listings are matched by the viewer's id, so somebody who hosts nothing gets an empty page.
    hostBookings(_root, args: ListArgs, context) {
      const bookings = bookingsOfHost(context.world, requireUser(context).id);
      return pageOf(bookings.filter(isHosts), args, context);
    },

    reservationDetails: (_root, { id }: { id: number }, context) => findReadableBooking(id, context),
  },

  // The parent is the booking's record. Whoever returns one must have checked that it is the viewer's.
  // Its changes, invitations, offers and deposits have files of their own; how it was paid is in `reservations.ts`.
  Booking: {
    adult_guests: ({ party }: Booking) => party.adults,
    bookingReasonChoice: (booking: Booking) => booking.reason,
    booking_invites_exp_cap_amount: (booking: Booking) => rewardFor(booking) / 100,
    booking_invites_exp_per_guest_amount: () => CREDIT_PER_INVITE / 100,
    // A booking that was put in no group is answered as `Control`.
    booking_invites_experiment: ({ invitesExperiment }: Booking) => invitesExperiment ?? 'Control',
    booking_status: statusName,
    cancel_reason: ({ cancellation }: Booking) => cancellation?.reason,
    cancelled_at_utc: ({ cancellation }: Booking) => cancellation?.at,
    // A cancellation records the side, not the person, so the host is found through the listing
    // and the guest through the booking. Without a cancellation, or with one by neither of them,
    // the answer is null, although `cancelled_by_role` can still name an admin.
    cancelled_by(booking: Booking, _args, context) {
      if (booking.cancellation?.by === 'host') return hostIdOf(booking, context);
      return booking.cancellation?.by === 'guest' ? booking.guestId : null;
    },
    cancelled_by_role: ({ cancellation }: Booking) => cancellation && roleNames[cancellation.by],
    checked_in_at: ({ checkedInAt }: Booking) => checkedInAt && utcText(checkedInAt),
    children_guests: ({ party }: Booking) => party.children,
    confirmed_at: ({ confirmedAt }: Booking) => confirmedAt && utcText(confirmedAt),
    created_at: (booking: Booking) => utcText(booking.createdAt),
    current_premium_amenities: (booking: Booking, _args, { world }) => extrasOf(world, booking),
    end_datetime_utc: ({ leftOpen, end }: Booking) => (leftOpen ? '' : utcText(end)),
    // With a request that has expired, the app explains the rule by it.
    expiration_limit: (booking: Booking) =>
      booking.status === BookingStatus.Pending ? answerHoursOf(booking) : ANSWER_HOURS,
    guest_last_name: (booking: Booking, _args, { world }) => userById(world, booking.guestId).lastName,
    host_fee: (booking: Booking, _args, context) => forHost(booking, context, booking.price.hostFee),
    host_review: (booking: Booking, _args, context) =>
      reviewBy(context.world, hostIdOf(booking, context), booking.id)?.id,
    // A refund sets the host's amount to 0. Others still get null, because `forHost` looks at the
    // viewer whatever the amount is.
    host_will_earn: (booking: Booking, _args, context) =>
      forHost(booking, context, booking.refund ? 0 : keptByHost(booking)),
    infant_guests: ({ party }: Booking) => party.infants,
    is_instant_book: ({ isInstant }: Booking) => isInstant ?? false,
    pet_guests: ({ party }: Booking) => party.pets,
    // The listing is copied and this booking's policy laid over the copy. The shared record stays
    // untouched, and two bookings of one listing can show different policies.
    poolPrivate: (booking: Booking, _args, { world }) => ({
      ...listingById(world, booking.listingId),
      cancellationPolicy: policyOf(world, booking),
    }),
    show_contact_option: isPaid,
    start_datetime_utc(booking: Booking) {
      const start = namedStart(booking);
      return start ? utcText(start) : '';
    },
    status_name: statusName,
    survey_response: ({ surveyAnswers }: Booking) => surveyAnswers,
    // For somebody who joined, this is their own review; for any other viewer, the host included,
    // it is that of the guest who booked.
    swimmer_review: (booking: Booking, _args, context) =>
      reviewBy(context.world, reviewerOf(booking, context), booking.id)?.id,
    userPublic: (booking: Booking, _args, { world }) => userById(world, booking.guestId),
    ...hiddenFromJoined(
      { has_experiences: (booking: Booking, _args, context) => canAddService(booking, context) },
      false,
    ),
    ...hiddenFromJoined(
      {
        reservation_price: ({ price }: Booking) => price.subtotal / 100,
        reservation_price_total: ({ price }: Booking) => price.total / 100,
      },
      0,
    ),
  },

  BookingReasonChoice: {
    displayOrder: (reason: BookingReason) => reason.id,
  },
};
