/*
 * Lets the guest change a booking in two steps: first plan new times and adults and see the price,
 * then send that plan. The plan waits in course.page between the two, so sending needs a planned
 * change and a price that can still be read. Whether it worked is judged twice, by the world's own
 * records and by the terms that the phone shows.
 */
import { bookingById } from '../../../sandbox/data/lookups';
import { HOUR } from '../../../sandbox/data/time';
import type { Course } from '../Course';
import { CHANGEABLE, findOwnBookings } from './cancelling';
import { askedOf, namePrice, nameWallet, payFor, someWallet } from './money';
import { isSamePlan, namePlan, type Plan, planOf } from './Plan';
import type { Steps } from './Step';

/** Whether it is so by now, or its host has been asked. */
function isPlanned({ world }: Course, id: number, plan: Plan) {
  const booking = bookingById(world, id);
  // While a request to the host is waiting, its terms are compared instead of the booking's, which
  // still has the old plan.
  return isSamePlan(plan, planOf(askedOf(booking)?.terms ?? booking));
}

/** Where the guest looks, should nobody have told them. */
export const lookAtTerms = async ({ phone }: Course, id: number, plan: Plan) => {
  const found = await phone.readTerms(id);
  // Terms that can't be read count as failed, just like terms that differ.
  return found && isSamePlan(found.plan, plan) ? 'it is done' : 'it failed';
};

export const ownChangeSteps: Steps = {
  'plan a change': {
    weight: 3,
    async take(course, dice) {
      const own = findOwnBookings(course, ...CHANGEABLE);
      if (own.length === 0) return undefined;
      // A change can cost them their lifeguard.
      const guarded = own.filter(({ services }) => services?.length);
      const booking = dice.pick(guarded.length > 0 ? guarded : own);
      const { id, start, end, party } = booking;
      const later = dice.pick([-1, 0, 0, 1]);
      // Applied to the end on top of the shift: 10:00 to 12:00 with later 1 and longer -1 becomes
      // 11:00 to 12:00. With 0, 0 and no change in adults, the plan equals the booking.
      const longer = dice.pick([-1, 0, 1, 1]);
      const adults = party.adults + dice.pick([-1, 0, 1]);
      const plan = {
        start: start.getTime() + later * HOUR,
        end: end.getTime() + (later + longer) * HOUR,
        adults,
      };
      const price = await course.phone.editBooking(id, { later, longer, adults });
      // Without a price nothing stays planned, so an older plan can't be sent by mistake.
      course.page = price ? { planned: { id, plan } } : {};
      return `guest wants booking ${id} from ${namePlan(plan)}: ${price ? namePrice(price) : 'no price'}`;
    },
  },
  'send a change': {
    weight: 5,
    async take(course, dice) {
      const { planned } = course.page;
      const price = course.phone.readEdits();
      if (!planned || !price) return undefined;
      const { id, plan } = planned;
      const wanted = {
        name: `have booking ${id} from ${namePlan(plan)}`,
        price,
        isDone: () => isPlanned(course, id, plan),
        look: () => lookAtTerms(course, id, plan),
      };
      // Undefined where the change costs nothing or brings money back, and then the edits are sent
      // without the wallet.
      const wallet = someWallet(dice, price);
      await payFor(course, id, wanted, () =>
        wallet ? course.phone.payInFlow(wallet) : course.phone.sendEdits(),
      );
      return `guest sends that, for ${namePrice(price)}${nameWallet(wallet)}`;
    },
  },
};
