import { randomUUID } from 'node:crypto';
import type { Context } from '../context';
import { areaState } from '../data/areaState';
import { type Booking, BookingStatus } from '../data/Booking';
import type { Cents } from '../data/countries';
import { nextId, type World } from '../data/World';
import { currencyOf } from './enterFor';
import { failPayment, takePayment } from './moveBooking';
import { settleChange } from './moveChange';
import { settleDue } from './settleDue';

/** A payment that the guest confirms on the phone, through the payment processor. */
export interface PaymentIntent {
  id: string;
  clientSecret: string;
  bookingId: number;
  /** What it pays for, unless it is the booking itself. */
  changeId?: number;
  amount: Cents;
  currency: string;
}

export const paymentIntentsOf = areaState((): PaymentIntent[] => []);

export function openPaymentIntent(
  world: World,
  booking: Booking,
  { amount, changeId }: Pick<PaymentIntent, 'amount' | 'changeId'> = { amount: booking.price.total },
): PaymentIntent {
  const id = `pi_${nextId(world, 'paymentIntent')}`;
  const intent = {
    id,
    clientSecret: `${id}_secret_${randomUUID().replaceAll('-', '')}`,
    bookingId: booking.id,
    changeId,
    amount,
    currency: currencyOf(world, booking),
  };
  paymentIntentsOf(world).push(intent);
  return intent;
}

/** What the payment processor reports of a payment. False if none waits for this secret, which works once. */
export function settlePayment(
  { world, now }: Pick<Context, 'now' | 'world'>,
  clientSecret: string,
  outcome: 'approved' | 'declined',
  wallet: 'google_pay' | 'klarna' = 'google_pay',
): boolean {
  settleDue(world, now());
  const intent = paymentIntentsOf(world).find((each) => each.clientSecret === clientSecret);
  const changed = world.bookings.find(({ id }) => id === intent?.bookingId && intent.changeId);
  if (changed) {
    const { change } = changed;
    if (!change?.isUnpaid || change.id !== intent?.changeId) return false;
    change.paidWith = wallet;
    settleChange(world, changed, outcome === 'approved', now());
    return true;
  }
  const booking = world.bookings.find(
    ({ id, status }) => id === intent?.bookingId && status === BookingStatus.PaymentProcessing,
  );
  // An inquiry that is booked again keeps its id, and only the latest payment is for that booking.
  const isLatest = paymentIntentsOf(world).findLast(({ bookingId }) => bookingId === booking?.id) === intent;
  if (!booking || !isLatest) return false;
  booking.cardId = wallet;
  if (outcome === 'approved') takePayment(world, booking, now());
  else failPayment(world, booking, now());
  return true;
}
