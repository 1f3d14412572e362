/*
 * Presses the rendered Google Pay and Klarna buttons and checks what reaches the payment kit, the
 * callbacks and the screen. The two confirm calls of the kit are spied on and the three callbacks
 * are mocks, so each case can choose how the server and the kit answer. The app's own lock, hook
 * and messages run for real in between.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { isPaying } from '@/domain/payments/paymentLock';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { stripeStore } from '@/domain/payments/stripeStore';
import { payments } from '@/platform/payments';
import type { PaymentOutcome } from '@/platform/payments/types';
import { simulator } from '@/platform/simulator';
import type { PaymentOptions } from './PaymentOptions';
import { usePayments } from './usePayments';

const record = { clientSecret: 'pi_7_secret_abc', booking_id: 31 };
type Options = PaymentOptions<typeof record>;

const google = jest.spyOn(payments, 'confirmWithGooglePay');
const klarna = jest.spyOn(payments, 'confirmWithKlarna');
const callbacks = {
  fetchPaymentIntentClientSecret: jest.fn(),
  onSuccess: jest.fn(),
  onGooglePayCancelled: jest.fn(),
};

/**
 * Draws both buttons from one hook, so that options can come from the hook, the button or both.
 */
function Buttons({ hook, button }: { hook?: Options; button?: Options }) {
  const { renderPaymentButtons, renderPayWithKlarna } = usePayments(hook);
  return (
    <>
      {renderPaymentButtons(GOOGLE_PAY_SOURCE, button)}
      {renderPayWithKlarna(button)}
    </>
  );
}

/**
 * The key is set before rendering because the question about Google Pay support waits for it. A
 * case's own button options replace the default callbacks.
 */
async function draw(button: Options = {}, hook?: Options) {
  stripeStore.getState().setStripeKey('pk_us');
  await renderWithApp(<Buttons hook={hook} button={{ ...callbacks, ...button }} />, { as: 'guest' });
  // A fresh button takes no touch at first.
  await act(() => jest.advanceTimersByTimeAsync(800));
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const settle = () => act(() => jest.advanceTimersByTimeAsync(50));

// Timers are faked but microtasks, nextTick and setImmediate stay real, so promises can still
// settle. clearAllMocks forgets calls, not implementations; the good answers are therefore set
// anew, or one case's rejection would leak into the next.
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  jest.clearAllMocks();
  for (const confirm of [google, klarna]) confirm.mockResolvedValue({});
  callbacks.fetchPaymentIntentClientSecret.mockResolvedValue(record);
});
afterEach(() => jest.useRealTimers());

// The hook's item wins over the button's: AU on the button with CA on the hook is taken in CA and
// CAD. With neither, the payment falls back to US and USD.
test.each([
  [{ country_code: 'AU' }, undefined, 'AU', 'AUD'],
  [{ country_code: 'AU' }, { country_code: 'CA' }, 'CA', 'CAD'],
  [undefined, undefined, 'US', 'USD'],
])(
  'Google Pay for %j of the button and %j of the hook is taken in %s',
  async (own, hooks, country, currency) => {
    await draw({ itemDetails: own }, { itemDetails: hooks });
    press('Pay with Google Pay');
    await settle();
    expect(google).toHaveBeenCalledWith({
      clientSecret: record.clientSecret,
      isTest: true,
      merchantName: 'Lagunex Inc.',
      merchantCountryCode: country,
      currencyCode: currency,
    });
    expect(callbacks.onSuccess.mock.calls).toEqual([[record]]);
  },
);

// Klarna's confirmation is held open by a promise that the test resolves itself, so the lock stays
// taken while more presses come.
test('one payment runs at a time, whatever is pressed meanwhile', async () => {
  let end = (_outcome: PaymentOutcome) => {};
  klarna.mockReturnValue(new Promise((resolve) => (end = resolve)));
  await draw();
  const buttons = screen.getAllByRole('button', { name: /Pay$|Klarna$/ });
  // Reversed, the list begins with Klarna, which takes the lock. The other presses fall in the
  // same act, before the buttons can be redrawn as disabled, so the lock itself has to stop them.
  act(() => {
    for (const button of [...buttons, ...buttons].reverse()) fireEvent.press(button);
  });
  await settle();
  press('Pay with Google Pay');
  await settle();
  expect(callbacks.fetchPaymentIntentClientSecret).toHaveBeenCalledTimes(1);
  expect(google).not.toHaveBeenCalled();

  // An outcome without an error is a success. It frees the lock, and the next press on Google Pay
  // goes through.
  await act(async () => end({}));
  expect(screen.getByText('Payment successful!')).toBeOnTheScreen();
  press('Pay with Google Pay');
  await settle();
  expect(google).toHaveBeenCalledTimes(1);
});

const GOOGLE_FAILED = 'Please retry or use another payment method.';
const UNSURE = /check whether it went through/;

// The last column tells whether the payment had got as far as the kit. Only then is
// onGooglePayCancelled called, with the record; a refused booking or a lost server ends before
// there is a secret to confirm.
test.each<[string, string, () => void, string | RegExp, boolean]>([
  [
    'a closed sheet',
    'Pay with Google Pay',
    () => google.mockResolvedValue({ error: { message: 'canceled' } }),
    GOOGLE_FAILED,
    true,
  ],
  [
    'a refusal',
    'Confirm and pay with Klarna',
    () => klarna.mockResolvedValue({ error: { message: 'Klarna said no.' } }),
    'Klarna said no.',
    true,
  ],
  [
    'a broken kit',
    'Confirm and pay with Klarna',
    () => klarna.mockRejectedValue(new Error('gone')),
    UNSURE,
    true,
  ],
  [
    'a booking that the server refuses',
    'Pay with Google Pay',
    () =>
      callbacks.fetchPaymentIntentClientSecret.mockResolvedValue({
        status: 'BOOKING_FAILED',
        message: 'These hours are taken.',
      }),
    'These hours are taken.',
    false,
  ],
  [
    'a lost server',
    'Pay with Google Pay',
    () => callbacks.fetchPaymentIntentClientSecret.mockRejectedValue(new Error('offline')),
    UNSURE,
    false,
  ],
])('%s ends with a word, and the next press may pay', async (_case, button, arrange, word, isGivenUp) => {
  // Runs after beforeEach and so replaces its good answers for this case.
  arrange();
  await draw();
  press(button);
  await settle();
  expect(screen.getByText(word)).toBeOnTheScreen();
  expect(callbacks.onGooglePayCancelled.mock.calls).toEqual(isGivenUp ? [[record]] : []);
  expect(callbacks.onSuccess).not.toHaveBeenCalled();
  // The lock has to be free after each kind of failure, or no button could pay again.
  expect(isPaying()).toBe(false);
});

// A failed check stays silent even with a reason at hand, because it ends the press before the
// reason is shown. With the check passed, a disabled payment shows its reason once and still asks
// the server for nothing.
test.each<[string, Options, boolean, RegExp | undefined]>([
  ['a failed check', { onSubmitValidation: () => false, disabledReason: 'Pick a time' }, true, undefined],
  ['a reason', { disabled: true, disabledReason: 'Pick a time' }, true, /Pick a time/],
  ['a phone without Google Pay', {}, false, undefined],
])('%s keeps Google Pay from starting', async (_case, hook, googlePaySupported, word) => {
  simulator.set({ googlePaySupported });
  await draw({}, hook);
  press('Pay with Google Pay');
  await settle();
  expect(callbacks.fetchPaymentIntentClientSecret).not.toHaveBeenCalled();
  expect(screen.queryAllByText(/Pick/)).toHaveLength(word ? 1 : 0);
});
