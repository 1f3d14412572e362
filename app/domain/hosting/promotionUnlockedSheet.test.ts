/*
 * Checks the pending bookings kept per user, both through the functions that mark, peek, consume
 * and clear them and in the stored text. The module holds its map between calls, so a test begins
 * with `startWith`, which drops that map before it stores new text.
 */
import { storage } from '@/platform/storage';
import {
  clearPromotionUnlockedSheetPending,
  consumePendingPromotionBookingId,
  hasPendingPromotionBookingId,
  markPromotionUnlockedSheetPending,
  peekPendingPromotionBookingId,
} from './promotionUnlockedSheet';

const KEY = 'guest-referral-pending-booking-ids';

async function startWith(stored: string) {
  // Any sign-out makes the next call read the device again.
  await clearPromotionUnlockedSheetPending('0');
  await storage.setItem(KEY, stored);
}

test('each user has a booking of their own, handed out once', async () => {
  await startWith('{"1":"501"}');
  // Marks made at once must share one map, or the last save would lose the others. The empty id
  // must leave 503 in place.
  await Promise.all([
    markPromotionUnlockedSheetPending('2', '502'),
    markPromotionUnlockedSheetPending('3', '503'),
    markPromotionUnlockedSheetPending('3', ''),
  ]);

  expect(await peekPendingPromotionBookingId('1')).toBe('501');
  expect(await consumePendingPromotionBookingId('1')).toBe('501');
  expect(await consumePendingPromotionBookingId('1')).toBeUndefined();

  await clearPromotionUnlockedSheetPending('2');
  expect(await storage.getItem(KEY)).toBe('{"3":"503"}');
});

// The empty text is never parsed, 'null' parses to no object, and the array fails the check for a
// plain object.
test.each(['', 'not JSON', 'null', '["a","b"]'])(
  'a stored %j holds nothing, and a full device is no error',
  async (text) => {
    await startWith(text);
    expect(await hasPendingPromotionBookingId('1')).toBe(false);

    // The write fails, yet the mark is still found, because it was put in the held map first.
    const write = jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('No space left'));
    await markPromotionUnlockedSheetPending('1', '501');
    expect(await hasPendingPromotionBookingId('1')).toBe(true);
    write.mockRestore();
  },
);
