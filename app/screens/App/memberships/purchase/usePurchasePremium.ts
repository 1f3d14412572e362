import { useState } from 'react';
import { useSubmit } from '@/components';
import { delay } from '@/core/delay';
import { PremiumState, PremiumStatus, PremiumType, type PurchaseSource } from '@/core/enums/membership';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { userStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { isPaying, payOnce } from '@/domain/payments/paymentLock';
import { isWallet } from '@/domain/payments/pseudoSources';
import { tellFailure } from '@/domain/payments/tellFailure';
import { buyPremium, describeOwned, type PremiumOutcome } from './buyPremium';
import { getChosenSource } from './chosenSource';
import { findLostPremium, lostPremium } from './lostPremium';
import { refetchPremiumQueries } from './premiumRefetchQueries';

export type PremiumActionType = 'regular' | 'upgrade' | 'downgrade' | 'renew';

type Options = {
  actionType?: PremiumActionType;
  /** Without it, `nivloMode` chooses between the Nivlo pass and the monthly membership. */
  premiumType?: PremiumType;
  nivloMode?: boolean;
  purchaseSource?: PurchaseSource;
  /** The total that the guest was shown. */
  expectedPriceCents: number;
  onBuySuccess?(premium: Premium): void;
  /** Follows `onBuySuccess` after an upgrade. */
  onUpgradeOrDowngrade?(): void;
  /** A purchase of which nobody could tell turns out to have gone through. The guest has been told. */
  onBoughtLate?(): void;
};

export function usePurchasePremium({
  actionType = 'regular',
  premiumType,
  nivloMode,
  purchaseSource,
  expectedPriceCents,
  onBuySuccess,
  onUpgradeOrDowngrade,
  onBoughtLate,
}: Options) {
  const client = useApolloClient();
  const checkout = useOwnCheckout();
  const [outcome, setOutcome] = useState<PremiumOutcome>();

  function send() {
    const source = getChosenSource(checkout);
    const input = {
      appleGooglePay: isWallet(source),
      paymentSourceId: source?.id.toString(),
      type: premiumType ?? (nivloMode ? PremiumType.NIVLO : PremiumType.REGULAR),
      expectedPriceCents,
    };
    if (actionType === 'upgrade') return buyPremium(client, 'upgrade', input);

    const isFirst = userStore.getState().user?.premium_state === PremiumState.NONE;
    return buyPremium(client, isFirst ? 'start' : 'renew', {
      ...input,
      purchaseSource,
      premiumV2: !!purchaseSource,
    });
  }

  /**
   * Waits for what became of a purchase without an answer. Otherwise the app would go on offering a membership that may
   * be paid for, and hide the way to cancel it.
   */
  async function awaitWord() {
    const premium = await awaitLostPremium(client);
    if (!premium) return;
    noteMembership(premium);
    setOutcome({ isBought: true, premium });
    // Names the membership: the guest may have pressed for another one since.
    const text1 = `Your payment went through after all: ${describeOwned(premium)}.`;
    showToast({ type: ToastTypes.API_SUCCESS, text1, visibilityTime: 6000 });
    onBoughtLate?.();
    await refetchPremiumQueries(client);
  }

  // The outcome is told even to a guest who has moved on: money may have been taken.
  async function buy(isInFront: () => boolean) {
    const hasSignedOut = watchSession();
    setOutcome(undefined);
    const sent = await send();
    if (hasSignedOut()) return;
    const { isBought, premium, message = 'Error starting premium membership' } = sent;
    if (premium) noteMembership(premium);

    // Also after a refusal, which may be due to a price or a membership that has changed elsewhere.
    if (sent.isUnheard) void awaitWord();
    else await refetchPremiumQueries(client);
    if (hasSignedOut()) return;

    setOutcome(isBought ? sent : { ...sent, message });
    if (!premium || !isBought) {
      if (!isInFront()) tellFailure(message);
      return;
    }

    onBuySuccess?.(premium);
    if (actionType === 'upgrade') onUpgradeOrDowngrade?.();
  }

  const [handleBuy, isLoading] = useSubmit(async (isInFront) => {
    if (actionType !== 'downgrade') await payOnce(() => buy(isInFront));
  });

  return {
    isLoading,
    handleBuy,
    /** Of the last press. With a message, nothing was bought by it, or nobody can tell yet. */
    outcome,
  };
}

/** Only until the server is asked, which also takes a trial for a membership. */
function noteMembership({ status, type }: Premium) {
  const premium_state = status === PremiumStatus.ACTIVE ? PremiumState.ACTIVE : PremiumState.INACTIVE;
  userStore.getState().updateUser({ premium_state, premium_type: type });
}

const FIRST_PAUSE_MS = 5000;
/** A server that has nothing to show for it after this long is no longer at work on it. */
const LAST_PAUSE_MS = 320_000;

/**
 * Asks from time to time after the purchase whose answer never came, and gives the membership once it is there. Nothing
 * if there is none, or if the guest's next press has asked first. Never rejects.
 */
async function awaitLostPremium(client: GraphQLClient): Promise<Premium | undefined> {
  const awaited = lostPremium.getState();
  const isSettled = () => lostPremium.getState() !== awaited;

  for (let pause = FIRST_PAUSE_MS; pause <= LAST_PAUSE_MS; ) {
    await delay(pause);
    if (isSettled()) return undefined;
    const finding = await findLostPremium(client);
    if (isSettled()) return undefined;
    if (finding.outcome === 'free') pause *= 2;
    // A payment that runs asks for itself.
    if (finding.outcome !== 'bought' || isPaying()) continue;
    lostPremium.setState({ type: undefined });
    return finding.premium;
  }
  return undefined;
}
