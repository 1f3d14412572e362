/*
 * Puts one booking into the checkout store and then draws its whole screen from there. Checkout
 * first waits until it is known whether the guest has a pass, fills the store, and only then
 * mounts CheckoutBody. The body turns listing, parameters and pass into a price, holds that price
 * back for the trial and the amenities, and hands the result to the sections, the footer and the
 * booking call. While a payment runs, the opener's way back is replaced by a request to wait.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { ScreenLayout } from '@/components';
import { useApolloClient } from '@/core/graphql/hooks';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { ListingPoolPassPurchaseSuccessOverlay } from '@/domain/booking-entry/ListingPoolPassPurchaseSuccessOverlay';
import { useBookListing } from '@/domain/booking-submission/useBookListing';
import { useCheckoutStore, useOwnCheckout } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { HeldWhilePaying } from '@/domain/payments/HeldWhilePaying';
import { isPaying } from '@/domain/payments/paymentLock';
import { useStayWhilePaying } from '@/domain/payments/useStayWhilePaying';
import { useCheckoutSmartPricing } from '@/domain/pricing/useCheckoutSmartPricing';
import { backButton } from '@/platform/backButton';
import { BookingReason } from '@/screens/App/booking/message/BookingReason';
import { LagunexPremiumUpsellCard } from '@/screens/App/memberships/promotion/LagunexPremiumUpsellCard';
import { CheckoutBookingInfo } from './booking/CheckoutBookingInfo';
import { CheckoutListingHeader } from './booking/CheckoutListingHeader';
import type { CheckoutParams } from './CheckoutParams';
import { CheckoutPricing } from './CheckoutPricing';
import { CheckoutFooter } from './footer/CheckoutFooter';
import { isStillTheOffer } from './isStillTheOffer';
import { awaitTrial } from './pass/awaitTrial';
import { describeUpsellPolicy } from './pass/describeUpsellPolicy';
import { MembershipCheckoutInfo } from './pass/MembershipCheckoutInfo';
import { TrialLeftOut } from './pass/TrialLeftOut';
import { usePassUpsell } from './pass/usePassUpsell';
import { CheckoutPaymentInfo } from './payment/CheckoutPaymentInfo';
import { takesCardsOnly } from './payment/takesCardsOnly';
import { CheckoutCancellationPolicy } from './policy/CheckoutCancellationPolicy';
import { SectionBand } from './SectionBand';
import { startCheckout } from './startCheckout';
import { useCheckoutNeeds } from './useCheckoutNeeds';
import { useCheckoutPrice } from './useCheckoutPrice';
import { useCheckoutReport } from './useCheckoutReport';
import { useHandBackChanges } from './useHandBackChanges';
import { awaitAmenities, useOfferedAmenities } from './useOfferedAmenities';
import { usePassThere } from './usePassThere';
import { usePublishedPrice } from './usePublishedPrice';
import { useStartCart } from './useStartCart';

type Props = { listing: BookedListing; params: CheckoutParams };

/**
 * Draws nothing before the store holds this booking: it may still hold the last one. No price is named before it is
 * known whether the guest has a pass for it.
 */
