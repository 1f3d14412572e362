import { cleanupAsync } from '@testing-library/react-native';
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
  jest.useRealTimers();
  simulator.reset();
  emptyUserStores();
  emptyPersistedStores();
  localeStore.setState({ region: undefined });
}
