/*
 * Shares a cached file through Instagram and through the share sheet, on a simulated phone with a
 * fake clock. The tests check when the file is deleted, and whether the caller's fallback or an
 * error toast follows a failure. Both ways use the same path, so their planned removals meet under
 * one key in removeLater.
 */
import { showToast } from '@/core/toast/showToast';
import { files } from '@/platform/files';
import { simulator } from '@/platform/simulator';
import { shareInstagramStories } from './shareInstagramStories';
import { shareQrCodePng } from './shareQrCodePng';

jest.mock('@/core/toast/showToast');

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  simulator.reset();
});

const path = `${files.cachesFolder}/shared.png`;
const backgroundImage = `file://${path}`;

const shareStory = (onFallback?: () => void) =>
  shareInstagramStories({
    appId: '1',
    attributionURL: 'https://lagunex.test',
    background: { backgroundImage, cachePathToRemove: path },
    onFallback,
  });
const shareCode = (base64Png = 'data:image/png;base64,Q09ERQ==', onFallback?: () => void) =>
  shareQrCodePng({ base64Png, cacheBasename: 'shared.png', onFallback });

test.each([
  ['a story', shareStory],
  ['a QR code', () => shareCode()],
])(
  'the file of %s stays until the other app has read it, and one shared meanwhile stays as long',
  async (_what, share) => {
    // A story expects its file to exist already, while the QR code writes its own over this one.
    await files.writeBase64(path, 'Rk9STUVS');
    await share();
    await jest.advanceTimersByTimeAsync(4000);
    await share();
    // The first share plans the removal for 5000 ms; the second, at 4000, cancels that and plans
    // it for 9000. So the file is still there at 8900 and gone at 9100.
    await jest.advanceTimersByTimeAsync(4900);
    expect(await files.exists(path)).toBe(true);
    await jest.advanceTimersByTimeAsync(200);
    expect(await files.exists(path)).toBe(false);
  },
);

test('a story without Instagram takes the other way, and leaves nothing behind', async () => {
  simulator.set({ hasInstagram: false });
  await files.writeBase64(path, 'U1RPUlk=');
  const onFallback = jest.fn();
  await shareStory(onFallback);
  expect(onFallback).toHaveBeenCalledTimes(1);
  // The removal is planned after the fallback as well, so the full wait applies here too.
  await jest.advanceTimersByTimeAsync(5000);
  expect(await files.exists(path)).toBe(false);
});

test('who turns back in Instagram is not told that it could not be opened', async () => {
  simulator.set({ shareAnswer: 'dismissed' });
  const onFallback = jest.fn();
  await shareStory(onFallback);
  expect(onFallback).not.toHaveBeenCalled();
});

test('a code without a picture takes the other way; one that cannot be written says so', async () => {
  const onFallback = jest.fn();
  // Nothing is left once the head is cut off, so the fallback runs before any file is written.
  await shareCode('data:image/png;base64,', onFallback);
  expect(onFallback).toHaveBeenCalledTimes(1);

  simulator.set({ isStorageFull: true });
  await shareCode(undefined, onFallback);
  // Still one call: a failed write ends in the toast, not in the fallback, and the sheet is not
  // opened.
  expect(onFallback).toHaveBeenCalledTimes(1);
  expect(showToast).toHaveBeenCalledWith({
    type: 'error',
    text1: 'Could not share QR code',
    position: 'bottom',
  });
  expect(simulator.calls('share')).toEqual([]);
});
