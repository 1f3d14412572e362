/*
 * Checks the amounts and sentences of both payment-detail functions, the one for a single offer
 * and the one for a choice. Two builders make offers and bookings from the few numbers a case
 * cares about. Sentences are compared word for word, so a change of wording or currency format
 * shows up here.
 */
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { getReservationPaymentDetails } from './getReservationPaymentDetails';
import { getReservationPaymentDetailsForCreditsAndCash } from './getReservationPaymentDetailsForCreditsAndCash';
import type { AvailableRefund } from './readPayments';
import type { RefundOffer } from './reservationRefundDetailsQuery';

/**
 * The spread comes last, so a case overrides the zeros it names and keeps the rest.
 */
const offer = (refund: AvailableRefund): RefundOffer => ({
  __typename: 'ReservationRefundDetails',
  alreadyRefunded: { __typename: 'AlreadyRefunded', chargesRefundAmount: 0, creditsRefundAmount: 0 },
  availableRefund: {
    __typename: 'AvailableRefund',
    chargesToRefund: 0,
    creditsToRefund: 0,
    fullRefund: false,
    refundAmount: 0,
    klarnaFees: 0,
    serviceFeesInCredits: 0,
    ...refund,
  },
});

/**
 * Amounts are in the main unit, but the deposit is stored in minor units: 50 becomes 5000. The
 * price adds up card and Klarna and leaves out credits and the deposit, as real bookings are
 * described to.
 */
const booking = (paid: Record<string, number>, deposit = 0, country_code = 'US') => ({
  paymentBreakdown: Object.entries(paid).map(([paymentMethod, amount]) => ({ paymentMethod, amount })),
  security_deposit: deposit ? { amount_minor: deposit * 100 } : null,
  reservation_price_total: (paid.card ?? 0) + (paid.klarna ?? 0),
  poolPrivate: { country_code },
});

// The second column is the sentence beside a choice, the third the one for a single offer. The
// latter alone mentions the deposit and splits the total around Klarna.
test.each([
  [booking({ card: 80 }), 'You paid $80.00 in cash', 'You paid $80.00 in cash'],
  [
    booking({ card: 80, credits: 10 }, 50),
    'You paid $80.00 in cash and $10.00 in credits',
    'You paid $130.00 in cash (including a $50.00 security deposit) and $10.00 in credits',
  ],
  [
    booking({ card: 80, klarna: 20, credits: 10 }),
    'You paid $80.00 in cash, $20.00 with Klarna, and $10.00 in credits',
    'You paid $100.00, $20.00 with Klarna and $80.00 in cash and $10.00 in credits',
  ],
  [booking({ klarna: 20 }), 'You paid $20.00 with Klarna', 'You paid $20.00 with Klarna'],
  [booking({ credits: 10.5 }), 'You paid $10.50 in credits', 'You paid $10.50 in credits'],
  [booking({}), '', ''],
  [booking({ card: 80 }, 0, 'CA'), 'You paid CAD $80.00 in cash', 'You paid CAD $80.00 in cash'],
])('what was paid, beside a choice and by itself', (reservation, besideChoice, alone) => {
  // Its amounts are all zero, but it has to exist: without both offers the choice would return an
  // empty label.
  const any = offer({});
  expect(getReservationPaymentDetailsForCreditsAndCash(reservation, any, any).paidLabel).toBe(besideChoice);
  expect(getReservationPaymentDetails(reservation, any).paidLabel).toBe(alone);
});

test('money that is only held for a booking is not called paid', () => {
  // While a booking is approved its card money counts as held and reads as 0. Credits are counted
  // whatever the status, so the $10.00 stays.
  const approved = { ...booking({ card: 80, credits: 10 }), status: BookingStatuses.Approved };
  const any = offer({});
  expect(getReservationPaymentDetailsForCreditsAndCash(approved, any, any).paidLabel).toBe(
    'You paid $10.00 in credits',
  );
});

/**
 * The escapes are a word joiner and a no-break space, which keep the number of days on one line.
 * They are part of the exact match.
 */
const TO_CARD = '$30.00 refunded to original payment method within 5-\u20607\u00a0business days.';
const IN_CREDITS = '$12.00 refunded in credits and available immediately.';

test.each([
  [{ chargesToRefund: 30 }, TO_CARD],
  [{ creditsToRefund: 12 }, IN_CREDITS],
  [{ chargesToRefund: 30, creditsToRefund: 12 }, `${TO_CARD} ${IN_CREDITS}`],
  [{}, ''],
])('how %j comes back', (refund, label) => {
  const reservation = booking({ card: 42 });
  expect(getReservationPaymentDetails(reservation, offer(refund)).cashRefundLabel).toBe(label);
});

// Both offers account for the 80 that was paid: 76 and a fee of 4, or 74 and a fee of 6.
test("a choice counts the larger of Klarna's fees, and is nothing until both offers are there", () => {
  const reservation = booking({ klarna: 80 });
  const inCash = offer({ chargesToRefund: 76, refundAmount: 76, klarnaFees: 4 });
  const inCredits = offer({ creditsToRefund: 74, refundAmount: 74, klarnaFees: 6 });

  expect(getReservationPaymentDetailsForCreditsAndCash(reservation, inCredits, inCash)).toMatchObject({
    klarnaFees: '$6.00 in fees from Klarna are not refundable.',
    credit_finalAmountToRefund: 74,
    cash_finalAmountToRefundInCash: 76,
    isPartialRefund: true,
    isFreeReservation: false,
  });
  // One missing offer is enough to blank everything, even the 76 the other one holds.
  expect(getReservationPaymentDetailsForCreditsAndCash(reservation, undefined, inCash)).toMatchObject({
    paidLabel: '',
    cashRefundLabel: '',
    cash_finalAmountToRefund: 0,
    isFreeReservation: false,
  });
});
