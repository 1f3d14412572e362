/*
 * Checks a guest's booking request and works out its price, without writing to the world itself.
 * planBooking reads the visit first, because the inquiry, the promo code and a new pass are then
 * judged, the first and last of them against its hours. What they yield is put into one question
 * for pricePlan, and the finished price allows the last checks, on trials and on cheaper offers. A
 * request that fails a check is refused, so a returned plan has passed them.
 */
import { type Context, refuse } from '../context';
import { type Booking, type BookingPrice, BookingStatus, partySize } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { isKept } from '../data/Pass';
import { bookingReasons } from '../data/tables/bookingReasons';
import { dayIn } from '../data/time';
import type { User } from '../data/User';
import type { World } from '../data/World';
import type { PassCover } from '../passes/coverWithPass';
import { passesHeldFor } from '../passes/heldPasses';
import { refuseDearTrial, refuseLateTrial } from '../passes/trialPass';
import { hoursBetween } from '../pricing/Occasion';
import { findCover, findUpsell, pricePlan, toQuestion } from '../pricing/pricePlan';
import { readPromoCode } from '../pricing/readPromoCode';
import type { BookPoolInput } from './BookPoolInput';
import { isInstantFor } from './isInstantFor';
import { findBookable, readVisit, type Visit } from './readVisit';
import { offerFor, openOfferFor, type SpecialOffer } from './specialOffers';

export interface BookingPlan extends Visit {
  listing: Listing;
  price: BookingPrice;
  isInstant: boolean;
  reason: Booking['reason'];
  /** By the guest's own pass. */
  cover: PassCover | undefined;
  /** The pass that starts with the booking. */
  upsell: ReturnType<typeof findUpsell>;
  /**
   * Unset when no inquiry was named, or when the host approved one for another day.
   */
  inquiry: Booking | undefined;
  /**
   * Comes only together with an inquiry, and was open when the plan was made.
   */
  offer: SpecialOffer | undefined;
}

/** An offer is a price for one visit, not for any. */
function isAsAsked({ start, end, party, amenityIds }: Visit, inquiry: Visit): boolean {
  // The times must match exactly, but the guest may bring fewer people or drop extras. With an
  // inquiry for a party size of 6, 4 passes and 7 does not.
  return (
    inquiry.start.getTime() === start.getTime() &&
    inquiry.end.getTime() === end.getTime() &&
    partySize(party) <= partySize(inquiry.party) &&
    amenityIds.every((id) => inquiry.amenityIds.includes(id))
  );
}

function findInquiry(
  { booking_id }: BookPoolInput,
  visit: Visit,
  listing: Listing,
  guest: User,
  { world }: Context,
) {
  if (!booking_id) return { isPreApproved: false };
  const inquiry = world.bookings.find(({ id, guestId }) => id === booking_id && guestId === guest.id);
  const offer = inquiry && offerFor(world, inquiry.id);
  const isOpen = inquiry?.status === BookingStatus.Empty || inquiry?.status === BookingStatus.PreApproved;
  // An inquiry without any offer passes. One whose offer was withdrawn or is otherwise not open
  // does not, even if its own status still fits.
  if (!isOpen || inquiry.listingId !== listing.id || (offer && offer.state !== 'open'))
    refuse('This offer is no longer open. You can still book the space as usual.');
  if (offer && !isAsAsked(visit, inquiry))
    refuse('The offer is for the time, the party and the extras that you asked about.');
  const isPreApproved = inquiry.status === BookingStatus.PreApproved;
  // Days are the listing's own: 23:00 UTC already belongs to the next day where clocks are two
  // hours ahead. Where there is an offer, the check above has already made the starts equal, so
  // this decides only for inquiries without one.
  const isSameDay = dayIn(listing.timeZone, inquiry.start) === dayIn(listing.timeZone, visit.start);
  // The host's yes is for one day, with any hours and party. It outlasts what the guest asks for besides.
  if (isPreApproved && !isSameDay) return { isPreApproved: false };
  // An inquiry that was not approved stays attached even if the guest has moved to another day.
  return { inquiry, offer, isPreApproved };
}

