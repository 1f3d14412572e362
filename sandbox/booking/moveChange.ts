import {
  type Booking,
  type BookingChange,
  BookingStatus,
  type BookingTerms,
  isPaid,
  paidFor,
} from '../data/Booking';
import type { Cents } from '../data/countries';
import { listingById, userById } from '../data/lookups';
import type { World } from '../data/World';
import { takeBackCredits } from '../membership/earnCredits';
import { addNote } from '../messages/addNote';
import { tellStep } from '../messages/systemMessages';
import { keepGift, updateTrial } from '../passes/trialPass';
import { announceBooking } from './bookingNews';
import { answererOf, dropChange } from './dropChange';
import { currencyOf, enterFor } from './enterFor';
import { holdAnew } from './holdAnew';
import { changeCredits, openHoldsOf, release } from './ledger';
import { confirmBooking } from './moveBooking';
import { refund } from './refund';
import { dismissLifeguard, lostLifeguard, servicesAfter } from './services';
import { moveCredits, paidForLostHours, takePassHours } from './spendings';

// A change of a booking moves by these rules, whoever asks for it. Whether they may ask is the caller's question.

/** What the price of a booking rises by, deposits aside. Below 0 it falls. */
const differenceOf = (booking: Booking, { terms }: BookingChange) => terms.price.total - booking.price.total;

/** What the guest has to pay for a change. What a lifeguard has cost who can't come any more goes towards it. */
export function dueFor(booking: Booking, change: BookingChange, at: Date): Cents {
  const spared = lostLifeguard(booking, change.terms, at)?.price ?? 0;
  return Math.max(0, differenceOf(booking, change) - spared);
}

const termsOf = ({ start, end, party, amenityIds, price, passHours, passId }: Booking): BookingTerms => ({
  start,
  end,
  party,
  amenityIds,
  price,
  passHours,
  passId,
});

/** A paid booking's guest pays the difference or gets it back. */
function settleDifference(world: World, booking: Booking, change: BookingChange, at: Date): void {
  const { terms, paidWith } = change;
  const difference = differenceOf(booking, change);
  const due = dueFor(booking, change, at);
  const lifeguard = lostLifeguard(booking, terms, at);
  if (lifeguard) dismissLifeguard(world, booking, at);
  const charge = (amount: Cents, way?: string | null) =>
    enterFor(world, booking, { kind: 'charge', purpose: 'booking', amount, paidWith: way, at });
  if (difference > 0) {
    charge(difference - due, lifeguard?.cardId);
    charge(due, paidWith);
  } else refund(world, booking, -difference, at);

  const { deposit: amount } = terms.price;
  if (amount === booking.price.deposit) return;
  release(world, openHoldsOf(world, booking.id, 'deposit'), at);
  enterFor(world, booking, { kind: 'hold', purpose: 'deposit', amount, paidWith: booking.depositCardId, at });
}

function applyChange(world: World, booking: Booking, change: BookingChange, at: Date): void {
  const { terms, paidWith } = change;
  // A smaller one stays on the card that it is held on: nobody has looked at the other.
  if (terms.price.deposit > booking.price.deposit) booking.depositCardId = paidWith;
  if (isPaid(booking)) settleDifference(world, booking, change, at);
  else holdAnew(world, booking, { amount: terms.price.total, paidWith, at });
  const guest = userById(world, booking.guestId);
  changeCredits(world, guest, {
    purpose: 'booking',
    amount: booking.price.credits - terms.price.credits,
    currency: currencyOf(world, booking),
    bookingId: booking.id,
    at,
  });
  if (booking.end <= at) booking.leftAt ??= booking.end;
  booking.former = { terms: termsOf(booking), until: at };
  takePassHours(world, booking, terms.passHours);
  booking.services = servicesAfter(booking, terms, at);
  Object.assign(booking, terms);
  delete booking.change;
  takeBackCredits(world, booking, at);
  updateTrial(world, booking, at);
  announceBooking(world, booking, 'updated');
}

/** The other side is asked. */
function requestChange(world: World, booking: Booking, change: BookingChange, at: Date): void {
  const { by, paidWith } = change;
  if (by === 'guest') {
    const due = dueFor(booking, change, at);
    if (isPaid(booking))
      enterFor(world, booking, { kind: 'hold', purpose: 'booking', amount: due, paidWith, at });
    else holdAnew(world, booking, { amount: booking.price.total + due, paidWith, at });
  }
  announceBooking(world, booking, 'updated');
  tellStep(world, booking, { kind: 'BookingEditRequestCreated', by, at });
}

/** It happens now. Hosts ask about everything but a refund. */
function changeAtOnce(world: World, booking: Booking, change: BookingChange, at: Date): void {
  const { by } = change;
  const { price, passHours = 0 } = booking;
  const lostHours = by === 'host' ? passHours - (change.terms.passHours ?? 0) : 0;
  const forLostHours = paidForLostHours(world, booking, at, lostHours);
  applyChange(world, booking, change, at);
  keepGift(world, booking, change.givenBack ?? 0);
  moveCredits(world, booking, forLostHours, at);
  const refunded = paidFor(price) - paidFor(booking.price);
  const kind = by === 'host' ? 'PartialRefundMessage' : 'BookingEditRequestAutoApproved';
  tellStep(world, booking, { kind, by, at, refunded, forLostHours });
}

/** What it costs is paid or promised. */
export function proceedWithChange(world: World, booking: Booking, change: BookingChange, at: Date): void {
  const { by, note, needsAnswer } = change;
  change.isUnpaid = false;
  const proceed = needsAnswer ? requestChange : changeAtOnce;
  proceed(world, booking, change, at);
  if (!note) return;
  const { guestId, listingId, id: bookingId } = booking;
  const { hostId } = listingById(world, listingId);
  const [senderId, receiverId] = by === 'guest' ? [guestId, hostId] : [hostId, guestId];
  addNote(world, { senderId, receiverId, text: note, bookingId, at });
}

export function acceptChange(world: World, booking: Booking, change: BookingChange, at: Date): void {
  change.isUnpaid = false;
  change.needsAnswer = false;
  applyChange(world, booking, change, at);
  const by = answererOf(change);
  tellStep(world, booking, { kind: 'BookingEditRequestApproved', by, at });
  // The host has answered a request with terms of their own, and these are agreed now.
  if (booking.status === BookingStatus.Pending) confirmBooking(world, booking, at, by);
}

/** What became of a payment on the phone. Whoever did not pay to accept a change can still do so. */
export function settleChange(world: World, booking: Booking, isPaid: boolean, at: Date): void {
  const { change } = booking;
  if (!change) return;
  if (change.by === 'host') {
    change.isUnpaid = false;
    if (isPaid) acceptChange(world, booking, change, at);
  } else if (isPaid) proceedWithChange(world, booking, change, at);
  else dropChange(world, booking, at);
}
