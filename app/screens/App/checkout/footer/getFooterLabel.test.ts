/*
 * Checks the wording of the booking button, with each row changing a plain request for $80.00 in
 * one or two ways.
 */
import { getFooterLabel } from './getFooterLabel';

const booking = { isPaidPartnership: false, isSpecialOffer: false, isInstant: false, price: '$80.00' };

// The space within "• $80.00" is an ordinary one, as the price itself contains none.
test.each([
  [{ isInstant: true }, 'Confirm and pay • $80.00'],
  [{}, 'Send request • $80.00'],
  [{ isSpecialOffer: true, isInstant: true }, 'Accept and pay'],
  [{ isPaidPartnership: true, isInstant: true }, 'Join waitlist • $80.00'],
  [{ isPaidPartnership: true, submitCaption: 'Save my spot' }, 'Save my spot • $80.00'],
])('%j reads "%s"', (change, label) => {
  expect(getFooterLabel({ ...booking, ...change })).toBe(label);
});
