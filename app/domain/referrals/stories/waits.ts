const LOOK_EVERY_MS = 100;

export const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

export const waitForNextFrame = () => new Promise<void>((resolve) => requestAnimationFrame(() => resolve()));

/** Goes on without the pictures that take longer than the limit. */
export async function waitForAssetsReady(areReady: () => boolean, limitMs = 6000) {
  const end = Date.now() + limitMs;
  while (!areReady() && Date.now() < end) await wait(LOOK_EVERY_MS);
}
