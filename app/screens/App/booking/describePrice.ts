import { Localization } from '@/core/localization/Localization';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { formatRoundedDisplayCurrency } from '@/domain/pricing/roundedPrices';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';

/** What a `PriceWave` shows of a booking's price. One that is not known yet must not look like "free". */
export function describePrice(summary: PricingSummaryResult, { country_code }: BookedListing) {
  const { formatCurrency } = Localization(country_code);
  return {
    price: summary.isPriced ? formatRoundedDisplayCurrency(formatCurrency, summary.subtotal) : undefined,
    // While the same booking is priced anew, its price stays.
    isLoading: summary.loading && !summary.isPriced,
    onRetry: summary.hasFailed ? summary.retry : undefined,
    region: country_code,
    sections: summary.sections,
  };
}
