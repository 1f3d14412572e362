import { type Reply, type RequestHeaders, reply } from '../engine/Reply';
import type { Marketplace } from '../marketplace';
import { createCardToken } from './cardTokens';
import { type CardError, readCard } from './readCard';

export interface CardsRequest {
  method: string;
  /** What follows the service's address. */
  path: string;
  headers: RequestHeaders;
  /** The body's fields; for a GET, the address's. */
  form: URLSearchParams;
}

export const refusal = (status: number, type: string, error: Partial<CardError>) =>
  reply(status, { error: { type, ...error } });

/** The publishable key is the user of a Basic authorisation, without a password. Any will do. */
function hasKey({ authorization = '' }: RequestHeaders): boolean {
  const [, credentials = ''] = /^Basic (.+)$/i.exec(authorization) ?? [];
  return Buffer.from(credentials, 'base64').toString().startsWith('pk_');
}

/** The payment processor, in its own format. What it is sent appears in no log. */
export async function answerCards(marketplace: Marketplace, request: CardsRequest): Promise<Reply> {
  if (request.method !== 'POST' || request.path !== '/v1/tokens')
    return refusal(404, 'invalid_request_error', { message: 'Unrecognized request URL.' });
  if (!hasKey(request.headers))
    return refusal(401, 'invalid_request_error', { message: 'You did not provide a publishable API key.' });
  return makeToken(marketplace, request.form);
}

async function makeToken({ faults, world, now }: Marketplace, form: URLSearchParams): Promise<Reply> {
  const failure = await faults.meet('cardToken');
  if (failure) {
    const { status = 500, message, body = { error: { type: 'api_error', message } } } = failure;
    return reply(status, body);
  }
  const card = readCard(form, now());
  if ('code' in card) return refusal(402, 'card_error', card);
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
