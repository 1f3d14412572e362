import { randomUUID } from 'node:crypto';
import type { Context } from '../context';
import { areaState } from '../data/areaState';
import { type Booking, BookingStatus } from '../data/Booking';
import type { Cents } from '../data/countries';
import { MINUTE, shifted } from '../data/time';
import { nextId, type World } from '../data/World';
import { isStillOpen, type PassPurchase } from '../passes/planPurchase';
import { completePurchase } from '../passes/purchasePass';
import { currencyOf } from './enterFor';
import { failPayment, takePayment } from './moveBooking';
import { settleChange } from './moveChange';
import { settleDue } from './settleDue';

/** A payment that the guest confirms on the phone, through the payment processor. */
interface PaymentIntent {
  id: string;
  clientSecret: string;
  bookingId?: number;
  /** What it pays for, unless it is the booking itself. */
  changeId?: number;
  /** Nothing is kept of it elsewhere until it is paid. */
  pass?: { purchase: PassPurchase; guestPassId: number; until: Date; terms: string };
  amount: Cents;
  currency: string;
}

export const paymentIntentsOf = areaState((): PaymentIntent[] => []);

function addIntent(world: World, payment: Omit<PaymentIntent, 'clientSecret' | 'id'>): PaymentIntent {
  const id = `pi_${nextId(world, 'paymentIntent')}`;
  const intent = { id, clientSecret: `${id}_secret_${randomUUID().replaceAll('-', '')}`, ...payment };
  paymentIntentsOf(world).push(intent);
  return intent;
}

export const openPaymentIntent = (
  world: World,
  booking: Booking,
  { amount, changeId }: Pick<PaymentIntent, 'amount' | 'changeId'> = { amount: booking.price.total },
): PaymentIntent =>
  addIntent(world, { bookingId: booking.id, changeId, amount, currency: currencyOf(world, booking) });

const PASS_MINUTES = 10;

/** Takes the place of a payment for the same listing's passes that the guest has left open. */
export function openPassPayment(
  world: World,
  purchase: PassPurchase,
  { guestPassId, at }: { guestPassId: number; at: Date },
): PaymentIntent {
  const { guest, listing, due } = purchase;
  for (const intent of paymentIntentsOf(world)) {
    const open = intent.pass?.purchase;
    if (open?.guest === guest && open.listing === listing) delete intent.pass;
  }
  return addIntent(world, {
    pass: {
      purchase,
      guestPassId,
      until: shifted(at, PASS_MINUTES * MINUTE),
      terms: JSON.stringify(purchase.pass),
    },
    amount: due,
    currency: currencyOf(world, { listingId: listing.id }),
  });
}

function settlePass(world: World, intent: PaymentIntent, isPaid: boolean, now: Date): boolean {
  const { pass } = intent;
  delete intent.pass;
  if (!pass || now >= pass.until || !isStillOpen(world, pass.purchase, now)) return false;
  // Its host has changed or paused it meanwhile.
  if (JSON.stringify(pass.purchase.pass) !== pass.terms) return false;
  if (isPaid) completePurchase(world, pass.purchase, now, pass.guestPassId);
  return true;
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
  if (intent?.pass) return settlePass(world, intent, outcome === 'approved', now());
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
