/*
 * Checks the text in two regions, within one month and across two, and that a range with a middle
 * day or an unreadable end gives undefined.
 */
import { localeStore } from '@/core/localization/localeStore';
import { writeRangeWithoutMiddle } from './writeRangeWithoutMiddle';

test.each([
  ['US', '2027-07-24', '2027-07-25', 'Jul 24 – 25'],
  ['US', '2027-07-31', '2027-08-01', 'Jul 31 – Aug 1'],
  ['NZ', '2027-07-24', '2027-07-25', '24 – 25 Jul'],
  ['NZ', '2027-07-31', '2027-08-01', '31 Jul – 1 Aug'],
  // Four days have no middle either, and three have.
  ['US', '2027-07-24', '2027-07-27', 'Jul 24 – 27'],
  ['US', '2027-07-24', '2027-07-26', undefined],
  ['US', '2027-07-24', 'soon', undefined],
] as const)('in %s, %s to %s reads %p', (region, flexibleStartDate, flexibleEndDate, text) => {
  // The region lives in a shared store, so each row sets its own first.
  localeStore.getState().setRegion(region);
  expect(writeRangeWithoutMiddle({ flexibleStartDate, flexibleEndDate })).toBe(text);
});
