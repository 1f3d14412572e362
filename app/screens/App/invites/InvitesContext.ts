import { createContext, use } from 'react';
import type { InviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';

export type Invites = Omit<InviteFriendsV2, 'isUnlocked' | 'referredPayoutAmount'> & {
  /** What an invited friend gets, once it is known. */
  referredPayoutAmount?: number;
  isUnlocked?: boolean;
  /** The sheet always names the amount, never "a free Lagunex". */
  useStrictReferralAmounts?: boolean;
};

const Context = createContext<Invites | undefined>(undefined);

export const InvitesProvider = Context.Provider;

export function useInvitesProvider() {
  const value = use(Context);
  if (!value) throw new Error('useInvitesProvider needs an InvitesProvider above.');
  return value;
}
