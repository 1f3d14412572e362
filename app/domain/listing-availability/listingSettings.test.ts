/*
 * Follows a host's settings from the listing's record into the store, through the host's changes,
 * and on into the cached list and the selected listing. Each test begins with `loadListing`, which
 * puts an altered listing into both the cache and the store, and then compares what the two hold.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { clientRef } from '@/core/graphql/clientRef';
import { handleLogout } from '@/core/session/handleLogout';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { ListingStatus } from '@/domain/listings/ListingStatus';
import { initStoreWithListing } from './initStoreWithListing';
import { listingSettingsStore } from './listingSettingsStore';
import { updateCacheForListing } from './updateCacheForListing';

const store = listingSettingsStore.inFront();
/**
 * The getter itself, not its result: each `settings()` reads the state of that moment.
 */
const settings = store.getState;

/**
 * Lays `change` over the demo host's first listing and gives the same object to cache and store,
 * so that they start out in agreement. `cached` reads anew on each call and so sees later writes.
 */
async function loadListing(change: object = {}) {
  const { client } = await connectToSandbox({ as: 'host' });
  clientRef.client = client;
  const [listing, ...others] = (await client.query({ query: myPools })).data?.myPoolsQuery ?? [];
  if (!listing) throw new Error('The demo host needs a listing.');
  const changed = { ...listing, ...change };
  client.writeQuery({ query: myPools, data: { myPoolsQuery: [changed, ...others] } });
  initStoreWithListing(store, changed);
  const cached = () => client.readQuery({ query: myPools })?.myPoolsQuery[0];
  return { listing: changed, cached };
}

test('what a host has changed is theirs until it is saved or dropped, and gone for the next user', async () => {
  await loadListing({
    pause_start: '2031-06-01T00:00:00.000Z',
    advance_notice: 6,
    status: ListingStatus.Paused,
  });
  expect(settings().customSettings).toMatchObject({
    pauseStart: '2031-06-01',
    pauseEnd: null,
    advanceBookingNotice: 6,
    listingStatus: 'paused',
  });

  settings().setCustomSettings('advanceBookingNotice', 12);
  // Loads the same listing again. The 12 differs from the 6 that came in before, so it counts as
  // the host's and stays; the buffer was not touched and follows the server to 90.
  await loadListing({ advance_notice: 6, min_buffer_time: 90 });
  expect(settings().customSettings).toMatchObject({ advanceBookingNotice: 12, bookingBufferTime: 90 });
  settings().resetCustomSettings();
  expect(settings().customSettings.advanceBookingNotice).toBe(6);

  settings().setCustomSettings('advanceBookingNotice', 12);
  settings().setCustomSettings('statusOtherReason', 'Too noisy');
  // Stands for a finished save. The host's own words are left out of both copies, so that they do
  // not turn up with a later change.
  settings().moveToIncomingSettings();
  expect(settings().incomingSettings).toMatchObject({ advanceBookingNotice: 12 });
  expect(settings().customSettings).not.toHaveProperty('statusOtherReason');

  await handleLogout();
  expect(settings().incomingSettings.listingId).toBeNull();
});

// Midnight UTC is read as a day in UTC, any other instant by the listing's clocks. In July, 14:00Z
// is midnight of the next day in Sydney, and 07:00Z is midnight in Los Angeles. Read by local
// clocks, the last row would give July 9.
test.each([
  ['Australia/Sydney', '2031-07-09T14:00:00.000Z', '2031-07-10'],
  ['Australia/Sydney', '2031-07-10T00:00:00.000Z', '2031-07-10'],
  ['America/Los_Angeles', '2031-07-10T07:00:00.000Z', '2031-07-10'],
  ['America/Los_Angeles', '2031-07-10T00:00:00.000Z', '2031-07-10'],
])('in %s, a pause that ends at %s ends on %s', async (time_zone, pause_end, day) => {
  await loadListing({ time_zone, pause_end });
  expect(settings().incomingSettings.pauseEnd).toBe(day);
});

test('the other screens show what was saved, and what the host has not touched stays', async () => {
  // The store keeps both of these only roughly: a listing that awaits approval counts as unlisted
  // there, and the end of a pause is a mere day. Writing them back from the store would change the
  // record, so the raw values are compared.
  const untouched = { status: ListingStatus.AwaitingApproval, pause_end: '2031-07-09T14:00:00.000Z' };
  const { listing, cached } = await loadListing(untouched);
  listingStore.getState().setSelectedListing(listing);
  settings().setCustomSettings('bookingBufferTime', 60);
  updateCacheForListing(store);
  expect(cached()).toMatchObject({ min_buffer_time: 60, ...untouched });
  expect(listingStore.getState().selectedListing).toMatchObject({ id: listing.id, min_buffer_time: 60 });

  // The selection moves on before the update, which has to reach the cached listing without
  // pulling the selection back.
  listingStore.getState().setSelectedListingId('2');
  settings().setCustomSettings('listingStatus', 'ACTIVE');
  updateCacheForListing(store);
  expect(cached()?.status).toBe(ListingStatus.Live);
  expect(listingStore.getState().selectedListingId).toBe('2');
});
