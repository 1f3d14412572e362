import { type Reply, type RequestHeaders, reply } from '../engine/Reply';
import type { Marketplace } from '../marketplace';
import { answerPayment } from './answerPayment';
import { createCardToken } from './cardTokens';
import { readCard } from './readCard';
import { refuseCard, refuseRequest } from './refusals';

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
  const failure = operation && (await marketplace.faults.meet(operation));
  if (failure) {
    const { status = 500, message, body = { error: { type: 'api_error', message } } } = failure;
    return reply(status, body);
  }
  const answer = isToken ? makeToken(marketplace, request) : answerPayment(marketplace, method, path, form);
  if (operation && (await marketplace.faults.losesAnswer(operation)))
    return refuseRequest(504, 'The answer was lost.');
  return answer ?? refuseRequest(404, 'Unrecognized request URL.');
}

/** The publishable key is the user of a Basic authorisation, without a password. Any will do. */
function hasKey({ authorization = '' }: RequestHeaders): boolean {
  const [, credentials = ''] = /^Basic (.+)$/i.exec(authorization) ?? [];
  return Buffer.from(credentials, 'base64').toString().startsWith('pk_');
}

function makeToken({ world, now }: Marketplace, { headers, form }: CardsRequest): Reply {
  if (!hasKey(headers)) return refuseRequest(401, 'You did not provide a publishable API key.');
  const card = readCard(form, now());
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
