import { formatRelativeTime } from '@/components/utils/time/formatRelativeTime';
import { readIso } from '@/components/utils/time/readTime';
import { writeForRegion } from '@/components/utils/time/writeTime';
import { describeDiscount, type FansMetadata } from '@/screens/App/messages/records/describeDiscount';

type Promo = {
  /** "15%" or "$20" */
  amount: string;
  /** The last day of a valid code. */
  until?: string;
  /** "3 days ago" */
  expired?: string;
};

/** Days are counted where the listing is, or by the device's clock. */
export function describePromo(metadata: FansMetadata, timeZone?: string): Promo {
  const amount = describeDiscount(metadata);
  const expiry = readIso(metadata.promoCodeExpireAt);
  return expiry < Date.now()
    ? { amount, expired: formatRelativeTime(expiry, { isLong: true }) }
    : { amount, until: writeForRegion(expiry, 'Jul 4, 2024', timeZone) };
}
