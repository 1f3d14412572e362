/*
 * Checks how the payment section of the checkout settles what a booking is paid with: cards,
 * Google Pay, Klarna, credits, promo codes and a pass the guest already has. show renders it
 * inside a listing against the sandbox, and the tests then press its controls or change its props,
 * the stores or the sandbox's answers. What the guest sees is compared with what checkoutStore
 * holds, because a choice that can no longer pay has to leave the store and not just the screen.
 */
import { renderInListing } from '@testing/renderInListing';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { userStore } from '@/core/stores/userStore';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { stripeStore } from '@/domain/payments/stripeStore';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { payments } from '@/platform/payments';
import { listingById } from '../../../../../sandbox/data/lookups';
import { CheckoutPaymentInfo, type CheckoutPaymentInfoProps } from './CheckoutPaymentInfo';

const NOW = new Date('2027-06-21T19:00:00Z');
const EITHER_OR = 'You cannot apply both credits and promo codes';

type Props = Partial<CheckoutPaymentInfoProps>;
/**
 * Set by each render of Info and replaces all the props, so a call has to repeat those that should
 * stay.
 */
let change: (props: Props) => void;

function Info(first: Props) {
  const [props, setProps] = useState(first);
  change = setProps;
  const { listing } = ListingDetailContext.useListingDetailContext();
  // The listing is loaded by a query, and the section needs it from its first render on.
  if (!listing?.id) return null;
  const given = { isPaidPartnership: false, availablePass: null, retryPass: async () => {}, ...props };
  return <CheckoutPaymentInfo listing={listing} {...given} />;
}

async function show(props: Props = {}, answers?: Record<string, unknown>) {
  const app = await renderInListing(<Info {...props} />, { as: 'guest', now: () => NOW, answers });
  // Fills the cards in userStore, which the tests read to know what the row should show.
  await act(() => getUserPaymentMethods(app.client));
  const promo = {
    id: 9000,
    code: 'Splash30',
    percentOff: 30,
    text: 'For summer',
    redeemBy: new Date('2027-07-01T00:00:00Z'),
    maxRedemptions: 2,
    timesRedeemed: 1,
  };
  // The sandbox keeps this very object and show returns it, so a test can change redeemBy later
  // and the next check of the code will see it.
  listingById(app.marketplace.world, 1).featuredPromo = promo;
  await settleSheets();
  // What was sent to check a code, in order; an empty list means that no request went out.
  const asked = () =>
    app.marketplace.requests.flatMap(({ operationName, variables }) =>
      operationName === 'canRedeemPromoCode' ? [variables.input] : [],
    );
  return { ...app, asked, promo };
}

async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settleSheets();
}
const field = () => screen.getByLabelText('Promo Code');
/**
 * Leaving the field hands the code in as well, without a press on "Apply".
 */
const leaveField = () => fireEvent(field(), 'blur', { nativeEvent: { target: 1 } });
/**
 * Reads the store anew at each call, as a state kept from before would not show later changes.
 */
const stored = () => checkoutStore.getState();

