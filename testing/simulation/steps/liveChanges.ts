/*
 * A guest changes a booking through sheets on its page: more adults for one to come, or more time
 * for one under way. Either choice ends in show, which stores a LiveChange in course.page.live and
 * reads the price. One shared paying step then works from that object without knowing which change
 * it is, because the object brings its own checks.
 */
import { BookingStatus } from '../../../sandbox/data/Booking';
import { bookingById } from '../../../sandbox/data/lookups';
import type { Course } from '../Course';
import { findOwnBookings } from './cancelling';
import { askedOf, namePrice, nameWallet, payFor, someWallet } from './money';
import type { Steps } from './Step';

/** What a sheet on the booking's page is about to change. */
export interface LiveChange {
  id: number;
  name: string;
  isDone(): boolean;
  /** What the booking's page says of it. */
  isShown(): Promise<boolean>;
}

const findRunning = ({ world, guest }: Course) =>
  world.bookings.find(
    ({ guestId, status, start, end }) =>
      guestId === guest.id &&
      status === BookingStatus.Confirmed &&
      start.getTime() <= Date.now() &&
      end.getTime() > Date.now(),
  );

/** Whether a booking is for so many people by now, or its host has been asked. */
function isFor({ world }: Course, id: number, adults: number) {
  const booking = bookingById(world, id);
  // The booking's own party and the terms asked for are tested alike, so the wish holds as soon as
  // either has the number. Without a request the second entry is undefined and matches nothing.
  return [booking, askedOf(booking)?.terms].some((terms) => terms?.party.adults === adults);
}

/** Gives what the guest reads. */
function show(course: Course, live?: LiveChange) {
  // Called without a change, this empties the page, so a failed choice also removes the one before
  // it.
  course.page = live ? { live } : {};
  const price = course.phone.readLivePrice();
  return `guest wants to ${live?.name ?? 'change a booking'}: ${price ? namePrice(price) : 'no price'}`;
}

export const liveChangeSteps: Steps = {
  'choose more guests': {
    weight: 3,
    async take(course, dice) {
      const { phone } = course;
      const own = findOwnBookings(course, BookingStatus.Confirmed);
      if (own.length === 0) return undefined;
      const { id, party } = dice.pick(own);
      const adults = party.adults + dice.pick([1, 4, 8]);
      if (!(await phone.chooseMoreGuests(id, adults))) return show(course);
      return show(course, {
        id,
        name: `bring ${adults} to booking ${id}`,
        isDone: () => isFor(course, id, adults),
        isShown: async () => {
          const terms = await phone.readTerms(id);
          // Mirrors isFor on the phone: either the booked terms or the plan may show the new
          // number.
          return [terms?.booked, terms?.plan].some((plan) => plan?.adults === adults);
        },
      });
    },
  },
  'choose a longer stay': {
    weight: 2,
    async take(course, dice) {
      const { phone, world } = course;
      const stay = findRunning(course);
      if (!stay) return undefined;
      const { id } = stay;
      const end = await phone.chooseLongerStay(id, dice.pick([30, 60, 90]));
      if (end === undefined) return show(course);
      return show(course, {
        id,
        name: `stay at ${id} until ${new Date(end).toISOString().slice(11, 16)}`,
        isDone: () => bookingById(world, id).end.getTime() === end,
        // Only the booked end counts here, matching isDone, which looks at the booking and not at
        // a request.
        isShown: async () => (await phone.readTerms(id))?.booked.end === end,
      });
    },
  },
  'pay for it': {
    weight: 9,
    async take(course, dice) {
      const { live } = course.page;
      const price = course.phone.readLivePrice();
      // Both are needed: the page says what is to change, the phone whether a price for it is
      // still on show.
      if (!live || !price) return undefined;
      // Takes id and isShown out, which leaves name and isDone for payFor. The yes or no of
      // isShown is turned into the words that a look has to give.
      const { id, isShown, ...wanted } = live;
      const look = async () => ((await isShown()) ? 'it is done' : 'it failed');
      const wallet = someWallet(dice, price);
      const wish = await payFor(course, id, { ...wanted, price, look }, () =>
        course.phone.payForLiveChange(wallet),
      );
      // The sheet has closed.
      if (wish.knows === 'it is done') course.page = {};
      return `guest pays ${namePrice(price)} for that${nameWallet(wallet)}`;
    },
  },
};
