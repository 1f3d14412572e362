/*
 * Answers two requests about a payment intent: GET reads it, and POST to `/confirm` settles it.
 * The intent is found by its id and its secret compared before anything is shown or settled.
 * `settlePayment` then decides whether the payment can still end, and the reply follows from that.
 */
import { paymentIntentsOf, settlePayment } from '../booking/paymentIntents';
import type { Reply } from '../engine/Reply';
import { reply } from '../engine/Reply';
import type { Marketplace } from '../marketplace';
import { refuseCard, refuseRequest } from './refusals';
import { cardProblems } from './testCards';

/** The processor's published test method that no bank pays for. Any other is approved. */
const DECLINED_METHOD = 'pm_card_visa_chargeDeclined';

const PATH = /^\/v1\/payment_intents\/(\w+)(\/confirm)?$/;

/** A payment that a wallet or Klarna makes on the phone: what it comes to, and its confirmation. */
export function answerPayment(
  marketplace: Marketplace,
  method: string,
  path: string,
  form: URLSearchParams,
): Reply | undefined {
  const [, id, confirm] = PATH.exec(path) ?? [];
  // A path that doesn't match, or a method that doesn't fit it, gives undefined instead of an
  // error reply.
  if (!id || method !== (confirm ? 'POST' : 'GET')) return undefined;
  const clientSecret = form.get('client_secret');
  const intent = paymentIntentsOf(marketplace.world).find((each) => each.id === id);
  if (!intent || intent.clientSecret !== clientSecret)
    return refuseRequest(404, 'There is no such payment.', 'resource_missing');

  const { amount, currency } = intent;
  const payment = { id, object: 'payment_intent', amount, currency: currency.toLowerCase() };
  if (!confirm) return reply(200, payment);

  const isDeclined = form.get('payment_method') === DECLINED_METHOD;
  // Whatever isn't Klarna counts as Google Pay, also when the field is absent.
  const wallet = form.get('payment_method_data[type]') === 'klarna' ? 'klarna' : 'google_pay';
  // Settled before the reply is chosen, so a second confirmation gets this 400 even with the
  // declined method.
  if (!settlePayment(marketplace, clientSecret, isDeclined ? 'declined' : 'approved', wallet))
    return refuseRequest(400, 'This payment has already ended.', 'payment_intent_unexpected_state');
  return isDeclined
    ? refuseCard({ code: 'card_declined', message: cardProblems.card_declined })
    : reply(200, { ...payment, status: 'succeeded' });
}