export function Checkout({ listing, params }: Props) {
  // Local to this mount: the parent gives another booking another key, which brings this back to
  // false and lets the store be filled anew.
  const [hasStarted, setHasStarted] = useState(false);
  const checkout = useOwnCheckout();
  const { startCart } = useStartCart({ listingId: listing.id });

  const pass = usePassThere(listing, params);
  // An effect event, so it sees the latest parameters and pass although the effect below depends
  // on canStart alone. The pass comes after the spread and so wins over a guestPass in the
  // parameters. The store is filled before the flag goes up, because CheckoutBody reads the store
  // in its first render.
  const start = useEffectEvent(() => {
    startCheckout(checkout, listing, { ...params, guestPass: pass.guestPass });
    setHasStarted(true);
  });
  // Stays true once the store is filled, even if the pass is asked for again later. Without
  // hasStarted, canStart would drop to false and rise again, and the second start would run over
  // what the guest has changed in the meantime.
  const canStart = hasStarted || !pass.isAsking;
  // A layout effect, so that a pass known at once leads straight to the body: the state set in
  // here is rendered before the screen is painted.
  useLayoutEffect(() => {
    if (canStart) start();
  }, [canStart]);
  // Neither waits for the pass nor holds up the screen: a cart that fails to start is ignored, and
  // the guest can go on. The void keeps the promise from being returned to the effect, where React
  // expects a cleanup function or nothing.
  const openCart = useEffectEvent(() => void startCart()?.catch(() => undefined));
  useEffect(() => openCart(), []);

  if (!hasStarted) return <ScreenLayout title="Checkout" loading onLeftPress={params.customOnBack} />;
  return <CheckoutBody listing={listing} params={params} pass={pass} />;
}

type BodyProps = Props & { pass: ReturnType<typeof usePassThere> };

/**
 * Relies on the store being filled, so it must not be mounted before hasStarted. The order of the
 * hooks is the path of the data: the pass decides on the trial, the trial goes into the price, and
 * the price into the needs and the booking.
 */
