/*
 * Renders the chart with numbered weeks, then reads bar sizes and tick texts back from the drawn
 * tree. No layout happens under Jest, so a test that needs a measured width fires the layout event
 * itself.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { BarChart, type BarChartProps } from './BarChart';

type Point = { week: number; amount: unknown };

function drawChart(amounts: unknown[], props?: Partial<BarChartProps<Point, 'week'>>) {
  const data = amounts.map((amount, index) => ({ week: index + 1, amount }));
  // A height of 128 less the 28 of the label row leaves a plot of 100, so bar heights read as
  // percentages.
  render(<BarChart data={data} x="week" y="amount" height={128} {...props} />);
}

const barSizes = () => screen.getAllByTestId('bar').map((bar) => StyleSheet.flatten(bar.props.style));
/**
 * The label row is `aria-hidden`, which queries skip by default, so only the three ticks match.
 */
const ticks = () => screen.getAllByText(/.*/).map((tick) => String(tick.props.children));
const layOut = (width: number) =>
  fireEvent(screen.getByTestId('barChart'), 'layout', { nativeEvent: { layout: { width } } });

// The scale never ends below 1: 0.4 gives a bar of 40, and the middle tick of 0.5 rounds to 1. In
// the last case 1 of 1000 would be 0.1 high and is raised to 2.
test.each([
  { amounts: [0, 50, '100'], heights: [0, 50, 100], axis: ['100', '50', '0'] },
  { amounts: [0.4], heights: [40], axis: ['1', '1', '0'] },
  { amounts: [0, 0], heights: [0, 0], axis: ['1', '1', '0'] },
  { amounts: ['abc', -5, Infinity, 1, 1000], heights: [0, 0, 0, 2, 100], axis: ['1000', '500', '0'] },
])('scales $amounts to the largest', ({ amounts, heights, axis }) => {
  drawChart(amounts);
  expect(barSizes().map((bar) => bar.height)).toEqual(heights);
  expect(ticks()).toEqual(axis);
});

test('draws nothing without records', () => {
  drawChart([]);
  expect(screen.toJSON()).toBeNull();
});

// 375 less the tick column's 44 leaves 331. Two bars reach the cap of 24, 40 bars get 0.55 of
// 8.275, and 200 bars fill their slots of 1.655.
test.each([
  [2, 24],
  [40, 4.55],
  [200, 1.655],
])('fits %s bars to the last real width that it measured', (count, barWidth) => {
  drawChart(Array(count).fill(1), { width: 100 });
  layOut(375);
  layOut(0);
  expect(barSizes()[0].width).toBeCloseTo(barWidth);
});

test('its bars are buttons that say their label and amount', () => {
  const onPress = jest.fn();
  drawChart([0, 80], {
    xTickFormat: (week) => `Week ${week}`,
    // The empty text for 0 stays empty, as only null or undefined falls back to the number.
    yTickFormat: (amount) => (amount ? `$${amount}` : ''),
    selectedX: '2',
    onPress,
  });
  expect(ticks()).toEqual(['$80', '$40', '']);
  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName('Week 2, $80');

  fireEvent.press(screen.getByRole('button', { name: 'Week 1' }));
  expect(onPress).toHaveBeenCalledWith({ week: 1, amount: 0 });
});

test('without `onPress` they are disabled', () => {
  drawChart([5]);
  expect(screen.getByRole('button', { name: '1' })).toBeDisabled();
});
