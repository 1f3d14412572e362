/*
 * Drives the sheet through its rendered controls and checks what reaches its two callbacks. The
 * parent is replaced by mocks, so `open` stays true throughout, and a request to close shows up as
 * a call and not as a sheet that is gone. Sheets are settled after the render and after each
 * action, so that the next query reads a finished screen.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { PaymentSource } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { pressBackButton } from '@/platform/backButton';
import { SelectPaymentMethodsSheet } from './SelectPaymentMethodsSheet';

const setPaymentMethod = jest.fn();
const closePaymentMethods = jest.fn();

/**
 * The action's own result is dropped. What it sets off is waited for by `act`, then by
 * `settleSheets`.
 */
async function after(action: () => unknown) {
  await act(async () => void action());
  await settleSheets();
}
const press = (name: string | RegExp, role = 'button') =>
  after(() => fireEvent.press(screen.getByRole(role, { name })));

async function open(paymentMethods: readonly PaymentSource[], selected?: CheckoutPaymentMethod) {
  const sheet = { open: true, setPaymentMethod, closePaymentMethods, showAppleGooglePay: false };
  await renderWithApp(
    <SelectPaymentMethodsSheet {...sheet} paymentMethods={paymentMethods} selectedPaymentMethod={selected} />,
    { as: 'guest' },
  );
  await settleSheets();
}

const visa = { id: 'card_1_visa', brand: 'Visa', last4: '4242', isDefault: true };
const mastercard = { id: 'card_1_mc', brand: 'MasterCard', last4: '4444', isDefault: false };

beforeEach(() => {
  jest.clearAllMocks();
  // `queueMicrotask` and `nextTick` stay real, so work queued on them runs without a clock being
  // advanced.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
});
afterEach(() => jest.useRealTimers());

test('hands over the card that is set, and back from the form leads to the list', async () => {
  await open([visa, mastercard], visa);
  expect(screen.getByRole('radio', { name: /Visa/ })).toBeChecked();

  await press(/MasterCard/, 'radio');
  await press('Credit/Debit Card');
  // With cards in the list, back only leaves the form. The choice of MasterCard is kept by the
  // sheet and not by the list, so it outlasts the detour.
  await after(pressBackButton);
  expect(closePaymentMethods).not.toHaveBeenCalled();

  await press('Set payment method');
  expect(setPaymentMethod.mock.calls).toEqual([[mastercard]]);
  expect(closePaymentMethods).toHaveBeenCalledTimes(1);
});

test('a wallet that is not on offer can be replaced, but not set', async () => {
  // `open` passes `showAppleGooglePay: false`, so the selection names a wallet that the list
  // doesn't offer.
  await open([visa], GOOGLE_PAY_SOURCE);
  expect(screen.getByRole('button', { name: 'Set payment method' })).toBeDisabled();
  await press(/Visa/, 'radio');
  await press('Set payment method');
  expect(setPaymentMethod.mock.calls).toEqual([[visa]]);
});

test('starts with the form where there is no card, and asks to be closed from there', async () => {
  await open([]);
  expect(screen.getByLabelText('Card number')).toBeOnTheScreen();
  // There is no list to return to, so the header offers "Close" instead.
  expect(screen.queryByRole('button', { name: 'Go back' })).toBeNull();

  await press('Close');
  expect(closePaymentMethods).toHaveBeenCalledTimes(1);
  expect(setPaymentMethod).not.toHaveBeenCalled();
});
