/*
 * Turns a press on a share card into a call to another app, and falls back step by step to the
 * phone's share sheet. Each handler goes through one shared submit, which also supplies the check
 * on whether the host is still there. The ways that load a picture ask it again after the wait.
 * Pictures from the web are first saved to the cache, since apps are handed a file.
 */
import type { RefObject } from 'react';
import type { Svg } from 'react-native-svg';
import { useSubmit } from '@/components';
import { config } from '@/core/config';
import { Logger } from '@/core/logging/Logger';
import { imageMimeTypeFromUri } from '@/core/share/imageMimeTypeFromUri';
import { openNativeShareSheet } from '@/core/share/openNativeShareSheet';
import { openSmsShare } from '@/core/share/openSmsShare';
import { shareInstagramStories } from '@/core/share/shareInstagramStories';
import { shareQrCodePng } from '@/core/share/shareQrCodePng';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { buildInstagramStoriesShareImageUrl } from '@/domain/hosting/sharing/buildInstagramStoriesShareImageUrl';
import type { MarketingShareHandlers } from '@/domain/hosting/sharing/buildMarketingShareLinkItems';
import { buildMarketingStoriesOverlay } from '@/domain/hosting/sharing/buildMarketingStoriesOverlay';
import { copyLink } from '@/domain/hosting/sharing/copyLink';
import { openFacebookDialog } from '@/domain/hosting/sharing/openFacebookDialog';
import { openIfPossible } from '@/domain/hosting/sharing/openIfPossible';
import { prepareInstagramStoriesBackgroundUri } from '@/domain/hosting/sharing/prepareInstagramStoriesBackgroundUri';
import { clipboard } from '@/platform/clipboard';
import { files } from '@/platform/files';
import { shareTargets } from '@/platform/share';
import type { ShareContent, ShareResult } from '@/platform/share/types';
import type { ProMarketing } from '@/screens/App/host/pro-tab/getProTab';
import { exportQrCode } from './exportQrCode';

/**
 * The type of one card, taken from a list that may be null.
 */
type ShareCard = NonNullable<NonNullable<ProMarketing['share']>['cards']>[number];

type Options = {
  /** What is shared. */
  link: string;
  /** Shared along with the link on Instagram. */
  coverImage?: string | null;
  /** The drawn QR code of the link. */
  code: RefObject<Svg | null>;
};

/**
 * Every way to send a listing's link on, with what comes in its place where the phone can't. A picture that loads slowly
 * opens nothing once the host has gone elsewhere.
 */
