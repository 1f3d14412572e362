/*
 * Drives the deck through its buttons and through simulated pan gestures, and reads which card can
 * be reached afterwards. Time is faked, so `pass` has to move it on before an animation is over or
 * a press counts again after a swipe. One `onPress` mock serves all cards and receives the id of
 * the card that was pressed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { MaximizeYourListing } from './MaximizeYourListing';

const onPress = jest.fn();
const deck = (...ids: string[]) => (
  <MaximizeYourListing
    items={ids.map((id) => ({
      id,
      title: `Card ${id}`,
      description: '',
      visual: 'Duck',
      onPress: () => onPress(id),
    }))}
  />
);

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/** Only the front card can be reached. */
const front = () =>
  screen.getAllByRole('button', { name: /^Card/ }).map(({ props }) => props.accessibilityLabel);
const button = (name: string) => screen.getByRole('button', { name });

/**
 * 500 ms outlast both the 320 ms of the movement and the 100 ms in which presses are ignored.
 */
async function swipe(translationX: number) {
  act(() => fireGestureHandler(getByGestureTestId('deck'), [{ translationX }]));
  await pass(500);
}

beforeEach(() => {
  // `Date` is faked along with the timers, so the deck's `Date.now()` follows `pass`. Microtasks
  // stay real, or awaited promises could hang.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('arrows, dots and swipes bring one card to the front, and stop at the ends', async () => {
  render(deck('A', 'B', 'C'));
  expect(front()).toEqual(['Card A']);
  expect(button('Previous card')).toBeDisabled();

  // The rows build on one another. A drag of 39 springs back and one of 40 turns the deck; 350
  // still moves it by a single card, and at the last card by none.
  for (const [move, shown] of [
    [() => swipe(-39), 'Card A'],
    [() => swipe(-40), 'Card B'],
    [() => swipe(-350), 'Card C'],
    [() => swipe(-350), 'Card C'],
    [() => swipe(40), 'Card B'],
    [() => fireEvent.press(button('Next card')), 'Card C'],
    [() => fireEvent.press(button('Go to card 1 of 3')), 'Card A'],
  ] as const) {
    await move();
    expect(front()).toEqual([shown]);
  }
});

test('a press acts for the front card, but not as the end of a swipe', async () => {
  render(deck('A', 'B'));
  act(() => fireGestureHandler(getByGestureTestId('deck'), [{ translationX: -60 }]));
  // 20 ms after the release is within the 100 ms, so the press is taken for the end of the swipe,
  // although card B is already in front.
  await pass(20);
  fireEvent.press(button('Card B'));
  expect(onPress).not.toHaveBeenCalled();

  await pass(500);
  fireEvent.press(button('Card B'));
  expect(onPress.mock.calls).toEqual([['B']]);
});

test('a deck that shrinks shows its new last card, alone without a pager, and goes with its last', () => {
  render(deck('A', 'B', 'C'));
  fireEvent.press(button('Go to card 3 of 3'));
  // Index 2 no longer exists among two cards, so the front falls back to index 1.
  screen.rerender(deck('A', 'B'));
  expect(front()).toEqual(['Card B']);
  screen.rerender(deck('A'));
  expect(front()).toEqual(['Card A']);
  expect(screen.queryByRole('button', { name: 'Next card' })).toBeNull();
  screen.rerender(deck());
  expect(screen.queryByText('Maximize your listing')).toBeNull();
});
