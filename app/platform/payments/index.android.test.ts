/*
 * Runs the Android payments against a mocked Stripe kit and checks what the kit is asked and how
 * its answers become outcomes. Whether the kit is running is remembered in the module under test
 * and outlives a single test, so each test begins with `start`. The table `waysToPay` puts Google
 * Pay, Klarna and a saved card through the same checks, each with the kit function it uses, the
 * arguments it must pass and its refusal while switched off.
 */
import {
  confirmPayment,
  confirmPlatformPayPayment,
  initStripe,
  isPlatformPaySupported,
} from '@stripe/stripe-react-native';
import { AppState } from 'react-native';
import { payments } from './index.android';
import { SANDBOX_KEY } from './sandboxKey';

// Jest lifts this above the imports, so the payments module receives these functions instead of
// native code. `PlatformPay` has to be there too, because a Google Pay request reads its address
// format.
jest.mock('@stripe/stripe-react-native', () => ({
  confirmPayment: jest.fn(),
  confirmPlatformPayPayment: jest.fn(),
  initStripe: jest.fn(),
  isPlatformPaySupported: jest.fn(),
  PlatformPay: { BillingAddressFormat: { Full: 'FULL' } },
}));

const start = (publishableKey: string) =>
  payments.initialize({ publishableKey, urlScheme: 'lagunex', merchantIdentifier: '' });
const askForGooglePay = () => payments.isGooglePaySupported({ isTest: true });
const merchant = { merchantName: 'L', merchantCountryCode: 'AU', currencyCode: 'AUD' };
const payWithGoogle = () => payments.confirmWithGooglePay({ clientSecret: 's', isTest: true, ...merchant });

const waysToPay = [
  {
    way: 'Google Pay',
    pay: payWithGoogle,
    kit: confirmPlatformPayPayment as jest.Mock,
    told: ['s', { googlePay: expect.objectContaining({ testEnv: true, ...merchant }) }],
    whenOff: /not available/,
  },
  {
    way: 'Klarna',
    pay: () =>
      payments.confirmWithKlarna({ clientSecret: 's', email: 'maya@example.com', countryCode: 'AU' }),
    kit: confirmPayment as jest.Mock,
    told: [
      's',
      {
        paymentMethodType: 'Klarna',
        paymentMethodData: { billingDetails: { email: 'maya@example.com', address: { country: 'AU' } } },
      },
    ],
    whenOff: /not available/,
  },
  {
    way: 'a saved card',
    pay: () => payments.confirmWithSavedCard('s'),
    kit: confirmPayment as jest.Mock,
    told: ['s'],
    whenOff: /use another card/,
  },
];

// Klarna and the saved card share `confirmPayment`, so the exact list of calls holds only while
// calls are cleared between the cases.
test.each(waysToPay)('$way pays through the kit', async ({ pay, kit, told }) => {
  await start('pk_live_1');
  kit.mockResolvedValue({ paymentIntent: {} });
  expect(await pay()).toEqual({});
  expect(kit.mock.calls).toEqual([told]);
});

// The kit is running before the loop, so this also shows that a start without a usable key
// switches off one that worked.
test('without a key of its own for the region the kit is never called, and a payment says so', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await start('pk_live_1');
  // The start with the live key has called `initStripe` already; without this the last check would
  // count that call.
  jest.mocked(initStripe).mockClear();
  for (const key of ['', SANDBOX_KEY]) {
    await start(key);
    expect(await askForGooglePay()).toBe(false);
    for (const { pay, whenOff } of waysToPay) expect((await pay()).error?.message).toMatch(whenOff);
  }
  for (const kit of [initStripe, isPlatformPaySupported, confirmPayment, confirmPlatformPayPayment])
    expect(kit).not.toHaveBeenCalled();
  // Two refused starts, one warning: the notice is not repeated.
  expect(warn).toHaveBeenCalledTimes(1);
});

// `initialize` drops its running flag before it calls the kit, so a rejected start leaves payments
// off instead of on the key of the start before.
test("after a failed change of region nothing is paid on the former one's account", async () => {
  await start('pk_live_1');
  jest.mocked(initStripe).mockRejectedValueOnce(new Error('No context'));
  await expect(start('pk_live_2')).rejects.toThrow('No context');
  expect((await payWithGoogle()).error?.message).toMatch(/not available/);
  expect(confirmPlatformPayPayment).not.toHaveBeenCalled();
});

test('two screens that ask at once share one question, and an error record is no yes', async () => {
  await start('pk_live_1');
  const kit = jest.mocked(isPlatformPaySupported);
  kit.mockResolvedValue(true);
  expect(await Promise.all([askForGooglePay(), askForGooglePay()])).toEqual([true, true]);
  expect(kit.mock.calls).toEqual([[{ googlePay: { testEnv: true } }]]);

  // The shared question is forgotten once it is answered, so this asks the kit afresh. The record
  // is truthy, and only a strict comparison with `true` turns it into false.
  kit.mockResolvedValue({ error: { code: 'Failed' } } as never);
  expect(await askForGooglePay()).toBe(false);
});

// The localized words win over `message`, which here is only a code. With neither, the error code
// picks the sentence, and without an error there is no message.
test.each([
  [{ code: 'Canceled' }, 'The payment was canceled.'],
  [
    { code: 'Failed', message: 'card_declined', localizedMessage: 'Your card was declined.' },
    'Your card was declined.',
  ],
  [{ code: 'Failed' }, 'The payment did not go through.'],
  [undefined, undefined],
])('the kit answers with the error %j: %s', async (error, words) => {
  await start('pk_live_1');
  jest.mocked(confirmPlatformPayPayment).mockResolvedValue({ error } as never);
  expect((await payWithGoogle()).error?.message).toBe(words);
});

test.each(waysToPay)(
  'a payment by $way whose answer is lost to a rebuilt activity ends soon after the person is back',
  async ({ pay, kit }) => {
    jest.useFakeTimers();
    const listen = jest.spyOn(AppState, 'addEventListener');
    await start('pk_live_1');
    // A promise that never settles stands for the lost answer.
    kit.mockReturnValue(new Promise(() => {}));
    const ended = jest.fn();
    pay().catch(ended);
    // `lastCall` is read when the state changes, because the payment adds its listener only once
    // it runs.
    const change = (state: 'active' | 'background') => listen.mock.lastCall?.[1](state);

    // Leaving the app again must call off the wait that this first return began, so even 600
    // seconds in the background end nothing.
    change('active');
    change('background');
    await jest.advanceTimersByTimeAsync(600_000);
    expect(ended).not.toHaveBeenCalled();

    change('active');
    // The second return starts a new wait of 30 seconds, which 31 seconds outlast. The payment
    // then rejects, as nobody can tell how it ended.
    await jest.advanceTimersByTimeAsync(31_000);
    expect(ended).toHaveBeenCalledTimes(1);
    jest.useRealTimers();
  },
);
