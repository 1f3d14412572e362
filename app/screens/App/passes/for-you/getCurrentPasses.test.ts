/*
 * Checks which held passes stay on the list at one fixed moment: running ones and those that can
 * be brought back, but not a month that is over or a canceled pass with a successor.
 */
import type { GuestPassState } from '@/core/enums/passes';
import { getCurrentPasses } from './getCurrentPasses';

/**
 * Ten minutes after `lastDay` ends by the clock, so only its `isActive` can keep it.
 */
const NOW = Date.parse('2031-07-02T19:10:00Z');

/**
 * Passes share listing 7 unless told otherwise, which makes `running` the successor of `canceled`.
 */
const hold = (state: GuestPassState, createdAt: string, end: string, listingId = 7) => ({
  state,
  isActive: false,
  createdAt,
  end,
  pass: { listingId },
});

const running = hold('PAID', '2031-06-20', '2031-07-20');
const renewed = hold('RENEWED', '2031-03-20', '2031-07-20', 8);
const lastDay = { ...hold('PAID', '2031-06-01', '2031-07-02T19:00:00Z', 10), isActive: true };
const over = hold('RENEWED', '2031-05-20', '2031-07-01');
const canceled = hold('CANCELED', '2031-05-01', '2031-06-01');
const failed = hold('RENEWAL_FAILED', '2031-05-30', '2031-06-30', 9);

test.each([
  ['a month that is over by itself looks active, and is left out', [over], []],
  ['the last day of a month counts to its end', [lastDay], [lastDay]],
  ['what can be brought back stays, however old', [canceled, failed], [canceled, failed]],
  [
    'a canceled pass makes way for the next one of its place',
    [canceled, running, renewed],
    [running, renewed],
  ],
])('%s', (_what, held, current) => {
  expect(getCurrentPasses(held, NOW)).toEqual(current);
});
