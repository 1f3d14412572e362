/*
 * A guest prolongs a stay that is under way, first choosing the extra time and then paying for it.
 * The new end travels between the two steps in course.page.extension, as a time in milliseconds,
 * and is what both the world and the phone are later compared with.
 */
import { BookingStatus } from '../../../sandbox/data/Booking';
import { bookingById } from '../../../sandbox/data/lookups';
import type { Course } from '../Course';
import { namePrice, nameWallet, payFor, someWallet } from './money';
import type { Steps } from './Step';

/**
 * A stay that starts right now counts and one that ends right now does not. If several run at
 * once, the first in the world's list is taken.
 */
const findRunning = ({ world, guest }: Course) =>
  world.bookings.find(
    ({ guestId, status, start, end }) =>
      guestId === guest.id &&
      status === BookingStatus.Confirmed &&
      start.getTime() <= Date.now() &&
      end.getTime() > Date.now(),
  );

/**
 * Cuts hours and minutes out of the ISO text, which is in UTC: a time part of 18:30:00.000Z
 * becomes 18:30.
 */
const write = (end: number) => new Date(end).toISOString().slice(11, 16);

export const extendingSteps: Steps = {
  'choose a longer stay': {
    weight: 2,
    async take(course, dice) {
      const stay = findRunning(course);
      if (!stay) return undefined;
      const end = await course.phone.chooseExtension(stay.id, dice.pick([30, 60, 90]));
      course.page = end ? { extension: { id: stay.id, end } } : {};
      const price = course.phone.readExtension();
      return `guest wants to stay until ${end && write(end)}: ${price ? namePrice(price) : 'no price'}`;
    },
  },
  'pay for a longer stay': {
    weight: 4,
    async take(course, dice) {
      const { extension } = course.page;
      const price = course.phone.readExtension();
      if (!extension || !price) return undefined;
      const { id, end } = extension;
      const wanted = {
        name: `stay at ${id} until ${write(end)}`,
        price,
        // The end must match to the millisecond, so a stay prolonged by some other length does not
        // count as this one.
        isDone: () => bookingById(course.world, id).end.getTime() === end,
        look: async () => ((await course.phone.readTerms(id))?.plan.end === end ? 'it is done' : 'it failed'),
      };
      const wallet = someWallet(dice, price);
      const wish = await payFor(course, id, wanted, () => course.phone.payForExtension(wallet));
      // The sheet has closed.
      if (wish.knows === 'it is done') course.page = {};
      return `guest pays ${namePrice(price)} for that${nameWallet(wallet)}`;
    },
  },
};
