import { formatInZone } from '@/components/utils/time/formatInZone';
import { formatRelativeTime } from '@/components/utils/time/formatRelativeTime';
import { readIso } from '@/components/utils/time/readTime';
import { Localization } from '@/core/localization/Localization';
import type { MessageMetadata } from '@/screens/App/messages/records/readMetadata';

export type FansMetadata = Extract<MessageMetadata, { __typename: 'FansMessageMetadata' }>;

type Offer = {
  /** "15%" or "$20" */
  amount: string;
  /** The last day of a valid code, as UTC counts days. */
  until?: string;
  /** "3 days ago" */
  expired?: string;
};

export function describeOffer(metadata: FansMetadata): Offer {
  const { promoCodeOffType, promoCodeOffAmount, promoCodeExpireAt, listingCountryCode } = metadata;
  const amount =
    promoCodeOffType === 'percent'
      ? `${promoCodeOffAmount}%`
      : Localization(listingCountryCode).formatCurrency(promoCodeOffAmount);

  const expiry = readIso(promoCodeExpireAt);
  return expiry < Date.now()
    ? { amount, expired: formatRelativeTime(expiry, { isLong: true }) }
    : { amount, until: formatInZone(expiry, 'UTC', 'd/MM/yyyy') };
}
