/*
 * Checks the retries of the capture and the handling of its file, on fake timers and simulated
 * platform services. The pauses of 0, 300, 600 and 1000 ms add up, so the attempts fall at 0, 300,
 * 900 and 1900 ms.
 */
import type { View } from 'react-native';
import { removeLater } from '@/core/share/removeLater';
import { files } from '@/platform/files';
import { simulator } from '@/platform/simulator';
import { captureReferralStoriesPreviewImage } from './captureReferralStoriesPreviewImage';

const view = () => ({ current: {} as View | null });
const path = `${files.cachesFolder}/invite-friends-v2-stories-composed.png`;
const story = { backgroundImage: `file://${path}`, cachePathToRemove: path };

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  simulator.reset();
});

test('a view that is drawn late is captured at the next attempt', async () => {
  const late = { current: null as View | null };
  const capture = captureReferralStoriesPreviewImage(late);
  await jest.advanceTimersByTimeAsync(350);
  late.current = view().current;

  // 350 + 540 = 890 ms is just before the third attempt, and the next 20 ms pass it. The attempts
  // without a view did not reach the capture at all.
  await jest.advanceTimersByTimeAsync(540);
  expect(simulator.calls('viewCapture')).toHaveLength(0);
  await jest.advanceTimersByTimeAsync(20);
  await expect(capture).resolves.toEqual(story);
  await expect(files.exists(path)).resolves.toBe(true);
});

test('four failures give nothing, and do not throw', async () => {
  simulator.set({ isStorageFull: true });
  const capture = captureReferralStoriesPreviewImage(view());
  // Just past the fourth attempt at 1900 ms.
  await jest.advanceTimersByTimeAsync(1950);
  await expect(capture).resolves.toBeNull();
  expect(simulator.calls('viewCapture')).toHaveLength(4);
});

test('a second story outlives the deletion of the first', async () => {
  const capture = async () => {
    const done = captureReferralStoriesPreviewImage(view());
    await jest.advanceTimersByTimeAsync(10);
    await done;
  };
  await capture();
  // Both stories share one path, so the deletion planned here would hit the second one if the
  // capture did not call it off.
  removeLater(path);
  await jest.advanceTimersByTimeAsync(3000);
  await capture();
  await jest.advanceTimersByTimeAsync(10_000);
  await expect(files.exists(path)).resolves.toBe(true);
});
