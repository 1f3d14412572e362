// Alone: it counts its own run of the app as a visit, which happens once.
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook } from '@testing-library/react-native';
import { refreshUser } from '@/core/session/refreshUser';
import { userStore } from '@/core/stores/userStore';
import { simulator } from '@/platform/simulator';
import { storage } from '@/platform/storage';
import { countAppVisit } from './countAppVisit';
import { getAppVisitCount, hasTriggerBeenUsed, shouldTriggerReviewForFavorites } from './reviewTriggers';
import { useAppstoreReview } from './useAppstoreReview';

const HOUR = 3_600_000;
/**
 * Counts the requests that reached the simulated store, so a request stopped earlier does not
 * show.
 */
const prompts = () => simulator.calls('storeReview', 'request').length;

/**
 * Both `ask` and `trigger` report to the same `done`, so its count covers the two together.
 */
async function setUp() {
  const sandbox = await connectToSandbox({ as: 'guest' });
  const review = renderHook(useAppstoreReview).result.current;
  const done = jest.fn();
  const ask = () => act(() => review.requestReview('booking_confirmation', done));
  const trigger = () => act(() => review.requestReviewForTrigger('FAVORITES', done));
  return { ...sandbox, done, ask, trigger };
}

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('somebody who has rated is not asked again, unless the server wants it', async () => {
  const { client, ask, done } = await setUp();
  // The first request rates the app and the second is stopped by the user store. The third follows
  // a reload of the user, so it shows that the server kept the rating too.
  await ask();
  await ask();
  await refreshUser(client);
  await ask();
  expect(prompts()).toBe(1);

  // This flag outweighs an earlier rating, and the new rating clears it again.
  userStore.getState().updateUser({ show_app_rate: true });
  await ask();
  expect(prompts()).toBe(2);
  expect(userStore.getState().user?.show_app_rate).toBe(false);
  // Four requests but two prompts: `done` also runs when nobody is asked.
  expect(done).toHaveBeenCalledTimes(4);
});

test('after a "later" there is no prompt for two days, and a trigger is kept until then', async () => {
  const { ask, trigger } = await setUp();
  simulator.set({ storeReview: 'decline' });
  await ask();
  const postponedAt = Date.now();
  const clock = jest.spyOn(Date, 'now');

  // The stored date lies 24 hours after the "later", and another 24 must pass from there. So 30
  // hours is too early and 49 is enough.
  clock.mockReturnValue(postponedAt + 30 * HOUR);
  await trigger();
  expect(prompts()).toBe(1);
  // The trigger refused at 30 hours was not marked as used, so three favourites still qualify; two
  // are below the threshold.
  expect(await Promise.all([2, 3].map(shouldTriggerReviewForFavorites))).toEqual([false, true]);

  clock.mockReturnValue(postponedAt + 49 * HOUR);
  await trigger();
  // The second "later" came at 49 hours and holds until 97, so at 500 only the used trigger can
  // prevent a prompt.
  clock.mockReturnValue(postponedAt + 500 * HOUR);
  await trigger();
  expect(prompts()).toBe(2);
  expect(await shouldTriggerReviewForFavorites(3)).toBe(false);
});

test.each(['flow', 'server'])(
  'when the %s fails the caller moves on, and nothing counts as rated',
  async (what) => {
    const { marketplace, ask, trigger, done } = await setUp();
    if (what === 'flow') simulator.set({ storeReview: 'fail' });
    else marketplace.faults.fail({ operation: 'setAppRating', message: 'Not now.' });

    // Neither failure stores a date to wait for, so the trigger that follows is let through. It is
    // marked before its prompt fails, and therefore ends up used with nothing rated.
    await ask();
    await trigger();

    expect(done).toHaveBeenCalledTimes(2);
    expect(userStore.getState().user?.android_rated).toBe(false);
    expect(await hasTriggerBeenUsed('FAVORITES')).toBe(true);
  },
);

test('a run counts as one visit, and the third brings a prompt two seconds later', async () => {
  await connectToSandbox({ as: 'guest' });
  simulator.set({ storeReview: 'decline' });
  await storage.setItem('app-visit-count', '2');
  // These two stay real so that awaited work relying on them goes on while the timers stand still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });

  // The second call finds this run already counted, so the stored 2 becomes 3 and not 4.
  await countAppVisit();
  await countAppVisit();
  expect(await getAppVisitCount()).toBe(3);

  await jest.advanceTimersByTimeAsync(1999);
  expect(prompts()).toBe(0);
  await jest.advanceTimersByTimeAsync(1);
  expect(prompts()).toBe(1);
});
