import { Localization } from '@/core/localization/Localization';
import { formatRoundedDisplayCurrency, shouldShowRoundedStrikethrough } from '@/domain/pricing/roundedPrices';
import { type FooterPrice, getDisplayPrice, isBookingPriced } from './getDisplayPrice';

export type PriceAndFormer = FooterPrice & {
  /** The same two before discounts. */
  basePricingSubtotal?: number | null;
  defaultPrice?: number | null;
  isDailyPricing: boolean;
  countryCode?: string | null;
};

/** The price, its unit unless it is that of the whole booking, and the former price where that shows as higher. */
export function priceTexts({ isDailyPricing, countryCode, ...price }: PriceAndFormer) {
  const isWhole = isBookingPriced(price);
  const unit = isWhole ? '' : isDailyPricing ? '/day' : '/hr';
  const former = isWhole ? price.basePricingSubtotal : price.defaultPrice;
  const isDiscounted = shouldShowRoundedStrikethrough({
    showHourlyPricing: !isWhole,
    modifiedPrice: price.modifiedPrice,
    defaultPrice: price.defaultPrice,
    subtotal: price.subtotal,
    basePricingSubtotal: price.basePricingSubtotal,
  });
  return {
    amount: getDisplayPrice({ ...price, countryCode }),
    unit,
    former: isDiscounted
      ? formatRoundedDisplayCurrency(Localization(countryCode).formatCurrency, former) + unit
      : undefined,
  };
}
