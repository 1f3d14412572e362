/*
 * Checks which bars light up for a value, how tall they stand, when the tick is sent and which
 * bars draw again. The bars are found by test IDs that carry their state, so a row of them can be
 * read as a string such as ".##.".
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { HistogramSlider, type HistogramSliderProps } from './HistogramSlider';
import { layOutBars } from './histogramBars';

const toItems = (counts: number[]) => counts.map((yValue) => ({ xMin: 0, xMax: 0, yValue }));

/** Four bars, at 12.5, 37.5, 62.5 and 87.5. */
const Prices = (props: Partial<HistogramSliderProps>) => (
  <HistogramSlider items={toItems([1, 4, 2, 1])} testID="price" {...props} />
);
const getBars = () => screen.queryAllByTestId(/^price-bar-/);

// With four bars on 0 to 100, [30, 70] takes in 37.5 and 62.5 and leaves out 12.5 and 87.5. Bars
// that lie exactly on a bound count as lit.
test.each<[string, Partial<HistogramSliderProps>, string]>([
  ['a range', { value: [30, 70] }, '.##.'],
  ['both ends', { value: [12.5, 62.5] }, '###.'],
  ['all up to a single value', { value: 50 }, '##..'],
  ['bounds that start above zero', { value: [130, 170], minimumValue: 100, maximumValue: 200 }, '.##.'],
  ['nothing without a value', {}, '....'],
  ['a lone bar by the middle', { value: [50, 50], items: toItems([3]) }, '#'],
  ['no bars', { value: 50, items: [] }, ''],
])('lights %s', (_, props, expected) => {
  render(<Prices {...props} />);
  const lit = getBars().map((bar) => (bar.props.testID === 'price-bar-active' ? '#' : '.'));
  expect(lit.join('')).toBe(expected);
});

// Heights are shares of 62 points: 1 of 2 gives 31. Negative counts are held at 0, and so is
// everything when no count is above zero.
test.each([
  { counts: [1, 2, -1], heights: [31, 62, 0] },
  { counts: [0, -3], heights: [0, 0] },
])('counts of $counts stand $heights high', ({ counts, heights }) => {
  expect(layOutBars(toItems(counts)).map(({ height }) => height)).toEqual(heights);
});

test('ticks once for each drawing in which bars flip, and never for the first', () => {
  const tick = jest.fn();
  render(<Prices value={[0, 100]} onBarActiveChange={() => tick()} />);

  // At 10 the bar at 12.5 is still lit; at 20 it goes out. Drawing 20 again flips nothing, and 90
  // puts out the other three bars for a single tick.
  const ticksSoFar = [10, 20, 20, 90].map((low) => {
    screen.rerender(<Prices value={[low, 100]} onBarActiveChange={() => tick()} />);
    return tick.mock.calls.length;
  });
  expect(ticksSoFar).toEqual([0, 1, 1, 2]);
});

test('a move redraws only the bars that flip', () => {
  render(<Prices value={[0, 100]} />);
  // A bar builds a new style array whenever it draws, so an unchanged reference shows that the
  // memo held.
  const before = getBars().map((bar) => bar.props.style);
  screen.rerender(<Prices value={[20, 100]} />);
  expect(getBars().map((bar, index) => bar.props.style !== before[index])).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test("the slider's reports reach the caller", () => {
  const onValueChange = jest.fn();
  render(<Prices value={[30, 70]} step={5} onValueChange={onValueChange} />);
  fireEvent(screen.getByRole('adjustable', { name: 'Maximum' }), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  expect(onValueChange.mock.calls).toEqual([[[30, 75]]]);
});
