/*
 * Pins the exact wording and order of the lines that describeMembership and describePass give.
 * Each case changes a few fields of a fully covered base, so the fields it names are what its
 * lines come from. The reasons for a refusal pass through whyNotCovered, whose wording and order
 * are therefore pinned here as well.
 */
import type { PassCoverage } from '@/domain/passes/booking/useGuestPassPricing';
import { describeMembership } from './describeMembership';
import { describePass } from './describePass';

const covered: PassCoverage = {
  status: 'FullyCovered',
  alreadyUsed: false,
  availableTimeStatus: 'FULLY_COVERED',
  guestPassDateStatus: 'FULLY_COVERED',
  isGuestsCovered: true,
  isDayCovered: true,
  isUnderDurationLimit: true,
  includedMinutes: 120,
  bookingMinutes: 120,
  excludedPaidPremiumAmenityIds: [],
  includedPaidPremiumAmenityIds: [],
  hostPass: undefined,
  isOverMaxBookings: false,
};
const partly: PassCoverage = { ...covered, status: 'PartiallyCovered' };
/**
 * Both functions branch on the status and not on the single flags, so a case that expects reasons
 * starts from here and then sets the flag that explains them.
 */
const notCovered: PassCoverage = { ...covered, status: 'NotCovered', includedMinutes: 0 };

/**
 * Noon in UTC, the zone of these cases, so the pass expires on 07/04.
 */
const hourBundle = { end: '2031-07-04T12:00:00Z', pass: { type: 'FIXED_HOURS' as const, maxGuests: 5 } };

/**
 * The hours are lifted out of the pass, so that a case can change them without repeating the rest
 * of it.
 */
type Membership = Omit<Parameters<typeof describeMembership>[0], 'guestPass'> & { hoursLeft: number | null };
const membership: Membership = {
  hoursLeft: 4,
  isApplied: false,
  hasPaidAmenities: false,
  coverage: covered,
  listingTimezone: 'UTC',
};
const CANNOT = "You can't use your Pass";
const LAST_HOURS = "You're using your remaining hours";

// The base has 4 hours and a booking of 120 minutes, so an applied pass leaves 2. With 2 hours
// nothing is left, and the warning about the remaining hours takes the place of a row with 0.
// Hours of null give no reason at all, while 0 gives "You're out of hours".
test.each<[Partial<Membership>, string, string[]]>([
  [{}, 'Book with Pass?', ['You have 4 hours left']],
  [{ isApplied: true }, 'Pass applied!', ["You'll have 2 hours left"]],
  [{ hoursLeft: 2 }, 'Book with Pass?', ['You have 2 hours left', LAST_HOURS]],
  [{ hoursLeft: 2, isApplied: true }, 'Pass applied!', [LAST_HOURS]],
  [
    {
      hoursLeft: 2.75,
      isApplied: true,
      coverage: { ...partly, includedMinutes: 100 },
      hasPaidAmenities: true,
    },
    'Pass applied!',
    ["You'll have 1.08 hours left", 'Your booking is partially covered', 'Does not cover premium amenities'],
  ],
  [{ hoursLeft: 0 }, CANNOT, ["You're out of hours"]],
  [{ hoursLeft: null }, CANNOT, []],
  [
    { isApplied: true, coverage: { ...notCovered, alreadyUsed: true } },
    CANNOT,
    ['You have 4 hours left', 'Already made a booking with this pass'],
  ],
  [
    { coverage: { ...notCovered, isDayCovered: false, guestPassDateStatus: 'FULLY_OUTSIDE' } },
    CANNOT,
    ['You have 4 hours left', 'Pass expires 07/04', 'Ineligible day'],
  ],
])('monthly hours with %j read "%s", %j', (change, title, lines) => {
  const { hoursLeft, ...booking } = { ...membership, ...change };
  const words = describeMembership({ guestPass: { ...hourBundle, hoursLeft }, ...booking });
  expect(words.title).toBe(title);
  // The note is compared as the first line, and the filter drops it where it is undefined.
  expect([words.note, ...words.rows.map(({ row }) => row)].filter(Boolean)).toEqual(lines);
  expect(words.canUse).toBe(title !== CANNOT);
});

// Its last moment in Los Angeles.
const terms = { end: '2031-07-05T06:59:59Z', hoursLeft: 4, pass: { maxActiveBookings: 3, maxGuests: 6 } };

// The third item replaces the limits of the pass: one booking reads in the singular, and a limit
// of null leaves the number out. The guest limit shows when it is the sole reason, and gives way
// when another one holds.
test.each<[Partial<PassCoverage>, string[], { maxActiveBookings: number | null; maxGuests: number }?]>([
  [covered, ['This booking is fully covered']],
  [{ ...partly, isUnderDurationLimit: false }, ['Extra hours']],
  [
    { ...partly, excludedPaidPremiumAmenityIds: ['7'], isGuestsCovered: false },
    ['Out of pocket amenities', 'Max 6 guests'],
  ],
  [
    {
      ...notCovered,
      isOverMaxBookings: true,
      alreadyUsed: true,
      guestPassDateStatus: 'FULLY_OUTSIDE',
      isDayCovered: false,
      availableTimeStatus: 'FULLY_OUTSIDE',
      isGuestsCovered: false,
    },
    [
      'Max number of 3 upcoming bookings reached',
      'Already used for this date',
      'Pass expires 07/04',
      'Ineligible day',
      'Ineligible time',
    ],
  ],
  [
    { ...notCovered, isOverMaxBookings: true, isGuestsCovered: false },
    ['Max number of 1 upcoming booking reached'],
    { maxActiveBookings: 1, maxGuests: 1 },
  ],
  [{ ...notCovered, isGuestsCovered: false }, ['Max 6 guests']],
  [{ ...notCovered, isUnderDurationLimit: false }, ['Your remaining hours are held for another booking']],
  [
    { ...notCovered, isOverMaxBookings: true },
    ['Max number of upcoming bookings reached'],
    { maxActiveBookings: null, maxGuests: 6 },
  ],
])('a pass with %j says %j', (coverage, lines, pass = terms.pass) => {
  // The pass isn't applied here, so "Not used for this booking" is in none of the lists.
  const rows = describePass({ ...terms, pass }, false, { ...covered, ...coverage }, 'America/Los_Angeles');
  expect(rows.map(({ row }) => row)).toEqual(lines);
});
