/*
 * Checks the titles and descriptions that a pass yields for a booking, by screen and by reader.
 * The cases with visiting hours run through estimateCover first, so they test the estimate and the
 * wording together. The others hand over a cover of their own, or none. The zone is UTC
 * throughout, so the end of a pass falls on the day that its timestamp spells.
 */
import type { BookingPass } from './BookingPass';
import { getBookingMembershipWords } from './getBookingMembershipWords';
import { estimateCover } from './usePassCover';

const EVERY_DAY = { enabledForWeekends: true, enabledForHolidays: true };
/**
 * The hours are the balance before the visit, while the titles tell what is left after it.
 */
const passOf = (hoursLeft: number, days: BookingPass['pass'] = EVERY_DAY): BookingPass => ({
  id: '7',
  hoursLeft,
  end: '2031-06-05T10:00:00Z',
  maxGuestCount: 4,
  pass: days,
});
/**
 * A window that closes at 00:00 has to be read as ending at 24; taken as 0, it would leave nothing
 * of a visit from 10 to 12.
 */
const UNTIL_MIDNIGHT = {
  ...EVERY_DAY,
  availableTimes: [{ from: '09:00', to: '00:00' }],
} as BookingPass['pass'];
const RENEWS = 'Renews June 5, 2031';
const EXPIRES = 'Expires June 5, 2031';
const weekdays = { enabledForWeekends: false, enabledForHolidays: true };
const noHolidays = { enabledForWeekends: true, enabledForHolidays: false };
const LAST = "You're using your remaining hours";

// No date is given, so only the hours matter and a weekday pass is not turned down. 5 hours less
// 2.5 leave 2.5, and 2 less 2.5 stop at 0, which brings the title for the last hours. An end of 0
// means that none is chosen, so all 6 hours stay, while a start of 0 is midnight and the visit to
// 2 costs 2 hours. A balance of -1 leaves the title empty.
test.each([
  [passOf(3), [10, 12], 'guest', 'You have 1 hour left', RENEWS],
  [passOf(5), [10, 12.5], 'host', 'This guest will have 2.5 hours left', RENEWS],
  [passOf(2), [10, 12.5], 'guest', LAST, RENEWS],
  [passOf(2.5), [10, 12], 'guest', 'You have 0.5 hours left', RENEWS],
  [passOf(0), [10, 12], 'host', 'This guest will run out of hours', RENEWS],
  [passOf(-1), [10, 12], 'guest', '', RENEWS],
  [passOf(6), [10, 0], 'guest', 'You have 6 hours left', RENEWS],
  [passOf(6), [0, 2], 'host', 'This guest will have 4 hours left', RENEWS],
  [passOf(6, UNTIL_MIDNIGHT), [10, 12], 'guest', 'You have 4 hours left', RENEWS],
  [passOf(6, weekdays), [10, 12], 'guest', 'You have 4 hours left', 'Valid Monday through Friday'],
  [passOf(6, noHolidays), [10, 12], 'guest', 'You have 4 hours left', 'Valid any day except holidays'],
  [passOf(2, weekdays), [10, 12], 'guest', LAST, RENEWS],
  [{ ...passOf(3), state: 'CANCELED' }, [10, 12], 'guest', 'You have 1 hour left', EXPIRES],
  [{ ...passOf(3), renewAvailable: false }, [10, 12], 'guest', 'You have 1 hour left', EXPIRES],
  [{ ...passOf(3), autoRenewState: 'DISABLED' }, [10, 12], 'guest', 'You have 1 hour left', EXPIRES],
] as const)('hours: %j from %j tells the %s "%s"', (pass, [startTime, endTime], side, title, description) => {
  expect(
    getBookingMembershipWords(
      pass,
      estimateCover(pass, { startTime, endTime }, 'UTC'),
      'date-time',
      side,
      'UTC',
    ),
  ).toEqual({
    title,
    description,
  });
});

/**
 * Its eligible days take the place of "Monday through Friday" in the text. The window, the limit
 * of 120 minutes, the holiday and the end each rule out or shorten some visit below.
 */
const afternoons: BookingPass = {
  ...passOf(12),
  end: '2031-07-20T10:00:00Z',
  pass: {
    enabledForWeekends: false,
    enabledForHolidays: false,
    eligibleDays: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY'],
    availableTimes: [{ __typename: 'PassTimes', from: '14:00', to: '20:00' }],
    blackoutDays: ['2031-07-07'],
    maxDurationMinutes: 120,
  },
};
const NOT_COVERED =
  "Your pass doesn't cover this time: Valid Monday through Thursday except holidays, 2 PM - 8 PM";
const VALID = 'Valid Monday through Thursday except holidays';

// From 15 to 19 is 4 hours, cut to the limit of 2, so 12 - 2 = 10 are left. From 13 to 15 only the
// hour after 14 counts, which leaves 11. July 20 is a Sunday and fails by its weekday; July 21 is
// a Monday and fails only because the pass has ended.
test.each([
  ['a day and an hour that it is for', '2031-07-09', 15, 16, `You have 11 hours left: ${VALID}`],
  ['a longer visit than it pays for', '2031-07-09', 15, 19, `You have 10 hours left: ${VALID}`],
  ['a visit that begins too early', '2031-07-09', 13, 15, `You have 11 hours left: ${VALID}`],
  ['the morning', '2031-07-09', 9, 12, NOT_COVERED],
  ['a Friday', '2031-07-11', 15, 17, NOT_COVERED],
  ['a holiday', '2031-07-07', 15, 17, NOT_COVERED],
  ['its last day', '2031-07-20', 15, 17, NOT_COVERED],
  ['the day after its month', '2031-07-21', 15, 17, NOT_COVERED],
])('a pass for afternoons, and %s', (_what, selectedDate, startTime, endTime, words) => {
  const { title, description } = getBookingMembershipWords(
    afternoons,
    estimateCover(afternoons, { selectedDate, startTime, endTime }, 'UTC'),
    'date-time',
    'guest',
    'UTC',
  );
  expect(`${title}: ${description}`).toBe(words);
});

// The valid days and hours follow a reason about the day or time, but not one about the expiry.
test.each([
  [
    ['Ineligible day', 'Max 5 guests'],
    'Ineligible day. Valid Monday through Thursday except holidays, 2 PM - 8 PM',
  ],
  [['Pass expires 07/20', 'Ineligible time'], 'Pass expires 07/20'],
])('of the reasons %j, the card has room for the first', (reasons, description) => {
  const words = getBookingMembershipWords(afternoons, { hours: 0, reasons }, 'date-time', 'guest', 'UTC');
  expect(words.description).toBe(description);
});

// An empty list counts as no extras. The cover is undefined here, which does not count as a pass
// that pays for nothing.
test.each([
  [[], 'Amenities are not covered'],
  [['3'], 'Some amenities come with your pass'],
])('a guest whose pass brings the extras %j reads "%s"', (passAmenities, title) => {
  const pass = { ...EVERY_DAY, passAmenities };
  const words = getBookingMembershipWords(passOf(3, pass), undefined, 'premium-amenities', 'guest', 'UTC');
  expect(words.title).toBe(title);
});

// The texts for guests have no variant for valid days, so a weekday pass keeps the plain
// description.
test('the party is told its limit, also by a pass that is not good every day', () => {
  expect(getBookingMembershipWords(passOf(0.5, weekdays), undefined, 'guests', 'guest', 'UTC')).toEqual({
    title: 'Up to 4 guests allowed',
    description: 'Extra guest will incur a fee',
  });
});
