import { cleanupAsync } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { localeStore } from '@/core/localization/localeStore';
import { emptyUserStores } from '@/core/stores/createUserStore';
import { emptyPersistedStores } from '@/core/stores/persist';
import { simulator } from '@/platform/simulator';

/**
 * Before a test puts the real clock back. What the app has begun to wait for by the other one would never come, and
 * its next user in the same suite may wait for it, too.
 */
export async function finishTest() {
  await cleanupAsync();
  if ('clock' in setTimeout) await jest.runOnlyPendingTimersAsync();
}

/** After the last test of a file: the next one of its suite starts on a new phone. */
export function leaveNothing() {
  jest.restoreAllMocks();
  // React Native's own stand-in keeps what a test had it do.
  jest.mocked(AppState.addEventListener).mockImplementation(() => ({ remove: jest.fn() }));
  jest.useRealTimers();
  simulator.reset();
  emptyUserStores();
  emptyPersistedStores();
  localeStore.setState({ region: undefined });
}
