/*
 * Checks choosing and shuffling, the latter both in `shuffleReasons` alone and through
 * `ReasonSelect`. `Math.random` is replaced by fixed draws, so each order can be worked out by
 * hand, and is restored at the end of each test that replaces it.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import type { Reason } from './Reason';
import { ReasonSelect } from './ReasonSelect';
import { shuffleReasons } from './shuffleReasons';

const RAIN = { label: 'Bad weather', id: 3 };
const PRICE = { label: 'Too expensive', id: 5 };
const FAR = { label: 'Too far away' };
const OTHER = { label: 'Other', mustBeLast: true };
const SAY_MORE = { label: 'Something else', mustBeLast: true };

test('one reason is chosen, and its caller hears each press', () => {
  const onSelect = jest.fn();
  render(<ReasonSelect reasons={[RAIN, PRICE]} initialReason={RAIN} onSelect={onSelect} />);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Bad weather');

  // The second press lands on the reason already chosen and must be reported too.
  fireEvent.press(screen.getByRole('radio', { name: 'Too expensive' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Too expensive' }));

  expect(onSelect.mock.calls).toEqual([[PRICE], [PRICE]]);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Too expensive');
});

test('a shuffled list begins with every reason alike and closes with those that must be last', () => {
  // Where each draw lands decides the order: three reasons have six.
  const random = jest.spyOn(Math, 'random');
  // With three reasons in the pool, 0, 0.4 and 0.7 pick index 0, 1 and 2; with two left, 0 and 0.5
  // pick 0 and 1. That makes 3 × 2 = 6 orders.
  const orders = [0, 0.4, 0.7].flatMap((first) =>
    [0, 0.5].map((second) => {
      // One draw for each movable reason, so none is left over for the next round.
      for (const draw of [first, second, 0]) random.mockReturnValueOnce(draw);
      return shuffleReasons([OTHER, RAIN, PRICE, SAY_MORE, FAR]).map(({ label }) => label);
    }),
  );
  expect(new Set(orders.map((order) => order.slice(0, 3).join()))).toHaveProperty('size', 6);
  // Those that must be last keep the order they were given in.
  for (const order of orders) expect(order.slice(3)).toEqual(['Other', 'Something else']);
  random.mockRestore();
});

test('the order holds while the reasons stay the same', () => {
  // 0.9 takes the last of the pool each time: index 2 of three, 1 of two, then 0, which reverses
  // the list.
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.9);
  const list = (reasons: Reason[]) => (
    <ReasonSelect randomizeReasons reasons={reasons} onSelect={jest.fn()} />
  );
  const labels = () => screen.getAllByRole('radio').map((row) => within(row).getByText(/./).props.children);
  render(list([RAIN, PRICE, FAR]));
  expect(labels()).toEqual(['Too far away', 'Too expensive', 'Bad weather']);

  // A new shuffle would now give the list as passed, so the old order shows that an equal array
  // causes none.
  random.mockReturnValue(0);
  screen.rerender(list([RAIN, PRICE, FAR]));
  expect(labels()).toEqual(['Too far away', 'Too expensive', 'Bad weather']);

  screen.rerender(list([OTHER, RAIN, PRICE]));
  expect(labels()).toEqual(['Bad weather', 'Too expensive', 'Other']);
  random.mockRestore();
});
