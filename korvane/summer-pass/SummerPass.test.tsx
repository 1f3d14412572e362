/*
 * Drives the whole offer sheet through its visible texts and roles, with a summer and a monthly
 * copy as data and mocks as handlers. The tests cover which version is selected at first, how the
 * selection reacts when versions come and go, which price reaches onCta, and that the remaining
 * buttons report their presses. Content and footer are drawn for real, so a change in either can
 * show up here.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SummerPass } from './SummerPass';
import type { SummerPassCopies, SummerPassCopy } from './SummerPassCopy';

const summer: SummerPassCopy = {
  emoji: '☀️',
  modalTitle: 'All summer long',
  benefitsText: 'Summer benefits',
  perks: ['No service fees'],
  title: 'Summer',
  price: '$99',
  discountedPrice: '$74',
  buttonCopy: 'Join',
  discountedButtonCopy: 'Join for $74',
  disclaimerCopy: 'See summer terms',
  earlyBirdSpecial: { title: 'Early bird', percentOff: 25, description: 'Until May' },
};
/**
 * Unlike summer, it has no perks, discount or early bird offer, so switching to it must make all
 * of these vanish.
 */
const monthly: SummerPassCopy = {
  emoji: '📆',
  modalTitle: 'Month by month',
  benefitsText: 'Monthly benefits',
  title: 'Monthly',
  price: '$20/mo',
  buttonCopy: 'Subscribe',
  disclaimerCopy: 'See monthly terms',
};

const handlers = {
  onCta: jest.fn(),
  onSelectVersion: jest.fn(),
  onClose: jest.fn(),
  onPayment: jest.fn(),
  onDisclaimerTerms: jest.fn(),
};
/**
 * Only the copies vary, so a test can rerender the same sheet with versions added or taken away
 * while its state lives on.
 */
const sheet = (copies: SummerPassCopies) => (
  <SummerPass {...copies} {...handlers} paymentIcon={() => null} paymentCopy="Card 4242" />
);
const press = (name: string | RegExp, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));

// The handlers are shared by all tests, and their calls would otherwise add up from one to the
// next.
beforeEach(() => jest.clearAllMocks());

test('starts on summer, and all of it follows the chosen card', () => {
  render(sheet({ passCopy: summer, monthlyCopy: monthly }));
  expect(screen.getByRole('radio', { name: /Summer/ })).toBeChecked();
  expect(screen.getByText('25% off')).toBeOnTheScreen();
  // The button's text is its label followed directly by the struck original price, hence "$74$99"
  // without a space.
  expect(screen.getByRole('button', { name: /Join/ })).toHaveTextContent('Join for $74$99');
  press(/Join/);

  press(/Monthly/, 'radio');
  press(/Monthly/, 'radio');
  // A press on the option that is already chosen is reported again.
  expect(handlers.onSelectVersion.mock.calls).toEqual([['monthly'], ['monthly']]);
  expect(screen.getByText('Month by month')).toBeOnTheScreen();
  expect(screen.queryByText(/25% off|No service fees|summer terms/)).toBeNull();
  press('Subscribe');
  expect(handlers.onCta.mock.calls).toEqual([
    ['summer', '$74'],
    ['monthly', '$20/mo'],
  ]);
});

test('shows the only version on offer, and keeps it when the other arrives', () => {
  render(sheet({}));
  expect(screen.toJSON()).toBeNull();

  screen.rerender(sheet({ monthlyCopy: monthly }));
  expect(screen.getByText('Month by month')).toBeOnTheScreen();
  expect(screen.queryByRole('radio')).toBeNull();

  screen.rerender(sheet({ passCopy: summer, monthlyCopy: monthly }));
  expect(screen.getByRole('radio', { name: /Monthly/ })).toBeChecked();

  // The chosen monthly version is withdrawn here. The sheet moves to summer by itself, and
  // onSelectVersion stays silent because it reports presses only.
  screen.rerender(sheet({ passCopy: summer }));
  expect(screen.getByText('All summer long')).toBeOnTheScreen();
  expect(handlers.onSelectVersion).not.toHaveBeenCalled();
});

test('a discounted price without its button text shows on the card, but not in the footer', () => {
  render(sheet({ passCopy: { ...summer, discountedButtonCopy: null }, monthlyCopy: monthly }));
  expect(screen.getByRole('radio', { name: /Summer/ })).toHaveTextContent(/\$74\$99/);
  expect(screen.getByRole('button', { name: 'Join' })).toHaveTextContent('Join');
  press('Join');
  // The price handed on is the one the footer stands for: without the discounted button text that
  // is the full $99, even though the card shows $74.
  expect(handlers.onCta).toHaveBeenCalledWith('summer', '$99');
});

test.each([
  ['Close', handlers.onClose],
  ['Card 4242', handlers.onPayment],
  ['See summer terms', handlers.onDisclaimerTerms],
])('reports a press on "%s"', (name, handler) => {
  render(sheet({ passCopy: summer }));
  press(name);
  expect(handler).toHaveBeenCalledTimes(1);
});
