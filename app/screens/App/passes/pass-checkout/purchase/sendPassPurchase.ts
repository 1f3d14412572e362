import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { PurchasePassInput, PurchasePassMutation } from '@/core/graphql/generated';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { couldNotCheck } from '@/core/toast/couldNotCheck';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { purchaseFullPassMutation } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatPassMoney } from '@/domain/passes/prices/passFigures';
import { refetchPasses } from '@/domain/passes/refetchPasses';
import { paymentContext } from '@/domain/payments/paymentContext';
import { expectPasses } from '@/screens/App/passes/for-you/passesRoom';
import { lostPurchases, noteEarlierPasses, settleLostPurchase } from './lostPurchase';
import { purchasePassMutation } from './purchasePassMutation';

type Answer = PurchasePassMutation['purchasePass'];

export type UnpaidPass = Extract<Answer, { __typename: 'PaymentIntentOutput' }>;

type SentPurchase =
  | { outcome: 'bought'; guestPass: GuestPass }
  /** The guest is still to confirm the payment. Nothing has been taken. */
  | { outcome: 'unpaid'; record: UnpaidPass }
  /** The server mostly says why. */
  | { outcome: 'refused'; message?: string }
  /** With a pass, an earlier payment for that one has gone through. */
  | { outcome: 'failed'; message: string; guestPass?: GuestPass }
  /** Somebody has signed out, and there is nothing more to say. */
  | { outcome: 'stopped' };

type Purchase = {
  listingId: string;
  input: PurchasePassInput;
  /** With the listing page's own mutation, which leaves no payment to be confirmed. */
  isFull?: boolean;
  /** The price that the guest agrees to, in cents. */
  shownPrice?: number;
  /** Asked just before the purchase goes out: what speaks against it, if anything. */
  findObstacle(): Promise<string | undefined>;
};

const NOT_BOUGHT = 'Your purchase did not go through, and nothing was charged. Please try again.';
const NOT_REACHED = couldNotCheck('your passes');
export const PURCHASE_UNKNOWN =
  'We lost the connection and cannot tell yet whether the pass is yours. Try again in a moment: we look first, so you never pay twice.';
const NOT_PAID = 'Your card could not be charged, so the pass is not yours yet. Please try another card.';

/** A month that comes back like this has not been paid for. */
const FAILED: readonly GuestPass['state'][] = [
  'ACTIVATION_FAILED',
  'CANCELED',
  'PAYMENT_FAILED',
  'RENEWAL_FAILED',
];

function readAnswer(answer: Answer): SentPurchase {
  if (answer.__typename === 'PaymentIntentOutput') return { outcome: 'unpaid', record: answer };
  if (answer.__typename === 'GuestPass')
    return FAILED.includes(answer.state)
      ? { outcome: 'refused', message: NOT_PAID }
      : { outcome: 'bought', guestPass: answer };
  return { outcome: 'refused', message: answer.message || undefined };
}

/** Whether the price has changed on the way. As nothing is taken yet, the guest can look at it first. */
const isAtOtherPrice = ({ guestPass }: UnpaidPass, { shownPrice }: Purchase) =>
  !!guestPass && shownPrice !== undefined && guestPass.pricePaid.amount !== shownPrice;

async function request(client: GraphQLClient, { input, isFull }: Purchase) {
  // A detail of the answer that failed does not undo the purchase.
  const options = { variables: { input }, errorPolicy: 'all', context: paymentContext } as const;
  try {
    if (isFull) {
      const { data, error } = await client.mutate({ mutation: purchaseFullPassMutation, ...options });
      return { answer: data?.purchaseFullPass, error };
    }
    const { data, error } = await client.mutate({
      mutation: purchasePassMutation,
      ...options,
      // It also describes a pass that is still to be paid for, which no list may show as the guest's.
      fetchPolicy: 'no-cache',
    });
    return { answer: data?.purchasePass, error };
  } catch (error) {
    return { error };
  }
}

