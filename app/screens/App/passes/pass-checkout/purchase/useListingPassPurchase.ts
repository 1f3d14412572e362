/*
 * Runs the purchase of a pass from a listing's page and keeps the total and the error that the
 * page shows. `purchase` hands the order to `sendPassPurchase`, which calls back into
 * `findObstacle` just before paying. A changed price updates the total and stops that attempt, so
 * the next press agrees to the new figure. Once bought, the purchase is tracked and the guest is
 * taken on to the checkout.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { use, useState } from 'react';
import { GuestPassPurchaseSuccessEnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { whereabouts } from '@/core/navigation/whereabouts';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { findHeldPassProblem } from '@/domain/booking-entry/pass-sale/heldPass';
import { useCheckoutNavigation } from '@/domain/booking-entry/useCheckoutNavigation';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { countsHours } from '@/domain/passes/guest-pass/countsHours';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getListingPassDiscountDetails } from '@/domain/passes/prices/listingPassPrices';
import { getListingPassGuestTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { tellOfPass } from '@/screens/App/passes/tellOfPass';
import { findPriceNews } from './findPriceNews';
import { sendPassPurchase } from './sendPassPurchase';

type Options = {
  listing: BookedListing;
  pass: ListingPass;
  lfl?: string;
  paymentMethod?: CheckoutPaymentMethod;
  /** As text, if the season cuts the month short. */
  lastDay?: string;
  findMonthNews(): Promise<string | undefined>;
};

const OTHER_ANSWER = 'Something went wrong purchasing your pass';

/** Buys the pass of a listing's page, and goes on into the booking that it is for. */
export function useListingPassPurchase(options: Options) {
  const { listing, pass, lfl, paymentMethod, lastDay, findMonthNews } = options;
  const client = useApolloClient();
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const { navigateToCheckoutAfterPassPurchase } = useCheckoutNavigation({ listing, bookingConfig, lfl });
  // Remembers which screen this hook belongs to, so that `succeed` can tell whether it is still in
  // front when the answer arrives.
  const routeKey = use(NavigationRouteContext)?.key;
  const [error, setError] = useState('');
  // The pass gives only the starting figure; after that, the total moves when `findPriceNews`
  // reports another price.
  const [total, setTotal] = useState(getListingPassDiscountDetails(pass).displayedPriceAmount);

  // Prices are compared in whole cents, so the product has to be rounded: 100 * 19.99 gives
  // 1998.9999999999998, which would never equal 1999 and would look like a price change.
  const shownPrice = Math.round(100 * total);

  // A problem with a pass already held comes first, and the price is then not asked for. Undefined
  // from both lets the purchase go ahead.
  const findObstacle = async () =>
    (await findHeldPassProblem(client, listing.id)) ??
    findPriceNews(client, {
      passId: pass.id,
      useCredits: false,
      shown: shownPrice,
      countryCode: listing.country_code,
      findMonthNews,
      // No amount means the pass is no longer sold: the old total stays, and the returned message
      // explains.
      onNews: (cents) => cents !== undefined && setTotal(cents / 100),
    });

  function tell(message: string) {
    showError(message);
    setError(message);
  }

  function succeed(guestPass: GuestPass) {
    SegmentService.client?.guestPassPurchaseSuccess({
      ...getListingPassGuestTrackingAttributes(pass, listing),
      hostFirstName: listing.user?.firstname,
      enteredFrom: GuestPassPurchaseSuccessEnteredFrom.PDP,
      passUpsellCreditAmountOffer: undefined,
    });
    // A new month has all its hours, and may have brought some from an earlier one.
    const hoursLeft = countsHours(guestPass.hoursLeft)
      ? Math.max(guestPass.hoursLeft ?? 0, pass.hoursPerMonth ?? 0)
      : guestPass.hoursLeft;
    // The guest may have gone on to another screen, which stays in front.
    if (whereabouts.frontKey() !== routeKey) tellOfPass(guestPass.pass.name, lastDay);
    // The checkout gets the larger of the two hour counts. With 10 hours a month, an answer of 4
    // is raised to 10, while 14 stays 14 because hours were carried over. A pass that doesn't
    // count hours keeps its value as it is.
    navigateToCheckoutAfterPassPurchase(pass.type, { ...guestPass, hoursLeft });
  }

  return {
    error,
    /** In currency units. */
    total,

    /** To be called within the payment lock. */
    async purchase() {
      // Without a payment method nothing is sent, and the caller gets undefined instead of an
      // outcome.
      if (!paymentMethod?.id) return undefined;
      setError('');
      const sent = await sendPassPurchase(client, {
        isFull: true,
        listingId: listing.id,
        shownPrice,
        findObstacle,
        input: {
          passId: pass.id,
          paymentSourceId: String(paymentMethod.id),
          appleGooglePay: false,
          useCredits: false,
          userId: Number(userStore.getState().user?.id),
          listingId: String(listing.id),
          bookingGuests: pass.maxGuestCount ?? listing.max_guests ?? 1,
        },
      });
      // An outcome of `stopped` matches no branch, so a guest who has signed out sees nothing. A
      // refusal without a message gets only a general notice and leaves `error` empty.
      if (sent.outcome === 'bought') succeed(sent.guestPass);
      else if (sent.outcome === 'failed') tell(sent.message);
      else if (sent.outcome === 'unpaid') tell(OTHER_ANSWER);
      else if (sent.outcome === 'refused' && sent.message) tell(sent.message);
      else if (sent.outcome === 'refused') showError('Purchase could not be completed');
      return sent;
    },
  };
}
