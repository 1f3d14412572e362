/*
 * Gives one demo member a guest pass for each plan in a table, each at another listing. findPasses
 * chooses among the passes on sale, and the plan at the same index decides whether the pass is
 * bought by the month or begins with a trial visit. Both ways add bookings to the world and return
 * the held pass, over which the outcome of the plan is laid last. Everything is dated from
 * world.createdAt, which stands for now, and the world is changed in place.
 */
import { addGuestPass } from '../../passes/addGuestPass';
import { ANY_DAY, hourBundle, WEEKDAYS_ONLY } from '../../passes/passKinds';
import { monthEnd } from '../../passes/passSeason';
import { holdsOn } from '../../passes/passTimes';
import { pricePass } from '../../passes/pricePass';
import { spendPass } from '../../passes/spendPass';
import { startTrial } from '../../passes/trialPass';
import { priceBooking } from '../../pricing/priceBooking';
import type { Booking } from '../Booking';
import { isLive, isOffered, type Listing, type ListingType } from '../Listing';
import { bookedDaysOf, demoUser, listingById } from '../lookups';
import type { GuestPass, HostPass } from '../Pass';
import { reviewsOfListing } from '../ratings';
import { losAngeles } from '../tables/metros';
import { DAY, dayIn, shifted } from '../time';
import type { User } from '../User';
import { nextId, type World } from '../World';
import { addBooking } from './addBooking';
import type { Dice } from './Dice';
import { addDemoMember } from './seedDemoUsers';

const VISIT = { hour: 13, hours: 2 };
/**
 * Only sorts a visit into a month in buy; the real ends come from monthEnd. For the plan since
 * -78, the visits at -70 and -41 are 8 and 37 days in, which gives the months 0 and 1.
 */
const MONTH = 31;

interface Plan {
  /** The first month's beginning, like everything here in days from now. */
  since?: number;
  /** How many were paid, one after the other. */
  months?: number;
  /**
   * Days from now, negative for the past; visit may move each of them to a later day.
   */
  visits?: number[];
  /** The visit that it began with, to be paid for on the day after. */
  trial?: number;
  /** What the host sold then, where it is another pass now, or none. */
  soldAs?(pass: HostPass, listing: Listing): Partial<HostPass>;
  /**
   * Laid over the pass after all else, so it wins over what buy or beginWithVisit has set.
   */
  outcome?(held: GuestPass, now: Date, declinedCard: string): Partial<GuestPass>;
}

/**
 * The plan at an index gets the pass at that index, so eleven fitting places are needed. Where
 * `trial` is set, since, months and visits are not read.
 */
const plans: Plan[] = [
  { since: -12, visits: [-8, 5] },
  { since: -3, outcome: ({ paid }) => ({ paid: paid - 2000, creditsUsed: 2000 }) },
  { since: -78, months: 3, visits: [-70, -41], outcome: () => ({ state: 'RENEWED' }) },
  { trial: 4 },
  {
    since: -1,
    outcome: (_held, _now, paymentSourceId) => ({ state: 'PAYMENT_FAILED', paid: 0, paymentSourceId }),
  },
  {
    trial: -5,
    outcome: (_held, _now, paymentSourceId) => ({ state: 'ACTIVATION_FAILED', paymentSourceId }),
  },
  {
    since: -33,
    visits: [-20],
    outcome: (_held, _now, paymentSourceId) => ({
      state: 'RENEWAL_FAILED',
      autoRenew: false,
      paymentSourceId,
    }),
  },
  {
    since: -14,
    visits: [-9],
    outcome: (_held, now) => ({
      state: 'CANCELED',
      autoRenew: false,
      cancellation: { at: shifted(now, -2 * DAY), reason: 'I cannot find enough availability' },
    }),
  },
  {
    since: -16,
    visits: [-11],
    soldAs: () => hourBundle(4, 10),
    outcome: () => ({ autoRenew: false }),
  },
  {
    since: -10,
    // An hourly price of 1000 becomes 850. As findPasses lets only ANY_DAY through, days turns
    // into WEEKDAYS_ONLY. Extras are emptied if there were some, or else filled with all that are
    // offered at a price.
    soldAs: ({ hourly, days, amenityIds }, { amenities }) => ({
      hourly: Math.round(hourly * 0.85),
      days: days === ANY_DAY ? WEEKDAYS_ONLY : ANY_DAY,
      amenityIds:
        amenityIds.length > 0
          ? []
          : amenities.filter((extra) => isOffered(extra) && extra.price > 0).map(({ id }) => id),
    }),
    outcome: () => ({ autoRenew: false }),
  },
  { since: -200, visits: [-190], outcome: () => ({ autoRenew: false }) },
];

