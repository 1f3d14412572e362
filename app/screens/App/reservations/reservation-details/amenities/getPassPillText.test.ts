/*
 * Checks the wording of the pass pill against small changes to one partly covered booking,
 * including the cases where no pill is due.
 */
import { getPassPillText } from './getPassPillText';

type Coverage = NonNullable<Parameters<typeof getPassPillText>[1]>;

/**
 * The pass names the amenity as the number 5 while the extra's id is the string '5', so each row
 * with a pill also proves that the two match.
 */
const coverage: Coverage = {
  status: 'PartiallyCovered',
  hostPass: { passAmenities: [5] },
  includedPaidPremiumAmenityIds: [],
  includedMinutes: 90,
};

test.each<[string | undefined, price_type: string, Partial<Coverage> | undefined]>([
  ['Free for 1.5 hours with Pass', 'PerHour', {}],
  ['Free for 1 hour with Pass', 'PerHour', { includedMinutes: 60 }],
  ['Free for 30 minutes with Pass', 'PerGuest', { includedMinutes: 30 }],
  [undefined, 'PerHour', { includedMinutes: 0 }],
  ['Free with Pass', 'Flat', { includedMinutes: 0 }],
  ['Free with Pass', 'PerHour', { includedPaidPremiumAmenityIds: ['5'] }],
  [undefined, 'Flat', { hostPass: { passAmenities: [6] } }],
  [undefined, 'Flat', { status: 'NotCovered' }],
  [undefined, 'Flat', undefined],
])('%s: an extra priced %s, with %j', (text, price_type, changes) => {
  // Undefined changes pass no coverage at all, whereas {} passes the base unchanged.
  expect(getPassPillText({ id: '5', price_type }, changes && { ...coverage, ...changes })).toBe(text);
});
