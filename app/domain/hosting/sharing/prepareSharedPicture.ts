import { imageMimeTypeFromUri } from '@/core/share/imageMimeTypeFromUri';
import { files } from '@/platform/files';

/** Android's apps take a picture only as a file: from the web, they would get its address as text. Can reject. */
export async function prepareSharedPicture(address: string) {
  if (address.startsWith('data:')) return { url: address, type: address.slice(5).split(/[;,]/)[0] ?? '' };
  const type = imageMimeTypeFromUri(address);
  if (!/^https?:/.test(address)) return { url: address, type };

  // The one before is overwritten, and the phone clears its caches by itself.
  const path = `${files.cachesFolder}/listing-picture.${type === 'image/jpeg' ? 'jpg' : 'png'}`;
  const { status = 200 } = await files.download(address, path);
  if (status >= 400) throw new Error(`There is no picture at ${address}.`);
  return { url: `file://${path}`, type };
}
