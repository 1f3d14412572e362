/*
 * Checks that a detailed schedule yields the right state and sentence, and the right price for the
 * selected days. Both tests build their schedules from one open, empty default.
 */
import type { DetailedSchedule } from '@/screens/App/host/calendar/scheduleDocuments';
import { describeAvailability, summarizeSchedule } from './describeSchedule';

/**
 * Spread last, the known fields replace the defaults.
 */
const schedule = (known: Partial<DetailedSchedule>): DetailedSchedule => ({
  availabilityStatus: 'OPEN',
  bookingStatus: 'INSTANT_BOOK',
  availabilityEvents: [],
  schedules: [],
  ...known,
});

// Columns: availability status, booking status, expected state, and a pattern for its sentence.
test.each([
  ['OPEN', 'REQUEST_BOOK', 'REQUEST_BOOK', /request book only/],
  ['OPEN', 'MIXED', 'MIXED', /different availability statuses/],
  ['PARTIAL', 'INSTANT_BOOK', 'INSTANT_BOOK', /^Block \/ Open/],
  ['PARTIAL', null, undefined, /partially available/],
  ['UNAVAILABLE', 'INSTANT_BOOK', 'UNAVAILABLE', /not available/],
] as const)('%s days that are %s', (availabilityStatus, bookingStatus, currentState, summary) => {
  expect(describeAvailability(schedule({ availabilityStatus, bookingStatus }))).toEqual({
    currentState,
    summary: expect.stringMatching(summary),
  });
});

// The 50 on the 11th is never asked for, so it must not turn up in a result.
test('the first price that is changed counts, of the selected days alone', () => {
  const availabilityEvents = [
    { day: '2031-07-11', priceModifier: 50 },
    { day: '2031-07-12', priceModifier: 0 },
    { day: '2031-07-13', priceModifier: -20 },
    { day: '2031-07-14', priceModifier: 30 },
  ].map((event) => ({ __typename: 'AvailabilityEvent' as const, ...event }));
  const prices = (...days: string[]) => summarizeSchedule(schedule({ availabilityEvents }), days);
  // The days give 0, -20 and 30: the zero is passed over, -20 is the first change, and three
  // different values make the prices mixed.
  expect(prices('2031-07-12', '2031-07-13', '2031-07-14')).toMatchObject({
    priceModifier: -20,
    hasMixedPrices: true,
  });
  expect(prices('2031-07-13')).toMatchObject({ priceModifier: -20, hasMixedPrices: false });
  // Nothing is known of the day after, so it has the usual price.
  expect(prices('2031-07-14', '2031-07-15')).toMatchObject({ priceModifier: 30, hasMixedPrices: true });
});
