/*
 * Plays the payment processor's side of a card payment. A request for a token is handled here,
 * from key to card check to stored token, and the rest goes to `answerPayment`. Faults can strike
 * at two points: before the work, so that nothing happens, or after it, so that only the answer is
 * missing.
 */
import { type Reply, type RequestHeaders, reply } from '../engine/Reply';
import type { Marketplace } from '../marketplace';
import { answerPayment } from './answerPayment';
import type { CardFacts } from './cardTokens';
import { createCardToken } from './cardTokens';
import type { CardError } from './refusals';
import { refuseCard, refuseRequest } from './refusals';
import { testCards } from './testCards';

interface CardsRequest {
  method: string;
  /** What follows the service's address. */
  path: string;
  headers: RequestHeaders;
  /** The body's fields; for a GET, the address's. */
  form: URLSearchParams;
}

/** The payment processor, in its own format. What it is sent appears in no log. */
export async function answerCards(marketplace: Marketplace, request: CardsRequest): Promise<Reply> {
  const { method, path, form } = request;
  const isToken = method === 'POST' && path === '/v1/tokens';
  // `operation` is the name that the fault switch knows a path by.
  const operation = isToken ? 'cardToken' : path.endsWith('/confirm') ? 'confirmPayment' : undefined;
  // Paths without an operation name skip both fault checks.
  const failure = operation && (await marketplace.faults.meet(operation));
  if (failure) {
    const { status = 500, message, body = { error: { type: 'api_error', message } } } = failure;
    return reply(status, body);
  }
  // The work is done before the answer can get lost. A caller who gets the 504 may therefore have
  // a token or a confirmed payment already.
  const answer = isToken ? makeToken(marketplace, request) : answerPayment(marketplace, method, path, form);
  if (operation && (await marketplace.faults.losesAnswer(operation)))
    return refuseRequest(504, 'The answer was lost.');
  return answer ?? refuseRequest(404, 'Unrecognized request URL.');
}

/** The publishable key is the user of a Basic authorisation, without a password. Any will do. */
function hasKey({ authorization = '' }: RequestHeaders): boolean {
  // The decoded text is `user:password`, so a key as the user stands at its very start.
  const [, credentials = ''] = /^Basic (.+)$/i.exec(authorization) ?? [];
  return Buffer.from(credentials, 'base64').toString().startsWith('pk_');
}

function makeToken({ world, now }: Marketplace, { headers, form }: CardsRequest): Reply {
  if (!hasKey(headers)) return refuseRequest(401, 'You did not provide a publishable API key.');
  const card = readCard(form, now());
  // `readCard` gives either facts or an error, and only the error has a `code`.
  if ('code' in card) return refuseCard(card);
  const { brand, last4, expiryMonth, expiryYear, postalCode } = card;
  return reply(200, {
    id: createCardToken(world, card),
    object: 'token',
    type: 'card',
    livemode: false,
    used: false,
    card: {
      object: 'card',
      brand,
      last4,
      exp_month: expiryMonth,
      exp_year: expiryYear,
      address_zip: postalCode,
    },
  });
}

/**
 * The Luhn check: from the right, every second digit is doubled, less 9 if that gives more than 9,
 * and the sum must divide by 10. For 4242 4242 4242 4242 the eight 4s become 8s, and 64 + 16 = 80
 * passes.
 */
function passesChecksum(number: string): boolean {
  const sum = [...number].reverse().reduce((total, character, index) => {
    const digit = Number(character) * (index % 2 === 1 ? 2 : 1);
    return total + (digit > 9 ? digit - 9 : digit);
  }, 0);
  return sum % 10 === 0;
}

/** Reads the form of a token request. */
function readCard(form: URLSearchParams, now: Date): CardFacts | CardError {
  const field = (name: string) => form.get(`card[${name}]`)?.trim() ?? '';
  const number = field('number').replace(/[ -]/g, '');
  const [month, year] = [Number(field('exp_month')), Number(field('exp_year'))];
  // Two digits mean this century: 27 becomes 2027, while 2027 stays.
  const expiryYear = year < 100 ? 2000 + year : year;
  const [thisYear, thisMonth] = [now.getUTCFullYear(), now.getUTCMonth() + 1];

  if (!/^\d{12,19}$/.test(number) || !passesChecksum(number))
    return { code: 'incorrect_number', message: 'Your card number is incorrect.' };
  // Text that is no number becomes NaN, which passes both comparisons, so the integer check has to
  // catch it.
  if (!Number.isInteger(year) || expiryYear < thisYear || expiryYear > thisYear + 50)
    return { code: 'invalid_expiry_year', message: "Your card's expiration year is invalid." };
  // A card is good through its whole last month, by UTC: in June 2027, 6/27 passes and 5/27 is
  // over.
  const isOver = expiryYear === thisYear && month < thisMonth;
  if (!Number.isInteger(month) || month < 1 || month > 12 || isOver)
    return { code: 'invalid_expiry_month', message: "Your card's expiration month is invalid." };
  if (!/^\d{3,4}$/.test(field('cvc')))
    return { code: 'invalid_cvc', message: "Your card's security code is invalid." };

  // A well-formed number isn't enough; only those in the table get a token.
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
