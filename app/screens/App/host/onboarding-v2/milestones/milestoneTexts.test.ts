/*
 * Checks the texts and the progress of the listing card against tables of cases.
 */
import type { OnboardingScreenEntry } from '@/core/onboarding/onboardingStore';
import { getOnboardingProgress } from './getOnboardingProgress';
import { writePlaceAndGuests, writeStartingPrice } from './listingCardTexts';

// 14 of 27 is about 51.85 and comes out as 52. No steps at all give 0, but 30 steps with none done
// give 3.3, so an unstarted path still shows some progress.
test.each([
  [0, 0, 0],
  [0, 30, 3.3],
  [14, 27, 52],
  [30, 30, 100],
])('%i of %i steps are %f percent', (done, all, percent) => {
  const steps = Array.from(
    { length: all },
    (_, index) =>
      ({ isCompleted: index < done, onboardingScreen: { order: index + 1 } }) as OnboardingScreenEntry,
  );
  expect(getOnboardingProgress(steps)).toBe(percent);
});

// A blank city or zero guests drops out together with its separator, and no listing gives an empty
// text.
test.each([
  [{ city: 'Venice', state: 'CA', max_guests: 8 }, 'Venice, CA • 8 guests'],
  [{ city: '', state: 'CA', max_guests: 0 }, 'CA'],
  [undefined, ''],
])('the place and the guests of %j', (listing, text) => {
  expect(writePlaceAndGuests(listing, ' • ')).toBe(text);
});

// The lowest price above zero wins: of 50, 35 and 0 it is 35. Tiers with only zero prices give no
// text.
test.each([
  [
    [
      { max_guests: 8, hourly_price: 50 },
      { max_guests: 4, hourly_price: 35 },
      { max_guests: 2, hourly_price: 0 },
    ],
    'From $35/ hour',
  ],
  [[{ max_guests: 5, hourly_price: 0 }], ''],
])('the first price of %j', (tiers, text) => {
  expect(writeStartingPrice(tiers)).toBe(text);
});
