/*
 * Turns the stored user into a referral link, or into undefined where the code or the id is
 * lacking, and holds the toast for that case. The two are separate so that a link can be worked
 * out during rendering, while the toast waits for a press.
 */
import type { User } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { InviteMode } from '@/domain/referrals/InviteFriendsV2Context';
import { generateReferralLink, type InviteSource } from './generateReferralLink';

/** None while the user has no code or id: such a link would credit nobody. */
export const ownReferralLink = (user: User | null, inviteMode: InviteMode, inviteSource: InviteSource) =>
  user?.id && user.referral_token
    ? generateReferralLink({
        inviteMode,
        inviteSource,
        referralCode: user.referral_token,
        userId: String(user.id),
      })
    : undefined;

export const tellNoReferralLink = () =>
  showToast({
    type: ToastTypes.ERROR,
    text1: 'Your link isn’t ready yet. Please try again in a moment.',
    position: 'bottom',
  });
