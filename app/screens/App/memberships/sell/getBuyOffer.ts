import { AutoRenewState, PremiumType } from '@/core/enums/membership';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { isHeld } from '@/screens/App/memberships/manage/membershipState';
import type { PremiumActionType } from '@/screens/App/memberships/purchase/usePurchasePremium';
import type { TouchpointScreen } from './TouchpointScreen';

export type PassChoice = {
  touchpointScreen: TouchpointScreen;
  nivloMode: boolean;
  mostRecentPass?: Premium | null;
};

type BuyOffer = {
  label: string;
  /** The label goes on with the price. */
  isPriced?: boolean;
  /** Without one, there is nothing to buy. */
  actionType?: PremiumActionType;
};

/** What the offer's button says and does. Only the membership's own page minds what the guest has. */
export function getBuyOffer({ touchpointScreen, nivloMode, mostRecentPass }: PassChoice): BuyOffer {
  if (touchpointScreen !== 'details') {
    return { label: 'Join now for ', isPriced: true, actionType: 'regular' };
  }

  const running = mostRecentPass && isHeld(mostRecentPass) ? mostRecentPass : undefined;
  if (running?.type === (nivloMode ? PremiumType.NIVLO : PremiumType.REGULAR)) {
    if (running.autoRenewState !== AutoRenewState.DISABLED) return { label: 'You have this pass' };
  } else if (nivloMode && running?.type === PremiumType.REGULAR) {
    return { label: 'Downgrade to Nivlo pass', actionType: 'downgrade' };
  } else if (running?.type === PremiumType.NIVLO) {
    return { label: 'Upgrade for ', isPriced: true, actionType: 'upgrade' };
  }
  return {
    label: nivloMode ? 'Get Nivlo for for ' : 'Go Premium for for ',
    isPriced: true,
    actionType: 'regular',
  };
}