function CheckoutBody({ listing, params, pass }: BodyProps) {
  const { bookingId, lfl, surveyResponse, isPartnershipListing, isPaidPartnership = false } = params;
  const isSpecialOffer = params.mode === 'special_offer_checkout';
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const storeListingId = useCheckoutStore((state) => state.listingId);
  const client = useApolloClient();
  const onLeftPress = useCheckoutBack(params.customOnBack);

  const trial = usePassUpsell(listing, params.upsellPassInfo, pass.guestPass);
  const { upsellPassInfo } = trial;
  // The same id goes into the price and into the booking call, so the pass that was priced is the
  // one that is booked. It is undefined without an upsell.
  const upsellPassId = upsellPassInfo?.hostPass.id;
  const offered = useOfferedAmenities(listing, isSpecialOffer);
  const ownPrice = useCheckoutPrice({ listing, upsellPassId });
  // Everything below takes this price and not ownPrice, which knows nothing of the trial's check
  // or of the amenities on offer.
  const price = awaitAmenities(awaitTrial(ownPrice, trial.check), offered);
  const { summary } = price;
  usePublishedPrice(summary);
  const needs = useCheckoutNeeds({ listing, params, price });
  // Takes more than a total of 0: a base price of 60 that is brought down to 0 still has a
  // breakdown to show, and does not count. While there are no amounts yet this is false, so a
  // price that is still loading is not taken for a free booking.
  const isZeroPrice = summary.hasAmounts && summary.guestTotal === 0 && !summary.basePricing?.amount;
  const { longBookingPricing } = useCheckoutSmartPricing({
    listing,
    bookingConfig,
    storeBookingConfig: bookingConfig,
    storeListingId,
    isPaidPartnership,
    isSpecialOffer,
  });

  useHandBackChanges(pass.guestPass, trial.chosen);

  const booking = useBookListing({
    listing,
    isPartnershipListing: isPartnershipListing || isPaidPartnership,
    lfl,
    bookingId,
    upsellPassId,
    surveyResponse,
    takesCardsOnly: takesCardsOnly(!!upsellPassInfo, summary),
    // Asked in this order when the guest books: if the needs are no longer met, the offer is not
    // looked up at all.
    isReadyToBook: async () => (await needs.isStillMet()) && isStillTheOffer(client, params),
  });
  useCheckoutReport({
    listing,
    totalPrice: summary.guestTotal,
    isReady: price.isReady,
    hasPassUpsell: !!upsellPassInfo,
  });

  // The sections and the footer share one price, so no two of them can name different totals. The
  // footer and the overlay stand outside HeldWhilePaying.
  return (
    <ScreenLayout
      title="Checkout"
      onLeftPress={onLeftPress}
      testID="BookingDetailsScreen"
      footer={
        <CheckoutFooter
          listing={listing}
          booking={booking}
          price={price}
          needs={needs}
          leavesTrialOut={!!trial.whyNot}
          isSpecialOffer={isSpecialOffer}
          isPaidPartnership={isPaidPartnership}
          submitCaption={params.submitCaption}
          bookingId={bookingId}
          specialOfferId={params.specialOfferId}
          mayDecline={() => isStillTheOffer(client, params)}
        />
      }
    >
      <HeldWhilePaying>
        <CheckoutListingHeader listing={listing} isSpecialOffer={isSpecialOffer} />
        <CheckoutBookingInfo
          listing={listing}
          isSpecialOffer={isSpecialOffer}
          approval={params}
          isZeroPrice={isZeroPrice}
          isPaidPartnership={isPaidPartnership}
          longBookingPricing={longBookingPricing}
        />
        {upsellPassInfo && (
          <MembershipCheckoutInfo
            listing={listing}
            upsellPassInfo={upsellPassInfo}
            pricingSummaryWithUpsell={summary}
            checkoutDate={bookingConfig.selectedDate ?? ''}
            onChange={trial.changePass}
          />
        )}
        <CheckoutPaymentInfo
          listing={listing}
          availablePass={pass.guestPass}
          retryPass={pass.retry}
          pricingSummary={summary}
          bookingId={bookingId}
          upsellPassInfo={upsellPassInfo}
          isPaidPartnership={isPaidPartnership}
        />
        {!isZeroPrice && <SectionBand />}
        {trial.whyNot && <TrialLeftOut reason={trial.whyNot} />}
        <CheckoutPricing
          listing={listing}
          pricingSummary={summary}
          isZeroPrice={isZeroPrice}
          passCharge={needs.passCharge}
        />
        {needs.note.isAsked && (
          <BookingReason
            listingId={listing.id}
            bookingConfig={bookingConfig}
            isMessageNeeded={needs.note.isNeeded}
            messageRef={needs.note.field}
          />
        )}
        {!isSpecialOffer && !isPaidPartnership && (
          <LagunexPremiumUpsellCard
            loading={summary.loading}
            handlePricingRefresh={summary.retry}
            pricingSummaryInputVariables={summary.privateInputVariables}
            countryCode={listing.country_code}
          />
        )}
        <CheckoutCancellationPolicy
          listing={listing}
          policy={offered.policy}
          isRequest={needs.isInstant === false}
          isSpecialOffer={isSpecialOffer}
          pricingSummary={summary}
          {...describeUpsellPolicy(upsellPassInfo, summary)}
        />
      </HeldWhilePaying>
      <ListingPoolPassPurchaseSuccessOverlay />
    </ScreenLayout>
  );
}

/** The way back, which the opener may have chosen. There is none in the middle of a payment. */
function useCheckoutBack(customOnBack?: () => void) {
  const askToWait = useStayWhilePaying('One moment, your booking is on its way.');
  const isFocused = useIsScreenFocused();

  // Asks for a running payment at the press and not while rendering, so one that began after the
  // last render counts too.
  const leave = () => (isPaying() ? askToWait() : customOnBack?.());
  const hasOwnWay = !!customOnBack;
  // Returns true in both cases, so a press that only led to the request to wait counts as handled
  // as well.
  const pressBack = useEffectEvent(() => {
    leave();
    return true;
  });
  // Listens only while this screen is focused, or it would take the press from a screen on top of
  // it. What onPress returns serves as the cleanup. The dependency is hasOwnWay and not the
  // function, so an opener that passes a new function on each render causes no new subscription.
  useEffect(
    () => (hasOwnWay && isFocused ? backButton.onPress(() => pressBack()) : undefined),
    [hasOwnWay, isFocused],
  );
  return hasOwnWay ? leave : undefined;
}
