/*
 * Writes two rows about a pass sold with a booking: what cancelling costs before it starts, and
 * what it costs monthly afterwards. Both amounts come from one discounted price, written in the
 * currency of the given country.
 */
import { addDays } from 'date-fns/addDays';
import { parseISO } from 'date-fns/parseISO';
import { writeDay } from '@/components/utils/time/writeTime';
import { Localization } from '@/core/localization/Localization';
import { getDiscountedPrice } from '@/domain/passes/getDiscountedPrice';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { PolicyRow } from './PolicyRow';

type Props = {
  pricing: Pick<ListingPass, 'discount' | 'monthlyPriceWithFees'>;
  countryCode?: string | null;
  /** yyyy-MM-dd */
  bookingDate: string;
  amountPaidNow?: number;
};

/** How the pass that is bought with the booking can be cancelled. */
export function PassTerms({ pricing, countryCode, bookingDate, amountPaidNow = 0 }: Props) {
  const { formatCurrency } = Localization(countryCode);
  // At 49 with 20 paid now, the first row names 29 and the second 49.
  const price = getDiscountedPrice(pricing.monthlyPriceWithFees ?? 0, pricing.discount ?? 0);
  // parseISO reads a bare date as local midnight, so the day does not shift: 2024-07-31 leads to
  // August 1.
  const start = writeDay(addDays(parseISO(bookingDate), 1), 'July 4, 2024');

  return (
    <>
      <PolicyRow>
        Cancel your Pass before it starts on {start} to only get charged the{' '}
        {formatCurrency(price - amountPaidNow)} you saved today.
      </PolicyRow>
      <PolicyRow>
        After your Pass has started it will renew monthly at {formatCurrency(price)}/mo. You may cancel at
        anytime.
      </PolicyRow>
    </>
  );
}
