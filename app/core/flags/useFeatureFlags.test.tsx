import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { setAccessToken } from '@/core/session/accessToken';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUser } from '@/core/session/refreshUser';
import { FeatureFlags, getFeatureFlagFromList } from './FeatureFlags';
import { useFeatureFlags } from './useFeatureFlags';

test('the flags follow the user, also one who signs in before the last question was answered', async () => {
  const { client, marketplace } = await connectToSandbox({ as: 'guest' });
  marketplace.setFlag(FeatureFlags.PRO_TAB, false);
  marketplace.setFlag(FeatureFlags.PRO_TAB, true, 'host');
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLProvider client={client}>{children}</GraphQLProvider>
  );
  let isOn: boolean | undefined;
  const keep: Parameters<typeof useFeatureFlags>[0] = (flags) => {
    isOn = getFeatureFlagFromList(flags, FeatureFlags.PRO_TAB);
  };
  renderHook(() => useFeatureFlags(keep), { wrapper });
  await waitFor(() => expect(isOn).toBe(false));

  const asked = marketplace.requests.length;
  marketplace.faults.stall({ operation: 'featureFlags' });
  await act(async () => handleLogout());
  await waitFor(() => expect(marketplace.requests.length).toBeGreaterThan(asked));
  await setAccessToken({ accessToken: marketplace.signIn('host') });
  await act(() => refreshUser(client));
  marketplace.faults.clear();

  await waitFor(() => expect(isOn).toBe(true));
});
