/*
 * Checks how stored terms turn into the values the editor begins with: what a kind of pass
 * prescribes wins over what is stored, and gaps get their defaults.
 */
import type { PassForm } from '@/screens/App/host/pool-passes/passFormDocuments';
import { normalizeFormFromPass } from './normalizeFormFromPass';

/**
 * Spread into both input and expectation, so hours and discount have to come through unchanged.
 */
const terms = { hoursPerMonth: 12, discount: 40 };
const weekdayMornings = { dayTypes: ['WEEKDAYS'], timeType: 'MORNINGS' } satisfies Partial<PassForm>;

// Arrays must match in full and in order, so weekends added to a VIP pass come last.
test.each<[Pick<PassForm, 'type'> & Partial<PassForm>, Partial<PassForm>]>([
  [
    { type: 'VIP_ACCESS', ...weekdayMornings },
    { dayTypes: ['WEEKDAYS', 'WEEKENDS'], timeType: 'ALL_DAY' },
  ],
  [{ type: 'TENNIS_VIP' }, { dayTypes: ['WEEKENDS'], timeType: 'ALL_DAY' }],
  [
    { type: 'EARLY_BIRD_V2', timeType: 'ALL_DAY' },
    { dayTypes: [], timeType: 'MORNINGS' },
  ],
  [{ type: 'TENNIS_PRO', ...weekdayMornings }, weekdayMornings],
  [{ type: 'TENNIS_PRO', expirationType: 'INDEFINITELY' }, { expirationType: 'INDEFINITELY' }],
  [{ type: 'TENNIS_PRO', expirationType: null }, { expirationType: 'END_OF_SEASON' }],
])('%j begins with %j', (stored, expected) => {
  expect(normalizeFormFromPass({ ...terms, ...stored })).toMatchObject({ ...terms, ...expected });
});
