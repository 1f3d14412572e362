/*
 * Drives the new-card form against a simulated marketplace and processor. The tests check that a
 * card is saved once, that a refused card stays in the form, and that a lost answer leads to no
 * second copy. Each opens the form with openForm, fills it with enter and presses Save; faults are
 * set on the marketplace before the press whose requests they are to hit.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { userStore } from '@/core/stores/userStore';
import { stripeStore } from '@/domain/payments/stripeStore';
import { simulator } from '@/platform/simulator';
import { demoUser } from '../../../../sandbox/data/lookups';
import { AddPaymentMethod } from './AddPaymentMethod';

const NOW = new Date('2030-07-04T12:00:00Z');
const AMEX = '378282246310005';

const onAddedMethod = jest.fn();

async function openForm() {
  const events = watchEvents();
  const app = await renderWithApp(
    <AddPaymentMethod duringCheckout listingId="1" onAddedMethod={onAddedMethod} />,
    { as: 'guest', now: NOW },
  );
  act(() => stripeStore.getState().setStripeKey('pk_test_us'));
  // This request goes out by itself after the render. Waiting for it here keeps it out of the
  // tests' later steps.
  await waitFor(() =>
    expect(app.marketplace.requests).toContainEqual(
      expect.objectContaining({ operationName: 'getPoolTrackingDetails' }),
    ),
  );
  // A function and not a list, so that a test can poll it with waitFor and see the events recorded
  // by then.
  const outcomes = () =>
    events.mock.calls
      .filter(([name]) => name === 'userSavedAddPaymentMethodWallet')
      .map(([, payload]) => payload);
  return { ...app, outcomes };
}

async function enter(cardNumber: string, cvc = '1234') {
  const type = (label: string, text: string) => userEvent.paste(screen.getByLabelText(label), text);
  // The signs &, = and + have a meaning in a form-encoded body. The first test decodes that body
  // and expects the name back unchanged.
  await type('Card holder', 'Lee & Sons = 1+1');
  await type('Card number', cardNumber);
  // As the phone's autofill writes it.
  await type('Expiration', '08/2031');
  await type('CVC', cvc);
  await type('Postal Code', '90026');
}

const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));

beforeEach(() => {
  jest.clearAllMocks();
  // The two that stay real let work queued on them run without the fake clock being moved.
  jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] });
});
afterEach(() => jest.useRealTimers());

test('a card is saved once for two presses, and only the processor sees its number', async () => {
  const { fetch, outcomes, marketplace } = await openForm();
  await enter(AMEX);
  expect(screen.getByLabelText('Card number')).toHaveDisplayValue('3782 822463 10005');

  save();
  // Pressed again with nothing awaited in between, as an impatient finger would.
  save();
  await waitFor(() => expect(onAddedMethod).toHaveBeenCalled());

  // The form is given 08/2031, and the saved card carries the last day of that month.
  const added = {
    brand: 'American Express',
    last4: '0005',
    expirationDate: '2031-08-31',
    postalCode: '90026',
  };
  // Compares the whole list of calls, so a second call would fail here too.
  expect(onAddedMethod.mock.calls).toEqual([[expect.objectContaining(added)]]);
  expect(userStore.getState().paymentMethods.at(-1)).toMatchObject(added);
  await waitFor(() => expect(outcomes()).toHaveLength(1));
  expect(outcomes()[0]).toMatchObject({
    isSuccessful: true,
    paymentId: onAddedMethod.mock.calls[0][0].id,
    products: [{ productId: 1, quantity: 1 }],
  });

  // Picks every request whose body holds the full card number. One is expected, and its address
  // must end in the token path.
  const sent = fetch.mock.calls.filter(([, request]) => String(request?.body).includes(AMEX));
  expect(sent.map(([address]) => address)).toEqual([expect.stringMatching(/\/v1\/tokens$/)]);
  expect(new URLSearchParams(String(sent[0]?.[1].body)).get('card[name]')).toBe('Lee & Sons = 1+1');
  const told = JSON.stringify([outcomes(), marketplace.requests, simulator.calls('monitoring', 'log')]);
  expect(told).not.toContain(AMEX);
});

// The last column is what analytics should hear: nothing when the processor refuses, one
// unsuccessful report when the server does.
test.each([
  ['the processor', '4242424242424241', 'Your card number is incorrect.', []],
  [
    'the server',
    '4000000000000002',
    'Your card was declined.',
    [{ isSuccessful: false, isUnsuccessfulReason: ['Your card was declined.'] }],
  ],
])('a card that %s refuses stays in the form, with the reason', async (_who, number, reason, reports) => {
  const { outcomes } = await openForm();
  // Kept by reference, so that toBe below also notices a list that was replaced by an equal one.
  const cards = userStore.getState().paymentMethods;
  await enter(number, '123');
  save();

  expect(await screen.findByRole('alert')).toHaveTextContent(reason);
  expect(onAddedMethod).not.toHaveBeenCalled();
  expect(userStore.getState().paymentMethods).toBe(cards);
  expect(screen.getByLabelText('CVC')).toHaveDisplayValue('123');
  expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled();
  await waitFor(() => expect(outcomes()).toMatchObject(reports));

  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByRole('alert')).toBeNull();
});

test.each([
  ['at once', 0],
  ['at the next press, where the cards did not load either', 1],
  ['as soon as the cards load again', 3],
])('a card whose answer is lost is recognised %s, and never saved twice', async (_when, lostLists) => {
  const { marketplace } = await openForm();
  const { cards } = demoUser(marketplace.world, 'guest');
  // The simulated server's own list, which grows in place. Its length is compared again at the
  // end.
  const cardsBefore = cards.length;
  await enter(AMEX);
  marketplace.faults.lose({ operation: 'addPaymentSource', hangUp: true });
  // Four cut requests are reckoned for each load of the list. With lostLists at 3, twelve are cut,
  // and the loop sees the message three times and presses after each, which makes four presses in
  // all.
  if (lostLists) marketplace.faults.cut({ operation: 'getPaymentMethods', times: 4 * lostLists });
  save();
  for (let press = 0; press < lostLists; press++) {
    await screen.findByText(/cannot tell yet whether your card is saved/);
    expect(screen.getAllByRole('alert')).toHaveLength(1);
    save();
  }

  await waitFor(() => expect(onAddedMethod).toHaveBeenCalledWith(expect.objectContaining({ last4: '0005' })));
  expect(cards).toHaveLength(cardsBefore + 1);
});

test('nor is it saved again when another card was tried, and lost, in between', async () => {
  const { marketplace, sent } = await openForm();
  const { faults, world } = marketplace;
  const { cards } = demoUser(world, 'guest');
  const cardsBefore = cards.length;
  const isUnknown = () => screen.findByText(/cannot tell yet whether your card is saved/);

  faults.lose({ operation: 'addPaymentSource', times: 2, hangUp: true });
  faults.cut({ operation: 'getPaymentMethods', times: 4 });
  await enter(AMEX);
  save();
  await isUnknown();

  faults.delay({ operation: 'addPaymentSource' });
  await enter('4242424242424242', '123');
  save();
  // The faults are changed only once the second card's request has gone out. The list's four
  // failures are then set anew for the check that follows it.
  await waitFor(() => expect(sent('addPaymentSource')).toHaveLength(2));
  faults.clear();
  faults.cut({ operation: 'getPaymentMethods', times: 4 });
  await isUnknown();

  await enter(AMEX);
  save();
  await waitFor(() => expect(onAddedMethod).toHaveBeenCalledWith(expect.objectContaining({ last4: '0005' })));
  // Three presses leave two more cards: the Amex once, although it was entered twice, and the
  // other card once.
  expect(cards).toHaveLength(cardsBefore + 2);
});
