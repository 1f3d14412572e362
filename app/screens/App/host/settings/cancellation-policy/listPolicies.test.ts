/*
 * Checks which policies a listing may choose from, and in what order, for four kinds of current
 * policy.
 */
import { listPolicies } from './listPolicies';

const policy = (id: string, hours: number, active = true) => ({
  __typename: 'CancellationPolicy' as const,
  id,
  hours,
  active,
  title: id,
  description: '',
});
const offered = [
  policy('a', 2),
  policy('b', 24),
  policy('old', 48, false),
  policy('c', 72),
  policy('week', 168),
];

// With "b" current, "old" and "week" drop out of the list, leaving a, b, c; the last then moves to
// the front: c, a, b.
test.each([
  ['one that is on offer', policy('b', 24), ['c', 'a', 'b']],
  ['one that others can no longer choose', policy('old', 48), ['c', 'a', 'b', 'old']],
  ['the retired one', policy('week', 168), ['week', 'a', 'b', 'c']],
  ['none', undefined, ['c', 'a', 'b']],
])('a listing that has %s', (_case, current, expected) => {
  expect(listPolicies(offered, current).map(({ id }) => id)).toEqual(expected);
});
