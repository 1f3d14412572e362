import { useSubmit } from '@/components';
import { PremiumState, PremiumStatus, PremiumType, type PurchaseSource } from '@/core/enums/membership';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { userStore } from '@/core/stores/userStore';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { payOnce } from '@/domain/payments/paymentLock';
import { isWallet } from '@/domain/payments/pseudoSources';
import { tellFailure } from '@/domain/payments/tellFailure';
import { buyPremium } from './buyPremium';
import { getChosenSource } from './chosenSource';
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
};

export function usePurchasePremium({
  actionType = 'regular',
  premiumType,
  nivloMode,
  purchaseSource,
  expectedPriceCents,
  onBuySuccess,
  onUpgradeOrDowngrade,
}: Options) {
  const client = useApolloClient();

  function send() {
    const source = getChosenSource();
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

  // The outcome is told even to a guest who has moved on: money may have been taken.
  async function buy() {
    const hasSignedOut = watchSession();
    const { isBought, premium, message, isUnheard } = await send();
    if (hasSignedOut()) return;

    // Also after a refusal, which may be due to a price or a membership that has changed elsewhere.
    if (!isUnheard) await refetchPremiumQueries(client);
    if (hasSignedOut()) return;

    if (premium) noteMembership(premium);
    if (!premium || !isBought) return tellFailure(message ?? 'Error starting premium membership');

    onBuySuccess?.(premium);
    if (actionType === 'upgrade') onUpgradeOrDowngrade?.();
  }

  const [handleBuy, isLoading] = useSubmit(async () => {
    if (actionType !== 'downgrade') await payOnce(buy);
  });

  return { isLoading, handleBuy };
}

function noteMembership({ status }: Premium) {
  const premium_state = status === PremiumStatus.ACTIVE ? PremiumState.ACTIVE : PremiumState.INACTIVE;
  userStore.getState().updateUser({ premium_state });
}
