import { localeStore } from '@/core/localization/localeStore';
import { emptyUserStores } from '@/core/stores/createUserStore';
import { emptyPersistedStores } from '@/core/stores/persist';
import { simulator } from '@/platform/simulator';

/** After the last test of a file: the next one of its suite starts on a new phone. */
export function leaveNothing() {
  jest.restoreAllMocks();
  jest.useRealTimers();
  simulator.reset();
  emptyUserStores();
  emptyPersistedStores();
  localeStore.setState({ region: undefined });
}
