import { useSubmit } from '@/components';
import { PremiumState, PremiumStatus, PremiumType, type PurchaseSource } from '@/core/enums/membership';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { isWallet } from '@/domain/payments/pseudoSources';
import { getChosenSource } from './chosenSource';
import { refetchPremiumQueries } from './premiumRefetchQueries';
import { renewPremium, startPremium, upgradeToPremium } from './purchaseDocuments';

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

/** A record that comes back failed, canceled or expired is no purchase. */
const BOUGHT = [PremiumStatus.ACTIVE, PremiumStatus.PAUSED, PremiumStatus.PENDING, PremiumStatus.TRIAL];

// A failure then comes back as `error`, and is told like a refusal.
const NEVER_REJECT = { onError() {} };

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
  const [start] = useMutation(startPremium, NEVER_REJECT);
  const [renew] = useMutation(renewPremium, NEVER_REJECT);
  const [upgrade] = useMutation(upgradeToPremium, NEVER_REJECT);

  function send() {
    const source = getChosenSource();
    const input = {
      appleGooglePay: isWallet(source),
      paymentSourceId: source?.id.toString(),
      type: premiumType ?? (nivloMode ? PremiumType.NIVLO : PremiumType.REGULAR),
      expectedPriceCents,
    };
    if (actionType === 'upgrade') return upgrade({ variables: { input } });

    const buy = userStore.getState().user?.premium_state === PremiumState.NONE ? start : renew;
    return buy({ variables: { input: { ...input, purchaseSource, premiumV2: !!purchaseSource } } });
  }

  // The outcome is told even to a guest who has moved on: money may have been taken.
  const [handleBuy, isLoading] = useSubmit(async () => {
    if (actionType === 'downgrade') return;
    const hasSignedOut = watchSession();

    const outcome = await send();
    if (outcome.data) await refetchPremiumQueries(client);
    if (hasSignedOut()) return;

    const premium = Object.values(outcome.data ?? {}).find(isPremium);
    if (premium) noteMembership(premium);

    const { done, message } = readMutationAnswer(outcome, { doneStatuses: BOUGHT });
    if (!premium || !done) return showError(message ?? 'Error starting premium membership');

    onBuySuccess?.(premium);
    if (actionType === 'upgrade') onUpgradeOrDowngrade?.();
  });

  return { isLoading, handleBuy };
}

const isPremium = (answer: unknown): answer is Premium =>
  (answer as Premium | null)?.__typename === 'Premium';

function noteMembership({ status }: Premium) {
  const premium_state = status === PremiumStatus.ACTIVE ? PremiumState.ACTIVE : PremiumState.INACTIVE;
  userStore.getState().updateUser({ premium_state });
}
