import { imagePicker } from '@/platform/imagePicker';
import type { PickerAsset, Size } from '@/platform/imagePicker/types';
import { MEGABYTE, type MediaFormat, toDataAddress } from './mediaFormat';

const PHOTO_SIZE_LIMIT = 10 * MEGABYTE;
const LARGE_PHOTO = 20 * MEGABYTE;
const TOO_LARGE = 'Please only select images thar are smaller than 10 megabytes.';
const UNREADABLE = "One of the photos can't be opened.";

export type PhotoMetadata = Pick<PickerAsset, 'size' | 'height' | 'width' | 'mime'> & {
  error: string | null;
};

/** `image` is null, and `error` says why, for a file that is too large or can't be opened. */
export type PickedPhoto = [image: string | null, metadata: PhotoMetadata];

/** A photo that is too large is refused as a file, and made smaller as a data address. */
export async function handleImage(
  asset: PickerAsset,
  format: MediaFormat,
  limitSize: Partial<Size> = {},
): Promise<PickedPhoto> {
  if (asset.isUnreadable) return [null, describe(asset, UNREADABLE)];
  const isTooHeavy = asset.size >= PHOTO_SIZE_LIMIT;
  // Judged by its bytes alone: a photo that the picker has scaled to cover `limitSize` is larger on one side.
  if (format === 'file')
    return isTooHeavy ? [null, describe(asset, TOO_LARGE)] : [asset.path, describe(asset)];

  const box = { width: limitSize.width || asset.width, height: limitSize.height || asset.height };
  const photo =
    isTooHeavy || asset.width > box.width || asset.height > box.height
      ? await imagePicker.resizeImage(asset, {
          box,
          mode: limitSize.width ? 'cover' : 'contain',
          quality: asset.size > LARGE_PHOTO ? 35 : 50,
        })
      : asset;
  return [await toDataAddress(photo), describe(photo)];
}

const describe = (
  { size, height, width, mime }: PickerAsset,
  error: string | null = null,
): PhotoMetadata => ({
  size,
  height,
  width,
  mime,
  error,
});
