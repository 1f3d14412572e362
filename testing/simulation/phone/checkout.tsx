/*
 * Takes a guest through checkout with the app's own hooks and store, without drawing the screen.
 * openCheckout loads the listing, begins a booking in the store and mounts the hooks, whose
 * results land in a module variable. Credits, promo code and card are set on the store, while
 * price and submission are read from the variable. The payment functions therefore need an opened
 * checkout.
 */
import { act } from '@testing-library/react-native';
import { useLayoutEffect, useState } from 'react';
import { PromocodePlatform } from '@/core/enums/marketing';
import { askServer } from '@/core/graphql/askServer';
import { clientRef } from '@/core/graphql/clientRef';
import { useApolloClient } from '@/core/graphql/hooks';
import { useBookListing } from '@/domain/booking-submission/useBookListing';
import { checkoutStore, useOwnCheckout } from '@/domain/bookings/checkoutStore';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { payOnce } from '@/domain/payments/paymentLock';
import { payWithWallet } from '@/domain/payments/wallets/payWithWallet';
import { googlePay } from '@/domain/payments/wallets/wallets';
import { simulator } from '@/platform/simulator';
import type { CheckoutParams } from '@/screens/App/checkout/CheckoutParams';
import { isStillTheOffer } from '@/screens/App/checkout/isStillTheOffer';
import { canRedeemPromocode } from '@/screens/App/checkout/payment/canRedeemPromocode';
import { startCheckout } from '@/screens/App/checkout/startCheckout';
import { useCheckoutPrice } from '@/screens/App/checkout/useCheckoutPrice';
import { usePublishedPrice } from '@/screens/App/checkout/usePublishedPrice';
import * as app from './app';
import { loadListing } from './loadListing';

export interface Visit {
  listingId: number;
  selectedDate: string;
  startTime: number;
  endTime: number;
  adults: number;
}

type Props = { listing: ListingRecord; params: CheckoutParams };

let shown:
  | {
      price: ReturnType<typeof useCheckoutPrice>;
      booking: ReturnType<typeof useBookListing>;
      isStillOffered(): Promise<boolean>;
    }
  | undefined;

/** Put together as on the screen, and not drawn. */
function Checkout({ listing, params }: Props) {
  const checkout = useOwnCheckout();
  const [hasStarted, setHasStarted] = useState(false);
  // Fills the checkout from the listing and params before the body mounts. The body's hooks would
  // otherwise run their first render on a checkout that hasn't been started.
  useLayoutEffect(() => {
    startCheckout(checkout, listing, params);
    setHasStarted(true);
  }, [checkout, listing, params]);
  return hasStarted ? <CheckoutBody listing={listing} params={params} /> : null;
}

function CheckoutBody({ listing, params }: Props) {
  const client = useApolloClient();
  const upsellPassId = params.upsellPassInfo?.hostPass.id;
  const price = useCheckoutPrice({ listing, upsellPassId });
  usePublishedPrice(price.summary);
  const isStillOffered = () => isStillTheOffer(client, params);
  const booking = useBookListing({
    listing,
    upsellPassId,
    bookingId: params.bookingId,
    // The price is checked first, and the offer is asked about only if the price still holds.
    // Either one failing makes the booking not ready.
    isReadyToBook: async () => (await price.isStillThePrice()) && isStillOffered(),
  });
  shown = { price, booking, isStillOffered };
  return null;
}

export async function openCheckout({ listingId, ...visit }: Visit & Omit<CheckoutParams, 'listingId'>) {
  const listing = await loadListing(listingId);
  await app.close();
  shown = undefined;
  if (!listing) return;
  // Done after the old checkout is closed and before the new one mounts, so the new component
  // meets a store where the booking has already begun.
  checkoutStore.getState().beginBooking();
  // The zeros are defaults that a visit may override, as they come before the spread. The
  // listing's own id comes last.
  const params = { children: 0, infants: 0, pets: 0, ...visit, listingId: listing.id };
  await app.open(<Checkout listing={listing} params={params} />);
  await app.wait(100);
}

/** What the button names, in cents. Nothing as long as it can't be pressed. */
export const readPrice = () =>
  shown?.price.isReady ? Math.round(shown.price.summary.guestTotal * 100) : undefined;

export async function applyCredits(wanted: boolean) {
  await act(async () => checkoutStore.getState().setApplyCredits(wanted));
  await app.wait(100);
}

/** Says whether it is taken. */
export async function enterCode(listingId: number, name: string) {
  // Set from inside the callback, so it stays false on each early return: no client, no answer,
  // another type of response, or a code that can't be redeemed.
  let isTaken = false;
  await app.settle(async () => {
    const input = { promocodeName: name, listingId: String(listingId), platform: PromocodePlatform.APP };
    const answer = clientRef.client && (await askServer(clientRef.client, canRedeemPromocode, { input }));
    const found = answer?.canRedeemPromocode;
    if (found?.__typename !== 'CanRedeemPromocodeResponse' || !found.canRedeem || !found.promoCode) return;
    // The discount type is added here as 'percent', whatever the code that was found.
    checkoutStore.getState().setPromoCode({ ...found.promoCode, discountType: 'percent' });
    isTaken = true;
  });
  // Leaves time after the code is stored, so that a price read next can take it into account.
  await app.wait(100);
  return isTaken;
}

export async function payByCard(cardId: string, presses: number) {
  await act(async () => checkoutStore.getState().setPaymentMethod({ id: cardId }));
  // Starts all presses in the same tick without waiting for the one before. With 2 presses, the
  // submitBooking of one render is called twice at once, as by a double tap; with 0, nothing is
  // submitted.
  await app.settle(() => Promise.all(Array.from({ length: presses }, () => shown?.booking.submitBooking())));
}

export async function payByGooglePay(walletAnswer: 'approve' | 'cancel' | 'decline') {
  // The wallet's answer has to be in place before the payment starts, as the payment runs through
  // to its end below.
  simulator.set({ walletAnswer });
  await app.settle(async () => {
    if (!shown) return;
    // Taken once, so the submission and both callbacks belong to the same render, even if the
    // component renders again while the wallet is open.
    const { submitBooking, onWalletPaid, onWalletFailed } = shown.booking;
    // Goes through the payment lock. The booking is submitted from within the wallet payment,
    // which uses submitBooking to get its client secret.
    await payOnce(() =>
      payWithWallet(googlePay, {
        fetchPaymentIntentClientSecret: submitBooking,
        onSuccess: onWalletPaid,
        onGooglePayCancelled: onWalletFailed,
      }),
    );
  });
}

/**
 * Asks anew on each call. With no checkout open the answer is false.
 */
export const isStillOffered = async () => (await shown?.isStillOffered()) ?? false;
