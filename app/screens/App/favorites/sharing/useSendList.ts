import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { doShareLink } from '@/core/share/doShareLink';
import { mayTextFriends } from '@/core/share/mayTextFriends';
import { sendTextMessage } from '@/core/share/sendTextMessage';
import { getCollectionTrackAttributes, type TrackedList } from '@/domain/favorites/favoriteTracking';
import { systemAlert } from '@/platform/systemAlert';
import type { ShareMode } from './inviteSteps';

type SendingMethod = 'sms' | 'link';

export type GenerateMessage = (
  shareMode: ShareMode | undefined,
  method: SendingMethod,
) => { messageText: string; shareURL?: string | null };

type Options = {
  shareMode?: ShareMode;
  generateMessage: GenerateMessage;
  /** For the analytics. */
  collection?: TrackedList;
  close(): void;
};

/** The two ways in which a list's link leaves the phone. */
export function useSendList({ shareMode, generateMessage, collection, close }: Options) {
  const request = useLatestRequest(collection?.id);

  /** A text without the link would invite friends to nothing. */
  function write(method: SendingMethod) {
    const { messageText, shareURL } = generateMessage(shareMode, method);
    if (shareURL) return messageText + (method === 'sms' ? '' : ' ') + shareURL;
    systemAlert.show('', "This list can't be shared right now. Please try again later.");
  }

  const [sendText] = useSubmit(async () => {
    if (collection) {
      SegmentService.client?.userPressedFLInviteFriendsViaText(getCollectionTrackAttributes(collection));
    }
    const isLate = request.begin();
    const isAllowed = await mayTextFriends();
    if (isLate()) return;
    if (!isAllowed) return close();
    const message = write('sms');
    if (message && (await sendTextMessage({ recipient: '', message }))) close();
  });

  const [handleLinkShare] = useSubmit(async () => {
    if (collection) {
      SegmentService.client?.userPressedCopyFLInviteLink(getCollectionTrackAttributes(collection));
    }
    const message = write('link');
    if (!message) return;
    await doShareLink({
      message,
      onSuccess: close,
      // Whoever just closes the phone's sheet needs no alert that says so.
      onError: (result) => result.message && systemAlert.show('', result.message),
    });
  });

  /** For a sheet that has gone: what it still waits for must not open over something else. */
  return { sendText, handleLinkShare, stop: request.drop };
}
