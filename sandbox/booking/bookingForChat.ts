import type { Context } from '../context';
import {
  type Booking,
  BookingStatus,
  endOfStay,
  heldTimes,
  isAhead,
  isPaid,
  lacksPayment,
  namedStart,
} from '../data/Booking';
import { takesBookings } from '../data/Listing';
import { listingById } from '../data/lookups';
import { reviewBy } from '../data/ratings';
import { DAY, shifted, zonedText } from '../data/time';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { isBetween, isBlocked } from '../messages/findPartner';
import { answererOf, openChangeOf } from './dropChange';
import { openOfferFor } from './specialOffers';

const RECENT = 3 * DAY;

/** Somebody has booked these hours. */
const isTaken = ({ bookings }: World, { listingId, start, end }: Booking) =>
  bookings
    .filter((each) => each.listingId === listingId)
    .flatMap(heldTimes)
    .some((held) => held.start < end && start < held.end);

/** What comes first has the lowest rank, and within it the lowest time. */
function rankOf(world: World, booking: Booking, now: Date): [rank: number, time: number] {
  const { id, status, start, createdAt } = booking;
  const latest = (rank: number, at: Date): [number, number] => [rank, -at.getTime()];
  if (!isAhead(booking, now)) return latest(4, createdAt);
  const offer = openOfferFor(world, id);
  // Its host has no other way to it. One that can't be taken any more hides nothing.
  if (offer && !isTaken(world, booking)) return latest(0, offer.createdAt);
  if (status === BookingStatus.Confirmed && start <= shifted(now, DAY)) return [1, start.getTime()];
  const change = openChangeOf(booking);
  if (change) return latest(2, change.at);
  // An inquiry never runs out, and an old one would hide the visit that was booked since.
  return latest(status === BookingStatus.Pending ? 2 : 3, createdAt);
}

/**
 * What two people have to talk about: an open offer, then the visit that runs or is near, then a request or a change of
 * one. After these come the others that are still ahead, and what is over.
 */
export function bookingForChat(
  viewer: User,
  other: User,
  { world, now }: Pick<Context, 'now' | 'world'>,
): Booking | undefined {
  const [first] = world.bookings
    .filter((booking) => isBetween(world, booking, viewer.id, other.id))
    // Until it is paid, a booking that began as an inquiry is still that inquiry, and any other is nothing.
    .flatMap((booking) => (lacksPayment(booking) ? (booking.inquiry ?? []) : booking))
    .map((booking) => ({ booking, rank: rankOf(world, booking, now()) }))
    .sort((a, b) => a.rank[0] - b.rank[0] || a.rank[1] - b.rank[1]);
  return first?.booking;
}

/** Whether its host can make an offer to its guest now. */
export function canOfferSpecially(booking: Booking, viewer: User, other: User, { world }: Context): boolean {
  const listing = listingById(world, booking.listingId);
  return (
    listing.hostId === viewer.id &&
    takesBookings(listing) &&
    booking.status !== BookingStatus.Pending &&
    !isBlocked(viewer, other)
  );
}

const names: Partial<Record<BookingStatus, string>> = {
  [BookingStatus.Pending]: 'Pending',
  [BookingStatus.Declined]: 'Declined',
  [BookingStatus.Confirmed]: 'Confirmed',
  [BookingStatus.Cancelled]: 'Canceled',
  [BookingStatus.Completed]: 'Completed',
  [BookingStatus.Empty]: 'Inquiry',
  [BookingStatus.PreApproved]: 'PreApprovedInquiry',
  [BookingStatus.CancelledAdmin]: 'Canceled',
  [BookingStatus.Expired]: 'Expired',
  [BookingStatus.InquiryExpired]: 'ExpiredInquiry',
  [BookingStatus.CancelledAdminHost]: 'Canceled',
  [BookingStatus.CancelledAdminGuest]: 'Canceled',
};

function statusOf(world: World, booking: Booking, viewer: User, now: Date): string | null {
  const { id, guestId, status } = booking;
  const end = endOfStay(booking);
  if (openOfferFor(world, id)) return 'SpecialOffer';
  const side = viewer.id === guestId ? 'guest' : 'host';
  const change = openChangeOf(booking);
  const isAsked = change && answererOf(change) === side;
  if (isAsked && status === BookingStatus.Confirmed) return 'PendingEdit';
  if (isPaid(booking) && end <= now && now < shifted(end, RECENT)) return 'RecentlyCompleted';
  return names[status] ?? null;
}

/** As the list of conversations shows it. */
export function describeChatBooking(viewer: User, other: User, context: Context) {
  const booking = bookingForChat(viewer, other, context);
  if (!booking) return null;
  const { world, now } = context;
  const { id, guestId, listingId } = booking;
  const start = namedStart(booking);
  const { hostId, timeZone } = listingById(world, listingId);
  const canReview = (userId: number) =>
    isPaid(booking) && booking.end <= now() && !reviewBy(world, userId, id);
  return {
    bookingId: id,
    guestId,
    hostId,
    status: statusOf(world, booking, viewer, now()),
    startDateUtc: start,
    localStartDate: start && zonedText(timeZone, start).slice(0, 19),
    listingTimeZone: timeZone,
    canGuestReview: canReview(guestId),
    canHostReview: canReview(hostId),
  };
}
