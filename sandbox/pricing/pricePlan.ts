import { asBooked } from '../booking/asBooked';
import { type Context, refuse } from '../context';
import { type Booking, type BookingPrice, isInquiry, type PriceCut } from '../data/Booking';
import type { Cents } from '../data/countries';
import type { Listing } from '../data/Listing';
import { isRunning } from '../data/Pass';
import { readInstant } from '../data/readInstant';
import type { User } from '../data/User';
import { codesOf } from '../marketing/promoCodes';
import { isMemberOn } from '../membership/Premium';
import { coverVisit } from '../passes/coverVisit';
import type { PassVisit } from '../passes/coverWithPass';
import { listingOfPass } from '../passes/heldPasses';
import { sparesFees } from './fees';
import { openingPercentOf } from './openingOffer';
import { priceBooking } from './priceBooking';
import { canRedeem, promosUsedBy } from './promos';
import type { SummaryInput } from './SummaryInput';

/** A booking that is being put together, or changed. */
export interface Plan {
  listing: Listing;
  guest: User | undefined;
  /** The one that is being changed. */
  booking: Booking | undefined;
}

type Id = number | null | undefined;
type Visit = Required<Omit<PassVisit, 'uses'>>;

export function readVisit(input: SummaryInput): Visit {
  const { start_datetime, end_datetime, pool_premium_amenity_ids } = input;
  if (!start_datetime || !end_datetime) refuse('Choose a day and a time first.');
  const [start, end] = [readInstant(start_datetime), readInstant(end_datetime)];
  if (end <= start) refuse('The end must be after the start.');
  const party = {
    adults: input.adult_guests ?? 0,
    children: input.child_guests ?? 0,
    infants: input.infant_guests ?? 0,
    pets: input.pet_guests ?? 0,
  };
  if (Object.values(party).some((count) => count < 0)) refuse('A number of guests cannot be negative.');
  return { start, end, party, amenityIds: (pool_premium_amenity_ids ?? []).map(Number) };
}

/** A visit as the app's own question puts it, so that whoever charges it gets the price that was shown. */
export const toQuestion = ({ start, end, party, amenityIds }: Visit): SummaryInput => ({
  start_datetime: start.toISOString(),
  end_datetime: end.toISOString(),
  adult_guests: party.adults,
  child_guests: party.children,
  infant_guests: party.infants,
  pet_guests: party.pets,
  pool_premium_amenity_ids: amenityIds.map(String),
});

/** A code that has run out meanwhile takes nothing off; one that the booking already has stays good. */
function findPromo(id: Id, { listing, guest, booking }: Plan, { world, now }: Context) {
  const codes = codesOf(world, listing);
  const kept = codes.find((promo) => booking?.price.cuts.some(({ promoId }) => promoId === promo.id));
  if (kept) return kept;
  const promo = codes.find((code) => code.id === id && (!code.guestId || code.guestId === guest?.id));
  return promo && canRedeem(promo, promosUsedBy(world, guest), now()) ? promo : undefined;
}

/** What the guest's own pass covers of a visit. Undefined when it does not run now. */
export function findCover(id: Id, visit: Visit, { listing, guest, booking }: Plan, { world, now }: Context) {
  if (!id) return undefined;
  const held = world.guestPasses.find((pass) => pass.id === id && pass.guestId === guest?.id);
  if (!held || listingOfPass(world, held).id !== listing.id) refuse("We couldn't find this pass.");
  // What it already covers stays covered, though its month may end during the visit.
  const isUsed = id === booking?.guestPassId;
  if (!isUsed && !isRunning(held, now())) return undefined;
  return coverVisit(held, visit, { world, listing, booking, now: now() });
}

/** The pass that a guest would start with the booking. */
export function findUpsell(id: Id, listing: Listing, { world }: Context) {
  if (!id) return undefined;
  const pass = world.passes.find((candidate) => candidate.id === id);
  const isOnSale = pass?.listingId === listing.id && pass.state === 'ACTIVE';
  return isOnSale ? pass : refuse('This pass is no longer on sale.');
}

