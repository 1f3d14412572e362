/*
 * Renders the bar in both of its forms and reads back two things: the width of each fill, parsed
 * from its percentage style, and the text given to screen readers. The gap between steps is
 * checked apart from any drawing.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ProgressBar, type ProgressBarProps } from './ProgressBar';
import { calculateGap } from './progressSteps';

const findFills = () =>
  screen.getAllByTestId(/-fill$/).map((fill) => Number.parseFloat(fill.props.style.width));

test.each([
  [400, 4],
  [750, 8],
  [1200, 12],
])('a bar of %d points has gaps of %d', (width, gap) => {
  expect(calculateGap(width)).toBe(gap);
});

// The rows cover the edges: a current step past the end completes every step, two given states
// outrank a total of nine, and 99.4 keeps its exact width while its text says 99.
test.each<[ProgressBarProps, number[], string]>([
  [{ totalSteps: 4, currentStep: 3 }, [100, 100, 0, 0], '2 of 4 steps complete'],
  [{ totalSteps: 2, currentStep: 5 }, [100, 100], '2 of 2 steps complete'],
  [{ totalSteps: 9, currentStep: 1, stepStates: ['default', 'complete'] }, [0, 100], '1 of 2 steps complete'],
  [{ variant: 'percentage', value: 140 }, [100], '100% complete!'],
  [{ variant: 'percentage', value: -5 }, [0], '0% complete'],
  [{ variant: 'percentage', value: 99.4 }, [99.4], '99% complete'],
])('%j fills %j', (props, fills, text) => {
  render(<ProgressBar {...props} testID="bar" />);
  expect(findFills()).toEqual(fills);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ text });
});

test('the step that was just finished fills up as the screen opens', () => {
  jest.useFakeTimers();
  render(<ProgressBar totalSteps={5} currentStep={4} animateOnMount testID="bar" />);
  expect(findFills()).toEqual([100, 100, 0, 0, 0]);

  // Longer than the 400 ms of a fill, so step 3 has arrived.
  act(() => jest.advanceTimersByTime(500));
  expect(findFills()).toEqual([100, 100, 100, 0, 0]);
});
