/*
 * Gives the share buttons one referral link and the handlers that send it by text, share sheet,
 * clipboard or Instagram story. The link is derived from the user store on render and the message
 * from the link, so each handler works with the values of its own render. The share sheet doubles
 * as the way out for a phone that cannot text and for a build without a Facebook app id.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { config } from '@/core/config';
import { Localization } from '@/core/localization/Localization';
import { Logger } from '@/core/logging/Logger';
import { openNativeShareSheet } from '@/core/share/openNativeShareSheet';
import { openSmsShare } from '@/core/share/openSmsShare';
import { type StoriesBackground, shareInstagramStories } from '@/core/share/shareInstagramStories';
import { useUserStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { clipboard } from '@/platform/clipboard';
import { ownReferralLink, tellNoReferralLink } from './ownReferralLink';

const tell = (type: 'success' | 'error', text1: string) => showToast({ type, text1, position: 'bottom' });

/** The user's own link, and each way to send it. Nothing leaves without the user's code in it. */
export function useReferralShare() {
  const { referredPayoutAmount } = useInviteFriendsV2();
  // A missing link becomes an empty string, which hasLink, copyShareUrl and the QR modal all treat
  // as no link.
  const shareUrl = useUserStore(({ user }) => ownReferralLink(user, 'friends', 'link')) ?? '';
  const amount = Localization().formatCurrency(referredPayoutAmount);
  const message = `Use my link below to get ${amount} in Lagunex credit!\n${shareUrl}`;

  /** Says so where there is no link yet. */
  function hasLink() {
    if (!shareUrl) tellNoReferralLink();
    return !!shareUrl;
  }

  /** Answers whether it went out. */
  async function openSystemShare() {
    if (!hasLink()) return false;
    const result = await openNativeShareSheet({
      message,
      onBeforeShare: () => SegmentService.client?.userPressedShareReferralViaLink({}),
    });
    // An absent result gets the error toast. A result whose success is false ends quietly, and the
    // caller still receives false.
    if (!result) tell(ToastTypes.ERROR, 'Your link could not be shared. Please try again.');
    return !!result?.success;
  }

  async function handleText() {
    if (!hasLink()) return;
    SegmentService.client?.userPressedInviteViaText({});
    await openSmsShare(message, { onFallback: openSystemShare });
  }

  /** Answers whether there was a link to copy. */
  function copyShareUrl() {
    const link = shareUrl.trim();
    if (!link) return false;
    clipboard.copy(link).then(
      () => tell(ToastTypes.SUCCESS, 'Link copied'),
      (error) => {
        Logger.error(error);
        tell(ToastTypes.ERROR, 'Could not copy the link');
      },
    );
    // Answers before the copy has finished: true means that there was a link, and a copy that
    // fails is reported later by the toast.
    return true;
  }

  /** Answers whether the story was handed over, and says so where it was not. */
  async function executeStoriesShare(picture: StoriesBackground | null) {
    const appId = config.FB_APP_ID;
    // Comes before the check of the picture, since the share sheet sends the message and needs no
    // picture.
    if (!appId) return openSystemShare();
    if (!picture) {
      tell(ToastTypes.ERROR, 'Could not prepare story image');
      return false;
    }
    // Taken as shared unless onFallback runs, so that callback must come before the awaited
    // promise settles for the answer to be right.
    let isShared = true;
    const { backgroundImage, cachePathToRemove } = picture;
    await shareInstagramStories({
      appId,
      attributionURL: shareUrl,
      background: { backgroundImage, cachePathToRemove },
      onFallback() {
        isShared = false;
        tell(ToastTypes.ERROR, 'Instagram could not be opened on this phone');
      },
    });
    return isShared;
  }

  return { shareUrl, handleText, copyShareUrl, executeStoriesShare, openSystemShare, hasLink };
}
