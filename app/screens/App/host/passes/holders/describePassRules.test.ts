/*
 * Checks the sentences that describe a pass's rules, first for a limited pass and then for one
 * without limits on days or times.
 */
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { describePassRules } from './describePassRules';

/**
 * Holds just the fields these checks need, hence the cast. The 150 minutes should read as 2.5
 * hours, and 4999 cents, or 49.99, as a rounded CA$50.
 */
const pass = {
  eligibleDays: ['SATURDAY', 'SUNDAY'],
  availableTimes: [{ from: '06:00', to: '11:30' }],
  maxDurationMinutes: 150,
  maxDailyBookings: 1,
  maxGuests: 1,
  passAmenities: ['7', '9'],
  price: { amount: 4999, currencyCode: 'CAD' },
  description: '',
} as Partial<HostPassV2> as HostPassV2;

test('a pass reads in hours and whole dollars', () => {
  expect(describePassRules(pass)).toEqual({
    bookings: '1 booking per day',
    days: 'All days (except Mon, Tue, Wed, Thu, Fri)',
    visit: 'Max 2.5 hours per booking',
    hours: 'Between 6:00 AM - 11:30 AM',
    guests: 'Max 1 guest',
    amenities: '2 amenities included',
    price: 'CA$50 per month',
    note: "You haven't provided a note",
  });
  // Null stands for no limit: every day is named without exceptions, and the line about hours goes
  // away.
  const unlimited = describePassRules({ ...pass, eligibleDays: null, availableTimes: null });
  expect(unlimited).toMatchObject({ days: 'All days', hours: undefined });
});
