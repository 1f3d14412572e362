/*
 * Checks which events make an answer late, with the same table for a bare `createLatestRequest`
 * and for `useLatestRequest` in a component. Two more tests cover what only a component has: its
 * end, and a handler left over from a former key.
 */
import { renderHook } from '@testing-library/react-native';
import { cleanUpAccessToken, setAccessToken } from '@/core/session/accessToken';
import { createLatestRequest, type LatestRequest } from './createLatestRequest';
import { useLatestRequest } from './useLatestRequest';

type Guarded = { request: LatestRequest; select(listingId: string): void };

/**
 * The guard calls the function again at each check, so `select` alone can make an answer late.
 */
function inService(): Guarded {
  let selected = '1';
  return {
    request: createLatestRequest(() => selected),
    select(listingId) {
      selected = listingId;
    },
  };
}

/**
 * `request` stays that of listing '1', while `result.current` follows the key.
 */
function inComponent() {
  const { result, rerender, unmount } = renderHook(useLatestRequest, { initialProps: '1' });
  return { request: result.current, select: rerender, result, unmount };
}

describe.each([
  ['a service', inService],
  ['a component', inComponent],
])('in %s', (_where, start) => {
  test.each<[string, boolean, (guarded: Guarded) => unknown]>([
    ['a newer request', true, ({ request }) => request.begin()],
    ['a drop', true, ({ request }) => request.drop()],
    ['a sign-out', true, cleanUpAccessToken],
    ['a change of listing', true, ({ select }) => select('2')],
    ['choosing the same listing', false, ({ select }) => select('1')],
    ['asking for a next page', false, ({ request }) => request.join()],
    ['a sign-in or a renewed token', false, () => setAccessToken({ accessToken: 'new' })],
  ])('after %s, an answer and its next page are late: %s', async (_what, expected, happen) => {
    const guarded = start();
    // `begin` must come first: it raises the count from 0 to 1, and `join` then notes 1 as well.
    // The other way round, the joined one would be late before anything happened.
    const waiting = [guarded.request.begin(), guarded.request.join()];
    await happen(guarded);
    expect(waiting.map((isLate) => isLate())).toEqual([expected, expected]);
  });
});

test('a component that has gone takes no answer, not even to what it asks afterwards', () => {
  const { request, unmount } = inComponent();
  const isLate = request.begin();
  unmount();
  // Once unmounted, each reading of the key gives a new symbol, so a request is late as soon as it
  // begins.
  expect([isLate(), request.begin()()]).toEqual([true, true]);
});

test("a handler of the former listing is late, and leaves the shown listing's request alone", () => {
  const { request: former, select, result } = inComponent();
  select('2');
  const isLate = result.current.begin();
  // Each key has its own count, so the former one's `begin` raises only its own.
  expect([former.begin()(), isLate()]).toEqual([true, false]);
});
