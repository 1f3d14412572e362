/*
 * Draws a view to base64, writes that to the caches folder and gives the file's address. Without a
 * document, the single pixel takes the same way.
 */
import { files } from '@/platform/files';
import { simulator } from '@/platform/simulator';
import type { CaptureView } from './types';

/** Component tests have nothing to draw with: one transparent pixel. */
const ONE_PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==';

let captures = 0;

export const captureView: CaptureView = async (view, size) => {
  simulator.record('viewCapture', 'capture', size);
  if (!view.current) throw new Error('There is no view to capture.');
  // The number goes up before anything is awaited, so captures that overlap get different files.
  const path = `${files.cachesFolder}/capture-${++captures}.png`;
  await files.writeBase64(path, await draw(view, size));
  return `file://${path}`;
};

async function draw(...[view, size]: Parameters<CaptureView>) {
  if (typeof document === 'undefined') return ONE_PIXEL;
  const { drawElement } = await import('./drawElement');
  return drawElement(view.current as unknown as HTMLElement, size);
}
