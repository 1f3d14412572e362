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

const FITTING_QUALITY = 80;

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
  includeBase64: options.includeBase64 ?? false,
});

/** The rules of picking, which are the same on a phone and in a browser. */
export function createImagePicker(device: MediaDevice): ImagePicker {
  async function resizeImage(photo: PickerAsset, { box, mode, quality, includeBase64 }: ResizeOptions) {
    const ratios = [box.width / photo.width, box.height / photo.height];
    const scale = Math.min(1, mode === 'cover' ? Math.max(...ratios) : Math.min(...ratios));
    const size = { width: Math.round(photo.width * scale), height: Math.round(photo.height * scale) };
    const jpeg = await device.writeJpeg(photo, size, quality / 100);
    return includeBase64 ? { ...jpeg, data: await device.readBase64(jpeg.path) } : jpeg;
  }

  async function processAsset(asset: PickerAsset, options: PickerOptions) {
    const { resizeToFit = true, includeBase64 } = options;
    const box = boxOf(options);
    if (!resizeToFit || !box || asset.mime.startsWith('video/')) return asset;
    if (asset.width <= box.width && asset.height <= box.height) return asset;
    return resizeImage(asset, { box, mode: 'cover', quality: FITTING_QUALITY, includeBase64 });
  }

  function openPicker(options: LibraryOptions & { multiple: true }): Promise<PickerAsset[]>;
  function openPicker(options?: LibraryOptions & { multiple?: false }): Promise<PickerAsset>;
  async function openPicker(options: LibraryOptions = {}) {
    const assets = await device.choose(toRequest('library', options));
    if (!assets[0]) throw pickerError('User cancelled image picker', 'E_PICKER_CANCELLED');
    if (!options.multiple) return processAsset(assets[0], options);
    const photos: PickerAsset[] = [];
    // One by one: a photo that is being resized takes up to 200 MB of the phone's memory.
    for (const asset of assets) photos.push(await processAsset(asset, options));
    return photos;
  }

  async function openCamera(options: PickerOptions = {}) {
    if (!(await device.requestCameraPermission())) {
      throw pickerError('Camera permission not granted', 'E_NO_CAMERA_PERMISSION');
    }
    const [asset] = await device.choose(toRequest('camera', options));
    if (!asset) throw pickerError('User cancelled camera', 'E_PICKER_CANCELLED');
    return processAsset(asset, options);
  }

  return { openPicker, openCamera, resizeImage, readBase64: device.readBase64 };
}
