import { poolPassesLive } from 'korvane';
import { useSubmit } from '@/components';
import { Logger } from '@/core/logging/Logger';
import { openNativeShareSheet } from '@/core/share/openNativeShareSheet';
import { openSmsShare } from '@/core/share/openSmsShare';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { clipboard } from '@/platform/clipboard';
import { links } from '@/platform/links';

const FACEBOOK = 'https://www.facebook.com/sharer/sharer.php';

async function copy(link: string, success: string) {
  try {
    await clipboard.copy(link);
    showToast({ type: ToastTypes.SUCCESS, text1: success, position: 'bottom' });
  } catch (error) {
    Logger.error(error);
    showToast({ type: ToastTypes.ERROR, text1: 'Could not copy the link', position: 'bottom' });
  }
}

async function openFacebook(link: string) {
  const address = `${FACEBOOK}?u=${encodeURIComponent(link)}`;
  try {
    if (await links.canOpen(address)) await links.open(address);
  } catch (error) {
    Logger.error(error);
  }
}

/** Each way to send a link on. */
export function useShareActions(link: string) {
  const openSheet = () => openNativeShareSheet({ message: link });
  const [tryShareOrInstagramCopy] = useSubmit(openSheet);
  const [onText] = useSubmit(() => openSmsShare(link, { onFallback: openSheet }));
  const [onFacebook] = useSubmit(() => openFacebook(link));

  return {
    tryShareOrInstagramCopy,
    onText,
    onFacebook,
    onCopy: () => void copy(link, poolPassesLive.share.copyCta),
    onTiktokCopy: () =>
      void copy(link, 'Link copied. Open TikTok and paste the link in your video description or profile.'),
  };
}