async function send(client: GraphQLClient, purchase: Purchase): Promise<SentPurchase> {
  const { listingId, input, findObstacle } = purchase;
  async function settle() {
    const finding = await settleLostPurchase(client, { listingId, passId: String(input.passId) });
    return finding.outcome === 'other bought' ? { ...finding, outcome: 'failed' as const } : finding;
  }

  const hasSignedOut = watchSession();
  const last = await settle();
  if (hasSignedOut()) return { outcome: 'stopped' };
  if (last.outcome === 'unknown') return { outcome: 'failed', message: PURCHASE_UNKNOWN };
  if ('guestPass' in last) return last;

  const [earlier, obstacle] = await Promise.all([noteEarlierPasses(client), findObstacle()]);
  if (hasSignedOut()) return { outcome: 'stopped' };
  if (!earlier || obstacle) return { outcome: 'failed', message: obstacle ?? NOT_REACHED };

  lostPurchases.setState({ [listingId]: earlier });
  const { answer, error } = await request(client, purchase);
  if (hasSignedOut()) return { outcome: 'stopped' };
  const sent = answer && readAnswer(answer);
  if (sent?.outcome === 'unpaid') {
    if (!isAtOtherPrice(sent.record, purchase)) return sent;
    const message = (await findObstacle()) ?? NOT_BOUGHT;
    return hasSignedOut() ? { outcome: 'stopped' } : { outcome: 'failed', message };
  }
  if (sent?.outcome === 'bought') {
    lostPurchases.setState({ [listingId]: undefined });
    return sent;
  }

  // Also after a refusal: a phone sends again by itself what a broken connection has lost, and the second is refused.
  const finding = await settle();
  if (hasSignedOut()) return { outcome: 'stopped' };
  if ('guestPass' in finding) return finding;
  if (sent) {
    if (finding.outcome === 'free') lostPurchases.setState({ [listingId]: undefined });
    return sent;
  }
  if (isServerRefusal(error)) return { outcome: 'failed', message: getErrorMessage(error) };
  const isUnknown = finding.outcome === 'unknown' || mayStillHappen(error);
  return { outcome: 'failed', message: isUnknown ? PURCHASE_UNKNOWN : NOT_BOUGHT };
}

/** Lets the app know of a pass that has been paid for, before the guest is led on to it. Never rejects. */
export async function spreadPurchase(client: GraphQLClient, guestPass?: GuestPass | null) {
  expectPasses();
  if (guestPass?.creditsUsed !== 0) void refreshUserCache();
  await refetchPasses(client);
}

/**
 * Buys a month of a pass, once. Whatever happens to the answer, it finds out what became of the purchase.
 * Never rejects.
 */
export async function sendPassPurchase(client: GraphQLClient, purchase: Purchase): Promise<SentPurchase> {
  const sent = await send(client, purchase);
  if ('guestPass' in sent) await spreadPurchase(client, sent.guestPass);
  // What was refused may still be on sale on the listing's page.
  else if ('message' in sent) void refetchPasses(client);
  if (sent.outcome === 'bought') tellOtherPassPrice(sent.guestPass, purchase.shownPrice);
  return sent;
}

/**
 * A purchase goes out without its price, which can change on the way: the host asks for more, or the credits are spent
 * on another phone. So the guest hears what the pass has cost, if that is not what the screen said, in cents.
 */
function tellOtherPassPrice({ pricePaid }: GuestPass, shown: number | undefined) {
  if (shown === undefined || pricePaid.amount === shown) return;
  const price = formatPassMoney(pricePaid);
  const expected = formatPassMoney({ ...pricePaid, amount: shown });
  showToast({
    type: ToastTypes.ERROR,
    text1: `The price has just changed. Your pass costs ${price}, not ${expected}.`,
    // Long enough to read the figures.
    visibilityTime: 10_000,
  });
}
