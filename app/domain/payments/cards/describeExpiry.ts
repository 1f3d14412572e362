/*
 * Cuts year and month from the start of a date for a label, and gives undefined where they can't
 * be read.
 */
import type { PaymentSource } from '@/core/stores/userStore';

/** "Exp. 08/2027", read from "2027-08-31". */
export function describeExpiry({ expirationDate }: Pick<PaymentSource, 'expirationDate'>) {
  const [, year, month] = /^(\d{4})-(\d{2})/.exec(expirationDate ?? '') ?? [];
  return year && `Exp. ${month}/${year}`;
}
