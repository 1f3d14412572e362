/*
 * Checks how the host's selected listing is fetched ahead, found, and copied into the cache and
 * two stores. The tests run against a sandbox whose faults can fail or stall a request, and they
 * count the requests that reach `fetch`. The prefetch tests cover sharing, retrying and a change
 * of session; the last two cover choosing a listing.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { waitFor } from '@testing-library/react-native';
import { GraphQLService } from '@/core/graphql/GraphQLService';
import { Logger } from '@/core/logging/Logger';
import { setAccessToken } from '@/core/session/accessToken';
import { handleLogout } from '@/core/session/handleLogout';
import * as toast from '@/core/toast/showToast';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { hostAnalyticsStore } from './hostAnalyticsStore';
import {
  applyHostSelectedListingToStores,
  commitHostSelectedListing,
  findHostListingById,
  prefetchHostSelectedListing,
  readServerSelectedListingId,
} from './hostSelectedListing';
import { listingStore } from './listingStore';

/**
 * The spy lets the real method run and is shared by the whole file, so its calls are cleared after
 * each test.
 */
const report = jest.spyOn(Logger, 'ddReport');
afterEach(() => report.mockClear());

async function signInAsHost() {
  const { client, marketplace, fetch } = await connectToSandbox({ as: 'host' });
  // Counts requests by the query's name in the body, so calls that share one prefetch show up as a
  // single request.
  const timesAsked = () =>
    fetch.mock.calls.filter(([, { body }]) => `${body}`.includes('query selectedListing')).length;
  return { client, marketplace, timesAsked };
}

async function loadListings() {
  const { client } = await signInAsHost();
  const [first, second] = (await client.query({ query: myPools })).data?.myPoolsQuery ?? [];
  if (!first || !second) throw new Error('The demo host needs two listings.');
  return { client, first, second };
}

/**
 * The listing store comes first, then the analytics store.
 */
const selectedIds = () =>
  [listingStore, hostAnalyticsStore].map((store) => store.getState().selectedListing?.id);

describe('the prefetch', () => {
  test('is one request for all callers, and another for the client of another region', async () => {
    const { client, timesAsked } = await signInAsHost();
    expect(readServerSelectedListingId(client)).toBeUndefined();

    await Promise.all([1, 2, 3].map(() => prefetchHostSelectedListing(client)));
    // Asked again after the first has settled, to show that a finished prefetch is reused as well
    // as a pending one.
    await prefetchHostSelectedListing(client);
    expect(timesAsked()).toBe(1);
    expect(readServerSelectedListingId(client)).toBe('1');

    // The prefetch is remembered together with its client, so this new one makes a request of its
    // own and fills its own cache.
    const next = await GraphQLService.createGraphQLClient({ region: 'CA' });
    await prefetchHostSelectedListing(next);
    expect(readServerSelectedListingId(next)).toBe('1');
  });

  test('reports a failure to us alone, resolves all the same, and is tried again', async () => {
    const showToast = jest.spyOn(toast, 'showToast');
    const { client, marketplace } = await signInAsHost();
    // Fails one request, so that the second prefetch below can succeed.
    marketplace.faults.fail({ operation: 'selectedListing', times: 1, message: 'Out of order' });

    await prefetchHostSelectedListing(client);
    expect(report).toHaveBeenCalledWith({
      name: 'prefetchHostSelectedListing',
      message: 'Failed to prefetch host selected listing',
      stacktrace: 'Out of order',
    });
    expect(showToast).not.toHaveBeenCalled();

    // This works because the failure cleared the remembered prefetch; otherwise the same settled
    // promise would come back and nothing would be fetched.
    await prefetchHostSelectedListing(client);
    expect(readServerSelectedListingId(client)).toBe('1');
  });

  test('of a former session neither reaches the next one nor disturbs its own', async () => {
    const { client, marketplace, timesAsked } = await signInAsHost();
    marketplace.faults.stall({ operation: 'selectedListing', times: 1 });
    const former = prefetchHostSelectedListing(client);
    // The request must be on its way before the logout, or there would be nothing for the logout
    // to interrupt.
    await waitFor(() => expect(timesAsked()).toBe(1));

    handleLogout();
    await setAccessToken({ accessToken: marketplace.signIn('guest') });
    const next = prefetchHostSelectedListing(client);
    // The new session's prefetch finishes before the former one settles, which is the order in
    // which the old handler could do damage.
    await next;
    marketplace.faults.clear();
    await former;
    // Leaves a moment for any late write or report to show itself before the checks.
    await new Promise((resolve) => setTimeout(resolve, 20));

    expect(timesAsked()).toBe(2);
    // The very same promise comes back, so the end of the former request did not clear the new
    // session's prefetch.
    expect(prefetchHostSelectedListing(client)).toBe(next);
    expect(readServerSelectedListingId(client)).toBeUndefined();
    expect(report).not.toHaveBeenCalled();
  });
});

test('a choice that was found in the cache reaches the cache and both stores', async () => {
  const { client, first, second } = await loadListings();
  // Starts both stores on the first listing, so that the change to the second can be seen.
  applyHostSelectedListingToStores(client, first.id);
  // The given list lacks the second listing, so it has to come from the listings cached by
  // `loadListings`.
  const chosen = findHostListingById(client, second.id, [first]);

  if (chosen) commitHostSelectedListing(client, chosen);

  expect([readServerSelectedListingId(client), ...selectedIds()]).toEqual([second.id, second.id, second.id]);
  expect(hostAnalyticsStore.getState().selectedListingCoverPhoto).toBe(
    second.images.find(({ cover }) => cover)?.url,
  );
});

test('applying looks only in the given list, and a listing without a cover leaves the photo', async () => {
  const { client, first, second } = await loadListings();
  applyHostSelectedListingToStores(client, first.id);
  const photo = hostAnalyticsStore.getState().selectedListingCoverPhoto;

  // The cache does know the second listing, but a given list replaces the cache here, so the id is
  // not found and nothing changes.
  applyHostSelectedListingToStores(client, second.id, { listings: [first] });
  expect(selectedIds()).toEqual([first.id, first.id]);

  // Without a cover image the photo is not set at all, so the first listing's photo remains
  // although the selection has moved on.
  applyHostSelectedListingToStores(client, second.id, { listings: [{ ...second, images: [] }] });
  expect(selectedIds()).toEqual([second.id, second.id]);
  expect(hostAnalyticsStore.getState().selectedListingCoverPhoto).toBe(photo);
});
