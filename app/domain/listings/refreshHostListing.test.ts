/*
 * Replays two saves in quick succession against the sandbox and checks that the open query ends
 * with the state after the second. The first refresh gets its answers worked out before the second
 * change, but they are held back until the second refresh has begun.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { waitFor } from '@testing-library/react-native';
import { getListingDetailsForAvailabilityScreen as query } from '@/domain/listing-availability/getListingDetailsForAvailabilityScreen';
import { listingById } from '../../../sandbox/data/lookups';
import { refreshHostListing } from './refreshHostListing';

test('an answer from between two saves does not outlast the second', async () => {
  const { client, fetch, marketplace } = await connectToSandbox({ as: 'host' });
  const listing = listingById(marketplace.world, 1);
  const open = client.watchQuery({ query, variables: { id: 1 } });
  const screen = open.subscribe({});
  await waitFor(() => expect(open.getCurrentResult().data?.myPool?.stealth_mode).toBe(false));

  let arrive = () => {};
  const delay = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  const answer = fetch.getMockImplementation();
  // The sandbox answers at once, with the data of that moment, and only the delivery waits for
  // `arrive`. After that call the delay is over and later requests pass straight through.
  fetch.mockImplementation(async (...request) => {
    const response = await answer?.(...request);
    await delay;
    if (!response) throw new Error('The sandbox answers everything.');
    return response;
  });
  void refreshHostListing(client, 1);
  // Once a tips request is out, the first refresh has asked its questions, so the change below
  // comes too late for its answers.
  await waitFor(() => expect(marketplace.requests.at(-1)?.operationName).toMatch(/Tips/));
  listing.stealth = true;
  const refreshed = refreshHostListing(client, 1);
  // Must come after the second refresh has started; otherwise the old answers would arrive before
  // it and the two would not overlap.
  arrive();
  await refreshed;
  expect(open.getCurrentResult().data?.myPool?.stealth_mode).toBe(true);
  screen.unsubscribe();
});
