/*
 * Checks the text for a block's hours in one fixed time zone, whatever offset the input is written
 * in.
 */
import { formatUnavailability } from './formatUnavailabilityDate';

/**
 * Seven hours behind UTC in July: 06:00Z on July 5 is 11:00 PM on July 4.
 */
const zone = 'America/Los_Angeles';

test.each([
  ['one day', '2031-07-04T09:00-07:00', '2031-07-04T17:30-07:00', '9:00 AM - 5:30 PM'],
  ['an evening until midnight', '2031-07-04T20:00-07:00', '2031-07-05T00:00-07:00', '8:00 PM - 12:00 AM'],
  [
    'a night, written in UTC',
    '2031-07-05T06:00:00Z',
    '2031-07-05T08:00:00Z',
    'Fri, Jul 4, 11:00 PM - Sat, Jul 5, 1:00 AM',
  ],
  [
    'the day on which the clocks go back',
    '2031-11-02T00:30-07:00',
    '2031-11-02T10:00-08:00',
    '12:30 AM - 10:00 AM',
  ],
])('%s, by the clocks of the listing', (_name, from, to, text) => {
  expect(formatUnavailability({ from, to }, zone)).toBe(text);
});
