import { Localization } from '@/core/localization/Localization';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Deposit = Reservation['security_deposit'];
type Charged = { security_deposit: Deposit; poolPrivate: { country_code: string } };

/** In cents. Until the claim is resolved, its amount is only what the host asks for. */
export const withheldOf = (deposit: Deposit) =>
  deposit?.status === 'resolved' ? (deposit.claim_amount_minor ?? 0) : 0;

/** For the guest: "Your host has withheld $45.50 from your security deposit. The rest, $104.50, has been refunded to you." */
export function describeWithheld({ security_deposit: deposit, poolPrivate }: Charged) {
  const write = (cents: number) => Localization(poolPrivate.country_code).formatCurrency(cents / 100);
  const withheld = withheldOf(deposit);
  const rest = deposit ? (deposit.refunded_amount_minor ?? deposit.amount_minor - withheld) : 0;
  const refund = rest > 0 ? ` The rest, ${write(rest)}, has been refunded to you.` : '';
  return `Your host has withheld ${write(withheld)} from your security deposit.${refund}`;
}
