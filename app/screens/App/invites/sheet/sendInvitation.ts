import { SegmentService } from '@/core/analytics/SegmentService';
import { Logger } from '@/core/logging/Logger';
import { openNativeShareSheet } from '@/core/share/openNativeShareSheet';
import { sendTextMessage } from '@/core/share/sendTextMessage';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import type { InviteMode } from '@/domain/referrals/InviteFriendsV2Context';
import type { InviteSource } from '@/domain/referrals/share/generateReferralLink';
import { ownReferralLink, tellNoReferralLink } from '@/domain/referrals/share/ownReferralLink';
import { files } from '@/platform/files';
import { packagedAddress } from '@/platform/files/packagedAddress';
import type { Invites } from '@/screens/App/invites/InvitesContext';
import { writeInviteText } from './writeInviteText';

const picture: number = require('@/assets/images/sms-attachment.png');

/** Asks who the user is only now: they may have signed in since the sheet was drawn. */
function findLink(inviteMode: InviteMode, inviteSource: InviteSource) {
  const link = ownReferralLink(userStore.getState().user, inviteMode, inviteSource);
  if (!link) tellNoReferralLink();
  return link;
}

/** An invitation without its picture is still one. */
async function attachPicture() {
  try {
    const base64 = await files.readBase64(await packagedAddress(picture));
    return { url: `data:image/png;base64,${base64}`, type: 'image/png', filename: 'sms-attachement.png' };
  } catch (error) {
    Logger.ddReport(error);
  }
}

export async function sendInviteText(invites: Invites) {
  const link = findLink(invites.inviteMode, 'text');
  if (!link) return;

  SegmentService.client?.userPressedInviteViaText({});
  const message = `${writeInviteText(invites)}\n\n${link}`;
  const isSent = await sendTextMessage({ recipient: '', message, ...(await attachPicture()) });
  if (isSent) SegmentService.client?.userSubmitInviteViaText({ selectedFriendContactInfo: [] });
}

type LinkOptions = {
  /** Logs also whoever closes the phone's sheet without sharing. */
  failOnCancel?: boolean;
};

export async function shareLink(inviteMode: InviteMode, { failOnCancel }: LinkOptions = {}) {
  const message = findLink(inviteMode, 'link');
  if (!message) return;

  const result = await openNativeShareSheet({
    message,
    failOnCancel,
    onBeforeShare: () => SegmentService.client?.userPressedShareReferralViaLink({}),
  });
  // With `failOnCancel`, a closed sheet and a real failure look the same, so neither is told.
  if (!result && !failOnCancel) showError('Your link could not be shared. Please try again.');
}
