/*
 * Tests that a failed refresh is told when connected, and kept quiet when it fell into an outage.
 */
import Toast from 'react-native-toast-message';
import { connectionStore } from '@/core/graphql/connectionStore';
import { tellFailedRefresh } from './tellFailedRefresh';

test.each([
  ['connected', 1],
  ['offline', 0],
] as const)(
  '%s, a failed refresh brings %s toasts, also once the connection is back',
  async (status, count) => {
    const toast = jest.spyOn(Toast, 'show').mockImplementation(() => {});
    connectionStore.setState({ status });
    const told = tellFailedRefresh("We couldn't refresh your lists.");
    // Comes before the await, so that a call held up by the outage can end.
    connectionStore.getState().markConnected();
    await told;

    expect(toast).toHaveBeenCalledTimes(count);
    toast.mockRestore();
  },
);
