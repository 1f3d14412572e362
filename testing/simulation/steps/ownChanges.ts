import { type BookingTerms, BookingStatus } from '../../../sandbox/data/Booking';
import { bookingById } from '../../../sandbox/data/lookups';
import { HOUR, shifted } from '../../../sandbox/data/time';
import type { Course } from '../Course';
import { findOwnBookings } from './cancelling';
import { watchMoney } from './money';
import type { Steps } from './Step';

export type Plan = Pick<BookingTerms, 'start' | 'end' | 'party'>;

const isSame = (one: Plan, { start, end, party }: Plan) =>
  one.start.getTime() === start.getTime() &&
  one.end.getTime() === end.getTime() &&
  one.party.adults === party.adults;

/** Whether it is so by now, or its host has been asked. */
function isPlanned({ world }: Course, id: number, plan: Plan) {
  const booking = bookingById(world, id);
  return isSame(plan, booking.change?.by === 'guest' ? booking.change.terms : booking);
}

export const ownChangeSteps: Steps = {
  'plan a change': {
    weight: 3,
    async take(course, dice) {
      const own = findOwnBookings(course, BookingStatus.Confirmed, BookingStatus.Pending);
      if (own.length === 0) return undefined;
      const { id, start, end, party } = dice.pick(own);
      const later = dice.pick([-1, 0, 0, 1]);
      const longer = dice.pick([-1, 0, 1]);
      const adults = party.adults + dice.pick([-1, 0, 1]);
      const price = await course.phone.editBooking(id, { later, longer, adults });
      course.page = {};
      const what = `booking ${id} ${later} hours later, ${longer} longer, with ${adults}`;
      if (!price) return `guest wants ${what}: no price`;
      course.page.planned = {
        id,
        plan: {
          start: shifted(start, later * HOUR),
          end: shifted(end, (later + longer) * HOUR),
          party: { ...party, adults },
        },
      };
      return `guest wants ${what}: ${price.charges / 100}`;
    },
  },
  'send a change': {
    weight: 5,
    async take(course) {
      const { planned } = course.page;
      const price = course.phone.readEdits();
      if (!planned || !price) return undefined;
      const { id, plan } = planned;
      const money = watchMoney(course.world, id);
      const isDone = () => isPlanned(course, id, plan);
      const times = `${plan.start.toISOString()} to ${plan.end.toISOString()} with ${plan.party.adults}`;
      const wish = await course.ask(
        {
          name: `have booking ${id} from ${times}`,
          sums: money.name(price),
          readTruth: () => ({ isDone: isDone() }),
          look: async () => ((await course.phone.isAsPlanned(id, plan)) ? 'it is done' : 'it failed'),
        },
        course.phone.sendEdits,
      );
      wish.readTruth = money.seal(isDone);
      return `guest sends that, for ${money.name(price)}`;
    },
  },
};
