import { type Context, refuse, requireUser } from '../context';
import { areaState } from '../data/areaState';
import { type Booking, endOfStay, isPaid } from '../data/Booking';
import type { Cents } from '../data/countries';
import { bookingById, listingsOfHost } from '../data/lookups';
import { DAY, shifted } from '../data/time';
import type { World } from '../data/World';
import { tellStep } from '../messages/systemMessages';
import { countOf } from './countOf';
import { enterFor } from './enterFor';
import { findOwnBooking } from './findOwnBooking';
import { ledgerOf, openHoldsOf, release } from './ledger';

/** What a host may ask for, and from how many guests on. */
export const depositRules: { minGuests: number; amounts: Cents[] } = {
  minGuests: 15,
  amounts: [10000, 15000, 25000, 50000, 75000, 100000],
};

/** A host wants to keep some of a deposit. Support decides a day later, and gives the host what they ask for. */
interface DepositClaim {
  bookingId: number;
  amount: Cents;
  reason: string;
  at: Date;
  isSettled: boolean;
}

export const depositClaimsOf = areaState((): DepositClaim[] => []);

const claimFor = (world: World, bookingId: number) =>
  depositClaimsOf(world).find((claim) => claim.bookingId === bookingId);

/** What the host has got of a deposit: nothing before the claim is settled. */
export function withheldOf(world: World, { id }: Booking): Cents {
  const claim = claimFor(world, id);
  return claim?.isSettled ? claim.amount : 0;
}

/** Until then the host can claim it. */
const backAt = (booking: Booking) => shifted(endOfStay(booking), DAY);

export type DepositInput = {
  pool_id: string;
  amount_minor?: number | null;
  min_guests?: number | null;
};

export function saveDeposit({ pool_id, amount_minor: amount, min_guests }: DepositInput, context: Context) {
  const own = listingsOfHost(context.world, requireUser(context).id);
  const listing = own.find(({ id }) => id === Number(pool_id)) ?? refuse('Listing not found.');
  if (amount == null && min_guests == null) {
    listing.deposit = null;
    return;
  }
  const { minGuests, amounts } = depositRules;
  const fromGuests = min_guests ?? 0;
  // A listing may keep the amount that it has, though it is none of those on offer.
  if (!amount || ![...amounts, listing.deposit?.amount].includes(amount))
    refuse('Choose one of the amounts on offer.');
  if (fromGuests < minGuests) refuse(`A deposit is for ${countOf(minGuests, 'guest')} or more.`);
  if (fromGuests > listing.maxGuests)
    refuse(`This space is for up to ${countOf(listing.maxGuests, 'guest')}.`);
  listing.deposit = { amount, fromGuests };
}

export type ClaimInput = { booking_id: number; amount_minor: number; reason: string };

export function claimDeposit({ booking_id, amount_minor: amount, reason }: ClaimInput, context: Context) {
  const { world } = context;
  const now = context.now();
  const { booking, side } = findOwnBooking(booking_id, context);
  const { id, price } = booking;
  if (side !== 'host') refuse('Only the host can claim a deposit.');
  if (!isPaid(booking) || price.deposit === 0) refuse('No deposit is held for this booking.');
  if (claimFor(world, id)) refuse('You have already claimed this deposit.');
  if (now < endOfStay(booking)) refuse('You can file a claim once the stay is over.');
  if (now >= backAt(booking)) refuse('This deposit has gone back to your guest.');
  if (amount < 1 || amount > price.deposit) refuse('You can keep up to what is held.');
  if (!reason.trim()) refuse('Please tell us what happened.');
  // The ledger does not know that of a seeded booking yet.
  if (openHoldsOf(world, id, 'deposit').length === 0)
    enterFor(world, booking, { kind: 'hold', purpose: 'deposit', amount: price.deposit, at: now });
  depositClaimsOf(world).push({ bookingId: id, amount, reason: reason.trim(), at: now, isSettled: false });
  tellStep(world, booking, { kind: 'DepositClaimed', by: 'host', at: now, refunded: amount });
}

function settleClaim(world: World, claim: DepositClaim, at: Date): void {
  const booking = bookingById(world, claim.bookingId);
  const held = openHoldsOf(world, booking.id, 'deposit');
  claim.isSettled = true;
  for (const hold of held) {
    const { paidWith } = hold;
    enterFor(world, booking, { kind: 'charge', purpose: 'deposit', amount: claim.amount, paidWith, at });
    release(world, [{ ...hold, amount: hold.amount - claim.amount }], at);
  }
}

/** Deposits go back a day after the visit, unless the host claims them. */
export function settleDeposits(world: World, now: Date): void {
  for (const claim of depositClaimsOf(world)) {
    const due = shifted(claim.at, DAY);
    if (!claim.isSettled && due <= now) settleClaim(world, claim, due);
  }
  const deposits = ledgerOf(world).filter(({ kind, purpose }) => kind === 'hold' && purpose === 'deposit');
  for (const deposit of deposits) {
    const booking = bookingById(world, deposit.bookingId ?? 0);
    const due = backAt(booking);
    const isOpen =
      due <= now && !claimFor(world, booking.id) && openHoldsOf(world, booking.id).includes(deposit);
    if (isOpen) release(world, [deposit], due);
  }
}

/** What has become of a booking's deposit. */
export function describeDeposit(booking: Booking, { world, now }: Context) {
  const { id, price, confirmedAt, cancellation } = booking;
  // It is held as soon as the booking is paid.
  if (price.deposit === 0 || !confirmedAt) return null;
  const claim = claimFor(world, id);
  const deposit = { id, booking_id: id, amount_minor: price.deposit };
  if (claim)
    return {
      ...deposit,
      claimed_amount_minor: claim.amount,
      claim_amount_minor: claim.isSettled ? claim.amount : null,
      refunded_amount_minor: claim.isSettled ? price.deposit - claim.amount : null,
      status: claim.isSettled ? 'resolved' : 'under_review',
    };
  const isBack = now() >= backAt(booking) || cancellation !== null;
  return {
    ...deposit,
    refunded_amount_minor: isBack ? price.deposit : null,
    status: isBack ? 'refunded' : 'open',
  };
}
