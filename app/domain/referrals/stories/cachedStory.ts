import type { StoriesBackground } from '@/core/share/shareInstagramStories';
import { files } from '@/platform/files';

export const withoutScheme = (address: string) => address.replace(/^file:\/\//, '');

/** One that is not there is gone too. */
export const removeFile = (path: string) => files.remove(path).catch(() => {});

export const toStoriesBackground = (path: string): StoriesBackground => ({
  backgroundImage: `file://${path}`,
  cachePathToRemove: path,
});
