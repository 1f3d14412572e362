/*
 * Builds the handlers behind the share buttons for one link. Opening another app goes through
 * `useSubmit`, while copying runs on its own.
 */
import { poolPassesLive } from 'korvane';
import { useSubmit } from '@/components';
import { openNativeShareSheet } from '@/core/share/openNativeShareSheet';
import { openSmsShare } from '@/core/share/openSmsShare';
import { copyLink } from '@/domain/hosting/sharing/copyLink';
import { openFacebookDialog } from '@/domain/hosting/sharing/openFacebookDialog';

/** Each way to send a link on. */
export function useShareActions(link: string) {
  // Used directly, and as the fallback when a text message or the Facebook dialog can't be opened.
  const openSheet = () => openNativeShareSheet({ message: link });
  const [tryShareOrInstagramCopy] = useSubmit(openSheet);
  const [onText] = useSubmit(() => openSmsShare(link, { onFallback: openSheet }));
  // The fallback is awaited too, so the submit lasts until the sheet is done.
  const [onFacebook] = useSubmit(async () => {
    if (!(await openFacebookDialog(link))) await openSheet();
  });

  return {
    tryShareOrInstagramCopy,
    onText,
    onFacebook,
    onCopy: () => void copyLink(link, poolPassesLive.share.copyCta),
    onTiktokCopy: () =>
      void copyLink(
        link,
        'Link copied. Open TikTok and paste the link in your video description or profile.',
      ),
  };
}
