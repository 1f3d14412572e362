/*
 * Buys, renews, lists and cancels a guest's passes through the app's own hooks and requests.
 * openPass mounts one of two checkouts that render null, and each render leaves its price and
 * handlers in the module's shown variable. The functions that read the price, apply credits or pay
 * work on whatever is in shown, so openPass comes first, and they do nothing where no checkout has
 * opened. Looking up and cancelling passes the guest already holds goes straight to the server and
 * doesn't touch shown.
 */
import { act } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { askServer } from '@/core/graphql/askServer';
import { clientRef } from '@/core/graphql/clientRef';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { isKept } from '@/domain/passes/guest-pass/passStates';
import { guestPassesQuery } from '@/domain/passes/guestPassDocuments';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';
import { usePassMonth } from '@/domain/passes/usePassMonth';
import { payOnce } from '@/domain/payments/paymentLock';
import { GOOGLE_PAY_SOURCE, isWallet } from '@/domain/payments/pseudoSources';
import { payWithWallet } from '@/domain/payments/wallets/payWithWallet';
import { googlePay } from '@/domain/payments/wallets/wallets';
import { simulator } from '@/platform/simulator';
import { cancelGuestPass } from '@/screens/App/passes/held-pass/cancelGuestPass';
import { useListingPassPurchase } from '@/screens/App/passes/pass-checkout/purchase/useListingPassPurchase';
import { usePassLineItems } from '@/screens/App/passes/pass-checkout/purchase/usePassLineItems';
import { usePassPurchase } from '@/screens/App/passes/pass-checkout/purchase/usePassPurchase';
import * as app from './app';
import { loadListing } from './loadListing';
import { loadPasses } from './loadPassesFor';

/** A listing's own page sells a pass, and so does the renewal of one. */
type PassDoor = 'listing' | 'renewal';

type Opened = {
  /** In cents. Nothing as long as there is nothing to press. */
  price?: number;
  choose(method: CheckoutPaymentMethod): void;
  /**
   * Missing on a listing's own checkout, where applyCreditsToPass therefore changes nothing.
   */
  applyCredits?(isWanted: boolean): void;
  pay(): Promise<unknown>;
};

/**
 * Replaced on every render of the open checkout. Keeping an old value would mean paying with an
 * outdated method or price.
 */
let shown: Opened | undefined;

function ListingPassCheckout({ listing, pass }: { listing: ListingRecord; pass: ListingPass }) {
  const [paymentMethod, choose] = useState<CheckoutPaymentMethod>();
  const { month, findMonthNews } = usePassMonth(Number(listing.id), pass.id);
  const { purchase, total } = useListingPassPurchase({ listing, pass, paymentMethod, findMonthNews });
  // The total is turned into cents here, whereas PassCheckout takes its amount as it comes.
  // Without a month there is no price.
  shown = { price: month ? Math.round(total * 100) : undefined, choose, pay: purchase };
  return null;
}

function PassCheckout({ listing, pass }: { listing: ListingRecord; pass: HostPassV2 }) {
  const [credits, applyCredits] = useState(false);
  const [paymentMethod, choose] = useState<CheckoutPaymentMethod>();
  const { lineItems, retry } = usePassLineItems(pass.id, credits);
  const { month, findMonthNews } = usePassMonth(Number(listing.id), pass.id);
  // Line items are held back until the month is known, so that neither a price nor a summary for
  // the purchase exists before then.
  const pricingSummary = month ? lineItems : undefined;
  const price = pricingSummary?.totalPrice.amount;
  const { purchase, error, onWalletPaid, onWalletFailed } = usePassPurchase({
    pass,
    listing,
    paymentMethod,
    pricingSummary,
    reloadPrice: retry,
    applyCredits: credits,
    scrollToPaymentSelector() {},
    fromRenewPass: true,
    findMonthNews,
  });
  useEffect(() => {
    if (error) app.say(error);
  }, [error]);

  const payByWallet = () =>
    payWithWallet(googlePay, {
      // The wallet asks for the payment's client secret through the same purchase function, called
      // with true; a direct payment calls it with false.
      fetchPaymentIntentClientSecret: () => purchase(true),
      onSuccess: onWalletPaid,
      onGooglePayCancelled: onWalletFailed,
    });
  // A price of 0 or a missing one skips the wallet even if it is chosen, and goes to the direct
  // purchase.
  const pay = () => (isWallet(paymentMethod) && price ? payByWallet() : purchase(false));
  shown = { price, choose, applyCredits, pay };
  return null;
}

