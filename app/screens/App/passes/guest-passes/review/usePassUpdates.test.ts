/*
 * Checks the sentences that `usePassUpdates` writes, by changing a few terms of one held pass at a
 * time. Each row of the table gives the changed terms and the full list of lines expected, so an
 * extra line fails as well as a missing one.
 */
import { renderHook } from '@testing-library/react-native';
import { type ComparedPass, usePassUpdates } from './usePassUpdates';

const money = (amount: number) => ({ __typename: 'Money', amount, currencyCode: 'USD' }) as const;
const window = (from: string, to: string) => ({ __typename: 'PassTimes', from, to }) as const;

/**
 * The base for each case. Amounts are in cents: the full price of 2500 is what gets compared, and
 * the 2000 counts only where `fullPrice` is null.
 */
const held: ComparedPass = {
  price: money(2000),
  fullPrice: money(2500),
  totalHours: 12,
  maxGuests: 5,
  maxDurationMinutes: 240,
  availableTimes: [window('06:00', '11:30')],
  eligibleDays: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'],
  passAmenities: ['3', '12'],
};

test.each<[string, Partial<ComparedPass>, string[]]>([
  ['a higher price', { fullPrice: money(3000) }, ['Price increased to $30']],
  ['a price without the fee, where the full one stayed', { price: money(1000) }, []],
  ['fewer hours for the same price', { totalHours: 8 }, ['Monthly hours decreased to 8']],
  ['no full price', { fullPrice: null }, ['Price decreased to $20']],
  [
    'other days',
    { eligibleDays: ['SATURDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY'] },
    ['Host included bookings on Sat', 'Host excluded bookings on Fri'],
  ],
  [
    'other hours, and shorter',
    { availableTimes: [window('07:00', '11:30')], maxDurationMinutes: 150 },
    ['Booking hours changed to 7 AM - 11:30 AM', 'Booking length decreased to 2.5 hours per day'],
  ],
  [
    'any day and the whole day',
    { eligibleDays: null, availableTimes: null },
    ['Host included bookings on Sun, Sat'],
  ],
  ['more guests', { maxGuests: 8 }, ['Guest limit increased to 8']],
  ['no limits', { maxGuests: null, maxDurationMinutes: null }, []],
  ['the same amenities in another order', { passAmenities: ['12', '3'] }, []],
  ['fewer amenities', { passAmenities: ['3'] }, ['Amenities updated']],
])('%s', (_change, terms, lines) => {
  // Unchanged terms are present as `undefined`, hence the filter. `Object.values` keeps the order
  // in which the hook builds its result, so the order of the expected lines matters too.
  const { result } = renderHook(() => usePassUpdates(held, { ...held, ...terms }));
  expect(Object.values(result.current).filter(Boolean)).toEqual(lines);
});

// The reverse of the "no limits" row: going from null to 5 is reported, while going from 5 to null
// is not.
test('a limit where there was none is a decrease', () => {
  const { result } = renderHook(() => usePassUpdates({ ...held, maxGuests: null }, held));
  expect(result.current.guestCount).toBe('Guest limit decreased to 5');
});
