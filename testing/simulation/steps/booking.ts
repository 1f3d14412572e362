/*
 * Defines the steps in which a guest opens a checkout, uses credits and pays, and checks each
 * payment against the sandbox's world. Opening a checkout puts the visit on course.page, and the
 * later steps do nothing without it. Each payment goes through pay, which starts watching the
 * world before the press and hands course.ask the promised price, a way to read the truth and a
 * way for the guest to find out. Once the guest knows that it is done, the page is emptied.
 */
import { ledgerOf } from '../../../sandbox/booking/ledger';
import { type Booking, BookingStatus, isInquiry } from '../../../sandbox/data/Booking';
import { listingById } from '../../../sandbox/data/lookups';
import type { Dice } from '../../../sandbox/data/seed/Dice';
import { DAY, shifted } from '../../../sandbox/data/time';
import type { World } from '../../../sandbox/data/World';
import { addCode, codesOf } from '../../../sandbox/marketing/promoCodes';
import type { Course } from '../Course';
import type { Visit } from '../phone/checkout';
import { inMoney } from '../sums';
import type { Truth } from '../Wish';
import { happen } from './others';
import { someDay, someListing } from './places';
import type { Steps } from './Step';

const { Approved, Completed, Confirmed, Pending, PaymentFailed } = BookingStatus;
/**
 * The statuses in which the guest has the place or still may get it. PaymentFailed is left out.
 */
const STANDING: number[] = [Approved, Completed, Confirmed, Pending];

/** What a booking cost when it was made. */
function priceOf(world: World, id: number) {
  // The first charge or hold counts, so that later entries for the same booking don't change the
  // answer. A booking without either gives 0.
  const first = ledgerOf(world).find(
    ({ bookingId, kind, purpose }) =>
      bookingId === id && purpose === 'booking' && (kind === 'charge' || kind === 'hold'),
  );
  return first?.amount ?? 0;
}

/**
 * Reads the hour at a fixed offset of seven hours behind UTC: 10 on 2027-06-21 is 17:00 UTC. The
 * hour isn't padded, so it needs two digits, as those from someVisit have.
 */
const readHour = (day = '', hour = 0) => Date.parse(`${day}T${hour}:00-07:00`);
const startOf = ({ selectedDate, startTime }: Visit) => readHour(selectedDate, startTime);
const endOf = ({ selectedDate, endTime }: Visit) => readHour(selectedDate, endTime);

/** Whether the guest has the place at that time, by this press or by an earlier one. */
function watchBooking({ world, guest }: Course, visit: Visit): () => Truth & { id?: number } {
  const start = startOf(visit);
  // Searches from the end, so a newer matching booking wins over an older one. The end time isn't
  // compared here but further down.
  const find = () =>
    world.bookings.findLast(
      (booking) =>
        booking.guestId === guest.id &&
        booking.listingId === visit.listingId &&
        booking.start.getTime() === start &&
        booking.party.adults === visit.adults &&
        booking.status !== PaymentFailed &&
        !isInquiry(booking),
    );
  // Taken when the watch begins, hence before the press. It tells a booking made by this press
  // from one that was already there.
  const before = find();
  let made: Booking | undefined;
  return () => {
    // Every reading searches again, since the booking may appear only after the press has
    // returned.
    const found = find();
    // It can be moved later.
    if (found !== before) made ??= found;
    // Once seen, the new booking is kept, even when a later move or failed payment means that the
    // search no longer finds it.
    const booking = made ?? found;
    if (!booking) return { isDone: false };
    // On another phone it can be moved before anybody has told of it, and then is no longer found here.
    const isMoved = booking.start.getTime() !== start || booking.end.getTime() !== endOf(visit);
    // True only for a booking made since the watch began that still stands and hasn't moved.
    // Anything less clear gives undefined instead of false; false is kept for finding no booking
    // at all.
    const isDone = (booking === made && STANDING.includes(booking.status) && !isMoved) || undefined;
    return { id: booking.id, isDone, sums: inMoney(priceOf(world, booking.id)) };
  };
}

/**
 * The default price is read before the press, as the guest sees it then. The result tells whether
 * there was anything to pay for, not whether the payment went through.
 */
