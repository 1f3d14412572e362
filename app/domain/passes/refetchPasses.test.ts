/*
 * Opens two pass queries with different variables, then checks that refetchPasses repeats both
 * with the variables they had, even when one request fails.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { waitFor } from '@testing-library/react-native';
import { guestPassesOldQuery, guestPassesQuery } from './guestPassDocuments';
import { refetchPasses } from './refetchPasses';

test('what is open is asked again as it was, and waits for all though one fails', async () => {
  const { client, marketplace } = await connectToSandbox({ as: 'guest' });
  const open = [
    client.watchQuery({ query: guestPassesQuery, variables: { activeOrExpired: 'EXPIRED' } }),
    client.watchQuery({ query: guestPassesOldQuery, variables: { activeOrExpired: 'BOTH' } }),
  ];
  const subscriptions = open.map((query) => query.subscribe(() => {}));
  await waitFor(() => expect(open.every((query) => query.getCurrentResult().data)).toBe(true));

  // Drops the requests of the first load, so that the list below holds just the refetches.
  marketplace.requests.length = 0;
  // The await below must still resolve, and the failed request counts among the two expected.
  marketplace.faults.fail({ operation: 'guestPasses', times: 1 });
  await refetchPasses(client);
  expect(marketplace.requests.map(({ operationName, variables }) => [operationName, variables])).toEqual([
    ['guestPasses', { activeOrExpired: 'EXPIRED' }],
    ['guestPassesOld', { activeOrExpired: 'BOTH' }],
  ]);
  for (const subscription of subscriptions) subscription.unsubscribe();
});
