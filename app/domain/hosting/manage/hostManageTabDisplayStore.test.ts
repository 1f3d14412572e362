/*
 * Checks that the listing type name survives a restart of the app and is gone once the user stores
 * have been emptied. Each call of `start` stands for one launch, and what one launch has stored
 * the next gets through `readStoredCopiesAhead`.
 */
import { restartApp } from '@testing/restartApp';

const start = () =>
  restartApp(() => {
    const { readStoredCopiesAhead } =
      require('@/core/stores/storedCopies') as typeof import('@/core/stores/storedCopies');
    const { emptyUserStores } =
      require('@/core/stores/createUserStore') as typeof import('@/core/stores/createUserStore');
    const display = () =>
      (
        require('./hostManageTabDisplayStore') as typeof import('./hostManageTabDisplayStore')
      ).useHostManageTabDisplayStore.getState();
    return { readStoredCopiesAhead, emptyUserStores, display };
  });
/**
 * Saving and loading are not awaited by the store's callers, so pending promises need a turn
 * first.
 */
const settle = () => new Promise(setImmediate);

test('the next start knows the kind of space at once, until the host signs out', async () => {
  start().display().setListingTypeName('pickleball');
  await settle();

  const next = start();
  next.readStoredCopiesAhead();
  await settle();
  expect(next.display().listingTypeName).toBe('pickleball');
  next.emptyUserStores();
  await settle();

  const last = start();
  last.readStoredCopiesAhead();
  await settle();
  expect(last.display().listingTypeName).toBeUndefined();
});
