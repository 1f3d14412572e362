/*
 * Saves a picture from the browser by reading it as base64 and clicking a download link, unless
 * the simulator is set to refuse.
 */
import { files } from '@/platform/files';
import { simulator } from '@/platform/simulator';
import type { Gallery } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    isGalleryRefused: boolean;
  }
}

/** A browser has no gallery but the person's downloads. */
export const gallery: Gallery = {
  async save(path) {
    simulator.record('gallery', 'save', path);
    if (simulator.get('isGalleryRefused')) return false;
    const name = path.split('/').at(-1) ?? '';
    const picture = await files.readBase64(path);
    // Without a page there is nothing to click, but a missing file has already been rejected.
    if (typeof document === 'undefined') return true;
    const link = Object.assign(document.createElement('a'), {
      href: `data:application/octet-stream;base64,${picture}`,
      download: name,
    });
    link.click();
    return true;
  },
};
