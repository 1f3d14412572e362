import type { CardEntry } from './CardEntry';

const MIN_DIGITS = 14;
const MIN_CVC_DIGITS = 3;
const WHOLE_NUMBER = /^\d+$/;

/** What anybody can tell is wrong with a card. Whether it is good is for the payment processor to say. */
export function findCardMistake({ cardNumber, expiry, cvc }: CardEntry, now = new Date()) {
  if (cardNumber.length < MIN_DIGITS) return 'Enter valid Card Number';

  const parts = expiry.split('/');
  if (parts.length !== 2 || !parts.every((part) => WHOLE_NUMBER.test(part)))
    return 'Enter valid Expiration date MM/YY';
  const [month = 0, year = 0] = parts.map(Number);
  if (month < 1 || month > 12) return 'Enter valid Expiry Month';
  if (year > 99 || year < now.getFullYear() % 100) return 'Enter valid Expiry Year';

  return cvc.length < MIN_CVC_DIGITS ? 'Enter valid CVV Number' : undefined;
}
