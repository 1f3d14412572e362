import { Logger } from '@/core/logging/Logger';
import { shareTargets } from '@/platform/share';
import { keepFile, removeLater } from './removeLater';

/** A picture of the caches folder, ready to be posted. */
export type StoriesBackground = {
  /** A `file://` address. */
  backgroundImage: string;
  /** The same file's path, if it is to be deleted after the share. */
  cachePathToRemove?: string | null;
};

type Options = {
  /** What Instagram knows the app by. */
  appId: string;
  attributionURL: string;
  background: StoriesBackground;
  /** Where Instagram is missing or does not take it. */
  onFallback?(): unknown;
};

export async function shareInstagramStories({ appId, attributionURL, background, onFallback }: Options) {
  const { backgroundImage, cachePathToRemove } = background;
  if (cachePathToRemove) keepFile(cachePathToRemove);
  let success = false;
  try {
    ({ success } = await shareTargets.instagramStories({ appId, attributionURL, backgroundImage }));
  } catch (error) {
    Logger.error(error);
  }
  if (!success) await onFallback?.();
  if (cachePathToRemove) removeLater(cachePathToRemove);
}
