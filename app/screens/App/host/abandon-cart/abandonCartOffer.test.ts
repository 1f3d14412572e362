/*
 * Checks when an offer may be saved, for a first offer, a running one and a stopped one. Each case
 * lays some changes over the stored settings, just as the form does, and compares the verdict.
 */
import type { AbandonCartSettings } from '@/domain/hosting/abandonCartDocuments';
import { canSaveOffer, toOffer } from './abandonCartOffer';

const saved: AbandonCartSettings = {
  __typename: 'ListingAbandonedCartSettings',
  listingId: '1',
  promoCodeAmountOff: 20,
  promoCodeAmountOffType: 'Percent',
  promoCodeDaysExpiresIn: 30,
  message: 'Hello again',
  isActive: true,
};
/**
 * Neither 5% nor 14 days is among the standard choices. They must survive toOffer unaltered, or
 * the untouched form would count as changed.
 */
const foreign = { ...saved, promoCodeAmountOff: 5, promoCodeDaysExpiresIn: 14 };

// Each row holds a name, the stored settings, the host's changes and the expected verdict. With
// null settings only the trimmed note counts: "Hi!" just reaches the minimum of 3, and four blanks
// come to 0.
test.each<[string, AbandonCartSettings | null, Partial<ReturnType<typeof toOffer>>, boolean]>([
  ['a first note of three characters', null, { note: 'Hi!' }, true],
  ['a shorter one', null, { note: 'Hi' }, false],
  ['nothing but blanks', null, { note: '    ' }, false],
  ['a running offer as it stands', saved, {}, false],
  ['a blank after its note', saved, { note: 'Hello again ' }, false],
  ['another expiration', saved, { days: 3 }, true],
  ['another discount without a note', saved, { amountOff: 10, note: '' }, false],
  ['a note cut short', saved, { note: 'Hi' }, true],
  ['a note that was short from the start', { ...saved, message: 'Yo' }, { note: 'Hi' }, false],
  ['an offer that has been stopped, as it stands', { ...saved, isActive: false }, {}, true],
  ['terms of another client, as they stand', foreign, {}, false],
])('%s', (_case, settings, changes, canBeSaved) => {
  expect(canSaveOffer({ ...toOffer(settings), ...changes }, settings)).toBe(canBeSaved);
});
