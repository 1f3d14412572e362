/*
 * Renders the progress bar under fake timers with a made-up route, and reads the number of
 * finished steps on arrival, just before the pause ends and right when it ends.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { OnboardingProgressBar } from './OnboardingProgressBar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** How many steps count as done: the one on show does not. */
const done = () => screen.getByRole('progressbar').props['aria-valuenow'];

// Step 5 is first drawn as step 4, with 3 steps done, and then as itself, with 4.
test.each([
  ['moves on', 5, true, 3, 4],
  ['cannot show less than the first step', 1, true, 0, 0],
  ['stands still for whoever came another way', 5, undefined, 4, 4],
])('the bar %s', (_what, currentStep, isAdvancingScreen, first, then) => {
  render(
    <NavigationRouteContext value={{ key: 'step', name: 'step', params: { isAdvancingScreen } }}>
      <OnboardingProgressBar currentStep={currentStep} totalSteps={10} />
    </NavigationRouteContext>,
  );
  expect(done()).toBe(first);
  act(() => jest.advanceTimersByTime(299));
  expect(done()).toBe(first);
  act(() => jest.advanceTimersByTime(1));
  expect(done()).toBe(then);
});
