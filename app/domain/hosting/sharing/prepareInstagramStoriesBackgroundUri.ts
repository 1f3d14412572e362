import { Logger } from '@/core/logging/Logger';
import { keepFile } from '@/core/share/removeLater';
import type { StoriesBackground } from '@/core/share/shareInstagramStories';
import { files } from '@/platform/files';

/** Instagram takes a story's picture only as a file. Null where there is none to be had. */
export async function prepareInstagramStoriesBackgroundUri(address: string) {
  try {
    if (/^https?:\/\//.test(address)) return await download(address);
    return await (address.startsWith('data:image') ? write(address) : find(address));
  } catch (error) {
    Logger.error(error);
    return null;
  }
}

async function download(address: string) {
  const path = claimFile('png');
  const { status = 200 } = await files.download(address, path);
  return status < 400 ? toBackground(path, path) : null;
}

async function write(address: string) {
  const comma = address.indexOf(',');
  if (comma < 0) return null;
  const path = claimFile(/image\/jpe?g/i.test(address.slice(0, comma)) ? 'jpg' : 'png');
  await files.writeBase64(path, address.slice(comma + 1));
  return toBackground(path, path);
}

async function find(address: string) {
  const path = address.replace(/^file:\/\//, '');
  return (await files.exists(path)) ? toBackground(path, null) : null;
}

const FILE = 'marketing-hero-instagram-stories-bg';

/**
 * A path in the caches folder. An earlier share may have scheduled the removal of this file, which `keepFile` calls
 * off.
 */
function claimFile(extension: 'png' | 'jpg') {
  const path = `${files.cachesFolder}/${FILE}.${extension}`;
  keepFile(path);
  return path;
}

const toBackground = (path: string, cachePathToRemove: string | null): StoriesBackground => ({
  backgroundImage: `file://${path}`,
  cachePathToRemove,
});
