/*
 * Turns the status and amounts of a security deposit into a short label, a colour and a sentence
 * addressed to the host. Amounts are in minor units, and the caller's function writes them as
 * money.
 */
import { colors } from 'korvane';
import type { SecurityDepositEnum } from '@/core/enums/booking';
import type { SecurityDepositFragment } from '@/core/graphql/generated';

export type Deposit = Pick<
  SecurityDepositFragment,
  'amount_minor' | 'refunded_amount_minor' | 'claim_amount_minor'
> & { status: SecurityDepositEnum };
type State = { pill: string; color: string; description: string };

/** What has become of a deposit. Nothing has while it is open. */
export function describeDeposit(deposit: Deposit, formatCents: (cents: number) => string): State | undefined {
  const { status, amount_minor, refunded_amount_minor, claim_amount_minor } = deposit;
  switch (status) {
    // Of 20000 held, 20000 returned reads 'refunded in full' and 5000 just 'refunded'. A missing
    // amount is written as 0.
    case 'refunded':
      return {
        pill: refunded_amount_minor === amount_minor ? 'refunded in full' : 'refunded',
        color: colors['green-500'],
        description: `${formatCents(refunded_amount_minor ?? 0)} has been refunded back to your guest`,
      };
    // A claim equal to the deposit gets the sentence about the whole; 7500 of 20000 gets the one
    // that mentions the balance.
    case 'resolved':
      return {
        pill: 'resolved',
        color: colors['accent-500'],
        description:
          claim_amount_minor === amount_minor
            ? `You've withheld the whole security deposit of ${formatCents(amount_minor)}`
            : `You've withheld ${formatCents(claim_amount_minor ?? 0)} from the security deposit. The balance has been refunded to the guest`,
      };
    case 'under_review':
      return {
        pill: 'in review',
        color: colors['gray-blue'],
        description: 'Your claim is under review. Customer support will reach out via email',
      };
    // Callers must cope with undefined.
    default:
      return undefined;
  }
}
