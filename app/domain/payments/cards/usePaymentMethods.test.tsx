/*
 * Opens a checkout in which two components use `usePaymentMethods` side by side, one with the
 * wallet fallback and one without, and follows their choice while the cards arrive late. `open`
 * slows the query down once the app is up and only then opens the checkout, so the hooks start
 * with an empty list. What the wallet payer gets is recorded at each render, which also catches a
 * value that is gone again one render later.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { delay } from '@/core/delay';
import { userStore } from '@/core/stores/userStore';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { stripeStore } from '@/domain/payments/stripeStore';
import { usePaymentMethods } from './usePaymentMethods';

const drawn: (string | undefined)[] = [];

function Payer({ takesWallet = false }) {
  const { defaultPaymentMethod: method } = usePaymentMethods(takesWallet);
  // Pushed during render on purpose: the screen alone would show only the last state. A card is
  // noted by its last digits, a wallet by its id, and no method as undefined.
  if (takesWallet) drawn.push(method?.last4 ?? method?.id);
  return <Text>{method?.last4 ?? 'No card'}</Text>;
}

function Checkout() {
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen) return <Text onPress={() => setIsOpen(true)}>Open</Text>;
  return (
    <>
      <Payer />
      <Payer takesWallet />
      <Text onPress={() => setIsOpen(false)}>Close</Text>
    </>
  );
}

/** The cards have not loaded at the sign-in, and take a moment now. */
async function open(answers?: Record<string, unknown>, ms = 100) {
  const app = await renderWithApp(<Checkout />, { as: 'guest', answers });
  app.marketplace.faults.delay({ operation: 'getPaymentMethods', ms });
  await act(async () => fireEvent.press(screen.getByText('Open')));
  return app;
}

beforeEach(() => {
  drawn.length = 0;
  stripeStore.getState().setStripeKey('pk_us');
});

test('a checkout that knows of no card asks once, and no wallet takes their place meanwhile', async () => {
  const { sent } = await open();
  expect(await screen.findAllByText('4242')).toHaveLength(2);
  expect(sent('getPaymentMethods')).toHaveLength(1);
  // A set keeps the order of first appearance, so this proves the sequence as well: nothing, then
  // the card. A wallet in between would add a third entry.
  expect([...new Set(drawn)]).toEqual([undefined, '4242']);
});

test('a card that is saved meanwhile stays', async () => {
  // The long delay keeps the answer away while another card is put into the store.
  const { marketplace, sent } = await open({}, 60_000);
  await waitFor(() => expect(sent('getPaymentMethods')).toHaveLength(1));
  expect(userStore.getState().paymentMethods).toEqual([]);
  const saved = { id: 'card_9', brand: 'Visa', last4: '1881', isDefault: true };
  act(() => userStore.getState().setPaymentMethods([saved]));
  marketplace.faults.clear();
  // Leaves time for a late answer, since the test is that nothing changes.
  await act(() => delay(300));
  expect(userStore.getState().paymentMethods).toEqual([saved]);
});

test('without any card the wallet pays, the next time at once', async () => {
  const { sent } = await open({ paymentSources: { paymentSources: [] } });
  await waitFor(() => expect(drawn.at(-1)).toBe(GOOGLE_PAY_ID));

  // Closing unmounts both payers and their state. That the server has answered is noted outside
  // them, so the second opening shows the wallet without another request.
  await act(async () => fireEvent.press(screen.getByText('Close')));
  await act(async () => fireEvent.press(screen.getByText('Open')));
  expect(drawn.at(-1)).toBe(GOOGLE_PAY_ID);
  expect(sent('getPaymentMethods')).toHaveLength(1);
});
