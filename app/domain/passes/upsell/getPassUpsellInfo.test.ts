/*
 * Checks the finished sentences that getPassUpsellInfo makes from a pass, a price and a day, at
 * checkout and outside it, along with the sums of calculateTotals. The cases share one base pass
 * and change only what they are about. They compare parts of the joined text, so the wording in
 * upsellTexts and the rules for valid days are tested together.
 */
import { Days } from '@/core/enums/availability';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { calculateTotals } from './calculateTotals';
import { getPassUpsellInfo } from './getPassUpsellInfo';

/**
 * Its days leave out holidays only, and its 20 percent comes off both monthly prices: 200 becomes
 * 160 with fees, and 180 becomes 144 without.
 */
const pass: ListingPass = {
  __typename: 'ListingPassV2',
  id: '7',
  active: true,
  title: 'Family & Friends',
  type: 'FAMILY_AND_FRIENDS',
  timeType: 'ALL_DAY',
  discount: 20,
  hourlyPrice: 25,
  hoursPerMonth: 8,
  monthlyPriceNoFees: 180,
  monthlyPriceWithFees: 200,
  discountedMonthlyPriceNoFees: null,
  discountedMonthlyPriceWithFees: null,
  enabledForWeekends: true,
  enabledForHolidays: false,
  eligibleDays: Object.values(Days),
  availableTimes: [{ __typename: 'PassTimes', from: '08:00', to: '12:30' }],
  maxGuestCount: 10,
};
const price = { guestTotal: 60, subtotal: 54, upsellDiscountAmount: 15 };
/**
 * The visit's day. The texts name the day after it, June 6, as the one on which the rest is due.
 */
const DAY = '2024-06-05';

/**
 * Joins the entries as "title: description" lines, so that one search covers both and a dropped
 * entry simply isn't found.
 */
const tell = (...args: Parameters<typeof getPassUpsellInfo>) =>
  getPassUpsellInfo(...args)
    .benefits.map(({ title, description }) => `${title}: ${description}`)
    .join('\n');

// With fees, 160 less the 60 paid leaves 100. Without them, 144 less 54 leaves 90. A visit at 170
// is dearer than the month of 160, and the rest stops at 0 instead of going negative.
test.each([
  ['the rest of the month', price, {}, ['($60)', 'the 20% off', 'remaining $100 on June 6, 2024']],
  ['a visit that costs more than the month', { ...price, guestTotal: 170 }, {}, ['remaining $0 on']],
  ['fees apart', price, { hideFees: true }, ['($54)', 'remaining $90', 'the $15 + fees you saved']],
  [
    'what turning it down costs',
    price,
    {},
    ['Cancel before June 6, 2024 and', 'hold on your card for $15 now'],
  ],
  ['the days', price, {}, ['Book any day except holidays.']],
])('the checkout tells %s', (_what, summary, options, words) => {
  const told = tell(pass, summary, DAY, { forCheckout: true, ...options });
  for (const text of words) expect(told).toContain(text);
});

// Each row overrides a few terms of the base pass. With weekends off, the eligible days still
// count: a pass that keeps Sunday is described by the Saturday it lacks, not as one for weekdays.
test.each([
  ['every day', { enabledForHolidays: true }, 'Valid every day: Book any day'],
  ['no holidays', {}, 'Valid Every day (except holidays): Book any day except holidays'],
  [
    'no weekends',
    { enabledForWeekends: false, enabledForHolidays: true },
    'Valid weekdays: Book any day except weekends',
  ],
  [
    'the first four days of a week',
    { enabledForWeekends: false, eligibleDays: Object.values(Days).slice(0, 4) },
    'Valid weekdays (except holidays): Book any day except Fri, Sat, Sun and holidays',
  ],
  [
    'all days but Saturday',
    { enabledForWeekends: false, eligibleDays: Object.values(Days).filter((day) => day !== Days.SATURDAY) },
    'Valid any day but Sat: Book any day except Sat and holidays',
  ],
  ['mornings', { timeType: 'MORNINGS' as const }, 'Valid until 12:30 pm: Book before 12:30 pm'],
  [
    'all days but one',
    { eligibleDays: Object.values(Days).slice(0, 6) },
    'Valid Mon - Sat: Book any day except Sun and holidays',
  ],
])('the perks of a pass for %s', (_days, terms, words) => {
  expect(tell({ ...pass, ...terms }, undefined, DAY)).toContain(words);
});

// Entries that need an unknown value must vanish whole, without leaving braces or "undefined"
// behind. "Book again whenever" stays, since its only placeholder gets a text even without a pass.
test('what nobody knows is not told', () => {
  const told = tell(undefined, price, '', { forCheckout: true }) + tell(undefined, undefined, undefined);
  expect(told).toContain('Book again whenever');
  expect(told).not.toMatch(/NaN|undefined%|null|\{\{|remaining \$/);
});

// 25 an hour for 8 hours is 200, and 20 percent less is 160. A missing pass costs 0, not NaN.
test.each([
  [
    { hourlyPrice: 25, hoursPerMonth: 8 },
    { total: 160, totalHours: 200 },
  ],
  [undefined, { total: 0, totalHours: 0 }],
])('a month of %j at 20 percent off costs %j', (hours, totals) => {
  expect(calculateTotals(hours, 20)).toEqual(totals);
});
