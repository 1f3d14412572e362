/*
 * Pins down the small pure helpers of the sign-in forms with tables of inputs and expected texts.
 * Passwords and phone numbers are covered here although their rules live in the account domain.
 * Nothing is mocked, and the cases share no state.
 */
import { formatPhone } from '@/domain/account/formatPhone';
import { passwordMeetsCriteria } from '@/domain/account/passwordRule';
import { extractError } from './extractError';
import { getCountryCodeLabel } from './getCountryCodeLabel';
import { hasMissingProfileData } from './hasMissingProfileData';

// `isValid` needs all three other criteria. Four characters are too few and six are enough, and
// neither the space nor "~" nor "/" counts as a symbol.
test.each([
  ['swim1!', ['hasLength', 'hasSymbol', 'hasNumber', 'isValid']],
  ['swimmer1', ['hasLength', 'hasNumber']],
  ['s1!?', ['hasSymbol', 'hasNumber']],
  ['swim 1~/', ['hasLength', 'hasNumber']],
  [undefined, []],
])('the password %p meets %j', (password, met) => {
  // The names come out in the key order of the returned object, and `toEqual` compares that order
  // too.
  const answers = Object.entries(passwordMeetsCriteria(password));
  expect(answers.filter(([, isMet]) => isMet).map(([name]) => name)).toEqual(met);
});

// Under the code 1, ten digits are needed and an eleventh is cut off, so 12135550101 reads (121)
// 355-5010. Too few digits, or anything but digits, give an empty text. The grouping depends on
// the code: 3-3-3 for 61 and 2-3-4 for 64.
test.each([
  ['2135550101', '1', false, '+1 (213) 555-0101'],
  ['2135550101', '1', true, '(213) 555-0101'],
  ['12135550101', '1', true, '(121) 355-5010'],
  ['213555010', '1', false, ''],
  ['213-555-0101', '1', false, ''],
  ['491570156', '61', false, '+61 491 570 156'],
  ['491570156', '61', true, '491 570 156'],
  ['49157015', '61', false, ''],
  ['211234567', '64', true, '21 123 4567'],
  [null, '1', false, ''],
])('the number %p under the code %s (left out: %p) reads %p', (number, code, withoutCode, text) => {
  expect(formatPhone(number, code, withoutCode)).toBe(text);
});

// The outer message "Both" loses to the first GraphQL one, but an empty list of those lets
// "Offline" through.
test.each([
  [{ graphQLErrors: [{ message: 'First' }, { message: 'Second' }], message: 'Both' }, 'First'],
  [{ graphQLErrors: [], message: 'Offline' }, 'Offline'],
  ['Plain', 'Plain'],
])('the error %j reads %p', (error, text) => {
  expect(extractError(error)).toBe(text);
});

test('a missing birthday counts, unless only the name is asked for', () => {
  // Everything but `date_birthday` is filled in, so the two modes must disagree about this user.
  const user = { firstname: 'Maya', lastname: 'Alvarez', img_url: 'me.png', mobile_number: '2135550101' };
  expect(hasMissingProfileData(user)).toBe(true);
  expect(hasMissingProfileData(user, { nameOnly: true })).toBe(false);
  expect(hasMissingProfileData(null, { nameOnly: true })).toBe(true);
});

// 64 has no entry in the table, so its label keeps the space that would follow a name.
test('a calling code is labelled with its country, where that is known', () => {
  expect(['1', '61', '64'].map(getCountryCodeLabel)).toEqual([
    'United States (+1)',
    'Australia (+61)',
    ' (+64)',
  ]);
});
