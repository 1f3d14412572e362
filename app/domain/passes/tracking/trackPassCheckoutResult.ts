/*
 * Reports to analytics how the checkout of a pass ended. The prices are first brought to the
 * currency's main unit, then go to sendPurchase along with the listing, the payment method and the
 * pass. Both steps run inside one try, so an error while reading prices ends in the log just like
 * one while sending.
 */
import { Type } from '@/core/analytics/plan/enums';
import { Localization } from '@/core/localization/Localization';
import { Logger } from '@/core/logging/Logger';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import type { PassLineItems } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getPaymentPlatform, sendPurchase } from '@/domain/payments/sendPurchase';
import { mapPassTypeToTracking } from './passAttributes';
import type { TrackedPassListing } from './TrackedPassListing';

/**
 * Much of it is optional: without a guest pass its ids go out as undefined, and without a pricing
 * summary the total and the fees count as 0.
 */
type Purchase = {
  type: 'success' | 'failure';
  isSuccessfullySubmitted: boolean;
  unSuccessfullySubmittedReasons?: string[];
  /** The pass bought. */
  guestPass?: GuestPass | null;
  selectedPaymentMethod?: CheckoutPaymentMethod | null;
  listing: TrackedPassListing;
  pricingSummary?: PassLineItems | null;
  searchId?: string;
};

const fromCents = (amount?: number | null) => (amount ?? 0) / 100;

/** The lines' own amounts are texts in the main unit, as the guest reads them. */
function readPrices({ listing, pricingSummary }: Purchase) {
  const { parseCurrency } = Localization(listing.country_code);
  // Only the first section is searched, and in it the first line with the right flag is taken.
  const lines = pricingSummary?.displaySections[0]?.lines ?? [];
  const price = fromCents(pricingSummary?.totalPrice.amount);
  // The zeros are needed before the fees are added, as undefined + 1200 would be NaN.
  const [guestFee, hostFee] = [pricingSummary?.guestFee ?? 0, pricingSummary?.hostFee ?? 0];
  return {
    price,
    subtotal: parseCurrency(lines.find((line) => line.is_subtotal)?.amount),
    discount: parseCurrency(lines.find((line) => line.is_discount)?.amount),
    hostFee: fromCents(hostFee),
    guestFee: fromCents(guestFee),
    totalFeesToBeCollected: fromCents(guestFee + hostFee),
  };
}

/** Nobody waits for it, and a failure is only reported. */
export async function trackPassCheckoutResult(purchase: Purchase) {
  const { type, listing, selectedPaymentMethod: method, guestPass } = purchase;
  try {
    // price is split off because sendPurchase takes it as a field of its own, while the other
    // amounts travel in details.
    const { price, ...amounts } = readPrices(purchase);
    // Without the await, a rejected send would escape the catch below.
    await sendPurchase({
      type,
      listing,
      price,
      method,
      unSuccessfullySubmittedReasons: purchase.unSuccessfullySubmittedReasons,
      details: {
        ...amounts,
        isSuccessfullySubmitted: purchase.isSuccessfullySubmitted,
        paymentMethodDetails: {
          isNewPaymentId: false,
          paymentId: method && String(method.id),
          paymentPlatformType: getPaymentPlatform(method),
        },
        searchId: purchase.searchId,
        timeToResultSeconds: 0,
        bookingId: '',
        purchaseType: Type.Pass,
      },
      successDetails: {
        passId: guestPass ? Number(guestPass.pass.id) : undefined,
        passType: mapPassTypeToTracking(guestPass?.pass.type),
        // The holder's id, unlike in the other events of a pass: reports may count on it.
        userPassId: guestPass?.userId,
      },
    });
  } catch (error) {
    Logger.ddReport(error);
  }
}
