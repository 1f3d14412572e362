import { delay } from '@/core/delay';

const LOOK_EVERY_MS = 100;

export const waitForNextFrame = () => new Promise<void>((resolve) => requestAnimationFrame(() => resolve()));

/** Goes on without the pictures that take longer than the limit. */
export async function waitForAssetsReady(areReady: () => boolean, limitMs = 6000) {
  const end = Date.now() + limitMs;
  while (!areReady() && Date.now() < end) await delay(LOOK_EVERY_MS);
}
