import type { LocalizationService } from '@/core/localization/Localization';

// Before the checkout, prices are whole: always rounded up, so that none turns out higher than it was shown.

type Amount = number | null | undefined;
type Formatter = LocalizationService['formatCurrency'];

export const roundUpDisplayPrice = (amount: Amount) =>
  // Without the 0 added, -0.5 would become -0.
  typeof amount === 'number' && Number.isFinite(amount) ? Math.ceil(amount) + 0 : 0;

const isLower = (price: Amount, previous: Amount) =>
  roundUpDisplayPrice(price) < roundUpDisplayPrice(previous);

export const formatRoundedDisplayCurrency = (format: Formatter, amount: Amount) =>
  format(roundUpDisplayPrice(amount), { showZeroCents: false });

export const formatPreCheckoutDisplayAmount = (format: Formatter, amount: Amount, rounded = true) =>
  rounded ? formatRoundedDisplayCurrency(format, amount) : format(amount, { showZeroCents: false });

/** Whether a price before discounts stands, struck through, beside the one that is asked. */
export function shouldShowRoundedStrikethrough(prices: {
  showHourlyPricing: boolean;
  modifiedPrice: Amount;
  defaultPrice: Amount;
  subtotal: Amount;
  basePricingSubtotal: Amount;
}) {
  return prices.showHourlyPricing
    ? isLower(prices.modifiedPrice, prices.defaultPrice)
    : isLower(prices.subtotal, prices.basePricingSubtotal);
}

export const shouldShowMembershipDiscount = (
  isEligible: boolean | undefined,
  price: Amount,
  previousPrice: Amount,
) => isEligible && isLower(price, previousPrice);

export const shouldShowRoundedPriceWaveDiscount = (
  showDiscount: boolean | undefined,
  price: Amount,
  previousPrice: Amount,
) => !!showDiscount && previousPrice != null && isLower(price, previousPrice);
