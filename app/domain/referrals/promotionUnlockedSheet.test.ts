/*
 * Checks the pending bookings against real stored text. The module restores itself as it loads, so
 * `startWith` has to write the text before it restarts.
 */
import { restartApp } from '@testing/restartApp';
import { storage } from '@/platform/storage';

const KEY = 'guest-referral-pending-booking-ids';

async function startWith(stored: string): Promise<typeof import('./promotionUnlockedSheet')> {
  await storage.setItem(KEY, stored);
  return restartApp(() => require('./promotionUnlockedSheet'));
}

test('each user has a booking of their own, handed out once', async () => {
  const sheet = await startWith('{"1":"501"}');
  // The empty id given last for user 3 must leave '503' in place.
  await Promise.all([
    sheet.markPromotionUnlockedSheetPending('2', '502'),
    sheet.markPromotionUnlockedSheetPending('3', '503'),
    sheet.markPromotionUnlockedSheetPending('3', ''),
  ]);

  expect(await sheet.peekPendingPromotionBookingId('1')).toBe('501');
  expect(await sheet.consumePendingPromotionBookingId('1')).toBe('501');
  expect(await sheet.consumePendingPromotionBookingId('1')).toBeUndefined();

  await sheet.clearPromotionUnlockedSheetPending('2');
  // Users 1 and 2 are gone from the text because JSON leaves out undefined values.
  expect(await storage.getItem(KEY)).toBe('{"3":"503"}');
});

// The array is the sly case: read as a map, it would give user 1 the id 'b'.
test.each(['', 'not JSON', 'null', '["a","b"]'])(
  'a stored %j holds nothing, and a full device is no error',
  async (text) => {
    const sheet = await startWith(text);
    expect(await sheet.hasPendingPromotionBookingId('1')).toBe(false);

    const write = jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('No space left'));
    await sheet.markPromotionUnlockedSheetPending('1', '501');
    // The failed write leaves the id in memory, where it is still found.
    expect(await sheet.hasPendingPromotionBookingId('1')).toBe(true);
    write.mockRestore();
  },
);
