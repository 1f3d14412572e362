/*
 * Checks which mode, title and wording a guest gets before canceling, depending on the state of
 * the pass. The function uses no React state, so it is called directly, without drawing a
 * component. The rows of the table lay their changes over one base pass, and the last test covers
 * a full refund on a phone set to another country.
 */
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import type { GuestPass } from '@/domain/passes/passFragments';
import { useCancelInfo } from './useCancelInfo';

const pass = {
  state: 'PENDING',
  price: 237.6,
  pricePaid: { amount: 23760, currencyCode: 'USD' },
  creditsUsed: 0,
  hoursLeft: 10,
  end: '2031-07-09T20:00:00Z',
  pass: { hoursPerMonth: 12, price: { currencyCode: 'USD' } },
  bookingStats: { guestCanCancel: false },
} as GuestPass;

/**
 * With the base pass, 237.60 less 198 gives the $39.60 pre-paid, and 12 hours a month less 10 left
 * gives the 2 hours.
 */
const info = {
  __typename: 'GuestPassChargeInfo',
  activationChargeAmount: 198,
  activationChargeDate: pass.end,
  cancelCharges: 24,
  cancelEligible: true,
  cancelHoursForfeited: 0,
} as const;

test.each<[string, Partial<GuestPass>, string, string, string]>([
  [
    'not started',
    {},
    'warning',
    "Your Pass hasn't started yet",
    'You pre-paid $39.60 for 2 hours at a discounted rate.',
  ],
  [
    'not started, with more hours than a month has',
    { hoursLeft: 14 },
    'warning',
    "Your Pass hasn't started yet",
    'for 0 hours',
  ],
  [
    'renewed',
    { state: 'RENEWED' },
    'error',
    'You are ineligible for a full refund',
    'stop your Pass from renewing',
  ],
  [
    'between two months',
    { state: 'PAID', pricePaid: { __typename: 'Money', amount: 0, currencyCode: 'USD' } },
    'error',
    'You are ineligible for a full refund',
    'The month that you paid for is over.',
  ],
])('%s', (_which, changes, mode, title, words) => {
  const told = useCancelInfo({ ...pass, ...changes }, info);
  expect(told).toMatchObject({ mode, title });
  expect(told.strings.join()).toContain(words);
});

test('on a Canadian phone, credits that had paid US dollars come back as Canadian ones', () => {
  Localization().setGlobalRegion(Region.CA);
  const unused = { state: 'PAID', creditsUsed: 2000, bookingStats: { guestCanCancel: true } };
  const { strings } = useCancelInfo({ ...pass, ...unused } as GuestPass, info);
  // Set back before the assertion, so that a failure there does not leave later tests in Canada.
  Localization().setGlobalRegion(Region.US);
  expect(strings.at(-1)).toMatch(/^\$20 in credits, US\$237\.60 refunded/);
});
