/*
 * Turns a signed-in guest's request into a booking. bookPool finds the user and runs book inside
 * orRefusal; book plans the visit, looks for a payment problem, and only then has addBooking write
 * to the world. The same plan goes through all these steps, and the booking made from it ends at a
 * payment intent or at takePayment. The checks have to stay ahead of addBooking, since none of
 * these functions undoes its writes.
 */
import { findCardProblem } from '../accounts/findCardProblem';
import { invitesExperimentFor } from '../booking-invites/invitesExperiment';
import { type Context, orRefusal, refuse, requireUser } from '../context';
import { type Booking, BookingStatus } from '../data/Booking';
import type { User } from '../data/User';
import { nextId } from '../data/World';
import { isRecord } from '../engine/Reply';
import { spendHours } from '../passes/spendPass';
import { startTrial } from '../passes/trialPass';
import { programmeFor } from '../resolvers/partnerships';
import { isUnderAge } from '../resolvers/session';
import type { BookPoolInput } from './BookPoolInput';
import { takePayment } from './moveBooking';
import { openPaymentIntent } from './paymentIntents';
import { type BookingPlan, planBooking } from './planBooking';
import { spendFor } from './spendings';

const isPaidOnPhone = ({ apple_google_pay }: BookPoolInput, { price }: BookingPlan) =>
  !!apple_google_pay && price.total > 0;

/** A deposit and a new pass want a card, even where credits pay for the visit. */
function findPaymentProblem(data: BookPoolInput, plan: BookingPlan, guest: User, now: Date) {
  const { price, upsell } = plan;
  // This has to come before the card check: with a price above zero, isPaidOnPhone would let a
  // phone payment skip that check, new pass and all.
  if (upsell && data.apple_google_pay) return 'Choose one of your saved cards to start a pass.';
  // The deposit counts here but not in isPaidOnPhone. With a total of 0 and a deposit of 50, even
  // a phone request goes on to findCardProblem.
  const needsCard = price.total + price.deposit > 0 || upsell !== undefined;
  return needsCard && !isPaidOnPhone(data, plan)
    ? findCardProblem(guest, data.payment_source_id, now, 'your booking')
    : undefined;
}

function readSurvey(answers: unknown): Booking['surveyAnswers'] {
  // Anything but a record counts as no answers. Values become text, so { pets: 2 } is kept as {
  // pets: '2' }.
  if (!isRecord(answers)) return undefined;
  return Object.fromEntries(Object.entries(answers).map(([key, answer]) => [key, String(answer)]));
}

/** Puts the booking into the books, with all that it uses up. Its payment is the next step. */
function addBooking(data: BookPoolInput, plan: BookingPlan, guest: User, context: Context): Booking {
  const { world, now } = context;
  const { listing, cover, upsell, inquiry, offer, ...terms } = plan;
  const booking: Booking = {
    ...terms,
    id: inquiry?.id ?? nextId(world, 'booking'),
    listingId: listing.id,
    guestId: guest.id,
    status: BookingStatus.PaymentProcessing,
    cardId: data.apple_google_pay ? null : (data.payment_source_id ?? null),
    messageForHost: data.host_message?.trim() || undefined,
    surveyAnswers: programmeFor(listing, context) && readSurvey(data.survey_response),
    invitesExperiment: invitesExperimentFor(guest.id, context),
    inquiry,
    createdAt: now(),
    confirmedAt: null,
    checkedInAt: null,
    cancellation: null,
  };
  // The booking has taken over the inquiry's id, so it takes its place in the list too; a push
  // would leave two entries under one id. indexOf compares by identity, so the plan must hold the
  // very object that is in world.bookings.
  if (inquiry) world.bookings[world.bookings.indexOf(inquiry)] = booking;
  else world.bookings.push(booking);
  if (offer) offer.state = 'booked';

  spendFor(world, booking);
  const guestPass = cover && world.guestPasses.find(({ id }) => id === data.guest_pass_id);
  if (guestPass) spendHours(guestPass, booking, cover);
  if (upsell) startTrial(world, upsell, booking);
  return booking;
}

function book(data: BookPoolInput, guest: User, context: Context) {
  const { world, now } = context;
  if (isUnderAge(guest, now())) refuse('You must be at least 18 years old to book.');
  const plan = planBooking(data, guest, context);
  const problem = findPaymentProblem(data, plan, guest, now());
  // Returned rather than refused, so that the answer carries PAYMENT_FAILED.
  if (problem) return { status: 'PAYMENT_FAILED', message: problem };

  const booking = addBooking(data, plan, guest, context);
  const answer = { booking_id: booking.id, booking };
  if (isPaidOnPhone(data, plan)) {
    const { clientSecret } = openPaymentIntent(world, booking);
    return { ...answer, status: 'WAITING_FOR_GOOGLE_APPLE_PAYMENT', payment_client_secret: clientSecret };
  }
  takePayment(world, booking, now());
  return { ...answer, status: 'BOOKING_SUCCESSFUL' };
}

/** Checks everything first: after a refusal nothing is kept, taken or charged. */
export function bookPool(data: BookPoolInput, context: Context) {
  const guest = requireUser(context);
  return orRefusal('BOOKING_FAILED', () => book(data, guest, context));
}
