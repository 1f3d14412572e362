import { answersAlone } from '../accounts/answersAlone';
import {
  ANSWER_HOURS,
  answerHoursOf,
  type Booking,
  type BookingChange,
  BookingStatus,
} from '../data/Booking';
import { listingById } from '../data/lookups';
import { welcomes } from '../data/seed/addBooking';
import { bookingReasons, type ReasonKey } from '../data/tables/bookingReasons';
import { HOUR, MINUTE, shifted } from '../data/time';
import type { World } from '../data/World';
import { movePauses } from '../general-availability/movePauses';
import { mailLeftCarts } from '../marketing/abandonedCarts';
import { nextStepOfMembership } from '../membership/nextStepOfMembership';
import { premiumsOf } from '../membership/Premium';
import { messagesOf, sortMessages } from '../messages/Message';
import { repliesOf } from '../messages/replies';
import { settleReplies } from '../messages/settleReplies';
import { endPassesOfBarred } from '../passes/cancelPass';
import { settlePasses } from '../passes/renewPass';
import { settleReferrals } from '../referrals/settleReferrals';
import { sendAutomatedMessages } from '../templates/sendAutomatedMessages';
import { showNewVideos } from '../video-tours/videoTours';
import { settleDeposits } from './deposits';
import { dropChange } from './dropChange';
import { openHoldsOf } from './ledger';
import { compensate, completeStay, confirmBooking, failPayment, turnDownRequest } from './moveBooking';
import { acceptChange } from './moveChange';
import { choiceEndOf } from './planRefund';
import { expireOffers } from './specialOffers';

/** How long a booking keeps its hours for a payment on the phone. */
const PAYMENT_MINUTES = 10;
const HOST_ANSWERS_AFTER = MINUTE / 3;
/** So that a host can still see who has just left. */
const COMPLETED_AFTER = HOUR;

/** A host says no to a visit that their rules don't allow, such as a party. */
function answerAsHost(world: World, booking: Booking, at: Date): void {
  const reasons = Object.keys(bookingReasons) as ReasonKey[];
  const reason = reasons.find((key) => bookingReasons[key].id === booking.reason?.id);
  if (!reason || welcomes(listingById(world, booking.listingId), reason)) confirmBooking(world, booking, at);
  else turnDownRequest(world, booking, 'Declined', at);
}

type Step = { at: Date; take(at: Date): void };

const earlierFirst = (one: Step, other: Step) => one.at.getTime() - other.at.getTime();

/** Whoever is asked has a day, or until it is too late. */
const answerDue = (askedAt: Date, latest: Date, hours = ANSWER_HOURS) =>
  new Date(Math.min(shifted(askedAt, hours * HOUR).getTime(), latest.getTime()));

/** The next thing that time alone does to a change: its payment or its chance ends, or the other side agrees. */
function nextStepOfChange(world: World, booking: Booking, change: BookingChange): Step {
  const { at: askedAt, by, isUnpaid, terms } = change;
  const drop = (at: Date) =>
    dropChange(world, booking, at, isUnpaid && by === 'guest' ? undefined : 'Expired');
  if (isUnpaid && by === 'guest') return { at: shifted(askedAt, PAYMENT_MINUTES * MINUTE), take: drop };
  const answererId = by === 'guest' ? listingById(world, booking.listingId).hostId : booking.guestId;
  if (answersAlone(world, answererId))
    return {
      at: shifted(askedAt, HOST_ANSWERS_AFTER),
      take: (at) => acceptChange(world, booking, change, at),
    };
  // Nobody agrees to a beginning that is over.
  const start = new Date(Math.min(booking.start.getTime(), terms.start.getTime()));
  return { at: answerDue(askedAt, start > askedAt ? start : booking.end), take: drop };
}

/** The next thing that time alone does to a booking, changes aside. */
function nextStepOfBooking(world: World, booking: Booking): Step | undefined {
  const { status, createdAt, start, end, listingId, change, cancellation } = booking;
  if (cancellation?.compensation === 'NotSelected')
    return {
      at: choiceEndOf(cancellation),
      take: (at) => compensate(world, booking, 'FullRefund', at),
    };
  if (status === BookingStatus.Confirmed)
    return { at: shifted(end, COMPLETED_AFTER), take: (at) => completeStay(world, booking, at) };
  if (status === BookingStatus.PaymentProcessing) {
    return {
      at: shifted(createdAt, PAYMENT_MINUTES * MINUTE),
      take: (at) => failPayment(world, booking, at),
    };
  }
  // A host who has proposed other terms waits for the guest.
  if (status !== BookingStatus.Pending || change?.by === 'host') return undefined;
  if (answersAlone(world, listingById(world, listingId).hostId)) {
    // Who pays on the phone has asked only when that is done.
    const askedAt = openHoldsOf(world, booking.id)[0]?.at ?? createdAt;
    return {
      at: shifted(askedAt, HOST_ANSWERS_AFTER),
      take: (at) => answerAsHost(world, booking, at),
    };
  }
  return {
    at: answerDue(createdAt, start, answerHoursOf(booking)),
    take: (at) => turnDownRequest(world, booking, 'Expired', at),
  };
}

/** What comes first. Whatever follows depends on it. */
function nextStep(world: World, booking: Booking): Step | undefined {
  const step = nextStepOfBooking(world, booking);
  const changeStep = booking.change && nextStepOfChange(world, booking, booking.change);
  return changeStep && !(step && step.at < changeStep.at) ? changeStep : step;
}

const dueSteps = (world: World, now: Date): Step[] =>
  [
    ...world.bookings.map((booking) => nextStep(world, booking)),
    ...premiumsOf(world).map((premium) => nextStepOfMembership(world, premium)),
  ].filter((step): step is Step => !!step && step.at <= now);

/** Within a minute somebody answers, or something happens to a booking or a membership. */
export const isDueSoon = (world: World, now: Date): boolean =>
  repliesOf(world).size > 0 || dueSteps(world, shifted(now, MINUTE)).length > 0;

/**
 * Does what has fallen due by now: unpaid and unanswered bookings and changes end, people answer, stays are completed,
 * refunds that nobody has chosen and deposits go back, offers end, listings are back from off season, videos are ready, referrals are paid, memberships
 * and passes begin and renew, and hosts' automated messages go out. It runs before every request, in place of timers,
 * so that a pinned clock works.
 */
export function settleDue(world: World, now: Date): void {
  const before = messagesOf(world).length;
  settleReplies(world, now);
  for (let steps = dueSteps(world, now); steps.length > 0; steps = dueSteps(world, now))
    for (const { at, take } of steps.sort(earlierFirst)) take(at);
  settleDeposits(world, now);
  expireOffers(world, now);
  endPassesOfBarred(world, now);
  // An off season that is over by now may have ended them.
  settlePasses(world, now);
  movePauses(world, now);
  showNewVideos(world, now);
  settleReferrals(world, now);
  mailLeftCarts(world, now);
  sendAutomatedMessages(world, now);
  sortMessages(world, before);
}
