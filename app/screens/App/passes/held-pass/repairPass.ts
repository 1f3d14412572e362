/*
 * Brings an unpaid or cancelled pass back in one of two ways: a state whose action is 'activate'
 * gets a new payment method, and any other state leads to a purchase of the same pass. Both ways
 * ask the server for the pass, its price and its month, and compare these with what the guest was
 * shown. The result is reduced to one Repair, whose message is ready to be displayed.
 */
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { userStore } from '@/core/stores/userStore';
import { couldNotCheck } from '@/core/toast/couldNotCheck';
import { fetchChargeInfo } from '@/domain/passes/fetchChargeInfo';
import { fetchGuestPass } from '@/domain/passes/fetchGuestPass';
import { membershipStatusMap } from '@/domain/passes/guest-pass/membershipStatusMap';
import { isPaid } from '@/domain/passes/guest-pass/passStates';
import { guestPassV2UpdatePaymentMutation } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatPassAmount } from '@/domain/passes/prices/passFigures';
import { refetchPasses } from '@/domain/passes/refetchPasses';
import { paymentContext } from '@/domain/payments/paymentContext';
import { findPriceNews } from '@/screens/App/passes/pass-checkout/purchase/findPriceNews';
import { sendPassPurchase } from '@/screens/App/passes/pass-checkout/purchase/sendPassPurchase';

type Repair =
  | { outcome: 'repaired' }
  /** Somebody has signed out, and there is nothing more to say. */
  | { outcome: 'stopped' }
  | { outcome: 'failed'; message: string };

const UNREACHED = couldNotCheck('your Pass');
/**
 * For a payment that was sent but whose effect could not be read. The promise to look first is
 * kept by the isRunning call at the start of updatePayment.
 */
const UNKNOWN =
  'We lost the connection and cannot tell yet whether your Pass is active. Try again in a moment: we look first, so you never pay twice.';
/**
 * Claims that nothing was charged, so it is used only after a second look found the pass unpaid
 * and mayStillHappen ruled out a late effect.
 */
const NOT_CHARGED = 'Your payment method could not be updated, and nothing was charged. Please try again.';

/**
 * The price is in currency units: buyAgain turns it into cents, while updatePayment compares it
 * directly with activationChargeAmount.
 */
type Payment = {
  paymentSourceId: string;
  /** What the guest was shown. */
  price: number;
  /** Of `usePassMonth`. */
  findMonthNews(): Promise<string | undefined>;
};

/** Pays for a pass whose payment failed, or that was cancelled, once. Never rejects. */
export const repairPass = (client: GraphQLClient, pass: GuestPass, payment: Payment): Promise<Repair> =>
  membershipStatusMap[pass.state]?.action === 'activate'
    ? updatePayment(client, pass, payment)
    : buyAgain(client, pass, payment);

async function buyAgain(
  client: GraphQLClient,
  pass: GuestPass,
  { paymentSourceId, price, findMonthNews }: Payment,
): Promise<Repair> {
  const { passId } = pass;
  const listingId = String(pass.pass.listingId);
  // Rounding is needed because 100 * 19.99 gives 1998.9999999999998, which would not equal a price
  // of 1999 cents.
  const shownPrice = Math.round(100 * price);
  const sent = await sendPassPurchase(client, {
    listingId,
    shownPrice,
    isFull: true,
    input: {
      passId,
      paymentSourceId,
      appleGooglePay: false,
      useCredits: false,
      userId: Number(userStore.getState().user?.id),
      listingId,
      bookingGuests: pass.maxGuestCount,
    },
    // The pass comes before the price: one that is already paid must not be bought again, and one
    // that could not be read might be paid.
    async findObstacle() {
      const latest = await fetchGuestPass(client, pass.id);
      if (!latest) return UNREACHED;
      if (isPaid(latest)) return 'Your Pass is active already.';
      return findPriceNews(client, { passId, useCredits: false, shown: shownPrice, findMonthNews });
    },
  });
  if (sent.outcome === 'bought') return { outcome: 'repaired' };
  if (sent.outcome === 'stopped') return sent;
  // An empty message also falls through to the general sentence, which ?? would not do.
  const message = 'message' in sent ? sent.message : undefined;
  return { outcome: 'failed', message: message || 'Something went wrong purchasing your Pass' };
}

async function updatePayment(
  client: GraphQLClient,
  pass: GuestPass,
  { paymentSourceId, price, findMonthNews }: Payment,
): Promise<Repair> {
  const { id: guestPassId } = pass;
  // Starts before the first request, so that a sign-out during the waits below can be noticed.
  const hasSignedOut = watchSession();
  /** An earlier press may have done it, although its answer never came. */
  const isRunning = async () => {
    const latest = await fetchGuestPass(client, guestPassId);
    // Undefined means that no answer came, which is not the same as unpaid. The callers treat the
    // two differently.
    return latest && isPaid(latest);
  };

  const [before, charge, monthNews] = await Promise.all([
    isRunning(),
    fetchChargeInfo(client, guestPassId),
    findMonthNews(),
  ]);
  if (hasSignedOut()) return { outcome: 'stopped' };
  // Without knowledge of the pass, a payment could be a second one. For a pass that is already
  // paid, a missing charge does not matter.
  if (before === undefined || (!before && !charge)) return { outcome: 'failed', message: UNREACHED };
  const latest = charge?.activationChargeAmount ?? 0;
  const priceNews = `What is due has changed to ${formatPassAmount(pass, latest)}. Please confirm it again.`;
  // News of the month goes before news of the price. With 49 shown and 59 due, the guest reads the
  // new amount and nothing is sent.
  const news = monthNews ?? (latest === price ? undefined : priceNews);
  if (!before && news) return { outcome: 'failed', message: news };

  // A pass that is found paid skips the payment, and still reaches the refetch and counts as
  // repaired.
  const problem = before ? undefined : await send();
  if (hasSignedOut()) return { outcome: 'stopped' };
  if (problem) return { outcome: 'failed', message: problem };
  await refetchPasses(client);
  return { outcome: 'repaired' };

  async function send() {
    const { data, error } = await client
      .mutate({
        mutation: guestPassV2UpdatePaymentMutation,
        variables: { input: { guestPassId, paymentSourceId } },
        context: paymentContext,
      })
      .catch((failure: unknown) => ({ data: undefined, error: failure }));
    const answer = data?.guestPassV2UpdatePayment;
    if (answer?.__typename === 'GuestPass' && answer.id) return undefined;
    if (answer?.__typename === 'UpdateGuestPassV2PaymentError') return answer.message;
    if (answer) return 'Something went wrong updating your payment method';
    // A refusal is a definite answer, so the pass need not be looked up again.
    if (isServerRefusal(error)) return getErrorMessage(error);
    // The request failed without a clear answer, and the payment may have gone through all the
    // same. Only the state of the pass can tell.
    const after = await isRunning();
    if (after) return undefined;
    return after === undefined || mayStillHappen(error) ? UNKNOWN : NOT_CHARGED;
  }
}
