/*
 * Provides the two invite actions, one for friends and one for hosts. Each passes the sign-in
 * gate, reports the press to analytics and then opens something: the given sheet for friends, the
 * system's share sheet for hosts. The amounts reported follow the side being viewed, while the
 * role comes from the user the gate hands over.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';
import type { SheetHandle } from '@/components';
import {
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserPressedInviteFriendsEnteredFrom,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { RootStackParamList } from '@/core/navigation/routes';
import { openNativeShareSheet } from '@/core/share/openNativeShareSheet';
import type { User } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { generateReferralLink } from '@/domain/referrals/generateReferralLink';
import { useReferralPayoutAmount } from '@/domain/referrals/referralAmounts';

type Invitation = { isHostView: boolean; giftAmount?: number; sheet: RefObject<SheetHandle | null> };

/** Both wait for a sign-in and a mobile number, and go on with the user that the gate then passes. */
export function useInviteActions({ isHostView, giftAmount, sheet }: Invitation) {
  // A ref changes at once, without waiting for a render, so a quick second press already sees it.
  const isSharing = useRef(false);
  const { params } = useRoute<RouteProp<RootStackParamList, 'Invite'>>();
  const viewer = isHostView ? 'Host' : 'Guest';
  const friendReward = useReferralPayoutAmount(viewer, 'Guest', 'REFERRER');
  const hostReward = useReferralPayoutAmount(viewer, 'Host', 'REFERRER');
  const { onNeedsAuthOrCompletion } = useNeedsAuth({
    profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.EarnCredits,
    requiredKeys: ['mobile_number'],
  });

  const inviteFriends = () =>
    onNeedsAuthOrCompletion(({ role }) => {
      // Without an analytics client the report is skipped and the sheet still opens.
      SegmentService.client?.userPressedInviteFriends({
        isGuestView: role !== 'Host',
        referralOfferedAmount: offer(giftAmount, friendReward, 'credit'),
        enteredFrom: params?.enteredFrom ?? UserPressedInviteFriendsEnteredFrom.ReferFriends,
      });
      sheet.current?.present();
    });

  const inviteHosts = () =>
    onNeedsAuthOrCompletion(async (user) => {
      // Stops a second share sheet, and a second report of the press, while one is open.
      if (isSharing.current) return;
      const message = linkForHosts(user);
      // Comes before the report and the flag, so a missing link counts as no press and leaves the
      // next try free.
      if (!message) {
        showToast({
          type: ToastTypes.ERROR,
          text1: 'Your link isn’t ready yet. Please try again in a moment.',
          position: 'bottom',
        });
        return;
      }
      // The inviter gives nothing away for a host, hence the 0. A host is rewarded in cash and
      // anyone else in credit.
      SegmentService.client?.userPressedReferAHost({
        isGuestView: user.role !== 'Host',
        referralOfferedAmount: offer(0, hostReward, user.role === 'Host' ? 'cash' : 'credit'),
      });
      // Set before the wait below, as presses can arrive during it.
      isSharing.current = true;
      await openNativeShareSheet({
        message,
        onBeforeShare: () => SegmentService.client?.userPressedShareReferralViaLink({}),
      });
      isSharing.current = false;
    });

  return { inviteFriends, inviteHosts };
}

// The tracking plan counts in dollars, whatever the region.
const offer = (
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

/**
 * The link carries both the user's id and their code. If either is missing there is no link, and
 * inviteHosts shows its message instead.
 */
const linkForHosts = ({ id, referral_token: referralCode }: User) =>
  id && referralCode
    ? generateReferralLink({ inviteMode: 'hosts', referralCode, userId: String(id), inviteSource: 'link' })
    : undefined;