/** Opens the checkout of one of a listing's passes, and gives that pass's id. */
export async function openPass(listingId: number, door: PassDoor, choice: number) {
  let offers: Awaited<ReturnType<typeof loadPasses>> | undefined;
  await app.settle(async () => {
    offers = await loadPasses(listingId);
  });
  const listing = await loadListing(listingId);
  // Closed before shown is reset, because a checkout that is still mounted could render again and
  // put itself back.
  await app.close();
  shown = undefined;
  // The remainder keeps any whole choice from 0 up inside the list: 7 among 3 passes takes index
  // 1. With an empty list it is NaN, which finds nothing. Both lists are indexed separately, so
  // row and pass needn't be the same pass.
  const row = offers?.listed[choice % offers.listed.length];
  const pass = offers?.described[choice % offers.described.length];
  // Another one is offered only to those who have none.
  const hasOne = offers?.guestPass && isKept(offers.guestPass);
  // Both a row and a pass are required, whichever door is used. shown stays empty on this way out.
  if (!listing || !row || !pass || hasOne) return undefined;
  await app.open(
    door === 'listing' ? (
      <ListingPassCheckout listing={listing} pass={row} />
    ) : (
      <PassCheckout listing={listing} pass={pass} />
    ),
  );
  await app.wait(100);
  // The id comes from the pass actually opened, as the two lists may differ.
  return Number(door === 'listing' ? row.id : pass.id);
}

export const readPassPrice = () => shown?.price;

export async function applyCreditsToPass(isWanted: boolean) {
  await act(async () => shown?.applyCredits?.(isWanted));
  await app.wait(100);
}

/** With a saved card, or with Google Pay. */
export async function payForPass(method: string, bankOrWallet: 'approve' | 'cancel' | 'decline') {
  simulator.set({ walletAnswer: bankOrWallet });
  // The choice is React state, so it has to be rendered before paying; only then does shown hold a
  // pay function that knows the method.
  await act(async () => shown?.choose(method === GOOGLE_PAY_SOURCE.id ? GOOGLE_PAY_SOURCE : { id: method }));
  // payOnce wraps the press, and shown is read inside it, after the choice has been rendered.
  await app.settle(() => payOnce(async () => shown?.pay()));
}

async function loadOwnPasses() {
  let own: readonly GuestPass[] | undefined;
  await app.settle(async () => {
    const { client } = clientRef;
    const answer = client && (await askServer(client, guestPassesQuery, { activeOrExpired: 'ACTIVE' }));
    own = answer?.guestPassesV2;
  });
  return own;
}

/** Those on the page of the guest's passes. Nothing where it doesn't load. */
export const readOwnPasses = async () =>
  (await loadOwnPasses())?.filter(isKept).map(({ passId }) => Number(passId));

/** One that its page offers to cancel, with what comes back for it, in cents. */
export async function findRefundablePass(choice: number) {
  // A list that didn't load is treated like an empty one, so the caller gets undefined in both
  // cases.
  const own = (await loadOwnPasses())?.filter(({ bookingStats }) => bookingStats.guestCanCancel) ?? [];
  // Wraps around like the choice in openPass: 5 among 2 passes takes index 1, and an empty list
  // gives undefined.
  const pass = own[choice % own.length];
  return (
    pass && {
      id: Number(pass.id),
      passId: Number(pass.passId),
      refund: pass.pricePaid.amount + pass.creditsUsed,
    }
  );
}

/** The last press of its sheet. */
export async function cancelPass(id: number) {
  await app.settle(async () => {
    const { client } = clientRef;
    if (!client) return;
    // This is the id of the guest's own pass, as findRefundablePass gives it in id, and not the
    // passId next to it.
    const input = { guestPassId: String(id), cancelReason: 'Other' };
    const cancellation = await cancelGuestPass(client, input, { isRefunded: true });
    if (cancellation.outcome === 'canceled') app.say('Your pass is canceled.');
    else app.say('message' in cancellation ? cancellation.message : 'You have booked with this Pass.');
  });
}