/** Only the way from the chat names the offer, and a guest may have come by another one. */
const isOfferedForLess = (visit: Visit, price: BookingPrice, listing: Listing, guest: User, world: World) =>
  world.bookings.some((inquiry) => {
    if (inquiry.guestId !== guest.id || inquiry.listingId !== listing.id) return false;
    const offer = openOfferFor(world, inquiry.id);
    // Both amounts are in cents. An offer of 9000 against a subtotal of 9000 is not for less and
    // doesn't stop the booking.
    if (!offer || offer.price >= price.subtotal) return false;
    const { timeZone } = listing;
    // Whoever pays for a day has all of it, whichever hours they name.
    const isThatDay = price.isDaily && dayIn(timeZone, visit.start) === dayIn(timeZone, inquiry.start);
    // With a daily price on the same day, the visit's own hours stand in for the offered ones, so
    // the exact comparison of times can't fail over them.
    const { start, end } = isThatDay ? visit : inquiry;
    // What it includes for nothing may cost something by now.
    return isAsAsked(visit, { ...inquiry, start, end, amenityIds: [...offer.amenityIds] });
  });

function findPromo({ promo_code }: BookPoolInput, listing: Listing, context: Context) {
  if (!promo_code) return undefined;
  const answer = readPromoCode(promo_code, listing, context) ?? refuse("We don't know this promo code.");
  if (answer.reason) refuse(answer.reason);
  return answer.promo;
}

function findNewPass(
  { upsell_pass_id, guest_pass_id }: BookPoolInput,
  { start, end }: Visit,
  listing: Listing,
  guest: User,
  context: Context,
) {
  const pass = findUpsell(Number(upsell_pass_id), listing, context);
  if (!pass) return undefined;
  if (guest_pass_id) refuse('A booking can use one pass or start another, not both.');
  if (passesHeldFor(context.world, listing.id, guest.id, context.now()).some(isKept))
    refuse('You already have a pass for this space.');
  // The pass must have hours to spare: a 5-hour booking is refused with a pass of 5 hours a month
  // and goes through with one of 6.
  if (pass.hoursPerMonth <= hoursBetween(start, end))
    refuse('This booking is too long to start a pass with.');
  refuseLateTrial(pass, listing, start);
  return pass;
}

/** Everything about a booking but its payment, checked and priced anew. Refuses with a sentence for the guest. */
export function planBooking(data: BookPoolInput, guest: User, context: Context): BookingPlan {
  const listing = findBookable(data.pool_id, guest, context);
  const visit = readVisit(data, listing, guest, context);
  const { inquiry, offer, isPreApproved } = findInquiry(data, visit, listing, guest, context);
  const promo = findPromo(data, listing, context);
  const upsell = findNewPass(data, visit, listing, guest, context);

  const plan = { listing, guest, booking: undefined };
  // The host's own price is for everything: it takes no hours of a pass.
  const passId = offer ? undefined : data.guest_pass_id;
  const cover = findCover(passId, visit, plan, context);
  // Refusing here keeps the guest from paying in full while believing that the pass was used.
  // Covering a part of the visit is enough.
  if (passId && !cover?.coveredMinutes) refuse("Your pass doesn't cover this booking.");

  // The question takes the offer's price in whole units, so 12550 cents go in as 125.5. Without an
  // offer the field stays undefined.
  const question = {
    ...toQuestion(visit),
    promo_code_id: promo && String(promo.id),
    use_credits: data.useAward,
    guest_pass_id: passId,
    upsell_pass_id: upsell?.id,
    special_offer_price: offer && offer.price / 100,
  };
  const price = pricePlan(question, plan, context);
  // This check needs the price, so it can't sit with the other pass checks in findNewPass. Cheaper
  // offers are looked for only if the booking neither starts a pass nor uses an offer.
  if (upsell) refuseDearTrial(upsell, price, context.now());
  else if (!offer && isOfferedForLess(visit, price, listing, guest, context.world))
    refuse('Your host has offered you this visit for less. You can book it in your chat.');
  // The host's approval makes the booking instant without asking isInstantFor. An unknown reason
  // id is no ground for refusal and becomes null.
  return {
    ...visit,
    listing,
    price,
    isInstant: isPreApproved || isInstantFor(listing, visit.party, visit.start, context),
    reason: Object.values(bookingReasons).find(({ id }) => id === data.booking_reason_id) ?? null,
    cover,
    upsell,
    inquiry,
    offer,
  };
}
