/*
 * Runs `useFeatureFlags` against the sandbox with a flag that is on for the host alone, and
 * watches it through sign-out and sign-in. `start` brings the hook to its first answer, and the
 * tests then disturb a later question.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { setAccessToken } from '@/core/session/accessToken';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUser } from '@/core/session/refreshUser';
import { FeatureFlags, getFeatureFlagFromList } from './FeatureFlags';
import { useFeatureFlags } from './useFeatureFlags';

let isOn: boolean | undefined;

/** On for the host alone, while a guest or nobody is signed in. */
async function start(as?: 'guest') {
  // Kept outside the tests, so it must be emptied, or the value of the test before could pass for
  // an answer.
  isOn = undefined;
  const { client, marketplace } = await connectToSandbox({ as });
  marketplace.setFlag(FeatureFlags.PRO_TAB, false);
  marketplace.setFlag(FeatureFlags.PRO_TAB, true, 'host');
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLProvider client={client}>{children}</GraphQLProvider>
  );
  const keep: Parameters<typeof useFeatureFlags>[0] = (flags) => {
    isOn = getFeatureFlagFromList(flags, FeatureFlags.PRO_TAB);
  };
  renderHook(() => useFeatureFlags(keep), { wrapper });
  // Waits for false, not merely for something falsy: undefined would mean that no answer has come
  // yet.
  await waitFor(() => expect(isOn).toBe(false));
  async function signIn() {
    await setAccessToken({ accessToken: marketplace.signIn('host') });
    await act(() => refreshUser(client));
  }
  return { marketplace, signIn };
}

afterEach(() => jest.useRealTimers());

test('the flags follow the user, also one who signs in before the last question was answered', async () => {
  const { marketplace, signIn } = await start('guest');

  const asked = marketplace.requests.length;
  marketplace.faults.stall({ operation: 'featureFlags' });
  await act(async () => handleLogout());
  // Makes sure the question after the sign-out has left and hangs before the host signs in, so
  // that its answer is still open.
  await waitFor(() => expect(marketplace.requests.length).toBeGreaterThan(asked));
  await signIn();
  marketplace.faults.clear();

  await waitFor(() => expect(isOn).toBe(true));
});

test('a host whose answer gets lost at the sign-in has their flags a little later', async () => {
  // These two stay real so that promises can go on while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  const { marketplace, signIn } = await start();
  marketplace.faults.fail({ operation: 'featureFlags', times: 1 });
  await signIn();
  // The first pause is 10 seconds: after 5 the flag is still off, and after 15 the second question
  // has been answered.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(isOn).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(isOn).toBe(true);
});
