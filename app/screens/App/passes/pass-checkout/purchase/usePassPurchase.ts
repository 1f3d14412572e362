/*
 * Takes a guest from the press that buys a pass to the screen that follows, with `purchase` as the
 * way in. A saved card is charged and, where needed, confirmed here; for Apple or Google Pay the
 * unpaid record goes back to the caller, which later answers through `onWalletPaid` or
 * `onWalletFailed`. A confirmed payment ends in `finish`, a failed one in `findPaid`, and both are
 * told by their caller how to go on. They share a ref that knows whether the session of the last
 * press has ended, and ask it again after their waits.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { use, useRef, useState } from 'react';
import { GuestPassPurchaseSuccessEnteredFrom } from '@/core/analytics/plan/enums';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { TIC_OPTIONS } from '@/core/constants';
import { GuestPassState } from '@/core/enums/passes';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { whereabouts } from '@/core/navigation/whereabouts';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import type { PassLineItems } from '@/domain/passes/guestPassDocuments';
import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';
import { getHostPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { trackPassCheckoutResult } from '@/domain/passes/tracking/trackPassCheckoutResult';
import { payWithWallet } from '@/domain/payments/wallets/payWithWallet';
import { haptics } from '@/platform/haptics';
import { payments } from '@/platform/payments';
import type { PassCheckoutListing } from '@/screens/App/passes/pass-checkout/PassCheckoutListing';
import { tellOfPass } from '@/screens/App/passes/tellOfPass';
import { findPriceNews } from './findPriceNews';
import { lostPurchases, settleLostPurchase } from './lostPurchase';
import { PURCHASE_UNKNOWN, sendPassPurchase, spreadPurchase, type UnpaidPass } from './sendPassPurchase';

type PassPurchase = {
  pass: HostPassV2;
  listing: PassCheckoutListing;
  /** The price that the guest sees. Without one there is nothing to agree to. */
  pricingSummary?: PassLineItems;
  paymentMethod?: CheckoutPaymentMethod;
  fromPassRecommendation?: boolean;
};

/**
 * `pricingSummary` and `applyCredits` belong together: the amount shown and the choice of credits
 * go into the same price check.
 */
export type PassPurchaseProps = PassPurchase & {
  reloadPrice(): void;
  applyCredits: boolean;
  /** To where the card is chosen. */
  scrollToPaymentSelector(): void;
  fromRenewPass?: boolean;
  /** As text, if the season cuts the month short. */
  lastDay?: string;
  findMonthNews(): Promise<string | undefined>;
};

