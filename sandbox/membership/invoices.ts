/*
 * Keeps the invoices of memberships and books the payments for them. A payment goes through
 * charge, which writes to the ledger and then adds a paid invoice, while addInvoice alone records
 * a bill without entering any money.
 */
import { enter } from '../booking/ledger';
import { areaState } from '../data/areaState';
import type { Cents } from '../data/countries';
import { nextId, type World } from '../data/World';
import type { Premium } from './Premium';
import type { MembershipKind } from './terms';

export interface Invoice {
  id: number;
  userId: number;
  type: MembershipKind;
  label: string;
  amount: Cents;
  currency: string;
  isPaid: boolean;
  at: Date;
}

/** Oldest first. */
export const invoicesOf = areaState((): Invoice[] => []);

type Bill = Pick<Invoice, 'amount' | 'at' | 'label'>;

/**
 * A bill of zero leaves no invoice and uses up no id, so callers need not check, as when a
 * cancellation costs no fees. The ledger entry in charge has no such condition.
 */
export function addInvoice(world: World, premium: Premium, bill: Bill & Pick<Invoice, 'isPaid'>): void {
  const { userId, type, price } = premium;
  if (bill.amount > 0)
    invoicesOf(world).push({
      id: nextId(world, 'invoice'),
      userId,
      type,
      currency: price.currencyCode,
      ...bill,
    });
}

/** Takes the price of a period. Whether the card can pay is the caller's question. */
export function charge(world: World, premium: Premium, bill: Bill): void {
  const { userId, price, paymentSourceId } = premium;
  enter(world, {
    kind: 'charge',
    purpose: 'membership',
    amount: bill.amount,
    currency: price.currencyCode,
    userId,
    bookingId: null,
    paidWith: paymentSourceId ?? '',
    at: bill.at,
  });
  addInvoice(world, premium, { ...bill, isPaid: true });
}
