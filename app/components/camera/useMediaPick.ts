import { useLayoutEffect, useRef } from 'react';
import { handleImagePickerError } from '@/components/image/handleImagePickerError';
import { imagePicker } from '@/platform/imagePicker';
import type { PickerOptions } from '@/platform/imagePicker/types';
import type { CameraSheetProps } from './CameraSheetProps';
import { handleImage, type PickedPhoto } from './handleImage';
import { handleVideo } from './handleVideo';

const DELIVERY_STEP_MS = 10;

type Source = 'camera' | 'library';

const pickOne = (source: Source, options: PickerOptions) =>
  source === 'camera' ? imagePicker.openCamera(options) : imagePicker.openPicker(options);

/** Runs a source, hands the result over and closes the sheet. After a cancel or a failure it stays open. */
export function useMediaPick({
  forwardRef,
  format = 'base64',
  photoCallback,
  cropping = false,
  keptFor,
  limitSize,
  allowMultiple,
  maxImageCount,
  isVideoUploader,
  videoCallback,
}: CameraSheetProps) {
  // An owner numbers each photo by those that it holds, so each must reach its newest callback.
  const owner = useRef({ photoCallback, videoCallback });
  useLayoutEffect(() => {
    owner.current = { photoCallback, videoCallback };
  });

  // Without base64: the kit would hold the text of all photos in their full size, and each is read once it is small.
  const photoOptions: PickerOptions = { mediaType: 'photo', cropping, keptFor, ...limitSize };

  async function pickPhoto(source: Source) {
    const photo = await handleImage(await pickOne(source, photoOptions), format, limitSize);
    owner.current.photoCallback?.(...photo);
  }

  async function pickPhotos() {
    const maxFiles = maxImageCount === undefined ? undefined : Math.max(0, maxImageCount);
    const assets = await imagePicker.openPicker({ ...photoOptions, multiple: true, maxFiles });
    const photos = await Promise.all(
      assets.slice(0, maxFiles).map((asset) => handleImage(asset, format, limitSize)),
    );
    processImages(photos).catch(handleImagePickerError);
  }

  async function processImages(photos: PickedPhoto[]) {
    for (const [index, photo] of photos.entries()) {
      await new Promise((resolve) => setTimeout(resolve, DELIVERY_STEP_MS * index));
      owner.current.photoCallback?.(...photo);
    }
  }

  async function pickVideo(source: Source) {
    const video = await handleVideo(await pickOne(source, { mediaType: 'video' }), format);
    owner.current.videoCallback?.(...video);
  }

  function pick(source: Source) {
    if (isVideoUploader) return pickVideo(source);
    return allowMultiple && source === 'library' ? pickPhotos() : pickPhoto(source);
  }

  return (source: Source) => {
    if (isVideoUploader && !videoCallback) return;
    pick(source).then(() => forwardRef.current?.close(), handleImagePickerError);
  };
}
