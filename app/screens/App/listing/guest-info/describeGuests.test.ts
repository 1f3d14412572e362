/*
 * Checks the sentence about guests and pets for a pool, a partner's space and a listing with no
 * pets rule.
 */
import { describeGuests } from './describeGuests';

const POOL = { id: '1', name: 'pool' };
/**
 * Neither children nor infants may come, which gives 13 as the lowest age, or 21 in a partnership.
 */
const ADULTS = { guests_children_allowed: false, guests_infants_allowed: false, listingType: POOL };

test.each([
  [
    'a pool',
    { ...ADULTS, pets_rule: 'NotInSpace' },
    false,
    'Must be 13 or older. Pets allowed on property (not in pool)',
  ],
  [
    "a partner's space",
    { ...ADULTS, pets_rule: 'NotAllowed' },
    true,
    'Must be 21 or older. Pets not allowed.',
  ],
  [
    'a missing rule for pets',
    { ...ADULTS, guests_children_allowed: true, pets_rule: null },
    true,
    'Must be 2 or older.',
  ],
])('%s', (_case, listing, isPartnership, text) => {
  expect(describeGuests(listing as Parameters<typeof describeGuests>[0], isPartnership)).toBe(text);
});
