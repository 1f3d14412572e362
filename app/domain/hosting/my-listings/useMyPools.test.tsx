/*
 * Runs the hook against the sandbox server to check that it stays idle until `refetch`, and how it
 * then sorts the listings.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { useMyPools } from './useMyPools';

test('asks for nothing until told to, and narrows only the list itself to what is live', async () => {
  const { client, sent, marketplace } = await connectToSandbox({ as: 'host' });
  const { result } = renderHook(() => useMyPools({ fetchImmediately: false, filterActiveOnly: true }), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <GraphQLProvider client={client}>{children}</GraphQLProvider>
    ),
  });
  expect(result.current).toMatchObject({ called: false, loading: false, data: [] });
  expect(sent('myPools')).toHaveLength(0);

  // The last listing in the sandbox, made a string to match the ids in the answer.
  const draft = `${marketplace.world.listings.at(-1)?.id}`;
  await act(() => result.current.refetch());
  const ids = ({ data, inactive, manageable }: typeof result.current) =>
    [data, inactive, manageable].map((listings) => listings.map(({ id }) => id));
  // The first `refetch` only lifts the skip and does not wait for the answer, hence the waiting
  // here. Listing 4 is not live yet still manageable; the draft is neither.
  await waitFor(() =>
    expect(ids(result.current)).toEqual([
      ['1', '2', '3'],
      ['4', draft],
      ['1', '2', '3', '4'],
    ]),
  );
});
