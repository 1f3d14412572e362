/*
 * Starts from an entry that passes and, except in the first case, changes one field, so that each
 * message has a single cause.
 */
import { findCardMistake } from './findCardMistake';

const GOOD = { cardHolder: '', cardNumber: '36227206271667', expiry: '01/26', cvc: '123', zip: '' };

test.each([
  ['14 digits and a month gone by', {}, undefined],
  ['13 digits', { cardNumber: '3622720627166' }, 'Enter valid Card Number'],
  ['a month alone', { expiry: '1' }, 'Enter valid Expiration date MM/YY'],
  ['no year', { expiry: '12/' }, 'Enter valid Expiration date MM/YY'],
  ['month 13', { expiry: '13/30' }, 'Enter valid Expiry Month'],
  ['month 0', { expiry: '00/30' }, 'Enter valid Expiry Month'],
  ['last year', { expiry: '12/25' }, 'Enter valid Expiry Year'],
  ['a short CVC', { cvc: '12' }, 'Enter valid CVV Number'],
])('%s', (_case, changes, mistake) => {
  // Month index 6 is July. "01/26" still passes in July 2026 because only the year is compared,
  // while "12/25" fails.
  expect(findCardMistake({ ...GOOD, ...changes }, new Date(2026, 6, 4))).toBe(mistake);
});
