/*
 * Checks how a press of the booking button is turned into the server's input. One test compares a
 * plain card booking as a whole. The table then changes a few choices or context fields at a time
 * and looks only at the fields that these affect.
 */
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { buildBookPoolInput } from './buildBookPoolInput';
import type { CheckoutChoices, Submission } from './Submission';

/**
 * Has no price, so an extra counts as free unless a row adds price_amount.
 */
const amenity = (id: string, active: boolean) => ({ id, active }) as CheckoutChoices['amenities'][number];
const promoCode = { id: '4', discountType: 'percent', discountValue: null, discountPercent: 10 } as const;
const selectedPass = { id: '8', passId: '3', pass: {} } as unknown as CheckoutChoices['selectedPass'];
/**
 * Leaves rent undefined unless a row passes it, and only a rent of exactly 0 can make a pass push
 * out a promo code.
 */
const priced = (passDiscountAmount?: number, rest = {}) =>
  ({ passDiscountAmount, ...rest }) as CheckoutChoices['pricing'];

/**
 * Overrides are shallow: a row that passed its own bookingConfig would replace the whole visit,
 * not just the fields it names.
 */
function build(choices: Partial<CheckoutChoices>, context: Partial<Submission> = {}) {
  const submission = {
    listing: { id: '12' } as BookedListing,
    choices: {
      ...checkoutStore.getInitialState(),
      bookingConfig: {
        selectedDate: '2027-06-29',
        startTime: 9.5,
        endTime: 24,
        adults: 3,
        children: 2,
        pets: 1,
      },
      paymentMethod: { id: 'card_1' },
      ...choices,
    },
    isWallet: false,
    startedAt: 0,
    ...context,
  };
  return buildBookPoolInput(submission, 'Pasadena');
}

test('a booking until midnight goes out with its party, its card and no pass', () => {
  // The trip through JSON drops undefined fields, such as infant_guests here, and keeps null, as
  // for upsell_pass_id. The hours 9.5 and 24 become 09:30 and 00:00.
  expect(JSON.parse(JSON.stringify(build({})))).toEqual({
    pool_id: 12,
    date: '2027-06-29',
    from: '09:30',
    to: '00:00',
    adult_guests: 3,
    children_guests: 2,
    pet_guests: 1,
    useAward: false,
    search_address: 'Pasadena',
    use_premium_amenities: [],
    apple_google_pay: false,
    payment_source_id: 'card_1',
    upsell_pass_id: null,
  });
});

// Each row gives a name, the choices, the context and the expected fields. The Google Pay row
// leaves isWallet false, so it shows that the payment method alone is enough to hold back the
// source id. With a pass worth 40, a rent of 0 drops the code and a rent of 20 keeps it. With a
// pass worth 0, the code stays even at a rent of 0.
test.each<[string, Partial<CheckoutChoices>, Partial<Submission>, object]>([
  [
    'Klarna',
    { isUsingKlarna: true },
    { isWallet: true },
    { apple_google_pay: true, payment_source_id: undefined },
  ],
  [
    'Google Pay with nothing to pay',
    { paymentMethod: { id: GOOGLE_PAY_ID } },
    {},
    { payment_source_id: undefined },
  ],
  ['extras', { amenities: [amenity('5', false), amenity('6', true)] }, {}, { use_premium_amenities: ['6'] }],
  ['a promo code', { promoCode: { ...promoCode, name: 'SPLASH' } }, {}, { promo_code: 'SPLASH' }],
  ['a code without a name', { promoCode: { ...promoCode, name: '' } }, {}, { promo_code: undefined }],
  ['a pass that pays', { selectedPass, pricing: priced(40) }, {}, { guest_pass_id: 8 }],
  [
    'a code that a pass leaves nothing to reduce, beside towels that are paid for',
    { selectedPass, promoCode: { ...promoCode, name: 'SPLASH' }, pricing: priced(40, { rent: 0 }) },
    {},
    { guest_pass_id: 8, promo_code: undefined },
  ],
  [
    'a code beside a pass that pays for some of the hours',
    { selectedPass, promoCode: { ...promoCode, name: 'SPLASH' }, pricing: priced(40, { rent: 20 }) },
    {},
    { guest_pass_id: 8, promo_code: 'SPLASH' },
  ],
  [
    'a code that takes off all of the rent',
    { promoCode: { ...promoCode, name: 'SPLASH' }, pricing: priced(0, { rent: 0 }) },
    {},
    { promo_code: 'SPLASH' },
  ],
  [
    'a pass that covers nothing, beside towels that are paid for',
    { selectedPass, pricing: priced(undefined), amenities: [{ ...amenity('6', true), price_amount: 5 }] },
    {},
    { guest_pass_id: undefined },
  ],
  [
    'a pass with nothing left to pay, beside a free extra',
    { selectedPass, pricing: priced(0), amenities: [amenity('6', true)] },
    {},
    { guest_pass_id: undefined },
  ],
  ['an inquiry', {}, { bookingId: '77', upsellPassId: '9' }, { booking_id: 77, upsell_pass_id: '9' }],
])('%s', (_what, choices, context, expected) => {
  // Only the listed fields are compared. An expected undefined still counts: the row fails if a
  // value is sent there.
  expect(build(choices, context)).toMatchObject(expected);
});
