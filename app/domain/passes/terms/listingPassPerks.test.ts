/*
 * Checks the sentences that sell a pass: the perks while browsing, the perks at checkout and the
 * banner. Passes come from onSale, which fills in a typical pass that each row adjusts. Days and
 * hours are worded differently in the two lists, so the tables name both texts for the same terms.
 */
import { Days } from '@/core/enums/availability';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { getPassBanner } from './getPassBanner';
import { checkoutListingPassPerksBrowse, checkoutListingPassPerksCheckout } from './listingPassPerks';

const WEEK = Object.values(Days);
/**
 * Relies on Days being declared from Monday to Sunday, unlike AllDays, which starts on Sunday. The
 * gap skips Wednesday, which no row needs by itself.
 */
const [MON, TUE, , THU, FRI, SAT, SUN] = WEEK as [Days, Days, Days, Days, Days, Days, Days];

/**
 * Weekends follow from whether Saturday is among the days, unless rest says otherwise: it is
 * spread last and wins over every default. The cast lets the object carry just the fields listed
 * here.
 */
const onSale = (days: readonly Days[], from: string, to: string, rest: Partial<ListingPass> = {}) =>
  ({
    type: 'WEEKDAY',
    timeType: 'ALL_DAY',
    eligibleDays: days,
    enabledForWeekends: days.includes(SAT),
    availableTimes: [{ from, to }],
    hoursPerMonth: 8,
    maxGuestCount: 5,
    ...rest,
  }) as ListingPass;

const MON_TO_THU = WEEK.slice(0, 4);

// The rows hold the edges of the wording. A start at 00:00 turns into "before 11am", 00:00 to
// 00:00 into "any time", and an end at 23:59 into 12am. Days given as Sunday, Saturday, Friday
// still read "Fri-Sunday", and five days with gaps are named by the two that are left out.
test.each([
  [MON_TO_THU, '07:00', '11:00', 'Mon-Thursday from 7am to 11am', 'any weekday (Mon - Thu)'],
  [MON_TO_THU, '00:00', '11:00', 'Mon-Thursday before 11am', 'any weekday (Mon - Thu)'],
  [WEEK, '07:15', '19:30', 'weekdays & weekends from 7:15am to 7:30pm', 'any day'],
  [WEEK, '09:00', '23:59', 'weekdays & weekends from 9am to 12am', 'any day'],
  [WEEK, '00:00', '00:00', 'weekdays & weekends any time', 'any day'],
  [[...MON_TO_THU, FRI], '14:00', '20:00', 'Mon-Friday from 2pm to 8pm', 'any weekday (Mon - Fri)'],
  [[SUN, SAT, FRI], '09:00', '20:00', 'Fri-Sunday from 9am to 8pm', 'Fri - Sun'],
  [
    [MON, TUE, THU, FRI, SAT],
    '05:00',
    '12:00',
    'any day but Wed, Sun from 5am to 12pm',
    'any day but Wed, Sun',
  ],
])('a pass for %j from %s to %s', (days, from, to, browsed, valid) => {
  const pass = onSale(days, from, to);
  expect(checkoutListingPassPerksBrowse(pass)).toContain(`Access ${browsed}, except holidays`);
  expect(checkoutListingPassPerksCheckout(pass)).toContain(`Valid ${valid}, except holidays`);
});

test.each<[Partial<ListingPass>, string, string]>([
  [{ enabledForWeekends: true }, 'weekdays & weekends any time', 'any day'],
  [{ enabledForWeekends: false, timeType: 'MORNINGS' }, 'weekdays before 11am', 'any weekday'],
])('a pass that names no days or hours, with %j', (terms, browsed, valid) => {
  // The nulls replace the week and the blank hours passed before them, so the wording has to come
  // from enabledForWeekends and timeType alone.
  const pass = onSale(WEEK, '', '', { ...terms, eligibleDays: null, availableTimes: null });
  expect(checkoutListingPassPerksBrowse(pass)).toContain(`Access ${browsed}, except holidays`);
  expect(checkoutListingPassPerksCheckout(pass)).toContain(`Valid ${valid}, except holidays`);
});

// The space changes the words too: "morning swim routines" at a pool become "morning routines" at
// a pickleball court. An undefined tagline means that the list has nothing in its fourth place.
test.each<[Partial<ListingPass>, string, string, string | undefined]>([
  [
    { type: 'EARLY_BIRD', timeType: 'MORNINGS' },
    'pool',
    'Your quiet, go-to morning escape',
    'Best for morning swim routines',
  ],
  [
    { type: 'EARLY_BIRD', timeType: 'MORNINGS' },
    'pickleball',
    'Your quiet, go-to morning escape',
    'Best for morning routines',
  ],
  [{ type: 'WEEKDAY' }, 'pickleball', 'Your quiet, go-to weekday escape', undefined],
  [
    { type: 'PICKLEBALL_PRO', enabledForWeekends: true },
    'pickleball',
    'Perfect for a visit every week',
    undefined,
  ],
  [{ type: 'STANDARD_ACCESS', enabledForWeekends: true }, 'pool', 'Perfect for a swim every week', undefined],
  [{ type: 'FIXED_HOURS' }, 'nivlo', 'Your space. On your schedule.', undefined],
  [
    { type: 'VIP_ACCESS' },
    'nivlo',
    'Your space. On your schedule.',
    'The ultimate access pass for this space',
  ],
])('%j at a %s is "%s"', (terms, space, banner, tagline) => {
  // Monday to Thursday leaves weekends off unless the row turns them on, which is why the plain
  // WEEKDAY row gets the weekday banner.
  const pass = onSale(MON_TO_THU, '08:00', '20:00', terms);
  expect(getPassBanner(pass, space)).toBe(banner);
  expect(checkoutListingPassPerksBrowse(pass, space)[3]).toBe(tagline);
});

test('a pass without a limit of guests names none', () => {
  const pass = onSale(WEEK, '10:00', '18:00', { maxGuestCount: null });
  expect(checkoutListingPassPerksBrowse(pass)).toContain('Bring your guests free every visit');
  expect(checkoutListingPassPerksCheckout(pass)).toContain('Bring your guests free');
});

// Compares the checkout list as a whole, so an added, missing or moved line fails here, while most
// tests above look for single lines. With holidays enabled the ending ", except holidays" is gone
// from both lists.
test('the checkout names the rules', () => {
  const pass = onSale(WEEK, '10:00', '18:00', { enabledForHolidays: true });
  expect(checkoutListingPassPerksBrowse(pass)).toContain('Access weekdays & weekends from 10am to 6pm');
  expect(checkoutListingPassPerksCheckout(pass)).toEqual([
    'Get 8 hours free every month',
    'Bring up to 5 guests free',
    'Hours roll over up to 3 months as long as pass is active',
    'Valid any day',
    'Reserve any available times between 10am and 6pm',
  ]);
});
