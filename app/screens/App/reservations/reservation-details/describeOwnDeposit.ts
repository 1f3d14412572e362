import { Localization } from '@/core/localization/Localization';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Deposit = Reservation['security_deposit'];
type Charged = { security_deposit: Deposit; poolPrivate: { country_code: string } };

/** In cents. Until the claim is resolved, its amount is only what the host asks for. */
const withheldOf = (deposit: Deposit) =>
  deposit?.status === 'resolved' ? (deposit.claim_amount_minor ?? 0) : 0;

/** During a claim, there is nothing to tell the guest yet. */
export const hasDepositNews = (deposit: Deposit) =>
  deposit?.status === 'open' || deposit?.status === 'refunded' || withheldOf(deposit) > 0;

/** For the guest: "Your host has withheld $45.50 from your security deposit. The rest, $104.50, has been refunded to you." */
export function describeOwnDeposit({ security_deposit: deposit, poolPrivate }: Charged) {
  if (!deposit) return undefined;
  const write = (cents: number) => Localization(poolPrivate.country_code).formatCurrency(cents / 100);
  const { status, amount_minor: amount, refunded_amount_minor: refunded } = deposit;
  if (status === 'open') return `${write(amount)} is held, and will be returned 24 hours after your visit.`;
  if (status === 'refunded') return `${write(refunded ?? amount)} has been returned to you.`;
  const withheld = withheldOf(deposit);
  const rest = refunded ?? amount - withheld;
  const refund = rest > 0 ? ` The rest, ${write(rest)}, has been refunded to you.` : '';
  return `Your host has withheld ${write(withheld)} from your security deposit.${refund}`;
}
