/*
 * Checks what stays in the app's stores and in storage after a sign-out and after a wipe. The
 * stores are found by searching the source files, so a new one is covered without being listed.
 * Each is filled with a marker text, the session is ended, and what still differs from the initial
 * state is compared with the table of permitted leftovers. Storage is read only after the stores
 * have written themselves again, so private data left in memory shows up there too.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { StoreApi } from 'zustand';
import { openPlaces } from '@/core/navigation/places';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { clearWithoutRegion } from '@/core/session/clearWithoutRegion';
import { handleLogout } from '@/core/session/handleLogout';
import type { FlowStore } from '@/core/stores/createFlowStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { storage } from '@/platform/storage';

/** What the next person on this phone finds. A store that is not named here must keep nothing. */
const OUTLIVES_SIGN_OUT = {
  allSearchFiltersStore: 'all',
  appStore: ['navigationRef'],
  authStore: ['countryCode', 'notificationsPermissions'],
  categoriesEntryStore: 'all',
  categoryStore: ['selectedUseCases'],
  connectionStore: 'all',
  listingSearchStore: 'all',
  localeStore: 'all',
  openSheets: 'all',
  paymentLock: 'all',
  scriptStore: 'all',
  searchFilterStore: ['selectedFilters'],
  searchStore: 'all',
  selectDateTimeStore: 'all',
  sheetsStore: 'all',
  stripeStore: 'all',
  todayTabStore: ['showEmptyPlans'],
};

const PRIVATE = 'of Maya';
const APP = path.join(__dirname, '..');

type Store = StoreApi<Record<string, unknown>>;

/** On the tabs, a host lists a space, and has opened a guest's page of it. */
const OPEN = ['HostView', 'Onboarding_V2_Basics', 'PoolDetailsLong'].map((name) => ({ name, key: name }));
// Must stand before the stores are gathered below, as openPlaces is called while this module
// loads.
jest.spyOn(RootNavigation, 'openRoutes').mockReturnValue(OPEN as never);

/** A flow's store is another one on each of them. */
const onEachScreen = (store: Store | FlowStore<object>) =>
  'at' in store ? openPlaces().map(({ place }) => store.at(place) as Store) : [store];

/**
 * Picks the files whose source assigns the result of a create…Store call, and leaves tests out.
 * The Set drops a store that a file exports under two names, and getInitialState tells stores from
 * other exports.
 */
const stores = readdirSync(APP, { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
  .filter((file) => /= create(User|Device|Flow)Store\b/.test(readFileSync(path.join(APP, file), 'utf8')))
  .flatMap((file) =>
    [...new Set(Object.values<Store>(require(path.join(APP, file))))]
      .filter((exported) => exported?.getInitialState)
      .flatMap(onEachScreen)
      .map((store) => ({ name: path.parse(file).name, store })),
  );

function fillEveryStore() {
  for (const { store } of stores) {
    const initial = store.getInitialState();
    const fields = Object.keys(initial).filter((field) => typeof initial[field] !== 'function');
    // Functions are left alone so that the stores' actions still work. The extra field "optional"
    // is in no initial state: a reset that merges the initial values leaves it behind, and one
    // that replaces the state removes it.
    store.setState(Object.fromEntries([...fields, 'optional'].map((field) => [field, PRIVATE])));
  }
}

function leftIn(store: Store) {
  const [state, initial] = [store.getState(), store.getInitialState()];
  // The marker field is still there, so the state was never replaced as a whole.
  if (state.optional) return 'all';
  // Compares by identity, so an equal but newly made object counts as left over.
  return Object.keys(state).filter((field) => !(field in initial) || state[field] !== initial[field]);
}

/** The keys that hold something private once every store has written itself again. */
async function privateKeys() {
  // An empty update changes no value but makes a persisted store write its state. Clearing storage
  // alone would therefore not pass.
  for (const { store } of stores) store.setState({});
  const keys = await storage.getAllKeys();
  const texts = await Promise.all(keys.map(storage.getItem));
  return keys.filter((_key, index) => texts[index]?.includes(PRIVATE)).sort();
}

beforeAll(() => jest.spyOn(RootNavigation, 'resetTo').mockImplementation());

// Those of the device would still be full in the next file.
afterAll(() => {
  // The true replaces the state instead of merging, which also removes the "optional" field.
  for (const { store } of stores) store.setState(store.getInitialState(), true);
});

test("a sign-out leaves only what is the device's, in memory and in storage", async () => {
  fillEveryStore();
  // Shows that the marker does reach storage, without which its absence later would prove nothing.
  expect(await privateKeys()).toEqual(expect.arrayContaining(['user-store', 'host-to-do-store']));

  handleLogout();

  const left = stores.map(({ name, store }) => [name, leftIn(store)] as const);
  // Stores with nothing left are dropped. The word 'all' has a length too, so it passes the filter
  // just as a list with entries does.
  expect(Object.fromEntries(left.filter(([, fields]) => fields.length > 0))).toEqual(OUTLIVES_SIGN_OUT);
  expect(await privateKeys()).toEqual(['all-search-filters-storage', 'search-store', 'sheets-store']);
});

test('after a wipe no store writes anything back', async () => {
  fillEveryStore();
  await clearWithoutRegion();
  expect(await privateKeys()).toEqual([]);
});

// The table lets listingSearchStore keep its state, but a search tied to a collection of the
// user's must go.
test("a search within the user's own favourites does not outlive the sign-out", () => {
  useListingSearchStore.getState().setSearchInput({ input: { favorite_collection_id: 4 } });
  handleLogout();
  expect(useListingSearchStore.getState().searchInput).toBeUndefined();
});
