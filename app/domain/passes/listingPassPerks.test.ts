/*
 * Pins the exact lines that the browse cards and the checkout show for a pass. Two sample passes,
 * one for mornings and one for all day, are combined with different opening and closing times.
 * Lines are compared as whole strings, so a change of wording fails here.
 */
import type { ListingPass } from './listingPassesQueries';
import { checkoutListingPassPerksBrowse, checkoutListingPassPerksCheckout } from './listingPassPerks';

/**
 * The cast allows a pass with only the fields that the perks read. Without enabledForWeekends it
 * is good from Monday to Thursday.
 */
const morning = {
  type: 'EARLY_BIRD',
  timeType: 'MORNINGS',
  hoursPerMonth: 8,
  maxGuestCount: 5,
} as ListingPass;
/**
 * No hours, guest count or tagline, to show what is left out and what falls back to 0.
 */
const anytime = {
  type: 'WEEKDAY',
  timeType: 'ALL_DAY',
  enabledForWeekends: true,
  enabledForHolidays: true,
} as ListingPass;

// Mornings end at 11am even if the listing closes at 20:00. Opening at midnight names no start,
// closing at 23:59 reads 12am, and without a closing time an all-day pass says "any time".
test.each([
  [morning, '07:00:00', '20:00:00', 'Access Mon-Thursday from 7am to 11am'],
  [morning, '00:00:00', '20:00:00', 'Access Mon-Thursday before 11am'],
  [anytime, '07:15:00', '19:30:00', 'Access weekdays & weekends from 7:15am to 7:30pm'],
  [anytime, '09:00:00', '23:59:00', 'Access weekdays & weekends from 9am to 12am'],
  [anytime, '09:00:00', null, 'Access weekdays & weekends any time'],
])('the times of pass %# at a listing that is open from %s to %s', (pass, opens, closes, line) => {
  expect(checkoutListingPassPerksBrowse(pass, opens, closes)).toContain(line);
});

test('a card names the hours, the guests and what the pass is best for', () => {
  expect(checkoutListingPassPerksBrowse(morning)).toEqual([
    'Get 8 hours free every month',
    'Access Mon-Thursday before 11am',
    'Bring 5 guests free every visit',
    'Best for morning swim routines',
  ]);
  // Only the access line and "Bring 0 guests free every visit" remain.
  expect(checkoutListingPassPerksBrowse(anytime)).toHaveLength(2);
});

test('the checkout names the rules too', () => {
  expect(checkoutListingPassPerksCheckout({ ...morning, enabledForWeekends: true }, '07:00:00')).toEqual([
    'Get 8 hours free every month',
    'Bring up to 5 guests free',
    'Hours roll over up to 3 months as long as pass is active',
    'Valid any day, except holidays',
    'Reserve any available times between 7am and 11am',
  ]);
  expect(
    checkoutListingPassPerksCheckout({ ...anytime, enabledForWeekends: false }, '10:00:00', '18:00:00'),
  ).toEqual([
    'Bring up to 0 guests free',
    'Hours roll over up to 3 months as long as pass is active',
    'Valid any weekday (Mon - Thu)',
    'Reserve any available times between 10am and 6pm',
  ]);
});
