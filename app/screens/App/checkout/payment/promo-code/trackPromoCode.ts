/*
 * Reports to analytics how an attempt with a promo code ended, whether accepted or refused.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { getCheckoutId } from '@/core/session/storedValues';
import type { CheckoutPromoCode } from '@/domain/bookings/checkoutRecords';

type Attempt = { listingId: string; searchId: string };
type Outcome = { promoCode: CheckoutPromoCode } | { typed: string; reason: string };

function describe(outcome: Outcome) {
  if ('reason' in outcome) {
    const { typed: promoCodeText, reason } = outcome;
    return { isValid: false, inValidReasons: [reason], promoCodePercentAmount: 0, promoCodeText };
  }
  const { name, discountType, discountValue, discountPercent } = outcome.promoCode;
  // Only the amount that fits the discount type is filled in: 20 of type 'amount' gives 20 dollars
  // and 0 percent. A missing value also becomes 0.
  return {
    isValid: true,
    inValidReasons: [],
    promoCodeDollarAmount: (discountType === 'amount' && discountValue) || 0,
    promoCodePercentAmount: (discountType === 'percent' && discountPercent) || 0,
    promoCodeText: name,
  };
}

/**
 * The checkout id is read from storage first, and without an analytics client nothing is sent.
 */
export async function trackPromoCode(attempt: Attempt, outcome: Outcome) {
  const checkoutId = await getCheckoutId();
  SegmentService.client?.userEnteredPromoCode({
    ...attempt,
    checkoutId,
    isMultiDip: false,
    ...describe(outcome),
  });
}
