/*
 * Checks that an alert raised in the background is held until the app is active, and is then shown
 * once though the app becomes active twice. `AppState` and `Alert` are mocked, so the test drives
 * the state by hand and no dialog opens.
 */
import { Alert, AppState, type AppStateStatus } from 'react-native';
import { systemAlert } from './index.android';

test('an alert raised behind another app waits for the return, and comes once', () => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  const become = (state: AppStateStatus) => {
    // Set before the listeners run, so code that reads the property sees the same state as the one
    // passed in.
    AppState.currentState = state;
    for (const listener of listeners) listener(state);
  };
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();

  become('background');
  systemAlert.show('Update Required');
  expect(alert).not.toHaveBeenCalled();

  // The second 'active' would bring the alert up again if its listener were still at work.
  for (const state of ['active', 'background', 'active'] as const) become(state);
  systemAlert.show('Update failed');
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['Update Required', 'Update failed']);
});
