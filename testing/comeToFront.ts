import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';

const listen = jest.mocked(AppState.addEventListener);
// Stores listen from the moment they are loaded, and each test begins with mocks that were called on nothing.
const { calls: storesCalls } = listen.mock;

/** Tells the modules that have listened since they were loaded, and what is on the screen. */
export const comeToFront = () =>
  act(async () => {
    const { calls, results } = listen.mock;
    const present = calls.filter((_, index) => !jest.mocked(results[index]?.value.remove).mock.calls.length);
    for (const [event, listener] of new Set([...storesCalls, ...present]))
      if (event === 'change') listener('active');
  });