export async function pay(course: Course, press: () => Promise<void>, price = course.phone.readPrice()) {
  const { visit } = course.page;
  if (!visit || price === undefined) return false;
  const name = `book ${nameOf(visit)}`;
  // Has to come before course.ask, because the watch notes at this point which booking already
  // exists.
  const readTruth = watchBooking(course, visit);
  // The guest finds it done only if the world has such a booking and the phone's own list shows it
  // too.
  const find = async () => {
    const { id } = readTruth();
    return id && (await course.phone.hasReservation(id)) ? 'it is done' : 'it failed';
  };
  const wish = await course.ask({ name, sums: inMoney(price), readTruth, find }, press);
  // Called for its effect: it makes the watch hold on to the new booking now, before a later step
  // can move it out of the search.
  wish.readTruth();
  // The confirmation has taken its place.
  if (wish.knows === 'it is done') course.page = {};
  return true;
}

export function someVisit(dice: Dice): Visit {
  const startTime = dice.pick([10, 11, 13]);
  const listingId = someListing(dice);
  return {
    listingId,
    selectedDate: someDay(dice),
    startTime,
    endTime: startTime + 2,
    // Where larger parties can come, they may have a lifeguard, and the largest pay a deposit.
    adults: listingId === 1 ? dice.pick([2, 2, 6, 16]) : 2,
  };
}

/** One that the host has made. */
async function enterCode({ phone, world }: Course, { listingId }: Visit, percentOff: number) {
  const listing = listingById(world, listingId);
  const code = `H-OFF${percentOff}`;
  // A code is added only once per listing, so later visits reuse it: 20 percent is always H-OFF20.
  if (!codesOf(world, listing).some((made) => made.code === code)) {
    const redeemBy = shifted(new Date(), 30 * DAY);
    addCode(world, listing, { code, percentOff, redeemBy, maxRedemptions: 100, usesPerGuest: 100 });
  }
  return ` with a code for ${percentOff} %${(await phone.enterCode(listingId, code)) ? '' : ', which is refused'}`;
}

export const nameOf = ({ listingId, selectedDate, startTime, adults }: Visit) =>
  `${listingId} on ${selectedDate} at ${startTime} with ${adults}`;

export const bookingSteps: Steps = {
  'open a checkout': {
    weight: 6,
    async take(course, dice) {
      const visit = someVisit(dice);
      await course.phone.openCheckout(visit);
      course.page = { visit };
      // Any code goes in before the price is read, so the log shows the price after it.
      const code = dice.chance(0.3) ? await enterCode(course, visit, dice.pick([20, 100])) : '';
      const price = course.phone.readPrice();
      return `guest opens the checkout of ${nameOf(visit)}${code}: ${price === undefined ? 'no price' : inMoney(price)}`;
    },
  },
  'pay by card': {
    weight: 6,
    async take(course, dice) {
      // One time in five the button is pressed twice, and both presses belong to the same wish.
      const presses = dice.chance(0.2) ? 2 : 1;
      const isPaid = await pay(course, () => course.phone.payByCard('card_1_visa', presses));
      return isPaid ? `guest pays by card${presses > 1 ? ', with two presses' : ''}` : undefined;
    },
  },
  'pay by Google Pay': {
    weight: 3,
    async take(course, dice) {
      const answer = dice.pick(['approve', 'approve', 'cancel', 'decline'] as const);
      const isPaid = await pay(course, () => course.phone.payByGooglePay(answer));
      return isPaid ? `guest pays by Google Pay (${answer})` : undefined;
    },
  },
  // Drawing takes twenty times as long as the rest, so this comes seldom.
  'book on the screen itself': {
    weight: 1,
    async take(course, dice) {
      // On top of the low weight, nine draws in ten end here and leave nothing in the log.
      if (!dice.chance(0.1)) return undefined;
      const { checkoutScreen } = course.phone;
      const visit = someVisit(dice);
      await checkoutScreen().open(visit);
      // pay takes the visit from the page, so it has to be set before the press.
      course.page = { visit };
      // Read before anything else happens, and handed to pay, so that the guest is held to the
      // price they saw.
      const price = checkoutScreen().readPrice();
      const news = dice.chance(0.5) ? await happen(course, dice) : undefined;
      if (price !== undefined) await pay(course, checkoutScreen().press, price);
      // The page is emptied however the payment went, so that no later step pays for this visit.
      course.page = {};
      return `guest books ${nameOf(visit)} on the screen${news ? `, while ${news}` : ''}`;
    },
  },
  'use credits': {
    weight: 2,
    async take(course, dice) {
      if (!course.page.visit) return undefined;
      const wanted = dice.chance(0.7);
      await course.phone.applyCredits(wanted);
      return `guest ${wanted ? 'takes' : 'leaves'} their credits`;
    },
  },
};
