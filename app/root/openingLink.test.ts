/*
 * Starts the app's link handling again and again on the platform simulator and reads which link is
 * left pending. A completed restart marks the link that had opened the app; the next start uses
 * that mark up, whether or not its own link matches.
 */
import { LinkHandler } from '@/core/links/LinkHandler';
import { restart } from '@/platform/restart';
import { simulator } from '@/platform/simulator';
import { keepOpeningLink } from './openingLink';

const LISTING = 'lagunex://lagunex.test/pooldetails/s1';
const INVITE = 'lagunex://lagunex.test/invite';

/** What a start finds to open. */
async function startBy(initialLink: string) {
  simulator.set({ initialLink });
  Object.assign(LinkHandler, { pendingDeepLink: null, authBootstrapComplete: false });
  keepOpeningLink();
  // keepOpeningLink returns no promise, so one timer turn lets its awaits settle before the result
  // is read.
  await new Promise((resolve) => setTimeout(resolve));
  return LinkHandler.pendingDeepLink;
}

afterEach(() => {
  LinkHandler.pendingDeepLink = null;
  Reflect.deleteProperty(globalThis, 'location');
});

test('after a restart, the link that had opened the app is passed over once, and any other opens', async () => {
  Object.assign(globalThis, { location: { reload() {} } });
  expect(await startBy(LISTING)).toBe(LISTING);
  await restart();
  expect(await startBy(LISTING)).toBeNull();
  expect(await startBy(LISTING)).toBe(LISTING);

  await restart();
  expect(await startBy(INVITE)).toBe(INVITE);
  expect(await startBy(LISTING)).toBe(LISTING);
});

// No location is set here, so the restart has nothing to reload and rejects.
test('a restart that fails costs no link', async () => {
  simulator.set({ initialLink: LISTING });
  await expect(restart()).rejects.toThrow();
  expect(await startBy(LISTING)).toBe(LISTING);
});
