import { areaState } from '../data/areaState';
import type { Cents } from '../data/countries';
import type { User } from '../data/User';
import { nextId, type World } from '../data/World';

/** One movement of money. Nothing is ever changed or taken out. */
export interface LedgerEntry {
  id: number;
  /**
   * A hold ends with its charge or its release. "credit" is what the guest's own credits changed by,
   * below 0 when they were spent; every other amount is above 0.
   */
  kind: 'charge' | 'credit' | 'hold' | 'refund' | 'release';
  purpose: 'booking' | 'deposit' | 'invites' | 'membership' | 'pass' | 'referral' | 'service';
  amount: Cents;
  currency: string;
  userId: number;
  bookingId: number | null;
  /** A saved card's id, "google_pay", "klarna" or "credits". */
  paidWith: string;
  /** What of spent credits had been earned as a member. It is given back as such. */
  memberCredit?: Cents;
  at: Date;
}

/** Oldest first. It begins empty: what the seeded bookings have cost stands in their prices. */
export const ledgerOf = areaState((): LedgerEntry[] => []);

export function enter(world: World, movement: Omit<LedgerEntry, 'id'>): void {
  if (movement.amount !== 0) ledgerOf(world).push({ id: nextId(world, 'ledgerEntry'), ...movement });
}

/** Spends a user's credits (below 0), or gives them some. */
export function changeCredits(
  world: World,
  user: User,
  movement: Omit<LedgerEntry, 'id' | 'kind' | 'paidWith' | 'userId'>,
): void {
  const { amount, purpose, bookingId } = movement;
  const spent = ledgerOf(world)
    .filter((entry) => entry.userId === user.id && entry.purpose === purpose && entry.bookingId === bookingId)
    .reduce((sum, { memberCredit = 0 }) => sum - memberCredit, 0);
  // Those that can be lost are spent first.
  const memberCredit = Math.max(
    -user.memberCredit,
    purpose === 'membership' ? amount : Math.min(amount, spent),
  );
  user.credit += amount;
  user.memberCredit += memberCredit;
  enter(world, { kind: 'credit', paidWith: 'credits', userId: user.id, memberCredit, ...movement });
}

/** Holds of a booking that were neither charged nor released yet, for any purpose or for one. */
export function openHoldsOf(world: World, bookingId: number, asked?: LedgerEntry['purpose']): LedgerEntry[] {
  const entries = ledgerOf(world).filter((entry) => entry.bookingId === bookingId);
  return entries.filter(
    (hold) =>
      hold.kind === 'hold' &&
      (!asked || hold.purpose === asked) &&
      !entries.some(
        ({ id, kind, purpose }) =>
          id > hold.id && purpose === hold.purpose && (kind === 'charge' || kind === 'release'),
      ),
  );
}

export function release(world: World, holds: LedgerEntry[], at: Date): void {
  for (const { id: _id, ...hold } of holds) enter(world, { ...hold, kind: 'release', at });
}
