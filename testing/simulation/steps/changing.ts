/*
 * A guest brings more adults to a confirmed booking, choosing the number in one step and paying in
 * another. The first leaves the booking's id and the new number in course.page.change. The second
 * needs that entry and a price that the phone can still read, and pays through payFor.
 */
import { BookingStatus, partySize } from '../../../sandbox/data/Booking';
import { bookingById } from '../../../sandbox/data/lookups';
import type { Course } from '../Course';
import { findOwnBookings } from './cancelling';
import { namePrice, nameWallet, payFor, someWallet } from './money';
import type { Steps } from './Step';

/** Whether a booking is for so many people by now, or its host has been asked. */
function isFor({ world }: Course, id: number, adults: number) {
  const { party, change } = bookingById(world, id);
  // A request by the host for the same number does not count. From 2 adults with 4 more, this
  // holds once the party has 6 adults or the guest's own request asks for 6.
  return party.adults === adults || (change?.by === 'guest' && change.terms.party.adults === adults);
}

export const changingSteps: Steps = {
  'choose more guests': {
    weight: 3,
    async take(course, dice) {
      const own = findOwnBookings(course, BookingStatus.Confirmed);
      if (own.length === 0) return undefined;
      const { id, party } = dice.pick(own);
      const adults = party.adults + dice.pick([1, 4, 8]);
      const price = await course.phone.chooseMoreGuests(id, adults);
      // Without a price the page is emptied, so that the paying step cannot pick up an earlier
      // choice.
      course.page = price ? { change: { id, adults } } : {};
      return `guest wants to come with ${adults} to booking ${id}, of ${partySize(party)}`;
    },
  },
  'pay for more guests': {
    weight: 5,
    async take(course, dice) {
      const { change } = course.page;
      const price = course.phone.readDifference();
      if (!change || !price) return undefined;
      const { id, adults } = change;
      const wanted = {
        name: `bring ${adults} to booking ${id}`,
        price,
        isDone: () => isFor(course, id, adults),
        look: async () =>
          (await course.phone.readTerms(id))?.plan.adults === adults ? 'it is done' : 'it failed',
      } as const;
      const wallet = someWallet(dice, price);
      const wish = await payFor(course, id, wanted, () => course.phone.payForChange(wallet));
      // The sheet has closed.
      if (wish.knows === 'it is done') course.page = {};
      return `guest pays ${namePrice(price)} for that${nameWallet(wallet)}`;
    },
  },
};