/** From the press that buys the pass to wherever the guest goes on from. */
export function usePassPurchase(props: PassPurchaseProps) {
  const { pass, listing, pricingSummary, reloadPrice, applyCredits, paymentMethod } = props;
  const { fromRenewPass = false, fromPassRecommendation = false, scrollToPaymentSelector } = props;
  const { lastDay, findMonthNews } = props;
  const client = useApolloClient();
  const { reportPress, reportRefusal, reportSuccess } = usePurchaseReports(props);
  const [error, setError] = useState('');
  const [isBought, setIsBought] = useState(false);
  // Tells this checkout from another one on the stack, and shows whether it is still in front when
  // the payment ends.
  const routeKey = use(NavigationRouteContext)?.key;
  /** Whether somebody has signed out since the press: a payment can take long to be confirmed. */
  const hasSignedOut = useRef<() => boolean>(() => false);

  // Handed to `sendPassPurchase` along with the purchase. News makes the screen load its price
  // again; with credits applied the user is refreshed too, as the balance bears on that price.
  const findObstacle = () =>
    findPriceNews(client, {
      passId: pass.id,
      useCredits: applyCredits,
      shown: pricingSummary?.totalPrice.amount,
      countryCode: listing.country_code,
      findMonthNews,
      onNews() {
        if (applyCredits) void refreshUserCache();
        reloadPrice();
      },
    });

  // A renewal wins over a recommendation if both flags are set. `guestPass` is missing when a
  // confirmed payment came without its pass; the guest is led on all the same, just without a
  // name.
  function leadOn(guestPass?: GuestPass) {
    // The guest may have gone on to another screen, which stays in front.
    if (whereabouts.frontKey() !== routeKey) tellOfPass(guestPass?.pass.name, lastDay);
    if (fromRenewPass) {
      const news = {
        afterPurchase: true,
        purchasedPassName: guestPass?.pass.name ?? undefined,
        purchasedPassLastDay: lastDay,
      };
      whereabouts.returnFrom(['PassCheckout'], 'ManagePasses', news, routeKey);
    } else if (fromPassRecommendation) {
      // No navigation here: the checkout stays open and its owner reacts to `isBought`.
      setIsBought(true);
    } else {
      const news = {
        poolId: listing.id,
        purchasedPass: guestPass,
        listingOwnerName: listing.user?.firstname ?? undefined,
        openPoolPassPurchaseSuccess: true,
        purchasedPassType: pass.type,
      };
      whereabouts.returnFrom(['PassCheckout'], 'PoolDetailsLong', news, routeKey);
    }
  }

  // For a refusal, which the analytics hear of. A purchase that merely failed sets the error
  // without such a report.
  function tellRefusal(message = 'Purchase could not be completed') {
    reportRefusal(message);
    setError(message);
  }

  // Needs a pass, because the success report describes it. `leadOn` alone is the ending that
  // reports nothing.
  function succeed(guestPass: GuestPass) {
    reportSuccess(guestPass);
    leadOn(guestPass);
  }

  /** The payment has been confirmed on the phone. */
  async function finish({ guestPass: announced }: UnpaidPass, tell: (guestPass?: GuestPass) => void) {
    // After a sign-out the pass belongs to a session that is gone, so nothing is stored or shown
    // for whoever is here now.
    if (hasSignedOut.current()) return;
    lostPurchases.setState({ [listing.id]: undefined });
    // It was described before it was paid for.
    const guestPass = announced && { ...announced, state: GuestPassState.PAID, isActive: true };
    // Logged rather than thrown: the money has been paid, so the guest must still get past the
    // checkout.
    if (!guestPass) {
      Logger.ddReport({
        name: 'PurchasePass error',
        message: "Purchase pass success callback didn't include a guestPass",
        stacktrace: `Purchased a pass: ${pass.id}`,
      });
    }
    // Comes before `tell`, so that the next screen opens on updated data. The guest may sign out
    // during the wait, hence the second check.
    await spreadPurchase(client, guestPass);
    if (!hasSignedOut.current()) tell(guestPass ?? undefined);
  }

  /** After a failure: the payment may have gone through without the phone's knowledge. */
  async function findPaid(tell: (guestPass: GuestPass) => void) {
    // Gives 'paid' once a pass is found, the finding's own outcome if there is none, and undefined
    // if a sign-out came before the answer could be used.
    if (hasSignedOut.current()) return undefined;
    const finding = await settleLostPurchase(client, { listingId: listing.id, passId: pass.id });
    if (hasSignedOut.current()) return undefined;
    if (!('guestPass' in finding)) return finding.outcome;
    await spreadPurchase(client, finding.guestPass);
    // The payment did go through, so the answer remains 'paid'; just the telling is dropped.
    if (hasSignedOut.current()) return 'paid';
    // A pass can also be found with another outcome than 'bought'. Then its message is shown and
    // the guest stays on the checkout.
    if (finding.outcome === 'bought') tell(finding.guestPass);
    else setError(finding.message);
    return 'paid';
  }

  async function confirmWithBank(record: UnpaidPass) {
    // Kept outside the callbacks, because `tellFailure` has to know what `findPaid` has learnt.
    // With 'unknown', the plain failure message would claim too much: the payment may have gone
    // through.
    let found: Awaited<ReturnType<typeof findPaid>>;
    await payWithWallet(
      {
        confirm: (secret) => payments.confirmWithSavedCard(secret),
        tellFailure: (message) => setError(found === 'unknown' ? PURCHASE_UNKNOWN : message),
      },
      {
        // The purchase has already been sent and has given this record, so it is passed on instead
        // of asking for a second one.
        fetchPaymentIntentClientSecret: async () => record,
        onSuccess: () => finish(record, (guestPass) => (guestPass ? succeed(guestPass) : leadOn())),
        async onGooglePayCancelled() {
          found = await findPaid(succeed);
          return found;
        },
      },
    );
  }

  return {
    error,
    /** True after a purchase on a checkout that stays open. */
    isBought,

    /** To be called within the payment lock. Gives the record that a wallet has to pay for. */
    async purchase(appleGooglePay: boolean): Promise<UnpaidPass | undefined> {
      // Without a card the guest is taken to where one is chosen; without a price the press simply
      // ends. Neither case is reported as a press.
      if (!paymentMethod?.id) scrollToPaymentSelector();
      if (!paymentMethod?.id || !pricingSummary) return undefined;
      reportPress();
      haptics.trigger('impactLight', TIC_OPTIONS);
      setError('');
      // Has to be set before the purchase is sent, so that a sign-out on the way is noticed. The
      // wallet callbacks read the same ref after this function has returned.
      hasSignedOut.current = watchSession();

      const sent = await sendPassPurchase(client, {
        listingId: listing.id,
        shownPrice: pricingSummary.totalPrice.amount,
        findObstacle,
        input: {
          appleGooglePay,
          passId: pass.id,
          useCredits: applyCredits,
          paymentSourceId: String(paymentMethod.id),
          isAutoRenew: true,
        },
      });
      // An unpaid record goes back to the caller for a wallet, but is awaited here for a saved
      // card, which keeps the payment lock held until the bank has answered.
      if (sent.outcome === 'bought') succeed(sent.guestPass);
      else if (sent.outcome === 'refused') tellRefusal(sent.message);
      else if (sent.outcome === 'failed') setError(sent.message);
      else if (sent.outcome === 'unpaid' && appleGooglePay) return sent.record;
      else if (sent.outcome === 'unpaid') await confirmWithBank(sent.record);
      return undefined;
    },

    onWalletPaid: (record: UnpaidPass) => finish(record, leadOn),
    onWalletFailed: () => findPaid(leadOn),
  };
}

