/*
 * Copies a price summary into the checkout's store after each render that changes one of its
 * figures, and derives the pass discount and the rent on the way.
 */
import { useEffect } from 'react';
import { DiscountType } from '@/core/enums/booking';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';

/** In whole cents: sums of fractions are not exact. */
const round = (amount: number) => Math.round(amount * 100) / 100;

/** Tells the rest of the checkout, through the store, what the booking costs. */
export function usePublishedPrice(summary: PricingSummaryResult) {
  const { loading, guestTotal, serviceFee, subtotal, hostFee, amenityPricing, creditPricing } = summary;
  const { creditsEarnings, premiumSavings, premiumNotSaving, securityDepositAmount } = summary;
  // Stays undefined where no discount is a pass's, since the 0 sets in only with the first one: 10
  // and 5 give 15.
  const passDiscountAmount = summary.reservationDiscounts
    .filter(({ discount_type }) => discount_type === DiscountType.Pass)
    .reduce<number | undefined>((sum = 0, { amount }) => sum + (amount ?? 0), undefined);
  // Credit has lowered the total, so it is added back before the fee and the extras come off: 110
  // + 20 - 15 - 25 gives 90.
  const rent = round(guestTotal + (creditPricing?.amount ?? 0) - serviceFee - (amenityPricing?.amount ?? 0));

  const updatePricing = useCheckoutStore((state) => state.updatePricing);
  useEffect(() => {
    updatePricing({
      loading,
      guestTotal,
      serviceFee,
      subtotal,
      hostFee,
      rent,
      securityDeposit: securityDepositAmount,
      passDiscountAmount,
      creditsEarnings,
      premiumSavings,
      premiumNotSaving,
    });
  }, [
    updatePricing,
    loading,
    guestTotal,
    serviceFee,
    subtotal,
    hostFee,
    rent,
    securityDepositAmount,
    passDiscountAmount,
    creditsEarnings,
    premiumSavings,
    premiumNotSaving,
  ]);
}
