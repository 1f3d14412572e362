/*
 * Checks the rules by which the search store takes in recent searches and places, against the
 * module's one shared store. The first test reads the stored snapshot itself, whose fields lie at
 * the top level of the JSON.
 */
import { storage } from '@/platform/storage';
import { type CachedLocation, searchStore } from './searchStore';

test('keeps the last five places on the device, and does not move one that is searched again', async () => {
  // Fresno is the sixth place and pushes Austin out; the second Chico is already listed, so it
  // changes nothing.
  for (const place of ['Austin', 'Boise', 'Chico', 'Davis', 'Eugene', 'Fresno', 'Chico']) {
    searchStore.getState().pushRecentSearches(place);
  }

  const { recentSearches } = JSON.parse((await storage.getItem('search-store')) ?? '');
  expect(recentSearches).toEqual(['Boise', 'Chico', 'Davis', 'Eugene', 'Fresno']);
});

const austin = { currentLatitude: 30.27, currentLongitude: -97.74, address: 'Austin, TX' };
const picked = { ...austin, manualSearch: true };
const moved = { currentLatitude: 30.4, currentLongitude: -97.6 };

// Each case starts from the picked place. An accepted location is laid over it after manualSearch
// has been dropped, so that flag survives just where the call is ignored.
test.each<[string, Partial<CachedLocation>, CachedLocation]>([
  ['a place without both coordinates is ignored', { address: 'Boise, ID', currentLatitude: 43.6 }, picked],
  ['the same place is ignored, whoever set it', { ...austin, manualSearch: false }, picked],
  ['a map move keeps the address, but is no longer the guest’s pick', moved, { ...austin, ...moved }],
  ['the same place as "near me" is another', { ...austin, isNearMe: true }, { ...austin, isNearMe: true }],
])('%s', (_, location, cached) => {
  searchStore.setState({ cachedLocation: picked });
  searchStore.getState().setCachedLocation(location);
  expect(searchStore.getState().cachedLocation).toEqual(cached);
});
