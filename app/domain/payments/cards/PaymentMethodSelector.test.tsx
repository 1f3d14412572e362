/*
 * Tests the two components that choose what pays: the selector with its row, and the sheet by
 * itself. Both tests put a Stripe key in the store before they look for Google Pay. Each press
 * waits for the sheets to settle, and onChange may hear of a method only after "Set payment
 * method".
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { userStore } from '@/core/stores/userStore';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { stripeStore } from '@/domain/payments/stripeStore';
import { pressBackButton } from '@/platform/backButton';
import { EditPaymentMethodSheet } from './EditPaymentMethodSheet';
import { getUserPaymentMethods } from './getUserPaymentMethods';
import { PaymentMethodSelector } from './PaymentMethodSelector';

const onChange = jest.fn();

async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settleSheets();
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
});
afterEach(() => jest.useRealTimers());

test('names the card that pays, and takes another way only once it is set', async () => {
  const { client } = await renderWithApp(<PaymentMethodSelector onPaymentMethodChange={onChange} />, {
    as: 'guest',
  });
  // Empties the list to see the row without a card. The call below then fills it again from the
  // simulated server.
  act(() => userStore.setState({ paymentMethods: [] }));
  expect(screen.getByText('Select a payment method')).toBeOnTheScreen();
  await act(() => getUserPaymentMethods(client));
  act(() => stripeStore.getState().setStripeKey('pk_us'));

  await press('Visa ending in 4242, change');
  await press('Google Pay', 'radio');
  expect(onChange).not.toHaveBeenCalled();
  // A visit to the card form and back must not lose the marked Google Pay, which the last step
  // then sets.
  await press('Credit/Debit Card');
  expect(screen.getByLabelText('Card number')).toBeOnTheScreen();
  await act(async () => void pressBackButton());
  await press('Set payment method');

  expect(onChange.mock.calls).toEqual([[GOOGLE_PAY_SOURCE]]);
  expect(screen.getByRole('button', { name: 'Google Pay' })).toBeOnTheScreen();
});

test('the sheet reports the method that it marks, also when nobody has tapped one', async () => {
  const sheet = createRef<SheetHandle>();
  const { marketplace } = await renderWithApp(
    <EditPaymentMethodSheet
      forwardRef={sheet}
      onChange={onChange}
      defaultPaymentMethod={GOOGLE_PAY_SOURCE}
    />,
    { as: 'guest' },
  );
  // Takes the cards from the server's list after the render. The opened sheet loads them afresh,
  // so the store is expected to end up empty.
  marketplace.world.users[0]?.cards.splice(0);
  act(() => stripeStore.getState().setStripeKey('pk_us'));
  await act(async () => sheet.current?.present());
  await settleSheets();

  expect(userStore.getState().paymentMethods).toEqual([]);
  expect(screen.getByRole('radio', { name: 'Google Pay' })).toBeChecked();
  // The sheet hides the way to a new card unless it is told otherwise.
  expect(screen.queryByRole('button', { name: 'Credit/Debit Card' })).toBeNull();
  await press('Set payment method');
  expect(onChange.mock.calls).toEqual([[GOOGLE_PAY_SOURCE]]);
});
