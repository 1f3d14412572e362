import { ledgerOf } from '../../../sandbox/booking/ledger';
import { type Booking, BookingStatus, partySize } from '../../../sandbox/data/Booking';
import { bookingById } from '../../../sandbox/data/lookups';
import type { World } from '../../../sandbox/data/World';
import { inMoney } from '../sums';
import type { Truth } from '../Wish';
import { findOwnBookings } from './cancelling';
import type { Steps } from './Step';

/** Whether a booking is for so many people by now, or its host has been asked. */
function watchParty(world: World, { id }: Booking, adults: number): () => Truth {
  const { length } = ledgerOf(world);
  const isDone = () => {
    const { party, change } = bookingById(world, id);
    return party.adults === adults || (change?.by === 'guest' && change.terms.party.adults === adults);
  };
  const wasDone = isDone();
  return () => {
    const paid = ledgerOf(world)
      .slice(length)
      .find(
        ({ bookingId, kind, purpose }) =>
          bookingId === id && purpose === 'booking' && (kind === 'charge' || kind === 'hold'),
      );
    // Another change, an answer by the host or a cancellation may have undone it.
    const isUndone =
      wasDone ||
      bookingById(world, id).status !== BookingStatus.Confirmed ||
      (!isDone() && paid !== undefined);
    return { isDone: isUndone ? undefined : isDone(), sums: inMoney(paid?.amount ?? 0) };
  };
}

export const changingSteps: Steps = {
  'choose more guests': {
    weight: 3,
    async take(course, dice) {
      const own = findOwnBookings(course, BookingStatus.Confirmed);
      if (own.length === 0) return undefined;
      const { id, party } = dice.pick(own);
      const adults = party.adults + dice.pick([1, 4, 8]);
      const difference = await course.phone.chooseMoreGuests(id, adults);
      course.page = difference === undefined ? {} : { change: { id, adults } };
      return `guest wants to come with ${adults} to booking ${id}, of ${partySize(party)}`;
    },
  },
  'pay for more guests': {
    weight: 5,
    async take(course) {
      const { change } = course.page;
      const difference = course.phone.readDifference();
      if (!change || difference === undefined) return undefined;
      const { id, adults } = change;
      const name = `bring ${adults} to booking ${id}`;
      const readTruth = watchParty(course.world, bookingById(course.world, id), adults);
      const look = async () => ((await course.phone.readAdults(id)) === adults ? 'it is done' : 'it failed');
      await course.ask({ name, sums: inMoney(difference), readTruth, look }, course.phone.payForChange);
      return `guest pays ${inMoney(difference)} for that`;
    },
  },
};
