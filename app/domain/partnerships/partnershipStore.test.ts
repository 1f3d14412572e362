/*
 * Checks how long the store counts as fresh, with a clock that the test sets by hand.
 */
import type { Partnership } from './Partnership';
import { usePartnershipStore } from './partnershipStore';

test.each([
  ['a list', 10, [{ id: 1 } as Partnership]],
  ['no list', 5, undefined],
])('%s spares the query for %i minutes', (_, minutes, list) => {
  // With the clock at 0, `liveUntil` equals the lifetime itself: 600,000 or 300,000 milliseconds.
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const { setActivePartnerships, isValid } = usePartnershipStore.getState();
  setActivePartnerships(list);

  now.mockReturnValue(minutes * 60_000 - 1);
  expect(isValid()).toBe(true);
  now.mockReturnValue(minutes * 60_000);
  expect(isValid()).toBe(false);
  now.mockRestore();
});
