import { createContext, use } from 'react';

export type InviteMode = 'friends' | 'hosts';

export type InviteFriendsV2 = {
  inviteFriends(): void;
  inviteHosts(): void;
  /** Whom the invite sheet speaks to. */
  inviteMode: InviteMode;
  isHostView: boolean;
  /** The user has booked, so that referrals pay. */
  isUnlocked: boolean;
  /** Asks anew for those who joined. */
  refresh?(): void;
  /** What an invited friend gets; 0 where it is unknown. */
  referredPayoutAmount: number;
};

const Context = createContext<InviteFriendsV2 | undefined>(undefined);

export const InviteFriendsV2Provider = Context.Provider;

export function useInviteFriendsV2() {
  const value = use(Context);
  if (!value) throw new Error('useInviteFriendsV2 needs an InviteFriendsV2Provider above.');
  return value;
}
