/*
 * Checks the wording of the bar's summary: the line of day, time and guests, and the plural names
 * of the kinds of space. The clock is frozen, since "Today" and "Tomorrow" depend on it.
 */
import type { SpaceType } from '@/domain/search/categories/categories';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { getDetailsText, getKindText } from './summaryTexts';

/**
 * Five days with 3 July in the middle and two on either side, hence "Jul 03  ±2".
 */
const range = { flexibleStartDate: '2027-07-01', flexibleEndDate: '2027-07-05' };
const hours = { start_time: '11:00 AM', end_time: '2:30 PM' };

// Half an hour before midnight, local time: 1 July is "Tomorrow" only if calendar days are
// counted, not hours.
beforeAll(() => jest.useFakeTimers({ now: new Date('2027-06-30T23:30:00') }));
afterAll(() => jest.useRealTimers());

// The guests 1, 2, 4 and 8 add up to 15, and leaving out any group would give a different total.
test.each<[DynamicSearchInput, string]>([
  [{ start_time: '11:00 AM' }, 'Any day • Anytime • Add guests'],
  [{ date: '2027-06-30', ...hours, adults: 1 }, 'Today • 11:00 AM - 2:30 PM • 1 guest'],
  [{ date: '2027-07-01', ...hours, flexibleDuration: 3 }, 'Tomorrow • 3hr Deze • Add guests'],
  [
    { date: '2027-07-03', ...range, adults: 1, children: 2, infants: 4, pets: 8 },
    'Jul 03  ±2 • Anytime • 15 guests',
  ],
  [{ weekend: 'this_weekend', date: '2027-07-02' }, 'This Weekend • Anytime • Add guests'],
  [{ weekend: 'next_weekend' }, 'Next Weekend • Anytime • Add guests'],
  [range, 'Jul 03  ±2 • Anytime • Add guests'],
  [
    { date: '2027-07-04', flexibleStartDate: '2027-07-03', flexibleEndDate: '2027-07-04' },
    'Jul 3 – 4 • Anytime • Add guests',
  ],
  [{ flexibleStartDate: '2027-07-09' }, 'Jul 09 • Anytime • Add guests'],
  [{ date: 'soon' }, 'Any day • Anytime • Add guests'],
])('%j reads "%s"', (input, text) => {
  expect(getDetailsText(input, 'Anytime')).toBe(text);
});

test('kinds of space are named in the plural, and homes as mansions', () => {
  const kinds = ['pickleball', 'home', null].map((listing_type) =>
    getKindText({ listing_type } as SpaceType),
  );
  expect(kinds).toEqual(['Courts', 'Mansions', 'Spaces']);
});
