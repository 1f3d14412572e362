/*
 * Checks the price ladder, its colours and the disc scale as plain functions, then drives the
 * rendered carousel. Those later tests change the price through arrows, discs and accessibility
 * actions, and compare what is shown with what `onChange` receives. They share one base set of
 * props, and a case overrides only what it is about.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getFit } from './carouselSizes';
import { PriceCarousel } from './PriceCarousel';
import { getColorScheme, getPrices } from './priceLadder';

const BASE = { recommendedMin: 40, recommendedMax: 60, increment: 5, minValue: 0, initialValue: 45 };

// With a minimum of 18, steps of 5 run 18, 23 and on to 198, which is 37 prices; the initial 45
// falls between 43 and 48 and is added, making 38. With a minimum of 50, the initial 45 goes in
// front.
test.each([
  { given: {}, first: 0, last: 180, count: 37 },
  { given: { minValue: 20 }, first: 20, last: 200, count: 37 },
  { given: { minValue: 18 }, first: 18, last: 198, count: 38 },
  { given: { minValue: 50 }, first: 45, last: 230, count: 38 },
  { given: { acceptableMax: 90 }, first: 0, last: 270, count: 55 },
  { given: { initialValue: 47.5 }, first: 2.5, last: 177.5, count: 36 },
  { given: { initialValue: 45.3, increment: 0.1 }, first: 0, last: 180, count: 1801 },
  { given: { increment: 0 }, first: 45, last: 45, count: 1 },
])('with $given, the prices run from $first to $last', ({ given, first, last, count }) => {
  const ladder = { ...BASE, ...given };
  const prices = getPrices(ladder);
  expect([prices[0], prices.at(-1), prices.length]).toEqual([first, last, count]);
  // This compares by strict equality, so 45.3 on a ladder with steps of 0.1 must come out without
  // floating-point drift.
  expect(prices).toContain(ladder.initialValue);
});

// The upper limits belong to their bands: 60 is still recommended and 90 still acceptable. With no
// `acceptableMax`, even 500 is only a warning.
test.each([
  [60, {}, 'background-success'],
  [61, {}, 'border-warning'],
  [500, { acceptableMin: 30 }, 'border-warning'],
  [90, { acceptableMin: 30, acceptableMax: 90 }, 'border-warning'],
  [95, { acceptableMin: 30, acceptableMax: 90 }, 'border-error'],
])('$%d with %j is ringed in %s', (price, acceptable, border) => {
  expect(getColorScheme(price, { ...BASE, ...acceptable }).border).toBe(border);
});

// The compact form needs 300 points for the scale that the other has at 268.
test.each([
  [268, false, 0.5],
  [700, false, 1],
  [300, true, 0.5],
  [150, true, 0],
])('a carousel of %d points (compact: %s) draws its discs at %d', (width, compact, fit) => {
  expect(getFit(width, compact)).toBe(fit);
});

test('arrows, neighbours and a screen reader choose a price, up to the end of the list', () => {
  const onChange = jest.fn();
  render(<PriceCarousel {...BASE} recommendedMax={20} initialValue={47.5} onChange={onChange} />);
  const chosen = () => screen.getByLabelText('Price').props.accessibilityValue.text;
  expect(chosen()).toBe('$47.50 per hour');

  fireEvent.press(screen.getByRole('button', { name: 'Lower price' }));
  // From 42.5, this disc is two places up. The discs are hidden from screen readers, so the query
  // has to include hidden elements.
  fireEvent.press(screen.getByText('$52.50', { includeHiddenElements: true }));
  fireEvent(screen.getByLabelText('Price'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  expect(onChange.mock.calls).toEqual([[42.5], [52.5], [57.5]]);

  const higher = screen.getByRole('button', { name: 'Higher price' });
  // Seven presses go from 57.5 to 92.5; the other five must leave the price there.
  for (let press = 0; press < 12; press++) fireEvent.press(higher);
  expect(chosen()).toBe('$92.50 per hour');
  expect(higher).toBeDisabled();
  expect(onChange).toHaveBeenLastCalledWith(92.5);
});

test('a price between two steps is shown, and its neighbours are the next ones', () => {
  const onChange = jest.fn();
  render(<PriceCarousel {...BASE} minValue={18} onChange={onChange} />);
  const input = screen.getByLabelText('Price');
  expect(input.props.accessibilityValue.text).toBe('$45 per hour');

  fireEvent.press(screen.getByRole('button', { name: 'Higher price' }));
  fireEvent.press(screen.getByRole('button', { name: 'Lower price' }));
  for (const actionName of ['decrement', 'increment', 'increment'])
    fireEvent(input, 'accessibilityAction', { nativeEvent: { actionName } });
  // The added 45 stays on the ladder after it is left: 48 and 43 both lead back to it.
  expect(onChange.mock.calls.flat()).toEqual([48, 45, 43, 45, 48]);
});

test('the first price may come late, and there may be no room yet', () => {
  const { initialValue, ...bands } = BASE;
  const onChange = jest.fn();
  render(<PriceCarousel {...bands} onChange={onChange} testID="carousel" />);
  expect(screen.getByRole('button', { name: 'Higher price' })).toBeDisabled();

  screen.rerender(<PriceCarousel {...BASE} onChange={onChange} testID="carousel" />);
  const price = () => screen.queryByText('$45', { includeHiddenElements: true });
  expect(price()).not.toBeNull();
  // A measured width of 0 takes the discs away, but the arrows must still work.
  fireEvent(screen.getByTestId('carousel'), 'layout', { nativeEvent: { layout: { width: 0 } } });
  expect(price()).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Higher price' }));
  // The press is the only change reported; the late arrival of the first price must not count as
  // one.
  expect(onChange.mock.calls).toEqual([[50]]);
});
