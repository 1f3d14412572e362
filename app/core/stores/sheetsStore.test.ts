/*
 * Follows the sheets store through its own methods, then through storage and a restart. The
 * wake-up badge depends on the user store too, since the card names contain the user's id. Tests
 * share both stores and the device storage, and what is reset between them is the sheets state
 * alone.
 */
import { restartApp } from '@testing/restartApp';
import { storage } from '@/platform/storage';
import { getWakeUpKeys, sheetsStore } from './sheetsStore';
import { userStore } from './userStore';

const sheets = () => sheetsStore.getState();
const dismiss = (name: string) => sheets().pushFirstTimeSheet({ name, isDismissed: true });

beforeEach(() => sheetsStore.setState(sheetsStore.getInitialState()));

test('the wake-up badge goes with the third card, and comes back for the next host', () => {
  expect(getWakeUpKeys().Fans).toBe('fans-card-user');
  userStore.getState().updateUser({ id: '7' });
  // A card that is listed but not dismissed does not count as pressed; dismissing it later
  // replaces this entry.
  sheets().pushFirstTimeSheet({ name: 'promos-card-7', isDismissed: false });

  // The badge is worked out at each push: one card of three, then two, then all. The fourth name
  // is no wake-up card, so the badge stays off.
  const badges = ['fans-card-7', 'promos-codes-card-7', 'promos-card-7', 'all-in-pricing-v2'].map((name) => {
    dismiss(name);
    return sheets().showWakeUpBadge;
  });
  expect(badges).toEqual([true, true, false, false]);
  expect(sheets().isSheetDismissed('promos-card-7')).toBe(true);

  // A change of user does not touch the badge by itself. It is worked out anew on the next line,
  // where none of the names ending in 8 is found.
  userStore.getState().updateUser({ id: '8' });
  sheets().setShowWakeUpBadge();
  expect(sheets().showWakeUpBadge).toBe(true);
});

test('each user has one expiry notice, and whoever draws the list sees it change', () => {
  const notice = (userId: string, reservationId: string) => ({ userId, reservationId, isDismissed: true });
  sheets().pushFirstTimeExpirationShownArray(notice('7', '1'));
  sheets().pushFirstTimeExpirationShownArray(notice('8', '2'));
  const before = sheets().firstTimeExpirationShownArray;

  // User 7 already has a notice at the front, so reservation 3 takes that position and user 8
  // stays second, in a new list.
  sheets().pushFirstTimeExpirationShownArray(notice('7', '3'));

  expect(sheets().firstTimeExpirationShownArray).toEqual([notice('7', '3'), notice('8', '2')]);
  expect(sheets().firstTimeExpirationShownArray).not.toBe(before);
});

test('the marketing flags are also stored under the user', async () => {
  sheets().setShowNewPromoCodeBadge(false, '7');
  sheets().setShowFansMessageIntro(true, '7');

  expect(await storage.getItem('7-pressed-promo-cta')).toBe('false');
  expect(await storage.getItem('7-seen-fans-intro')).toBe('true');
});

test('a snooze is replaced only on request, and is still a date after a restart', async () => {
  const until = (name: string, day: number) => ({ name, expiresOn: new Date(Date.UTC(2027, 5, day)) });
  sheets().pushFirstTimeSheetTimer(until('get-premium', 1));
  sheets().pushFirstTimeSheetTimer(until('earn-credits', 1));
  sheets().pushFirstTimeSheetTimer(until('get-premium', 8));
  sheets().pushFirstTimeSheetTimer(until('earn-credits', 8), true);

  // JSON holds each date as a string, so the comparison below passes only if the restore has made
  // dates of them again.
  const restarted: typeof import('./sheetsStore') = restartApp(() => require('./sheetsStore'));
  await restarted.sheetsStoreRestored;

  expect(restarted.sheetsStore.getState().firstTimeSheetsTimer).toEqual([
    until('get-premium', 1),
    until('earn-credits', 8),
  ]);
});
