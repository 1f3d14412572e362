/*
 * Renders the three progress components and checks the value each gives a screen reader. Two of
 * them export the same name, so the thin one is imported under an alias.
 */
import { render, screen } from '@testing-library/react-native';
import { ProgressBar } from './marked/ProgressBar';
import { ProgressIndicator } from './ProgressIndicator';
import { ProgressBar as ThinProgressBar } from './thin/ProgressBar';

// Holds the animated bar's growth still. The cases don't wait for it, since they read the
// accessibility value and not the width.
jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });

it.each([
  ['a share, in whole numbers', () => <ProgressBar progress={55.4} />, { now: 55, max: 100 }],
  ['no more than all', () => <ProgressBar progress={140} />, { now: 100, max: 100 }],
  ['0 of 0 as nothing done', () => <ThinProgressBar progress={Number.NaN} />, { now: 0, max: 100 }],
  ['an empty line', () => <ThinProgressBar progress={0} />, { now: 0, max: 100 }],
  ['steps', () => <ProgressIndicator progress={2} total={5} />, { now: 2, max: 5 }],
])('tells the screen reader %s', (_, Bar, value) => {
  render(<Bar />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue(value);
});

// Unlike 0, which the table above expects as an empty line, a missing progress renders nothing.
it('draws no thin line without a progress', () => {
  expect(render(<ThinProgressBar />).toJSON()).toBeNull();
});