/** On sale at places that look good on a card and are open at the hour of the visits, of one kind after the other. */
function findPasses(world: World): HostPass[] {
  // A listing goes in only once a pass of it fits, so a second pass for the same place is refused.
  const listingIds = new Set<number>();
  const counts: Partial<Record<ListingType, number>> = {};
  const found = world.passes.filter((pass) => {
    const { listingId, state, days, hours } = pass;
    if (state !== 'ACTIVE' || days !== ANY_DAY || hours || listingIds.has(listingId)) return false;
    const listing = listingById(world, listingId);
    const { availability, hostId, timeZone, photos, createdAt } = listing;
    const { opens, closes, blocks, pause, minHours } = availability;
    // The longest plan begins 200 days ago, so the listing has to be more than 220 days old to
    // have been there for it.
    const isFitting =
      isLive(listing) &&
      hostId !== demoUser(world, 'host').id &&
      timeZone === losAngeles.timeZone &&
      createdAt < shifted(world.createdAt, -220 * DAY) &&
      photos.some(({ cover }) => cover) &&
      availability.days.length === 7 &&
      opens <= VISIT.hour &&
      closes >= VISIT.hour + VISIT.hours &&
      minHours <= VISIT.hours &&
      blocks.length === 0 &&
      !pause &&
      reviewsOfListing(world, listingId).length > 0;
    if (isFitting) listingIds.add(listingId);
    return isFitting;
  });
  // Numbers the passes within their type, then sorts by that number; the sort is stable, so equal
  // turns keep their order. Pool, pool, court get the turns 1, 2, 1 and come out as pool, court,
  // pool.
  const inTurns = found.map((pass) => {
    const { type } = listingById(world, pass.listingId);
    counts[type] = (counts[type] ?? 0) + 1;
    return { pass, turn: counts[type] };
  });
  return inTurns.sort((one, other) => one.turn - other.turn).map(({ pass }) => pass);
}

/** On that day, or the next on which the pass holds and nobody else is there. */
function visit(world: World, dice: Dice, guest: User, pass: HostPass, daysAhead: number): Booking {
  const listing = listingById(world, pass.listingId);
  const { timeZone } = listing;
  const taken = bookedDaysOf(world, listing);
  let day = dayIn(timeZone, world.createdAt) + daysAhead;
  // Moves only forward, so a visit planned for the past can slide to today or later; the status is
  // therefore worked out afterwards. The loop ends only if the pass holds on some day that is not
  // taken.
  while (taken.has(day) || !holdsOn(pass, listing, day)) day++;
  const status = day < dayIn(timeZone, world.createdAt) ? 'Completed' : 'Confirmed';
  const booking = addBooking(world, dice, { listing, guest, status, reason: 'exercise', day, ...VISIT });
  booking.amenityIds = [];
  return booking;
}

