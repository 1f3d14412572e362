import { createContext, use } from 'react';
import type { InviteMode } from '@/domain/referrals/InviteFriendsV2Context';

export type Invites = {
  inviteFriends(): void;
  inviteHosts(): void;
  /** Whom the invite sheet speaks to. */
  inviteMode: InviteMode;
  isHostView: boolean;
  refresh?(): void;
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
