import type { StoriesBackground } from '@/core/share/shareInstagramStories';
import { files } from '@/platform/files';

export const withoutScheme = (address: string) => address.replace(/^file:\/\//, '');

/** A file that does not exist counts as removed. */
export const removeFile = (path: string) => files.remove(path).catch(() => {});

export const toStoriesBackground = (path: string): StoriesBackground => ({
  backgroundImage: `file://${path}`,
  cachePathToRemove: path,
});
