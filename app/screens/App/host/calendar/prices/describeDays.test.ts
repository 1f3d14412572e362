/*
 * Checks the grouping of sorted days, including a stretch across a month's end.
 */
import { describeDays } from './describeDays';

test('days that follow each other are one stretch', () => {
  const days = ['2027-06-03', '2027-06-04', '2027-06-05', '2027-06-30', '2027-07-01', '2027-07-09'];
  expect(describeDays(days)).toBe('Jun 3 – 5, Jun 30 – Jul 1, Jul 9');
});
