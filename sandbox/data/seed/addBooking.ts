/*
 * Turns a short plan into a full booking and adds it to the world. The status in the plan steers
 * the rest: when the booking was made, whether it can count as instant, and whether a cancellation
 * with its refund follows. Visits are placed on the listing's clock, and "now" is
 * `world.createdAt`, not the real time.
 */
import { priceBooking } from '../../pricing/priceBooking';
import {
  type Booking,
  BookingStatus,
  type Cancellation,
  isInquiry,
  isPaid,
  type Party,
  partySize,
} from '../Booking';
import type { Listing } from '../Listing';
import { bookingReasons, type ReasonKey } from '../tables/bookingReasons';
import { cancellationReasons } from '../tables/demoBookings';
import { DAY, dayIn, HOUR, instantIn, MINUTE, shifted } from '../time';
import type { User } from '../User';
import { nextId, type World } from '../World';
import type { Dice } from './Dice';

const { floor, min } = Math;

export interface BookingPlan {
  listing: Listing;
  guest: User;
  status: keyof typeof BookingStatus;
  /** As `dayIn` counts, on the listing's clock. */
  day: number;
  hour: number;
  hours: number;
  reason: ReasonKey;
}

const groupSizes: Partial<Record<ReasonKey, [number, number]>> = {
  party: [11, 18],
  corporate: [8, 12],
  family: [4, 6],
  friends: [3, 6],
  casualPlay: [2, 4],
  competitivePlay: [4, 4],
  photoshoot: [3, 5],
  exercise: [1, 1],
  petSwim: [3, 3],
};

const awaitingAnswer: BookingPlan['status'][] = ['Pending', 'Approved', 'Empty', 'PreApproved'];

/**
 * `addBooking` does not ask this, so whoever plans a booking has to. A family needs a place that
 * takes children because `chooseParty` gives it two.
 */
export function welcomes({ rules }: Listing, reason: ReasonKey): boolean {
  if (reason === 'party') return rules.allows.parties;
  if (reason === 'family') return rules.children;
  return reason !== 'petSwim' || rules.pets === 'InSpace';
}

/**
 * The pet counts towards the size, so a `petSwim` of 3 is two adults and a pet, and a family of 5
 * is three adults and two children. A small listing cuts the size, and the adults are what is
 * left.
 */
function chooseParty(dice: Dice, { listing, reason }: BookingPlan): Party {
  const [fewest, most] = groupSizes[reason] ?? [2, 2];
  const size = min(listing.maxGuests, dice.between(fewest, most));
  const children = reason === 'family' ? 2 : 0;
  const pets = reason === 'petSwim' ? 1 : 0;
  return { adults: size - children - pets, children, infants: 0, pets };
}

/** Early enough that a cancellation on the next day is free under every policy, and at an hour when people are up. */
function chooseBookedAt(dice: Dice, { listing: { timeZone }, day, hour }: BookingPlan, now: Date): Date {
  // One roll gives both the days and the hour: 130 hours make 5 days, and 130 % 3 = 1 puts it an
  // hour before the visit's own. Counting from today for a visit still to come keeps the date in
  // the past.
  const hoursBefore = dice.between(5 * 24, 9 * 24);
  return instantIn(
    timeZone,
    min(day, dayIn(timeZone, now)) - floor(hoursBefore / 24),
    hour - (hoursBefore % 3),
  );
}

function cancellationOf({ status }: BookingPlan, booking: Booking): Cancellation | null {
  const reason = cancellationReasons[status];
  if (!reason) return null;
  // Support steps in when something comes up at the last moment.
  return status === 'Cancelled'
    ? { by: 'guest', reason, at: shifted(booking.createdAt, DAY) }
    : { by: 'admin', reason, at: shifted(booking.start, -DAY) };
}

export function addBooking(world: World, dice: Dice, plan: BookingPlan): Booking {
  const { listing, guest, day, hour, hours } = plan;
  const now = world.createdAt;
  const start = instantIn(listing.timeZone, day, hour);
  const end = shifted(start, hours * HOUR);
  const party = chooseParty(dice, plan);
  // Rolls for paid extras alone, so giving a free one a price adds a roll and shifts those that
  // follow from this dice.
  const amenityIds = listing.amenities
    .filter(({ price }) => price > 0 && dice.chance(0.3))
    .map(({ id }) => id);
  const createdAt = awaitingAnswer.includes(plan.status)
    ? shifted(now, -dice.between(40, 400) * MINUTE)
    : chooseBookedAt(dice, plan, now);

  const status = BookingStatus[plan.status];
  const booking: Booking = {
    id: nextId(world, 'booking'),
    listingId: listing.id,
    guestId: guest.id,
    status,
    start,
    end,
    party,
    amenityIds,
    reason: bookingReasons[plan.reason],
    price: priceBooking(listing, {
      start,
      end,
      party,
      // Whoever only asks is told the price without them.
      amenityIds: isInquiry({ status }) ? [] : amenityIds,
      bookedAt: createdAt,
    }),
    cardId: guest.cards[0]?.id ?? null,
    isInstant: partySize(party) <= listing.instantUpTo && !awaitingAnswer.includes(plan.status),
    createdAt,
    confirmedAt: null,
    checkedInAt: plan.status === 'Completed' ? shifted(start, -2 * HOUR) : null,
    cancellation: null,
  };
  booking.cancellation = cancellationOf(plan, booking);
  if (booking.cancellation) {
    const { by, at } = booking.cancellation;
    const { total, serviceFee } = booking.price;
    // A guest who cancels gets the service fee back as credits and the rest as money: of 16500
    // with a fee of 1500, that is 1500 and 15000. When support cancels, all of it is money.
    const credits = by === 'guest' ? serviceFee : 0;
    booking.refund = { at, money: total - credits, credits, ledgerLength: 0 };
  }
  // A cancelled booking has been confirmed too, before it was called off. The 5 to 180 minutes
  // that `addListing` picks from end well before a guest's cancellation, a day after `createdAt`.
  if (isPaid(booking) || booking.cancellation)
    booking.confirmedAt = shifted(createdAt, listing.responseMinutes * MINUTE);
  world.bookings.push(booking);
  return booking;
}
