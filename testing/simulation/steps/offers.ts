/*
 * Plays hosts making, withdrawing and outliving special offers on the guest's inquiries, and the
 * guest opening and declining them. Offers are made and withdrawn by mutations sent as the host,
 * while expiry ages the offer directly in the world. Each step returns a line for the log, or
 * undefined where there is nothing to act on. Opening an offer leaves its booking id in
 * course.page, and declining takes it from there, so a decline does nothing unless an offer was
 * opened before.
 */
import { offerFor, openOfferFor, specialOffersOf } from '../../../sandbox/booking/specialOffers';
import { isInquiry } from '../../../sandbox/data/Booking';
import type { Dice } from '../../../sandbox/data/seed/Dice';
import { DAY, shifted } from '../../../sandbox/data/time';
import type { Course } from '../Course';
import { inMoney } from '../sums';
import type { Steps } from './Step';
import { speakAsHost } from './speak';

/**
 * Only inquiries that start later than now count, so no offer is made for a time that has begun.
 */
const findInquiries = ({ world, guest }: Course) =>
  world.bookings.filter(
    (booking) => booking.guestId === guest.id && isInquiry(booking) && booking.start.getTime() > Date.now(),
  );

const findOffered = (course: Course) =>
  findInquiries(course).filter(({ id }) => openOfferFor(course.world, id));

/** In place of the one that is open. */
export async function makeOffer(course: Course, dice: Dice) {
  const inquiries = findInquiries(course);
  if (inquiries.length === 0) return undefined;
  // The offer repeats the inquiry's own times and adults, so the price is the one thing that the
  // host decides here.
  const { id, listingId, guestId, start, end, party } = dice.pick(inquiries);
  const price = dice.pick([90, 150, 310]);
  const outcome = await speakAsHost(course, listingId, 'createBookingSpecialOffer', {
    booking_id: id,
    guest_user_id: guestId,
    listing_id: listingId,
    start_datetime_utc: start.toISOString(),
    end_datetime_utc: end.toISOString(),
    adult_guests: party.adults,
    special_offer_price: price,
  });
  return `host offers ${id} for $${price}: ${outcome}`;
}

export async function withdrawOffer(course: Course, dice: Dice) {
  const offered = findOffered(course);
  if (offered.length === 0) return undefined;
  const { id, listingId } = dice.pick(offered);
  const outcome = await speakAsHost(course, listingId, 'cancelBookingSpecialOffer', { booking_id: id });
  return `host withdraws the offer for ${id}: ${outcome}`;
}

/** Three days after it was made. */
export async function expireOffer({ world }: Course) {
  // The first open offer in the world is taken, whosever inquiry it is for. Only its creation time
  // is moved, its state stays 'open' here.
  const open = specialOffersOf(world).find(({ state }) => state === 'open');
  if (!open) return undefined;
  open.createdAt = shifted(open.createdAt, -3 * DAY);
  return `the offer for ${open.bookingId} expires`;
}

export const offerSteps: Steps = {
  'a host makes an offer': { weight: 2, take: makeOffer },
  'a host withdraws an offer': { weight: 1, take: withdrawOffer },
  'an offer expires': { weight: 1, take: expireOffer },
  'open an offer': {
    weight: 4,
    async take(course, dice) {
      const offered = findOffered(course);
      if (offered.length === 0) return undefined;
      const { id } = dice.pick(offered);
      const visit = await course.phone.openOffer(id);
      // Without a visit the page is emptied, so that a later decline can't act on an offer that
      // isn't on the screen.
      course.page = visit ? { visit, offeredId: id } : {};
      const price = course.phone.readPrice();
      return `guest opens the offer for ${id}: ${price === undefined ? 'no price' : inMoney(price)}`;
    },
  },
  'decline an offer': {
    weight: 2,
    async take(course) {
      const { offeredId: id } = course.page;
      if (!id) return undefined;
      // Held from before the press, so that a newer offer for the same booking can be told from
      // this one by identity.
      const offer = openOfferFor(course.world, id);
      // Its page shows the latest one alone.
      const isReplaced = () => offerFor(course.world, id) !== offer;
      // Its state is read anew at each call. Once another offer has taken its place the answer is
      // undefined, neither done nor failed.
      const readTruth = () => ({ isDone: isReplaced() ? undefined : offer?.state === 'declined' });
      const look = async () =>
        (await course.phone.readOfferStatus(id)) === 'Declined' ? 'it is done' : 'it failed';
      await course.ask({ name: `decline offer ${offer?.id} for ${id}`, readTruth, look }, () =>
        course.phone.turnOfferDown(id),
      );
      return `guest declines the offer for ${id}`;
    },
  },
};