/** What the analytics hear of a pass's purchase. */
function usePurchaseReports(purchase: PassPurchase) {
  const { pass, listing, pricingSummary, paymentMethod, fromPassRecommendation } = purchase;
  const { searchId } = useSearchAnalytics();
  const { upsellDiscount } = pass;
  const discount = upsellDiscount?.discountAmount?.amount;
  const checkout = { selectedPaymentMethod: paymentMethod, listing, pricingSummary };
  // A function, so that the attributes are gathered when an event is sent and not on each render.
  const describePass = () => ({
    ...getHostPassTrackingAttributes(pass),
    hostFirstName: listing.user?.firstname,
  });

  return {
    reportPress() {
      // An amount of 1500 is sent as 15. An upsell without an amount counts as 0 here, and no
      // upsell as undefined.
      SegmentService.client?.userPressedConfirmPurchasePass({
        ...describePass(),
        passUpsellCreditAmountOffer: upsellDiscount ? (discount ?? 0) / 100 : undefined,
      });
    },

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

    reportSuccess(guestPass: GuestPass) {
      SegmentService.client?.guestPassPurchaseSuccess({
        ...describePass(),
        enteredFrom: fromPassRecommendation
          ? GuestPassPurchaseSuccessEnteredFrom.Checkout
          : GuestPassPurchaseSuccessEnteredFrom.PDP,
        passUpsellCreditAmountOffer: discount === undefined ? undefined : discount / 100,
      });
      // Not awaited: the guest moves on without waiting for the tracking.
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
