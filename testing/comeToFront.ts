import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';

// Stores listen from the moment they are loaded, and each test begins with mocks that were called on nothing.
const { calls } = jest.mocked(AppState.addEventListener).mock;

/** Tells the modules that have listened since they were loaded. */
export const comeToFront = () =>
  act(async () => {
    for (const [event, listener] of calls) if (event === 'change') listener('active');
  });
