import { simulator } from '@/platform/simulator';
import { readBase64, readChosenFile, readUnknownFile, redrawPhoto, rewritePhoto } from './browserFiles';
import { chooseFiles } from './chooseFiles';
import { createImagePicker } from './createImagePicker';
import type { PickerAsset, Size } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** What the person chooses or captures, in place of the browser's file chooser. */
    pickedMedia: PickerAsset[] | 'cancel';
    /** What they chose or captured while the phone ended the app. */
    interruptedMedia: PickerAsset[];
    /** They agree unless told otherwise. */
    cameraPermission: 'granted' | 'denied';
  }
}

const hasPage = () => typeof document !== 'undefined';

/** Without a page there is no canvas: the photo keeps its content and takes the measures that it would get. */
function estimateJpeg(photo: PickerAsset, { width, height }: Size, quality: number): PickerAsset {
  const share = (width * height) / (photo.width * photo.height);
  const size = Math.round(photo.size * share * quality);
  return { width, height, path: photo.path, mime: 'image/jpeg', size };
}

export const imagePicker = createImagePicker({
  requestCameraPermission: async () => simulator.get('cameraPermission') !== 'denied',

  async choose(request) {
    simulator.record('imagePicker', 'choose', request);
    const prepared = simulator.get('pickedMedia');
    if (prepared === 'cancel') return [];
    if (prepared || !hasPage()) return prepared ?? [];

    const files = await chooseFiles(request);
    // Among several, one that is no photo doesn't stand in the way of the others. It shows when it is drawn anew.
    const readAny = (file: File) => readChosenFile(file, request).catch(() => readUnknownFile(file));
    return Promise.all(
      files.map((file) => (files.length > 1 ? readAny(file) : readChosenFile(file, request))),
    );
  },

  async takeInterrupted() {
    const media = simulator.get('interruptedMedia') ?? [];
    simulator.set({ interruptedMedia: undefined });
    return media;
  },

  // Without a page, a prepared photo has no file.
  rewrite: async (photo, edit) => (hasPage() ? rewritePhoto(photo, edit) : photo),

  async writeJpeg(photo, quality, size = photo) {
    simulator.record('imagePicker', 'writeJpeg', { width: size.width, height: size.height, quality });
    return hasPage() ? redrawPhoto(photo.path, size, quality) : estimateJpeg(photo, size, quality);
  },

  async readBase64(path) {
    if (hasPage()) return readBase64(path);
    const prepared = simulator.get('pickedMedia');
    return (Array.isArray(prepared) && prepared.find((asset) => asset.path === path)?.data) || '';
  },
});
