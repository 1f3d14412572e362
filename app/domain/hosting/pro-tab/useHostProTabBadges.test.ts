/*
 * Tests the badges hook together with its real store and device storage: which badges show for
 * which user, and what is written when one is dismissed. Signing in changes the user id, the
 * hook's effect then starts a read, and `settle` lets that read finish before a test looks. The
 * stores outlive a test, so they are emptied after each one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { emptyUserStores } from '@/core/stores/createUserStore';
import { userStore } from '@/core/stores/userStore';
import { storage } from '@/platform/storage';
import { useHostProTabBadges } from './useHostProTabBadges';

const signIn = (id: string) => userStore.getState().updateUser({ id });
const settle = () => act(async () => {});
const NAV_KEY = 'host-pro-tab-nav-badge-dismissed-';

const render = () => renderHook(useHostProTabBadges).result;

afterEach(() => {
  jest.restoreAllMocks();
  act(emptyUserStores);
});

test('each user of the phone has badges of their own, which a sign-out leaves as they are', async () => {
  await storage.setItem(`${NAV_KEY}7`, 'true');
  const badges = render();
  await settle();
  expect(badges.current).toMatchObject({ showProNavBadge: false, showHostingGuideBadge: false });

  // User 7 comes back to check that the guide dismissed in the first round was stored, and user 8
  // to check that it stayed with user 7.
  for (const [user, showProNavBadge, showHostingGuideBadge] of [
    ['7', false, true],
    ['8', true, true],
    ['7', false, false],
    ['8', true, true],
  ] as const) {
    act(emptyUserStores);
    act(() => signIn(user));
    // Nothing is read yet, so the flag is null and the badge stays hidden.
    expect(badges.current.showHostingGuideBadge).toBe(false);
    await settle();
    expect(badges.current).toMatchObject({ showProNavBadge, showHostingGuideBadge });
    if (user === '7') act(() => badges.current.dismissHostingGuideBadge());
  }
});

test('what is dismissed while the badges are read stays so, and is written once', async () => {
  const write = jest.spyOn(storage, 'setItem');
  signIn('9');
  const badges = render();
  act(() => badges.current.dismissNavBadge());
  // The first call has already set the flag, so this one returns before it writes.
  act(() => badges.current.dismissNavBadge());
  await settle();
  expect(badges.current).toMatchObject({ showProNavBadge: false, showPromoteBadge: true });
  expect(write.mock.calls.filter(([key]) => key === `${NAV_KEY}9`)).toEqual([[`${NAV_KEY}9`, 'true']]);
});

test('badges that arrive for a former user are dropped', async () => {
  await storage.setItem(`${NAV_KEY}10`, 'true');
  signIn('10');
  const badges = render();
  // User 10's read is still under way. Its stored 'true', if merged, would hide the badge for user
  // 11.
  act(() => signIn('11'));
  await settle();
  expect(badges.current.showProNavBadge).toBe(true);
});

test('a visitor dismisses nothing', async () => {
  const write = jest.spyOn(storage, 'setItem');
  const badges = render();
  await settle();
  act(() => badges.current.dismissPromoteBadge());
  expect(write).not.toHaveBeenCalled();
});
