import { act, render, screen } from '@testing-library/react-native';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { CustomToast } from './CustomToast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('every kind of toast shows its message', () => {
  render(<CustomToast />);
  for (const type of Object.values(ToastTypes)) {
    act(() => showToast({ type, text1: `About ${type}` }));
    expect(screen.getByRole('alert')).toHaveTextContent(`About ${type}`);
  }
});

test.each([
  [undefined, 2500],
  [7000, 7000],
])('asked to stay %s ms, a toast leaves after %s', (visibilityTime, stay) => {
  render(<CustomToast />);
  act(() => showToast({ type: ToastTypes.API_ERROR, text1: 'Network error', visibilityTime }));

  act(() => jest.advanceTimersByTime(stay - 1));
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByRole('alert')).toBeNull();
});
