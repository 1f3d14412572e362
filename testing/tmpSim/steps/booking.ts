/*
 * Lets a simulated guest open a checkout, pay in it and use credits. The open visit is kept for
 * each course in `visits`: opening sets it, paying and credits need it, and a payment known to be
 * done removes it. Both ways to pay go through `pay`, which hands the course the price on screen
 * and a function that reads from the sandbox's world what really became of the booking.
 */
import { ledgerOf } from '../../../sandbox/booking/ledger';
import { BookingStatus } from '../../../sandbox/data/Booking';
import type { World } from '../../../sandbox/data/World';
import type { Course } from '../Course';
import type { Visit } from '../phone/checkout';
import { inMoney, type Truth } from '../Wish';
import { someDay, someListing } from './places';
import type { Steps } from './Step';

const { Approved, Completed, Confirmed, Pending, PaymentFailed } = BookingStatus;
const STANDING: number[] = [Approved, Completed, Confirmed, Pending];

/** What a booking cost when it was made. */
function priceOf(world: World, id: number) {
  // The earliest charge or hold counts, so a later entry for the same booking does not alter the
  // answer. Without any, the price is 0.
  const first = ledgerOf(world).find(
    ({ bookingId, kind, purpose }) =>
      bookingId === id && purpose === 'booking' && (kind === 'charge' || kind === 'hold'),
  );
  return first?.amount ?? 0;
}

/** Whether the guest has the place at that time, by this press or by an earlier one. */
function watchBooking({ world, guest }: Course, visit: Visit): () => Truth {
  // The hour is read at a fixed offset of seven hours: 10 on 2027-06-22 is 17:00 UTC. It needs two
  // digits, as the hours drawn below have, since otherwise the date would not parse and no booking
  // would match.
  const start = Date.parse(`${visit.selectedDate}T${visit.startTime}:00-07:00`);
  const find = () =>
    world.bookings.findLast(
      (booking) =>
        booking.guestId === guest.id &&
        booking.listingId === visit.listingId &&
        booking.start.getTime() === start &&
        booking.status !== PaymentFailed,
    );
  // Looked up before the press, so that a booking which was there already can be told from one
  // that this press made.
  const before = find();
  return () => {
    const found = find();
    if (!found) return { isDone: false };
    // True only for another booking than before, and in a standing status. Otherwise it is
    // undefined rather than false: the guest has a booking for that time, but this press is not
    // shown to have made it.
    const isDone = (found !== before && STANDING.includes(found.status)) || undefined;
    return { isDone, sums: inMoney(priceOf(world, found.id)) };
  };
}

/** The checkout that is open. */
const visits = new WeakMap<Course, Visit>();

/**
 * Gives false when no checkout is open or it shows no price. The step then returns undefined, and
 * the course's log gets no line for it.
 */
async function pay(course: Course, press: () => Promise<void>) {
  const visit = visits.get(course);
  const price = course.phone.readPrice();
  if (!visit || price === undefined) return false;
  const { listingId, selectedDate, startTime } = visit;
  const name = `book ${listingId} on ${selectedDate} at ${startTime}`;
  const wish = await course.ask(
    { name, sums: inMoney(price), readTruth: watchBooking(course, visit) },
    press,
  );
  // The confirmation has taken its place.
  if (wish.knows === 'it is done') await leaveCheckout(course);
  return true;
}

/**
 * Forgets the visit as well as closing the screen, so later payments and credits do nothing until
 * another checkout is opened.
 */
async function leaveCheckout(course: Course) {
  visits.delete(course);
  await course.phone.closeCheckout();
}

export const bookingSteps: Steps = {
  'open a checkout': {
    weight: 6,
    async take(course, dice) {
      const startTime = dice.pick([10, 11, 13]);
      const visit = {
        listingId: someListing(dice),
        selectedDate: someDay(dice),
        startTime,
        endTime: startTime + 2,
        adults: 2,
      };
      await course.phone.openCheckout(visit);
      visits.set(course, visit);
      const price = course.phone.readPrice();
      const place = `${visit.listingId} on ${visit.selectedDate} at ${startTime}`;
      return `guest opens the checkout of ${place}: ${price === undefined ? 'no price' : inMoney(price)}`;
    },
  },
  'pay by card': {
    weight: 6,
    async take(course, dice) {
      // One payment in five is a double press, which is still a single wish with a single truth to
      // check.
      const presses = dice.isLucky(0.2) ? 2 : 1;
      const isPaid = await pay(course, () => course.phone.payByCard('card_1_visa', presses));
      return isPaid ? `guest pays by card${presses > 1 ? ', with two presses' : ''}` : undefined;
    },
  },
  'pay by Google Pay': {
    weight: 3,
    async take(course, dice) {
      // With approve listed twice, half of the answers approve, a quarter cancel and a quarter
      // decline.
      const answer = dice.pick(['approve', 'approve', 'cancel', 'decline'] as const);
      const isPaid = await pay(course, () => course.phone.payByGooglePay(answer));
      return isPaid ? `guest pays by Google Pay (${answer})` : undefined;
    },
  },
  'use credits': {
    weight: 2,
    async take(course, dice) {
      if (!visits.has(course)) return undefined;
      const wanted = dice.isLucky(0.7);
      await course.phone.applyCredits(wanted);
      return `guest ${wanted ? 'takes' : 'leaves'} their credits`;
    },
  },
};
