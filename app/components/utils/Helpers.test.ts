/*
 * Checks the functions gathered in `Helpers` against the real stores behind them: card pictures,
 * session values, booking times and error texts. The steps within a test build on each other,
 * since a value written by one is read or cleared by a later one.
 */
import { localeStore } from '@/core/localization/localeStore';
import { handleLogout } from '@/core/session/handleLogout';
import { searchStore } from '@/core/stores/searchStore';
import { Helpers } from './Helpers';

test('a card has a picture only under its exact name', () => {
  expect(Helpers.getCardImage('Visa (debit)')).toBeTruthy();
  // "constructor" is a property that plain objects inherit, so it shows that only the table's own
  // names count.
  expect(['mastercard', 'constructor', null].map(Helpers.getCardImage)).toEqual(['', '', '']);
});

test('each checkout has its own id; a sign-out forgets it, the role and the support flag, but not the region', async () => {
  // Stored before the sign-out so that there is a region to keep; it reads back in small letters.
  localeStore.getState().setRegion('AU');
  await Helpers.setCheckoutId();
  const first = await Helpers.getCheckoutId();
  await Promise.all([Helpers.setCheckoutId(), Helpers.setRole('Host'), Helpers.setGhostUserStatus(true)]);
  // The second id must be neither missing nor the first one again.
  expect([undefined, first]).not.toContain(await Helpers.getCheckoutId());
  expect(await Helpers.getRole()).toBe('Host');

  handleLogout();
  expect(
    await Promise.all([Helpers.getCheckoutId(), Helpers.getRole(), Helpers.getGhostUserStatus()]),
  ).toEqual([undefined, undefined, false]);
  await Helpers.clearWithoutRegion();
  expect(await Helpers.getRegion()).toBe('au');
});

test("a booking request gets its clock times and the last search's place", async () => {
  expect([9.5, 14].map(Helpers.getTime)).toEqual(['09:30', '14:00']);
  // Has to run before the location is cached below.
  expect(await Helpers.getSearchedAddress()).toBeUndefined();
  searchStore
    .getState()
    .setCachedLocation({ currentLatitude: 34, currentLongitude: -118, address: 'Pasadena' });
  expect(await Helpers.getSearchedAddress()).toBe('Pasadena');
});

/**
 * A failure with one GraphQL error. The default message differs from the field texts, so a result
 * shows which of them was used.
 */
const refusal = (errors: unknown, message = 'Invalid') => ({
  graphQLErrors: [{ message, extensions: { errors } }],
});

// A field's text counts only inside a list: `email: ['Taken']` wins over the number and the bare
// 'Short', while `[7]` holds no text and leaves the message.
test.each([
  [{ graphQLErrors: [], error: { message: 'TypeError: Network request failed' } }, 'Network error'],
  [{ message: '' }, 'Server Error or No Internet Connection'],
  [refusal('Too late', 'Unauthenticated.'), 'Unauthenticated.'],
  [refusal({ code: 7, email: ['Taken'], name: 'Short' }), 'Taken'],
  [refusal({ email: [7], name: 'Short' }), 'Invalid'],
])('the failure %j reads %j', (failure, text) => {
  expect(Helpers.getErrorMessage(failure)).toBe(text);
});
