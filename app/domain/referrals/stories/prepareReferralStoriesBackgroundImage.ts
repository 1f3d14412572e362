/*
 * Puts the packaged background into the cache folder and describes it as a story. Depending on its
 * address it is downloaded, copied or read and written anew. Failures are logged and end in null,
 * so the caller needs no catch.
 */
import { Logger } from '@/core/logging/Logger';
import { keepFile } from '@/core/share/removeLater';
import type { StoriesBackground } from '@/core/share/shareInstagramStories';
import { files } from '@/platform/files';
import { packagedAddress } from '@/platform/files/packagedAddress';
import { removeFile, toStoriesBackground, withoutScheme } from './cachedStory';
import { storyBackground } from './storyBackground';

const FILE = 'invite-friends-v2-stories-background.png';

/** The story's background alone, for when the story itself cannot be captured. */
export async function prepareReferralStoriesBackgroundImage(): Promise<StoriesBackground | null> {
  try {
    const address = await packagedAddress(storyBackground);
    if (!address) return null;

    const target = `${files.cachesFolder}/${FILE}`;
    // Calls off a deletion still planned for an earlier background of the same name, before the
    // new one is written.
    keepFile(target);
    if (/^https?:/i.test(address)) {
      const { status } = await files.download(address, target);
      // A status of 404 gives null, while a missing status counts as success.
      return status !== undefined && status >= 400 ? null : toStoriesBackground(target);
    }

    const path = withoutScheme(address);
    const isFile = await files.exists(path);
    await removeFile(target);
    if (isFile) await files.copy(path, target);
    else await files.writeBase64(target, await files.readBase64(address));
    // The path goes along so that the file can be removed later.
    return toStoriesBackground(target);
  } catch (error) {
    Logger.error(error);
    return null;
  }
}
