import { formatInZone } from '@/components/utils/time/formatInZone';
import { formatRelativeTime } from '@/components/utils/time/formatRelativeTime';
import { readIso } from '@/components/utils/time/readTime';
import { describeDiscount, type FansMetadata } from '@/screens/App/messages/records/describeDiscount';

type Promo = {
  /** "15%" or "$20" */
  amount: string;
  /** The last day of a valid code, as UTC counts days. */
  until?: string;
  /** "3 days ago" */
  expired?: string;
};

export function describePromo(metadata: FansMetadata): Promo {
  const amount = describeDiscount(metadata);
  const expiry = readIso(metadata.promoCodeExpireAt);
  return expiry < Date.now()
    ? { amount, expired: formatRelativeTime(expiry, { isLong: true }) }
    : { amount, until: formatInZone(expiry, 'UTC', 'd/MM/yyyy') };
}