/** A month of it was bought, and perhaps some more since, and the visits took their hours. */
function buy(world: World, dice: Dice, guest: User, pass: HostPass, plan: Plan): GuestPass {
  const { since = 0, months = 1, visits = [] } = plan;
  const { month, fee } = pricePass(pass, world.createdAt);
  const listing = listingById(world, pass.listingId);
  const paymentSourceId = guest.cards[0]?.id ?? null;
  // Each month starts at the very end of the one before, so there are no gaps, and only the first
  // start comes from the plan.
  const startOf = (index: number): Date =>
    index > 0 ? monthEnd(listing, startOf(index - 1)) : shifted(world.createdAt, since * DAY);
  const paidMonth = (index: number) => ({
    passId: pass.id,
    start: startOf(index),
    end: startOf(index + 1),
    paid: month + fee,
    paidWith: paymentSourceId,
    creditsUsed: 0,
    cancellation: null,
  });
  // The hours of all months are granted at once, because the visits of every month are spent from
  // this one pass: 3 months of 4 hours would make 12.
  const held = addGuestPass(world, {
    ...paidMonth(0),
    guestId: guest.id,
    hoursLeft: pass.hoursPerMonth * months,
    paymentSourceId,
  });
  for (const daysAhead of visits) {
    const booking = visit(world, dice, guest, pass, daysAhead);
    // A visit on the pass cannot have been booked before the pass was there.
    if (booking.createdAt < held.createdAt) booking.createdAt = booking.confirmedAt = held.createdAt;
    // The pass carries the dates of the visit's own month while spendPass handles it; the last
    // statement puts the newest month back.
    Object.assign(held, paidMonth(Math.floor((daysAhead - since) / MONTH)));
    spendPass(world, held, booking);
  }
  // The months before the last, newest first: of three, those with the index 1 and then 0.
  const pastMonths = Array.from({ length: months - 1 }, (_, index) => paidMonth(index)).reverse();
  return Object.assign(held, paidMonth(months - 1), { pastMonths });
}

function beginWithVisit(world: World, dice: Dice, guest: User, pass: HostPass, daysAhead: number): GuestPass {
  const booking = visit(world, dice, guest, pass, daysAhead);
  const listing = listingById(world, pass.listingId);
  // A pass that could not be paid for then has left its visit at the full price.
  const upsell = daysAhead > 0 ? pass : undefined;
  booking.price = priceBooking(listing, { ...booking, bookedAt: booking.createdAt, upsell });
  startTrial(world, pass, booking);
  // Relies on startTrial putting the new pass at the end of the list.
  const held = world.guestPasses.at(-1) as GuestPass;
  if (!upsell) held.end = monthEnd(listing, held.end);
  return held;
}

/** A guest with a pass in every state that there is, each for another place. */
export function seedPassholder(world: World, dice: Dice): void {
  const guest = addDemoMember(world, 'passholder');
  guest.credit = 3000;
  const [card] = guest.cards;
  const declinedCard = `card_${guest.id}_declined`;
  // Goes behind the first card, since buy pays with cards[0]; only the outcomes that failed point
  // to this one.
  if (card) guest.cards.push({ ...card, id: declinedCard, last4: '0341', isDefault: false });

  // Chosen once, before any visit or former pass is added, so the choice cannot shift while the
  // plans run.
  const onSale = findPasses(world);
  plans.forEach((plan, index) => {
    let pass = onSale[index];
    if (!pass) throw new Error('Too few places sell passes.');
    if (plan.soldAs) {
      const terms = plan.soldAs(pass, listingById(world, pass.listingId));
      const former: HostPass = { ...pass, ...terms, id: nextId(world, 'pass'), state: 'INACTIVE' };
      // Before the one that is on sale, which is the later one.
      world.passes.splice(world.passes.indexOf(pass), 0, former);
      pass = former;
    }
    const { trial } = plan;
    const held =
      trial === undefined
        ? buy(world, dice, guest, pass, plan)
        : beginWithVisit(world, dice, guest, pass, trial);
    // Object.assign passes over undefined, so a plan without an outcome leaves the pass as it is.
    Object.assign(held, plan.outcome?.(held, world.createdAt, declinedCard));
  });
}