function isAsBooked({ start, end, party, amenityIds }: Visit, booking: Booking): boolean {
  const facts = (visit: Visit) =>
    JSON.stringify([visit.start, visit.end, Object.entries(visit.party).sort(), visit.amenityIds.toSorted()]);
  return facts({ start, end, party, amenityIds }) === facts(booking);
}

/** The host's own price was for one visit. When that changes, it keeps its distance from the list price. */
function changedOffer(booking: Booking, visit: Visit, listing: Listing, discount: number): Cents {
  const { createdAt: bookedAt } = booking;
  const listPrice = (each: Visit) => priceBooking(listing, { ...each, bookedAt }).subtotal || 1;
  const share = booking.price.subtotal / listPrice(booking);
  return Math.round((listPrice(visit) * share * (100 - discount)) / 100);
}

/**
 * The deposit of a changed booking depends on its party alone, by the terms on which it was booked: the host may ask
 * other amounts of new guests by now. After the stay it no longer changes.
 */
function keepDeposit(price: BookingPrice, booking: Booking, now: Date): BookingPrice {
  const { deposit, guests } = booking.price;
  const isSame = booking.end <= now || price.guests === guests;
  const changed = price.guests > guests ? deposit || price.deposit : Math.min(deposit, price.deposit);
  return { ...price, deposit: isSame ? deposit : changed };
}

export function pricePlan(input: SummaryInput, asked: Plan, context: Context): BookingPrice {
  const { guest } = asked;
  // An inquiry has no price of its own yet.
  const booking = asked.booking && isInquiry(asked.booking) ? undefined : asked.booking;
  const listing = asBooked(asked.listing, booking);
  const plan = { listing, guest, booking };
  const visit = readVisit(input);
  // A host who prices a change does not learn what else the guest has.
  const ownCredit = input.use_credits && guest?.id === context.viewer?.id ? (guest?.credit ?? 0) : 0;
  const { special_offer_price: offer, host_discount: discount } = input;
  if ((offer ?? 0) < 0) refuse('A price cannot be negative.');
  if ((discount ?? 0) < 0 || (discount ?? 0) > 100) refuse('A discount is between 0 and 100 percent.');
  if (booking && !discount && !offer && isAsBooked(visit, booking)) return booking.price;

  // What was taken off the booking for its guest also comes off its change.
  const given = (asked: PriceCut['kind']) => booking?.price.cuts.find(({ kind }) => kind === asked)?.percent;
  const begunWith = given('upsell');

  const ownOffer = offer ? Math.round(offer * 100) : undefined;
  const price = priceBooking(listing, {
    ...visit,
    bookedAt: booking?.createdAt ?? context.now(),
    promo: findPromo(Number(input.promo_code_id), plan, context),
    // A change neither brings the discount of the opening nor takes it away.
    openingPercent: booking ? given('opening') : openingPercentOf(context.world, listing),
    hostDiscount: Math.max(discount ?? 0, given('host') ?? 0),
    specialOffer:
      ownOffer ??
      (booking?.price.isSpecialOffer ? changedOffer(booking, visit, listing, discount ?? 0) : undefined),
    cover: findCover(input.guest_pass_id ?? booking?.guestPassId, visit, plan, context),
    upsell: begunWith ? { discountPercent: begunWith } : findUpsell(input.upsell_pass_id, listing, context),
    credit: (booking?.price.credits ?? 0) + ownCredit,
    // Who has paid the fee, as a member since or no longer, gets it back only with the booking.
    freeOfFees:
      !booking?.price.serviceFee &&
      !!guest?.membership &&
      sparesFees(guest.membership, listing) &&
      isMemberOn(context.world, guest, listing, visit.start),
  });
  return booking ? keepDeposit(price, booking, context.now()) : price;
}
