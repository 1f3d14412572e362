/*
 * Reports the press, the refusal and the success of a pass purchase. A press goes to Segment
 * alone; the two results also go to the checkout tracking, with the listing, price, card and
 * current search id. The functions use the props of the render that made them, so they describe
 * the purchase as it stood then.
 */
import { GuestPassPurchaseSuccessEnteredFrom } from '@/core/analytics/plan/enums';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import type { PassLineItems } from '@/domain/passes/guestPassDocuments';
import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';
import { getHostPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { trackPassCheckoutResult } from '@/domain/passes/tracking/trackPassCheckoutResult';
import type { PassCheckoutListing } from './PassCheckoutListing';

/**
 * Exported so that a checkout's own props can build on it.
 */
export type PassPurchase = {
  pass: HostPassV2;
  listing: PassCheckoutListing;
  /** The price that the guest sees. Without one there is nothing to agree to. */
  pricingSummary?: PassLineItems;
  paymentMethod?: CheckoutPaymentMethod;
  fromPassRecommendation?: boolean;
};

/** What the analytics hear of a pass's purchase. */
export function usePurchaseReports(purchase: PassPurchase) {
  const { pass, listing, pricingSummary, paymentMethod, fromPassRecommendation } = purchase;
  const { searchId } = useSearchAnalytics();
  const { upsellDiscount } = pass;
  const discount = upsellDiscount?.discountAmount?.amount;
  const checkout = { selectedPaymentMethod: paymentMethod, listing, pricingSummary };
  // Shared by the three Segment events, which keeps their description of the pass the same.
  const describePass = () => ({
    ...getHostPassTrackingAttributes(pass),
    hostFirstName: listing.user?.firstname,
  });

  return {
    // Cents become whole units: 1250 is sent as 12.5. An upsell without an amount gives 0, and no
    // upsell gives undefined.
    reportPress() {
      SegmentService.client?.userPressedConfirmPurchasePass({
        ...describePass(),
        passUpsellCreditAmountOffer: upsellDiscount ? (discount ?? 0) / 100 : undefined,
      });
    },

    // The message that the guest reads is also the single reason in the tracking.
    reportRefusal(message: string) {
      SegmentService.client?.guestPassPurchaseFailure(describePass());
      void trackPassCheckoutResult({
        ...checkout,
        type: 'failure',
        isSuccessfullySubmitted: false,
        unSuccessfullySubmittedReasons: [message],
        searchId: searchId.current,
      });
    },

    // Unlike on the press, an upsell without an amount is sent as undefined here, not as 0.
    reportSuccess(guestPass: GuestPass) {
      SegmentService.client?.guestPassPurchaseSuccess({
        ...describePass(),
        enteredFrom: fromPassRecommendation
          ? GuestPassPurchaseSuccessEnteredFrom.Checkout
          : GuestPassPurchaseSuccessEnteredFrom.PDP,
        passUpsellCreditAmountOffer: discount === undefined ? undefined : discount / 100,
      });
      void trackPassCheckoutResult({
        ...checkout,
        type: 'success',
        isSuccessfullySubmitted: true,
        guestPass,
        searchId: searchId.current,
      });
    },
  };
}
