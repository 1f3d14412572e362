/*
 * Takes a press on either invite button through the sign-in gate to the caller's begin. The press
 * only stores the wanted mode in state; an effect then checks the referral link, reports to
 * analytics and begins. That detour lets the last step read the role and the amounts of the latest
 * render, not those of the press.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserPressedInviteFriendsEnteredFrom,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { RootStackParamList } from '@/core/navigation/routes';
import { userStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import type { InviteMode } from '@/domain/referrals/InviteFriendsV2Context';
import { ownReferralLink, tellNoReferralLink } from '@/domain/referrals/share/ownReferralLink';
import type { ReferralOffer } from '@/domain/referrals/useReferralOffer';

type Options = {
  isHostView: boolean;
  offer: Pick<ReferralOffer, 'friendCredit' | 'friendReward' | 'hostReward'>;
  /** Opens whatever sends the invitation. */
  begin(mode: InviteMode): unknown;
};

/** Both kinds of invitation wait for a sign-in and a mobile number. */
export function useInvitations({ isHostView, offer, begin }: Options) {
  const { params } = useRoute<RouteProp<RootStackParamList, 'Invite'>>();
  const { onNeedsAuthOrCompletion } = useNeedsAuth({
    profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.EarnCredits,
    requiredKeys: ['mobile_number'],
  });

  // A sign-in may lie between the press and the invitation, and with it another role and other amounts.
  const [invitation, invite] = useState<{ mode: InviteMode }>();
  // A ref, as a second call must see it at once, without a render in between.
  const isBusy = useRef(false);
  // Nothing is awaited between this check and the setting of the flag, so two calls can't both
  // pass.
  const goOn = useEffectEvent(async (mode: InviteMode) => {
    if (isBusy.current) return;
    // Checked before the analytics call, so that an invitation without a link is not counted.
    if (!ownReferralLink(userStore.getState().user, mode, 'link')) {
      tellNoReferralLink();
      return;
    }
    if (mode === 'friends') {
      SegmentService.client?.userPressedInviteFriends({
        isGuestView: !isHostView,
        referralOfferedAmount: inDollars(offer.friendCredit, offer.friendReward, 'credit'),
        enteredFrom: params?.enteredFrom ?? UserPressedInviteFriendsEnteredFrom.ReferFriends,
      });
    } else {
      // The friend's side is a fixed 0 here; hosts earn cash, guests credit.
      SegmentService.client?.userPressedReferAHost({
        isGuestView: !isHostView,
        referralOfferedAmount: inDollars(0, offer.hostReward, isHostView ? 'cash' : 'credit'),
      });
    }
    isBusy.current = true;
    await begin(mode);
    isBusy.current = false;
  });
  // Each press stores a new object, so a second press for the same mode runs this effect again.
  useEffect(() => {
    if (invitation) void goOn(invitation.mode);
  }, [invitation]);

  return {
    inviteFriends: () => onNeedsAuthOrCompletion(() => invite({ mode: 'friends' })),
    inviteHosts: () => onNeedsAuthOrCompletion(() => invite({ mode: 'hosts' })),
    inviteMode: invitation?.mode ?? 'friends',
  };
}

/** The tracking plan counts in dollars, whatever the region. */
const inDollars = (
  givingAmount: number | undefined,
  receivingAmount: number | undefined,
  rewardType: 'cash' | 'credit',
) => ({
  givingAmount,
  givingAmountCurrency: 'USD',
  receivingAmount,
  receivingAmountCurrency: 'USD',
  rewardType,
});
