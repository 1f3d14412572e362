/*
 * Host and guest negotiate changes to bookings that have not begun. The host's moves go out
 * through speakAsHost, while the guest reads and answers on the phone. Opening a change stores its
 * booking's id in course.page.reviewedId, and accepting or declining needs both that id and a
 * review that the phone can still read. Accepting runs through payFor and declining through
 * course.ask.
 */
import type { BookingChange } from '../../../sandbox/data/Booking';
import { bookingById } from '../../../sandbox/data/lookups';
import type { Dice } from '../../../sandbox/data/seed/Dice';
import { HOUR, shifted } from '../../../sandbox/data/time';
import type { Course } from '../Course';
import { CHANGEABLE, findOwnBookings } from './cancelling';
import { namePrice, nameWallet, payFor, someWallet } from './money';
import { lookAtTerms } from './ownChanges';
import { isSamePlan, namePlan, planOf } from './Plan';
import type { Steps } from './Step';
import { speakAsHost } from './speak';

/**
 * Unpaid changes are left out, so neither side is offered one to open, answer or take back.
 */
const findChanges = (course: Course, by: BookingChange['by']) =>
  findOwnBookings(course, ...CHANGEABLE).filter(({ change }) => change?.by === by && !change.isUnpaid);

/** Another one takes the place of a request that is still open. */
export async function askForChange(course: Course, dice: Dice) {
  const own = findOwnBookings(course, ...CHANGEABLE);
  if (own.length === 0) return undefined;
  const { id, listingId, start, end, party } = dice.pick(own);
  const later = dice.pick([-1, 1, 2]);
  const adults = party.adults + dice.pick([0, 1]);
  // A 0 stands for no special offer: it is sent as undefined, and the log then speaks of the usual
  // price.
  const price = dice.pick([0, 50, 400, 600]);
  // Start and end move together, and the end may move one hour further. With later at 1 and that
  // extra hour, a booking from 14:00 to 16:00 becomes 15:00 to 18:00; with later at -1 and no
  // extra hour it becomes 13:00 to 15:00.
  const outcome = await speakAsHost(course, listingId, 'editBooking', {
    booking_id: id,
    start_datetime: shifted(start, later * HOUR).toISOString(),
    end_datetime: shifted(end, (later + dice.pick([0, 1])) * HOUR).toISOString(),
    adult_guests: adults,
    special_offer_price: price || undefined,
    reschedule_message: 'The pool is being serviced.',
  });
  const terms = `${later} hours later, with ${adults}, for ${price ? `$${price}` : 'the usual price'}`;
  return `host asks for booking ${id} ${terms}: ${outcome}`;
}

export async function takeChangeBack(course: Course, dice: Dice) {
  const open = findChanges(course, 'host');
  if (open.length === 0) return undefined;
  const { id, listingId } = dice.pick(open);
  const outcome = await speakAsHost(course, listingId, 'cancelEditReservationRequest', { booking_id: id });
  return `host takes back what they have asked for booking ${id}: ${outcome}`;
}

export async function answerChange(course: Course, dice: Dice) {
  const open = findChanges(course, 'guest');
  if (open.length === 0) return undefined;
  const { id, listingId } = dice.pick(open);
  // The picked word is both the field that speakAsHost is given and the wording of the log, so it
  // has to stay a valid field name.
  const field = dice.pick(['approveEditReservation', 'declineEditReservation'] as const);
  const outcome = await speakAsHost(course, listingId, field, { booking_id: id });
  return `host: ${field} of booking ${id}: ${outcome}`;
}

export const hostChangeSteps: Steps = {
  'host asks for a change': { weight: 3, take: askForChange },
  'host takes a change back': { weight: 1, take: takeChangeBack },
  'host answers a change': { weight: 2, take: answerChange },
  'open a change': {
    weight: 3,
    async take(course, dice) {
      const open = [...findChanges(course, 'host'), ...findChanges(course, 'guest')];
      if (open.length === 0) return undefined;
      const { id } = dice.pick(open);
      const review = await course.phone.reviewChange(id);
      // Only a change that could be read is remembered; otherwise an earlier id would let the
      // answering steps act on the wrong booking.
      course.page = review ? { reviewedId: id } : {};
      const words = review && `${review.isOwn ? 'their own' : "the host's"}, ${namePlan(review.plan)}`;
      return `guest opens the change of booking ${id}: ${words ?? 'nothing to read'}`;
    },
  },
  'accept a change': {
    weight: 3,
    async take(course, dice) {
      const { reviewedId: id } = course.page;
      const review = course.phone.readReview();
      // Guests cannot agree to their own request, which waits for the host.
      if (!id || !review || review.isOwn) return undefined;
      const { plan, price } = review;
      const wanted = {
        name: `agree to booking ${id} from ${namePlan(plan)}`,
        price,
        // The booking itself must have taken on the plan that was read, as the request
        // disappearing would not show which way it ended.
        isDone: () => isSamePlan(plan, planOf(bookingById(course.world, id))),
        look: () => lookAtTerms(course, id, plan),
      };
      const wallet = someWallet(dice, price);
      // Without a wallet there is nothing to pay with, and the plain answer is pressed instead of
      // the payment.
      await payFor(course, id, wanted, () =>
        wallet ? course.phone.payInFlow(wallet) : course.phone.answerChange('accept'),
      );
      return `guest agrees to booking ${id} from ${namePlan(plan)}, for ${namePrice(price)}${nameWallet(wallet)}`;
    },
  },
  'decline a change': {
    weight: 2,
    async take(course) {
      const { reviewedId: id } = course.page;
      const review = course.phone.readReview();
      if (!id || !review) return undefined;
      // The same button row serves both cases: a request of the guest's own is withdrawn, one by
      // the host is declined.
      const answer = review.isOwn ? 'withdraw' : 'decline';
      // Noted before the press, to tell this request from one that replaces it. While the booking
      // still carries this id the answer has not worked, so isDone is false. Once the id is gone
      // or another stands there, isDone is undefined and never true.
      const openId = bookingById(course.world, id).change?.id;
      // Its host may have ended it.
      const readTruth = () => ({
        isDone: openId && bookingById(course.world, id).change?.id === openId ? false : undefined,
      });
      const look = async () => ((await course.phone.readTerms(id))?.isAsked ? 'it failed' : 'it is done');
      const name = `${answer} booking ${id} from ${namePlan(review.plan)}`;
      await course.ask({ name, readTruth, look }, () => course.phone.answerChange(answer));
      return `guest: ${name}`;
    },
  },
};
