/*
 * Lets the guest add a lifeguard to a confirmed booking at the price that the phone names. The
 * payment goes through payFor, which compares what was taken before and after the press.
 */
import { BookingStatus } from '../../../sandbox/data/Booking';
import { bookingById } from '../../../sandbox/data/lookups';
import { inMoney } from '../sums';
import type { Knowledge } from '../Wish';
import { findOwnBookings } from './cancelling';
import { payFor } from './money';
import type { Steps } from './Step';

export const serviceSteps: Steps = {
  'hire a lifeguard': {
    weight: 6,
    async take(course, dice) {
      const { phone, world } = course;
      // Five adults are enough, four are not.
      const own = findOwnBookings(course, BookingStatus.Confirmed).filter(({ party }) => party.adults > 4);
      if (own.length === 0) return undefined;
      const { id } = dice.pick(own);
      const charges = await phone.priceLifeguard(id);
      // Without a price there is nothing to press, so the step ends before payFor.
      if (charges === undefined) return `guest finds no lifeguard for booking ${id}`;
      const wanted = {
        name: `have a lifeguard at booking ${id}`,
        price: { charges, deposit: 0 },
        // Looks the booking up at each call, as payFor asks both before and after the press.
        isDone: () => !!bookingById(world, id).services?.some(({ kind }) => kind === 'lifeguard'),
        look: async (): Promise<Knowledge> => ((await phone.hasLifeguard(id)) ? 'it is done' : 'it failed'),
      };
      await payFor(course, id, wanted, () => phone.hireLifeguard(id, 'card_1_visa'));
      return `guest hires a lifeguard for booking ${id}, for ${inMoney(charges)}`;
    },
  },
};
