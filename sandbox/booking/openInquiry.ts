/*
 * Turns a guest's question into a booking with status Empty, priced but without a card, and
 * returns the chat message that carries the text. readTime settles which hours are meant, filling
 * in the listing's opening hours where the guest named none, and the result goes into both the
 * price and the booking. priceInquiry and explainClosed also serve the host's special offers, so a
 * change to either shows there too.
 */
import { type Context, refuse, requireUser } from '../context';
import { findVisibleListing } from '../data/access';
import { isOpenOn } from '../data/availability';
import { type Booking, BookingStatus } from '../data/Booking';
import { type Listing, takesBookings } from '../data/Listing';
import { userById } from '../data/lookups';
import { readDay } from '../data/readDay';
import { readSpan } from '../data/readInstant';
import { dayIn, instantIn } from '../data/time';
import type { User } from '../data/User';
import { nextId, type World } from '../data/World';
import { addMessage } from '../messages/addMessage';
import { isBlocked } from '../messages/findPartner';
import type { Message } from '../messages/Message';
import { readText } from '../messages/readText';
import { tellStep } from '../messages/systemMessages';
import { guestPassFor } from '../passes/heldPasses';
import { pricePlan, toQuestion } from '../pricing/pricePlan';
import type { Nullable } from '../search/Visit';
import { findPartyProblem } from './findPartyProblem';

export type InquiryInput = { pool_id: number; message: string; adult_guests: number } & Nullable<{
  start_datetime: string;
  end_datetime: string;
  date: string;
  child_guests: number;
  infant_guests: number;
  pet_guests: number;
}>;

/**
 * Days are counted as whole numbers in the listing's time zone. Today is never picked, even if the
 * listing is still open.
 */
function nextOpenDay({ timeZone, availability }: Listing, now: Date): number {
  const tomorrow = dayIn(timeZone, now) + 1;
  // It may be off season until next year.
  const year = Array.from({ length: 366 }, (_, ahead) => tomorrow + ahead);
  // If today is day 100, this tries 101 to 466. When none of them is open, tomorrow is returned
  // all the same, so the caller gets a day in every case.
  return year.find((day) => isOpenOn(availability, day)) ?? tomorrow;
}

/** Without hours it is open until the day is over. Without a day, that is the next one on which the listing opens. */
function readTime({ start_datetime, end_datetime, date }: InquiryInput, listing: Listing, now: Date) {
  // Both ends are needed. If just one is given it is ignored, and the time is worked out from the
  // date as below.
  if (start_datetime && end_datetime) return readSpan(start_datetime, end_datetime);
  const day = date ? readDay(date) : nextOpenDay(listing, now);
  const { opens, closes } = listing.availability;
  // leftOpen records which part was filled in here and not chosen by the guest: the hours, or the
  // whole day. It stays unset when the guest gave both ends.
  return {
    start: instantIn(listing.timeZone, day, opens),
    end: instantIn(listing.timeZone, day, closes),
    leftOpen: date ? ('hours' as const) : ('day' as const),
  };
}

/** As its checkout begins: with the listing's own code and the guest's pass, if they can be used. */
export function priceInquiry(
  listing: Listing,
  guest: User,
  visit: Pick<Booking, 'amenityIds' | 'end' | 'party' | 'start'>,
  context: Context,
) {
  const question = {
    ...toQuestion(visit),
    promo_code_id: listing.featuredPromo && String(listing.featuredPromo.id),
    guest_pass_id: guestPassFor(context.world, listing.id, guest.id, context.now())?.id,
  };
  return pricePlan(question, { listing, guest, booking: undefined }, context);
}

/** Why its host can't answer it any more. */
export const explainClosed = (world: World, asked?: Booking) =>
  asked?.status === BookingStatus.Pending
    ? `${userById(world, asked.guestId).firstName} has requested to book by now. Please answer the request.`
    : 'This inquiry is no longer open.';

/** A question to the host, which may name a day and time. It takes no hours and no money. */
export function openInquiry(input: InquiryInput, context: Context): Message {
  const { world } = context;
  const now = context.now();
  const guest = requireUser(context);
  const listing = findVisibleListing(context, input.pool_id) ?? refuse('Listing not found.');
  const host = userById(world, listing.hostId);
  // This compares objects, not ids, so it relies on both lookups returning the same object for the
  // same user.
  if (host === guest) refuse('This is your own space.');
  if (isBlocked(host, guest)) refuse("You can't write to this host.");
  if (!takesBookings(listing)) refuse("This space can't be booked at the moment.");

  // Read ahead of the writes below: if the text is turned down, no booking is left behind without
  // its message.
  const text = readText(input.message);
  const party = {
    adults: input.adult_guests,
    children: input.child_guests ?? 0,
    infants: input.infant_guests ?? 0,
    pets: input.pet_guests ?? 0,
  };
  const time = readTime(input, listing, now);
  // Only the end counts. A question about today is fine at noon if the listing closes at 18:00,
  // though the visit's start may have passed.
  if (time.end <= now) refuse('This time is over. Please choose a later one.');
  const partyProblem = findPartyProblem(listing, party);
  if (partyProblem) refuse(partyProblem);

  const booking: Booking = {
    id: nextId(world, 'booking'),
    listingId: listing.id,
    guestId: guest.id,
    status: BookingStatus.Empty,
    ...time,
    party,
    amenityIds: [],
    reason: null,
    price: priceInquiry(listing, guest, { ...time, party, amenityIds: [] }, context),
    cardId: null,
    createdAt: now,
    confirmedAt: null,
    checkedInAt: null,
    cancellation: null,
  };
  world.bookings.push(booking);
  tellStep(world, booking, { kind: 'BookingInquiryCreated', by: 'guest', at: now });
  return addMessage(world, {
    senderId: guest.id,
    receiverId: host.id,
    text,
    bookingId: booking.id,
    at: now,
  });
}
