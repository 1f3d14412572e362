import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { setAccessToken } from '@/core/session/accessToken';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUser } from '@/core/session/refreshUser';
import { FeatureFlags } from './FeatureFlags';
import { useFeatureFlags } from './useFeatureFlags';

test('the flags follow the user, also one who signs in before the last question was answered', async () => {
  const { client, marketplace } = await connectToSandbox({ as: 'guest' });
  marketplace.setFlag(FeatureFlags.PRO_TAB, false);
  marketplace.setFlag(FeatureFlags.PRO_TAB, true, 'host');
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLProvider client={client}>{children}</GraphQLProvider>
  );
  const { result } = renderHook(useFeatureFlags, { wrapper });
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.getFeatureFlag(FeatureFlags.PRO_TAB)).toBe(false);

  const asked = marketplace.requests.length;
  marketplace.faults.stall({ operation: 'featureFlags' });
  await act(async () => handleLogout());
  await waitFor(() => expect(marketplace.requests.length).toBeGreaterThan(asked));
  await setAccessToken({ accessToken: marketplace.signIn('host') });
  await act(() => refreshUser(client));
  marketplace.faults.clear();

  await waitFor(() => expect(result.current.getFeatureFlag(FeatureFlags.PRO_TAB)).toBe(true));
});