// The promo can be redeemed until July 1, ten days after this moment.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('a refused code stays in its field, and only a press asks about it again', async () => {
  const { asked, marketplace, promo } = await show();
  const track = watchEvents();
  await press('Add Promo Code?');
  fireEvent.changeText(field(), 'abc');
  // Three letters are turned down without asking the server.
  await press('Apply');
  expect(asked()).toEqual([]);

  fireEvent.changeText(field(), 'Nope ');
  // Leaving, pressing and leaving again make one request and one event between them. The code goes
  // out as it was typed, with its space at the end, and stays so in the field.
  leaveField();
  await press('Apply');
  leaveField();
  await settleSheets();
  expect(asked()).toEqual([{ promocodeName: 'Nope ', listingId: '1', platform: 'APP' }]);
  expect(screen.getByText("We don't know this promo code.")).toBeOnTheScreen();
  expect(field()).toHaveDisplayValue('Nope ');
  const told = track.mock.calls.filter(([name]) => name === 'userEnteredPromoCode');
  expect(told).toMatchObject([
    [expect.anything(), { isValid: false, inValidReasons: ["We don't know this promo code."] }],
  ]);

  // The same code is pressed three times, with a failed check, an expired promo and a valid one.
  // Each press has to ask again, as an earlier answer may no longer hold.
  marketplace.faults.fail({ operation: 'canRedeemPromoCode', times: 1 });
  fireEvent.changeText(field(), 'splash30');
  // Typing takes the old refusal away, which was about another code.
  expect(screen.queryByText(/don't know/)).toBeNull();
  await press('Apply');
  expect(screen.getByText(/couldn't check your code/)).toBeOnTheScreen();
  const { redeemBy } = promo;
  // A promo that ends at this exact moment already counts as expired.
  promo.redeemBy = NOW;
  await press('Apply');
  expect(screen.getByText(/expired/)).toBeOnTheScreen();
  promo.redeemBy = redeemBy;
  await press('Apply');
  // Neither "splash30" as typed nor "Splash30" as stored: case plays no part in the match, and the
  // code is shown in capitals.
  expect(screen.getByText('SPLASH30 applied!')).toBeOnTheScreen();
});

test('a code that the guest gives up by closing the sheet is neither sent nor applied', async () => {
  const { asked, marketplace } = await show();
  await press('Add Promo Code?');
  fireEvent.changeText(field(), 'splash30');
  // A tap on "Close" takes the focus from the field first. Leaving must therefore not send the
  // code at once, or giving up would apply it.
  leaveField();
  await press('Close');
  expect(asked()).toEqual([]);

  await press('Add Promo Code?');
  expect(field()).toHaveDisplayValue('');
  // Holds the answer back until the sheet is closed. It then arrives for a code the guest has
  // given up, and must not reach the store.
  marketplace.faults.stall({ operation: 'canRedeemPromoCode' });
  fireEvent.changeText(field(), 'splash30');
  await press('Apply');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await act(async () => marketplace.faults.clear());
  await settleSheets();
  expect(asked()).toHaveLength(1);
  expect(stored().promoCode).toBeUndefined();
});

test('credits and codes exclude each other', async () => {
  await show();
  await press(/credits/, 'checkbox');
  await press('Add Promo Code?');
  // The reason stands where the field would be, so no code can be entered while credits are used.
  expect(screen.getByText(EITHER_OR)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Promo Code')).toBeNull();

  await press(/credits/, 'checkbox');
  expect(screen.queryByText(EITHER_OR)).toBeNull();
  await press('Add Promo Code?');
  fireEvent.changeText(field(), 'splash30');
  leaveField();
  await settleSheets();
  // The store keeps the id as a string, though the promo has the number 9000.
  expect(stored().promoCode).toMatchObject({ id: '9000', discountType: 'percent', discountPercent: 30 });

  await press(/credits/, 'checkbox');
  expect(screen.getByText(EITHER_OR)).toBeOnTheScreen();
  // The press is refused and not queued: removing the code below clears the reason, but does not
  // switch the credits on.
  expect(stored().applyCredits).toBe(false);
  await press('Remove promo code');
  expect(screen.queryByText(EITHER_OR)).toBeNull();
  expect(stored().promoCode).toBeUndefined();

  // Another booking has spent them, and with them their switch is gone.
  await press(/credits/, 'checkbox');
  await press('Add Promo Code?');
  expect(screen.getByText(EITHER_OR)).toBeOnTheScreen();
  // With a balance of zero, applyCredits has to be cleared by the section itself, since the guest
  // has no switch left to do it and would stay locked out of promo codes.
  act(() => userStore.getState().updateUser({ credit_balance: 0 }));
  await press('Add Promo Code?');
  expect(field()).toBeOnTheScreen();
  expect(screen.queryByText(EITHER_OR)).toBeNull();
  expect(stored().applyCredits).toBe(false);
});

test('the row shows what will be charged, also after a card has gone', async () => {
  await show();
  const [first, second] = userStore.getState().paymentMethods;
  expect(screen.getByText(`**** **** **** ${first?.last4}`)).toBeOnTheScreen();
  // The first card is shown without being chosen; from here on the second is an explicit choice.
  act(() => stored().setPaymentMethod(second));
  expect(screen.getByText(`**** **** **** ${second?.last4}`)).toBeOnTheScreen();

  // The chosen card is no longer among the guest's, so the store has to fall back to the first
  // one, or the booking would be charged to a card that is gone.
  act(() => userStore.getState().setPaymentMethods(first ? [first] : []));
  expect(stored().paymentMethod).toEqual(first);
  act(() => userStore.getState().setPaymentMethods([]));
  expect(screen.getByText('Add a payment method')).toBeOnTheScreen();
});

const eligible = { isPriced: true, klarnaEligible: true, guestTotal: 600 } as PricingSummaryResult;

test('Klarna and wallets pay for no pass', async () => {
  await show({ pricingSummary: eligible });
  await press('Pay over time with Klarna', 'checkbox');
  expect(stored().isUsingKlarna).toBe(true);

  await act(async () => stripeStore.getState().setStripeKey('pk_test'));
  act(() => stored().setPaymentMethod(GOOGLE_PAY_SOURCE));
  expect(screen.getByText('Google Pay')).toBeOnTheScreen();

  const upsellPassInfo = { passPricing: { hoursPerMonth: 8 } } as UpsellPassInfo;
  // A trial joins a booking for which Google Pay and Klarna were already chosen. Both have to be
  // cleared, as hiding them would leave the store paying with them.
  act(() => change({ pricingSummary: eligible, upsellPassInfo }));
  expect(screen.queryByText(/Klarna/)).toBeNull();
  expect(screen.getByText('Add a payment method')).toBeOnTheScreen();
  expect(stored()).toMatchObject({ isUsingKlarna: false, paymentMethod: undefined });
});

test('Google Pay and Klarna stay chosen a step back and on again, as long as they can pay', async () => {
  let answer: ((isSupported: boolean) => void) | undefined;
  // Keeps the question of whether Google Pay is supported open until answer is called, so the test
  // can look at the time before that is known.
  jest.spyOn(payments, 'isGooglePaySupported').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  // The choices are made before the section is rendered, as they are when the guest comes back to
  // it.
  stripeStore.getState().setStripeKey('pk_test');
  stored().setPaymentMethod(GOOGLE_PAY_SOURCE);
  stored().setIsUsingKlarna(true);
  // Klarna is not eligible here, but there is no price yet either, so that says nothing so far and
  // the choice must stay.
  const unpriced = { ...eligible, isPriced: false, klarnaEligible: false };
  await show({ pricingSummary: unpriced });
  expect(stored()).toMatchObject({ isUsingKlarna: true, paymentMethod: GOOGLE_PAY_SOURCE });
  expect(screen.getByRole('checkbox', { name: /Klarna/ })).toBeChecked();

  act(() => change({ pricingSummary: eligible }));
  expect(screen.getByRole('checkbox', { name: /Klarna/ })).toBeChecked();
  // Now the booking is priced and still not eligible, which is an answer, so Klarna is dropped.
  act(() => change({ pricingSummary: { ...eligible, klarnaEligible: false } }));
  expect(stored().isUsingKlarna).toBe(false);

  // Once the device says no, the first card takes the place of Google Pay.
  await act(async () => answer?.(false));
  expect(stored().paymentMethod).toEqual(userStore.getState().paymentMethods[0]);
});

const guestPass = (type: string, hoursLeft: number) =>
  ({ id: '31', end: '2027-07-04T12:00:00Z', hoursLeft, pass: { type, name: 'Weekday Pass' } }) as GuestPass;
/**
 * A fixed answer for what the pass pays for. The day is named as the reason when nothing is
 * covered; the other limits are kept out of it.
 */
const coverage = (pricingStatus: string) => ({
  guestPassPricing: {
    __typename: 'GetGuestPassPricingResponse',
    pricingStatus,
    isOverMaxGuest: false,
    isIneligibleDay: pricingStatus === 'NotCovered',
    isOverMaxDurationMinutes: false,
  },
});

// The visit lasts two hours, from 10 to 12. Four hours left are enough for it, while half an hour
// pays for a quarter and still counts as applied.
test.each([
  ['hours that cover the booking', guestPass('FIXED_HOURS', 4), 'FullyCovered', 'Pass applied!'],
  ['hours that do not cover it', guestPass('FIXED_HOURS', 4), 'NotCovered', "You can't use your Pass"],
  ['the last half hour', guestPass('FIXED_HOURS', 0.5), 'PartiallyCovered', 'Pass applied!'],
  ['a pass that does not cover it', guestPass('WEEKDAY', 4), 'NotCovered', 'Not used for this booking'],
])('an applied pass stays, and says what it does: %s', async (_what, availablePass, status, words) => {
  checkoutStore.getState().setSelectedPass(availablePass);
  checkoutStore
    .getState()
    .updateBookingConfig({ selectedDate: '2027-06-30', startTime: 10, endTime: 12, adults: 2 });
  await show({ availablePass }, coverage(status));
  expect(screen.getByText(words)).toBeOnTheScreen();
  expect(stored().selectedPass).toBe(availablePass);
  // A pass that covers nothing stays selected with its switch disabled; one that pays for at least
  // a part can be taken off.
  const canTakeOff = !!screen.queryByRole('checkbox', { name: /Pass/, disabled: false });
  expect(canTakeOff).toBe(status !== 'NotCovered');
});

test.each(['FIXED_HOURS', 'WEEKDAY'])(
  'an applied pass of the kind %s stays so, without a promise, while nobody can say what it pays for',
  async (type) => {
    const availablePass = guestPass(type, 4);
    const { setSelectedPass, updateBookingConfig } = stored();
    setSelectedPass(availablePass);
    const visit = { selectedDate: '2027-06-30', startTime: 10, endTime: 12, adults: 2 };
    updateBookingConfig(visit);
    const { marketplace } = await show({ availablePass }, coverage('FullyCovered'));
    // The two kinds word an applied pass differently, and either wording would be a promise.
    const applied = /^(Pass applied!|Use Weekday Pass)$/;
    expect(screen.getByText(applied)).toBeOnTheScreen();

    marketplace.faults.fail({ operation: 'guestPassPricing' });
    // Two more hours need a new answer, and that one fails. What was said for 10 to 12 must not
    // stand for 10 to 14.
    act(() => updateBookingConfig({ ...visit, endTime: 14 }));
    await settleSheets();
    expect(screen.getByText("We couldn't check what your pass pays for.")).toBeOnTheScreen();
    expect(screen.queryByText(applied)).toBeNull();

    marketplace.faults.clear();
    // The pass was not dropped in the meantime, so the retry alone brings its words back.
    await press('Try again');
    expect(screen.getByText(applied)).toBeOnTheScreen();
    expect(stored().selectedPass).toBe(availablePass);
  },
);
