import type { PickerAsset } from '@/platform/imagePicker/types';
import { MEGABYTE, type MediaFormat, toDataAddress } from './mediaFormat';

const VIDEO_SIZE_LIMIT = 256 * MEGABYTE;
const VIDEO_DURATION_LIMIT_MS = 5 * 60 * 1000;

export type VideoMetadata = Pick<PickerAsset, 'size' | 'mime'> & {
  /** A video over a limit is handed over all the same: refusing it is up to the caller. */
  errors: { exceedsDuration: boolean; exceedsSize: boolean };
};

export type PickedVideo = [video: string, metadata: VideoMetadata];

export async function handleVideo(asset: PickerAsset, format: MediaFormat): Promise<PickedVideo> {
  const { path, size, mime, duration = 0 } = asset;
  const errors = {
    exceedsDuration: duration > VIDEO_DURATION_LIMIT_MS,
    exceedsSize: size > VIDEO_SIZE_LIMIT,
  };
  return [format === 'file' ? path : await toDataAddress(asset), { size, mime, errors }];
}
