/*
 * Drives `answerCards` through the payment intent paths and checks both the replies and the status
 * that the booking ends with. Each test gets a marketplace of its own from `awaitPayment`, so
 * settling a payment in one leaves the other alone. The first test depends on its order: read, try
 * a wrong secret, approve, then approve again.
 */
import { openPaymentIntent } from '../booking/paymentIntents';
import { BookingStatus } from '../data/Booking';
import { createMarketplace } from '../marketplace';
import { answerCards } from './answerCards';

function awaitPayment() {
  const marketplace = createMarketplace({ now: new Date('2031-07-04T10:00Z') });
  const { world } = marketplace;
  const booking = world.bookings.find(({ status }) => status === BookingStatus.Confirmed);
  if (!booking) throw new Error('Nothing is booked.');
  // Changed in place, so the tests can read the new status from the same object after a request.
  Object.assign(booking, {
    status: BookingStatus.PaymentProcessing,
    isInstant: true,
    createdAt: world.createdAt,
  });
  const { id, clientSecret: client_secret, amount } = openPaymentIntent(world, booking);
  // `fields` are spread last, so that a test can replace the right secret with a wrong one.
  const send = (method: string, action: string, fields: Record<string, string> = {}) =>
    answerCards(marketplace, {
      method,
      path: `/v1/payment_intents/${id}${action}`,
      headers: {},
      form: new URLSearchParams({ client_secret, ...fields }),
    });
  return { booking, amount, send };
}

test('a payment shows its amount, and is approved once', async () => {
  const { booking, amount, send } = awaitPayment();
  expect(await send('GET', '')).toMatchObject({ status: 200, body: { amount, currency: 'usd' } });
  expect(await send('POST', '/confirm', { client_secret: 'pi_1_secret_guess' })).toMatchObject({
    status: 404,
  });
  // The wrong secret must leave the payment open, or the approval below would get a 400.
  expect(booking.status).toBe(BookingStatus.PaymentProcessing);

  const approval = { payment_method: 'pm_card_visa' };
  expect(await send('POST', '/confirm', approval)).toMatchObject({ body: { status: 'succeeded' } });
  expect(booking.status).toBe(BookingStatus.Confirmed);
  expect(await send('POST', '/confirm', approval)).toMatchObject({ status: 400 });
});

test('a declined payment ends the booking', async () => {
  const { booking, send } = awaitPayment();
  expect(await send('POST', '/confirm', { payment_method: 'pm_card_visa_chargeDeclined' })).toMatchObject({
    status: 402,
    body: { error: { code: 'card_declined' } },
  });
  expect(booking.status).toBe(BookingStatus.PaymentFailed);
});
