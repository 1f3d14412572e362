/*
 * Reads a card from the `card[...]` fields of a form and returns its facts, or the first problem
 * found. The lookup among the test cards comes last, so a mistyped field is reported before an
 * unknown card. Of the number, the result keeps the last four digits.
 */
import type { CardFacts } from './cardTokens';
import type { CardError } from './refusals';
import { testCards } from './testCards';

/**
 * The Luhn check: from the right, every second digit is doubled, less 9 if above 9. In 4242 4242
 * 4242 4242 each 4 counts as 8, so the sum is 80 and passes.
 */
function passesChecksum(number: string): boolean {
  const sum = [...number].reverse().reduce((total, character, index) => {
    const digit = Number(character) * (index % 2 === 1 ? 2 : 1);
    return total + (digit > 9 ? digit - 9 : digit);
  }, 0);
  return sum % 10 === 0;
}

/** Reads the form of a token request. */
export function readCard(form: URLSearchParams, now: Date): CardFacts | CardError {
  const field = (name: string) => form.get(`card[${name}]`)?.trim() ?? '';
  const number = field('number').replace(/[ -]/g, '');
  const [month, year] = [Number(field('exp_month')), Number(field('exp_year'))];
  // 31 becomes 2031. An empty field reads as 0, so 2000, and fails as past.
  const expiryYear = year < 100 ? 2000 + year : year;
  const [thisYear, thisMonth] = [now.getUTCFullYear(), now.getUTCMonth() + 1];

  if (!/^\d{12,19}$/.test(number) || !passesChecksum(number))
    return { code: 'incorrect_number', message: 'Your card number is incorrect.' };
  if (!Number.isInteger(year) || expiryYear < thisYear || expiryYear > thisYear + 50)
    return { code: 'invalid_expiry_year', message: "Your card's expiration year is invalid." };
  // A card is good through its whole expiry month, in UTC.
  const isOver = expiryYear === thisYear && month < thisMonth;
  if (!Number.isInteger(month) || month < 1 || month > 12 || isOver)
    return { code: 'invalid_expiry_month', message: "Your card's expiration month is invalid." };
  if (!/^\d{3,4}$/.test(field('cvc')))
    return { code: 'invalid_cvc', message: "Your card's security code is invalid." };

  const card = testCards[number];
  if (!card)
    return {
      code: 'card_declined',
      decline_code: 'test_mode_live_card',
      message:
        'Your card was declined. Your request was in test mode, but used a non test card. Use 4242 4242 4242 4242.',
    };
  return {
    ...card,
    last4: number.slice(-4),
    expiryMonth: month,
    expiryYear,
    postalCode: field('address_zip') || null,
  };
}
