/*
 * Shows the toast through the real `showToast` and checks its three forms: one list, several, and
 * none.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

const onChange = jest.fn();

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * Each name becomes a list without a cover. `autoHide` is off, so only a press can take the toast
 * away while the clock is advanced.
 */
async function saveTo(...names: string[]) {
  await renderWithApp(<View />);
  const list = names.map((name) => ({ name }));
  await act(async () =>
    showToast({ type: ToastTypes.FAVORITES_SAVED, autoHide: false, props: { list, onChange } }),
  );
}

test('names a single list, and is gone before another is chosen', async () => {
  await saveTo('Summer');
  expect(screen.getByText('Saved to Summer')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Change' }));
  expect(screen.queryByRole('alert')).toBeNull();
  expect(onChange).not.toHaveBeenCalled();
  // The callback waits for an animation frame, about 16 ms on the fake clock, so 20 ms covers
  // exactly one.
  act(() => jest.advanceTimersByTime(20));
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('only confirms several lists', async () => {
  await saveTo('Summer', 'Birthday ideas');
  expect(screen.getByRole('alert')).toHaveTextContent('Favorite added to multiple lists');
  expect(screen.queryByRole('button')).toBeNull();
});

test('draws nothing without a list', async () => {
  await saveTo();
  expect(screen.queryByRole('alert')).toBeNull();
});
