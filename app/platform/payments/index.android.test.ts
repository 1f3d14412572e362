import {
  confirmPayment,
  confirmPlatformPayPayment,
  initStripe,
  isPlatformPaySupported,
} from '@stripe/stripe-react-native';
import { AppState } from 'react-native';
import { payments } from './index.android';
import { SANDBOX_KEY } from './sandboxKey';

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
const google = {
  clientSecret: 's',
  isTest: true,
  merchantName: 'L',
  merchantCountryCode: 'AU',
  currencyCode: 'AUD',
};

test('without a key of its own the kit is never called, and a payment says so', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await start(SANDBOX_KEY);
  expect(warn).toHaveBeenCalledTimes(1);
  expect(await askForGooglePay()).toBe(false);
  expect((await payments.confirmWithKlarna({ clientSecret: 's' })).error?.message).toMatch(/not available/);
  expect(initStripe).not.toHaveBeenCalled();
  expect(confirmPayment).not.toHaveBeenCalled();
});

test('two screens that ask at once share one question, and an error record is no yes', async () => {
  await start('pk_live_1');
  const kit = jest.mocked(isPlatformPaySupported);
  kit.mockResolvedValue(true);
  expect(await Promise.all([askForGooglePay(), askForGooglePay()])).toEqual([true, true]);
  expect(kit).toHaveBeenCalledTimes(1);

  kit.mockResolvedValue({ error: { code: 'Failed' } } as never);
  expect(await askForGooglePay()).toBe(false);
});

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
  expect((await payments.confirmWithGooglePay(google)).error?.message).toBe(words);
});

test('a payment whose answer is lost to a rebuilt activity ends soon after the person is back', async () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  await start('pk_live_1');
  jest.mocked(confirmPlatformPayPayment).mockReturnValue(new Promise(() => {}));
  const ended = jest.fn();
  payments.confirmWithGooglePay(google).catch(ended);
  const change = (state: 'active' | 'background') => listen.mock.lastCall?.[1](state);

  change('active');
  change('background');
  await jest.advanceTimersByTimeAsync(600_000);
  expect(ended).not.toHaveBeenCalled();

  change('active');
  await jest.advanceTimersByTimeAsync(31_000);
  expect(ended).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