export function useMarketingShare({ link, coverImage, code }: Options) {
  // With a space between, Swim! becomes Swim! and then the link. Without a text the link stands
  // alone, with no separator in front.
  const withLink = (text: string | null | undefined, between: string) =>
    text ? `${text}${between}${link}` : link;

  const shareLink = () => openSheet({ message: link });

  // The fallback of both Instagram ways. Without a cover it shares only the link, and the card's
  // text is dropped.
  async function shareCover({ body }: ShareCard, isInFront: () => boolean) {
    if (!coverImage) return shareLink();
    // A picture that fails to load is logged and leaves undefined, which adds nothing when spread
    // below. The text and the link are still shared.
    const picture = await prepareSharedPicture(coverImage).catch(Logger.error);
    if (isInFront()) await openSheet({ message: withLink(body, '\n'), ...picture });
  }

  // Tries the app, then Facebook's dialog on the web, then the share sheet. Each step runs only if
  // the one before it said no.
  async function shareToFacebook({ subject, body }: ShareCard) {
    const post = { title: subject ?? '', subject: subject ?? '', message: withLink(body, ' ') };
    if (!(await isTaken(shareTargets.facebook(post))) && !(await openFacebookDialog(link, body ?? '')))
      await shareLink();
  }

  async function shareToInstagram(card: ShareCard, isInFront: () => boolean) {
    if (!coverImage) return shareLink();
    const picture = await prepareSharedPicture(coverImage).catch(Logger.error);
    // Asked after the wait and before anything opens, whether or not the picture has loaded.
    if (!isInFront()) return;
    const message = withLink(card.body, ' ');
    // No picture and a refusal by the app end the same way. shareCover prepares the picture anew,
    // so one that failed gets a second try.
    if (!picture || !(await isTaken(shareTargets.instagram({ ...picture, message }))))
      await shareCover(card, isInFront);
  }

  async function shareStory(card: ShareCard, isInFront: () => boolean) {
    // Instagram takes no text with a story: the host can paste it.
    await clipboard.copy(withLink(card.body, '\n').trim()).catch(Logger.error);
    // Stories need this id as well as a cover. If either is missing, no background is prepared and
    // shareCover takes over.
    const appId = config.FB_APP_ID;
    const background =
      appId && coverImage
        ? await prepareInstagramStoriesBackgroundUri(
            buildInstagramStoriesShareImageUrl(
              coverImage,
              buildMarketingStoriesOverlay(card.body ?? '', link),
            ),
          )
        : null;
    // Preparing the background can take a while, so the host may have left by now. The text is
    // already on the clipboard then.
    if (!isInFront()) return;
    if (!background) return shareCover(card, isInFront);
    await shareInstagramStories({
      appId,
      attributionURL: link,
      background,
      // Goes through shareCover with the same check, so a host who leaves while this is going on
      // isn't shown a sheet either.
      onFallback: () => shareCover(card, isInFront),
    });
  }

  // Unlike the other ways, this one doesn't fall back to the link: if the picture of the code
  // can't be shared, a toast says so.
  async function shareCode() {
    const fail = () =>
      showToast({ type: ToastTypes.ERROR, text1: 'Could not share QR code', position: 'bottom' });
    // Rejects if the code hasn't been drawn. That is logged here, so that the failure ends in the
    // toast and not in a rejected submit.
    const base64Png = await exportQrCode(code).catch(Logger.error);
    await shareQrCodePng({
      base64Png: base64Png ?? '',
      cacheBasename: 'marketing-hero-qr-share.png',
      onFallback: fail,
    });
  }

  async function writeEmail({ subject, body }: ShareCard) {
    const message = withLink(body, '\n');
    // Both parts are encoded, or an ampersand in the subject would end it: A pool & you becomes
    // A%20pool%20%26%20you.
    const letter = `subject=${encodeURIComponent(subject ?? '')}&body=${encodeURIComponent(message)}`;
    // If no mail app can be opened, the sheet gets the same message, but without the subject.
    if (!(await openIfPossible(`mailto:?${letter}`))) await openSheet({ message });
  }

  // The fallback sends the link without the card's text.
  const writeText = ({ body }: ShareCard) => openSmsShare(withLink(body, ' '), { onFallback: shareLink });

  // What to share is handed over with each press, so a single submit serves all the ways.
  const [start] = useSubmit((isInFront, share: (isInFront: () => boolean) => Promise<unknown>) =>
    share(isInFront),
  );

  // Copying doesn't go through the submit. The handlers that load no picture ignore the check for
  // the host.
  return {
    onCopy: () => void copyLink(link),
    onFacebook: (card) => start(() => shareToFacebook(card)),
    onInstagram: (card) => start((isInFront) => shareToInstagram(card, isInFront)),
    onStories: (card) => start((isInFront) => shareStory(card, isInFront)),
    onEmail: (card) => start(() => writeEmail(card)),
    onText: (card) => start(() => writeText(card)),
    onQrCode: () => start(shareCode),
    onShareTo: () => start(shareLink),
  } satisfies MarketingShareHandlers<ShareCard> & { onCopy(): void };
}

/**
 * A rejection isn't caught here and reaches the submit. Only an empty result leads to the message.
 */
async function openSheet(content: ShareContent) {
  const result = await openNativeShareSheet({ ...content, showErrorToast: true });
  if (!result) showError('Your link could not be shared. Please try again.');
}

/** Says whether another app has taken the post. If not, the next best way is tried. */
async function isTaken(answer: Promise<ShareResult>) {
  // The share has already begun when its promise gets here. A rejection counts as a no, so the
  // caller goes on to its next way.
  try {
    return (await answer).success;
  } catch (error) {
    Logger.error(error);
    return false;
  }
}

/** Android's apps take a picture only as a file: from the web, they would get its address as text. Can reject. */
async function prepareSharedPicture(address: string) {
  // The picture is in the address itself, so there is nothing to load. From
  // data:image/png;base64,… the cut leaves image/png;base64,… and the split then gives image/png.
  if (address.startsWith('data:')) return { url: address, type: address.slice(5).split(/[;,]/)[0] ?? '' };
  const type = imageMimeTypeFromUri(address);
  // Any other address that isn't on the web, such as a file on the phone, is passed on as it is.
  if (!/^https?:/.test(address)) return { url: address, type };

  // The last picture is overwritten, and the phone clears its caches by itself.
  const path = `${files.cachesFolder}/listing-picture.${type === 'image/jpeg' ? 'jpg' : 'png'}`;
  // A download that reports no status counts as a success.
  const { status = 200 } = await files.download(address, path);
  // Without this, the server's error page could be shared as if it were the picture. The callers
  // catch the error and go on without one.
  if (status >= 400) throw new Error(`There is no picture at ${address}.`);
  return { url: `file://${path}`, type };
}
