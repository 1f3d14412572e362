import { storage } from '@/platform/storage';
import type {
  ImagePicker,
  LibraryOptions,
  MediaDevice,
  MediaRequest,
  PickerAsset,
  PickerErrorCode,
  PickerOptions,
  ResizeOptions,
} from './types';
import { withoutMetadata } from './withoutMetadata';

const FITTING_QUALITY = 80;
/**
 * No loss can be seen at this quality. Above it, files grow to several times the original, and past the limit on
 * uploads.
 */
const FULL_QUALITY = 92;

/** Stores whom the open pick is for. It is still there afterwards only if Android ended the app meanwhile. */
const OPEN_PICK = 'open-pick';

const pickerError = (message: string, code: PickerErrorCode) => Object.assign(new Error(message), { code });

const boxOf = ({ width, height }: PickerOptions) => (width && height ? { width, height } : undefined);

function getMediaTypes({ mediaType }: PickerOptions): MediaRequest['mediaTypes'] {
  if (mediaType === 'video') return ['videos'];
  return mediaType === 'any' ? ['images', 'videos'] : ['images'];
}

const toRequest = (source: MediaRequest['source'], options: LibraryOptions): MediaRequest => ({
  source,
  mediaTypes: getMediaTypes(options),
  cropping: options.cropping ?? false,
  aspect: boxOf(options),
  quality: options.compressImageQuality ?? 1,
  multiple: options.multiple ?? false,
  maxFiles: options.maxFiles ?? 0,
});

/** The rules of picking, which are the same on a phone and in a browser. */
export function createImagePicker(device: MediaDevice): ImagePicker {
  async function withData(photo: PickerAsset, includeBase64?: boolean) {
    if (!includeBase64) return photo;
    const data = await device.readBase64(photo.path);
    return { ...photo, data };
  }

  async function resizeImage(photo: PickerAsset, { box, mode, quality, includeBase64 }: ResizeOptions) {
    const ratios = [box.width / photo.width, box.height / photo.height];
    const scale = Math.min(1, mode === 'cover' ? Math.max(...ratios) : Math.min(...ratios));
    const size = { width: Math.round(photo.width * scale), height: Math.round(photo.height * scale) };
    return withData(await device.writeJpeg(photo, quality / 100, size), includeBase64);
  }

  async function processAsset(asset: PickerAsset, options: PickerOptions) {
    const { resizeToFit = true, includeBase64 } = options;
    if (asset.mime.startsWith('video/')) return asset;
    const box = boxOf(options);
    if (resizeToFit && box && (asset.width > box.width || asset.height > box.height))
      return resizeImage(asset, { box, mode: 'cover', quality: FITTING_QUALITY, includeBase64 });

    const photo =
      (await device.rewrite(asset, withoutMetadata)) ?? (await device.writeJpeg(asset, FULL_QUALITY / 100));
    return withData(photo, includeBase64);
  }

  /** One by one: a photo that is being resized takes up to 200 MB of the phone's memory. */
  async function processAll(assets: PickerAsset[], options: PickerOptions) {
    const photos: PickerAsset[] = [];
    for (const asset of assets) {
      // A photo that can't be opened must not cost the others.
      photos.push(await processAsset(asset, options).catch(() => ({ ...asset, isUnreadable: true })));
    }
    return photos;
  }

  async function choose(source: MediaRequest['source'], options: LibraryOptions) {
    // Not waited for: the next start is far away, and a full phone can take photos too.
    // Without a name, the one of an earlier pick goes: it would take what is picked now.
    const { keptFor } = options;
    (keptFor ? storage.setItem(OPEN_PICK, keptFor) : storage.removeItem(OPEN_PICK)).catch(() => {});
    try {
      return await device.choose(toRequest(source, options));
    } finally {
      storage.removeItem(OPEN_PICK).catch(() => {});
    }
  }

  async function takeInterrupted(keptFor: string) {
    if ((await storage.getItem(OPEN_PICK)) !== keptFor) return [];
    await storage.removeItem(OPEN_PICK);
    return processAll(await device.takeInterrupted(), {});
  }

  function openPicker(options: LibraryOptions & { multiple: true }): Promise<PickerAsset[]>;
  function openPicker(options?: LibraryOptions & { multiple?: false }): Promise<PickerAsset>;
  async function openPicker(options: LibraryOptions = {}) {
    const assets = await choose('library', options);
    if (!assets[0]) throw pickerError('User cancelled image picker', 'E_PICKER_CANCELLED');
    return options.multiple ? processAll(assets, options) : processAsset(assets[0], options);
  }

  async function openCamera(options: PickerOptions = {}) {
    if (!(await device.requestCameraPermission())) {
      throw pickerError('Camera permission not granted', 'E_NO_CAMERA_PERMISSION');
    }
    const [asset] = await choose('camera', options);
    if (!asset) throw pickerError('User cancelled camera', 'E_PICKER_CANCELLED');
    return processAsset(asset, options);
  }

  return { openPicker, openCamera, takeInterrupted, resizeImage, readBase64: device.readBase64 };
}
