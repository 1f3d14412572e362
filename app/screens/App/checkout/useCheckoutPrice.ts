import { DiscountType } from '@/core/enums/booking';
import { useApolloClient } from '@/core/graphql/hooks';
import { Localization } from '@/core/localization/Localization';
import { couldNotCheck } from '@/core/toast/couldNotCheck';
import { passSentAlong } from '@/domain/booking-submission/passSentAlong';
import { useCheckoutStore, useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { chosenIdsOf } from '@/domain/bookings/chosenAmenities';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { tellFailure } from '@/domain/payments/tellFailure';
import { askPriceAgain } from '@/domain/pricing/askPriceAgain';
import type { PricingSummary } from '@/domain/pricing/pricingSummaryQueries';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';

type Options = { listing: BookedListing; upsellPassId?: string };

const toNumber = (id?: string) => (id ? Number(id) : undefined);

const hasCodeCut = (discounts: PricingSummary['reservation_discounts']) =>
  !!discounts?.some(({ discount_type }) => discount_type === DiscountType.FEATURED_PROMO);

/** What the booking of the checkout store costs, as it stands. */
export function useCheckoutPrice({ listing, upsellPassId }: Options) {
  const client = useApolloClient();
  const checkout = useOwnCheckout();
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const amenities = useCheckoutStore((state) => state.amenities);
  const promoCode = useCheckoutStore((state) => state.promoCode);
  const setPromoCode = useCheckoutStore((state) => state.setPromoCode);
  const useCredits = useCheckoutStore((state) => state.applyCredits);
  const selectedPass = useCheckoutStore((state) => state.selectedPass);
  const usingKlarna = useCheckoutStore((state) => state.isUsingKlarna);
  const customPrice = useCheckoutStore((state) => state.customPrice);

  const summary = usePricingSummary({
    bookingConfig,
    listingId: listing.id,
    listingTimezone: listing.time_zone,
    amenityIds: chosenIdsOf(amenities),
    promoCodeId: promoCode?.id,
    useCredits,
    usingKlarna,
    guestPassId: toNumber(selectedPass?.id),
    upsellPassId: toNumber(upsellPassId),
    customPrice,
    keepsLast: true,
  });
  const { guestTotal, securityDepositAmount, reservationDiscounts, privateInputVariables } = summary;

  return {
    summary,
    /** The amounts belong to the booking as it is now. */
    isReady: summary.isPriced && !summary.loading && !summary.hasFailed,
    /**
     * A deposit is held, not paid, but needs a card as well. Until there is a price it counts as yes, so that the button
     * of the chosen way to pay stays where it is.
     */
    hasToPay: !summary.hasAmounts || guestTotal + securityDepositAmount > 0 || !!upsellPassId,

    /**
     * Checks the price right before the payment, since a checkout can lie open for hours. Tells the guest if it has
     * changed.
     */
    async isStillThePrice() {
      if (!privateInputVariables) {
        tellFailure('Choose a day and a time first.');
        return false;
      }
      const sentPass = passSentAlong(checkout.getState());
      const { latest, deposit, isSameDeposit, isSame } = await askPriceAgain(client, {
        ...summary,
        privateInputVariables: { ...privateInputVariables, guest_pass_id: toNumber(sentPass?.id) },
      });
      if (isSame) return true;

      // The server would refuse a code that has been used up meanwhile, and the guest has not asked for one again.
      const isCodeSpent =
        latest && hasCodeCut(reservationDiscounts) && !hasCodeCut(latest.reservation_discounts);
      if (isCodeSpent) setPromoCode(undefined);
      else summary.retry();
      const { formatCurrency } = Localization(listing.country_code);
      const withDeposit = isSameDeposit ? '' : `, and the deposit ${formatCurrency(deposit)}`;
      const price = latest && `${formatCurrency(latest.guest_price)}${withDeposit}`;
      tellFailure(
        price
          ? `${isCodeSpent ? 'Your promo code is no longer good. ' : ''}The price is now ${price}. Please take a look, then confirm again.`
          : couldNotCheck('the price'),
      );
      return false;
    },
  };
}

export type CheckoutPrice = ReturnType<typeof useCheckoutPrice>;
