import type { RefObject } from 'react';
import type { View } from 'react-native';
import { delay } from '@/core/delay';
import { Logger } from '@/core/logging/Logger';
import { keepFile } from '@/core/share/removeLater';
import type { StoriesBackground } from '@/core/share/shareInstagramStories';
import { files } from '@/platform/files';
import { captureView } from '@/platform/viewCapture';
import { removeFile, toStoriesBackground, withoutScheme } from './cachedStory';
import { REFERRAL_STORIES_EXPORT_HEIGHT, REFERRAL_STORIES_EXPORT_WIDTH } from './referralStoriesSizes';

const FILE = 'invite-friends-v2-stories-composed.png';
const PAUSES_MS = [0, 300, 600, 1000];
const SIZE = { width: REFERRAL_STORIES_EXPORT_WIDTH, height: REFERRAL_STORIES_EXPORT_HEIGHT };

/** The view as a picture to post. It may not be drawn yet, so this tries a few times before it gives null. */
export async function captureReferralStoriesPreviewImage(view: RefObject<View | null>) {
  for (const pause of PAUSES_MS) {
    await delay(pause);
    const story = await tryToCapture(view);
    if (story) return story;
  }
  return null;
}

async function tryToCapture(view: RefObject<View | null>) {
  if (!view.current) return null;
  try {
    return await moveIntoPlace(await captureView(view, SIZE));
  } catch (error) {
    Logger.error(error);
    return null;
  }
}

async function moveIntoPlace(address: string): Promise<StoriesBackground | null> {
  const source = withoutScheme(address?.trim() ?? '');
  if (!source) return null;

  const target = `${files.cachesFolder}/${FILE}`;
  // The last story had the same name, and may still be due for deletion.
  keepFile(target);
  if (source !== target) {
    await removeFile(target);
    await files.copy(source, target);
    await removeFile(source);
  }
  return toStoriesBackground(target);
}
