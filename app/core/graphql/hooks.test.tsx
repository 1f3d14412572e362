/*
 * Runs the query and mutation hooks against a sandbox server and checks when their callbacks are
 * heard and how a failure comes back. `setUp` renders a hook under a provider that holds the
 * sandbox's client, and hands out the sandbox beside the render result, so that a test can change
 * the cache or make requests fail midway.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { getMe } from '@/core/session/getMe';
import { GraphQLProvider } from './GraphQLProvider';
import { gql, type TypedDocumentNode } from './gql';
import { useLazyQuery, useMutation, useQuery } from './hooks';

const touch: TypedDocumentNode<object, Record<string, never>> = gql`
  mutation touch {
    __typename
  }
`;

async function setUp<Result>(useHook: () => Result) {
  const sandbox = await connectToSandbox({ as: 'guest' });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLProvider client={sandbox.client}>{children}</GraphQLProvider>
  );
  return { ...sandbox, ...renderHook(useHook, { wrapper }) };
}

/**
 * With `network-only` a second run asks the server again; from the cache it would succeed and
 * never meet the fault.
 */
const callbacks = () => ({
  onCompleted: jest.fn(),
  onError: jest.fn(),
  fetchPolicy: 'network-only' as const,
});

test('a query calls back once for its answer, not for redraws or changes of the cache', async () => {
  const options = callbacks();
  // The spread makes new options at every redraw, so a changed identity must not count as a new
  // answer.
  const { result, rerender, client } = await setUp(() => useQuery(getMe, { ...options }));
  expect(result.current.loading).toBe(true);
  await waitFor(() => expect(options.onCompleted).toHaveBeenCalledWith(result.current.data));

  rerender({});
  // Writes to the cache alone: the hook shows the new name, but no request was waited for.
  const id = client.cache.identify({ ...result.current.data?.meQuery });
  client.cache.modify({ id, fields: { firstname: () => 'May' } });
  await waitFor(() => expect(result.current.data?.meQuery?.firstname).toBe('May'));
  expect(options.onCompleted).toHaveBeenCalledTimes(1);
});

test('a lazy query calls back for each run, and a failure does not reject', async () => {
  const options = callbacks();
  const { result, marketplace } = await setUp(() => useLazyQuery(getMe, options));
  await act(() => result.current[0]());
  marketplace.faults.fail({ message: 'Not now.' });

  const outcome = await act(() => result.current[0]());

  expect(outcome.error?.message).toBe('Not now.');
  // Still the one call from the first run; the failed second run adds only to `onError`.
  expect(options.onCompleted).toHaveBeenCalledTimes(1);
  expect(options.onError).toHaveBeenCalledTimes(1);
});

test('a failed mutation rejects unless a callback has taken the failure', async () => {
  const { result, marketplace } = await setUp(() => useMutation(touch));
  marketplace.faults.fail({ message: 'Not now.' });
  const onError = jest.fn();

  await act(async () => {
    await expect(result.current[0]()).rejects.toThrow('Not now.');
    // The same failure resolves here, because this call brings its own `onError`.
    await expect(result.current[0]({ onError })).resolves.toEqual({ error: expect.any(Error) });
  });
  expect(onError).toHaveBeenCalledTimes(1);
});
