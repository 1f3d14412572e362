/*
 * Lets guest and host change a booking and shows them the change. The mutations hand their input
 * to the booking functions, while the fields turn an open change, or the former terms, into an
 * `Edit` that sets those terms beside the booking's. `EditedFieldsType` works out the differences
 * from it; `BookingUpdateRequest` gets the booking itself and reads its `change`. Amounts are held
 * in hundredths and divided by 100 on the way out.
 */
import { extrasOf } from '../booking/asBooked';
import { openChangeOf } from '../booking/dropChange';
import {
  type ApproveInput,
  approveChange,
  type DeclineInput,
  declineChange,
  editBooking,
  needsApproval,
  withdrawChange,
} from '../booking/editBooking';
import type { EditBookingInput } from '../booking/planChange';
import { servicesAfter } from '../booking/services';
import { hiddenFromJoined } from '../booking-invites/readingRights';
import type { Context, Resolvers } from '../context';
import type { Booking, BookingTerms } from '../data/Booking';
import { listingById, userById } from '../data/lookups';
import { dayIn, dayText } from '../data/time';
import { noteFor } from '../messages/addNote';
import { keptByHost } from '../pricing/countedServices';

/** A change beside its booking. The fields below are null where the two agree. */
interface Edit {
  booking: Booking;
  /**
   * Those of the open change, or the ones kept in `booking.former`.
   */
  terms: BookingTerms;
  at: Date;
  status: string | null;
}

/**
 * Compares as JSON text, so dates are the same when their instants are, but lists only when their
 * order agrees too.
 */
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** All four counts are given as soon as one of them differs. */
const countOf =
  (kind: keyof BookingTerms['party']) =>
  ({ booking, terms }: Edit) =>
    Object.entries(terms.party).some(([each, count]) => count !== booking.party[each as typeof kind])
      ? terms.party[kind]
      : null;

/** The latest change always tells its times: the app takes a missing one for another. */
const tellsTimes = ({ booking, terms, status }: Edit) =>
  status === 'APPROVED' || !isSame([booking.start, booking.end], [terms.start, terms.end]);

/**
 * Signed out there is no viewer id for the host's to match, so the answer is false.
 */
const isHost = ({ listingId }: Booking, { world, viewer }: Context) =>
  listingById(world, listingId).hostId === viewer?.id;

export const resolvers: Resolvers = {
  Query: {
    editBookingRequiresApproval: (_root, { data }: { data: EditBookingInput }, context) =>
      needsApproval(data, context),
  },

  Mutation: {
    editBooking: (_root, { data }: { data: EditBookingInput }, context) => editBooking(data, context),
    approveEditReservation: (_root, { data }: { data: ApproveInput }, context) =>
      approveChange(data, context),
    declineEditReservation: (_root, { data }: { data: DeclineInput }, context) =>
      declineChange(data, context),
    cancelEditReservationRequest: (_root, { data }: { data: { booking_id: number } }, context) =>
      withdrawChange(data.booking_id, context),
  },

  Booking: hiddenFromJoined({
    // The booking is passed on only while a change is open, so the fields of
    // `BookingUpdateRequest` can count on `change`.
    booking_update_request: (booking: Booking) => openChangeOf(booking) && booking,
    // With `||` a discount of 0 becomes null as well.
    discount_offered_by_host: (booking: Booking) => openChangeOf(booking)?.hostDiscount || null,
    edited_fields(booking: Booking): Edit | null {
      const change = openChangeOf(booking);
      return change ? { booking, terms: change.terms, at: change.at, status: 'PENDING' } : null;
    },
    last_change_request: (booking: Booking): Edit | null =>
      booking.former
        ? { booking, terms: booking.former.terms, at: booking.former.until, status: 'APPROVED' }
        : null,
  }),

  EditedFieldsType: {
    adult_guests: countOf('adults'),
    children_guests: countOf('children'),
    infant_guests: countOf('infants'),
    pet_guests: countOf('pets'),
    created_at: ({ at }: Edit) => at,
    edit_status: ({ status }: Edit) => status,
    start_datetime: (edit: Edit) => (tellsTimes(edit) ? edit.terms.start : null),
    end_datetime: (edit: Edit) => (tellsTimes(edit) ? edit.terms.end : null),
    // What the host keeps under these terms is not for the guest, who gets null. Services and
    // price come after the spread, or the booking's present ones would be counted.
    host_can_earn({ booking, terms }: Edit, _args, context) {
      if (!isHost(booking, context)) return null;
      const services = servicesAfter(booking, terms, context.now());
      return keptByHost({ ...booking, services, price: terms.price }) / 100;
    },
    // Both lists are sorted first, since [3, 7] and [7, 3] are the same choice but differ as text.
    // `terms` is spread last so that the extras are those of the change.
    premium_amenities: ({ booking, terms }: Edit, _args, { world }) =>
      isSame(booking.amenityIds.toSorted(), terms.amenityIds.toSorted())
        ? null
        : extrasOf(world, { ...booking, ...terms }),
    // A subtotal of 12550 leaves as 125.5.
    reservation_price: ({ terms }: Edit) => terms.price.subtotal / 100,
    reservation_price_total: ({ terms }: Edit) => terms.price.total / 100,
  },

  BookingUpdateRequest: {
    id: ({ change }: Booking) => change?.id,
    adult_guests: ({ change }: Booking) => change?.terms.party.adults,
    children_guests: ({ change }: Booking) => change?.terms.party.children,
    pet_guests: ({ change }: Booking) => change?.terms.party.pets,
    created_at: ({ change }: Booking) => change?.at,
    // The day is the one at the listing: a start at 02:00 UTC on June 22 is still June 21 in Los
    // Angeles.
    date: ({ change, listingId }: Booking, _args, { world }) =>
      change && dayText(dayIn(listingById(world, listingId).timeZone, change.terms.start)),
    discount_offered_by_host: ({ change }: Booking) => change?.hostDiscount || null,
    request_response: () => null,
    // `by` names a side, not a person, so the id comes from the booking for the guest and from the
    // listing for the host.
    requester: ({ change, guestId, listingId }: Booking, _args, { world }) =>
      userById(world, change?.by === 'guest' ? guestId : listingById(world, listingId).hostId),
    // The note goes through `noteFor` with its author's side and the reader's context, never out
    // directly.
    reschedule_reason_message: (booking: Booking, _args, context) =>
      booking.change && noteFor(booking.change.note, booking.change.by, booking, context),
    reservation_price_total: ({ change }: Booking) => (change?.terms.price.total ?? 0) / 100,
  },
};
