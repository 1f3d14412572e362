import { imagePicker } from '@/platform/imagePicker';
import type { PickerAsset } from '@/platform/imagePicker/types';

export const MEGABYTE = 1024 * 1024;

/** A data address, or the path of a local file. */
export type MediaFormat = 'base64' | 'file';

export const toDataAddress = async ({ mime, data, path }: PickerAsset) =>
  `data:${mime};base64,${data ?? (await imagePicker.readBase64(path))}`;
