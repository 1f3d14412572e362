/*
 * Checks that filter definitions outlive a restart for one hour, by loading the store twice under
 * a mocked clock.
 */
import { restartApp } from '@testing/restartApp';
import type { SearchFilter } from './SearchFilter';

async function startApp() {
  const started = restartApp(() =>
    require('./allSearchFiltersStore'),
  ) as typeof import('./allSearchFiltersStore');
  // The state is read after restoring has settled; read earlier, it could still be the empty
  // initial one.
  await started.allSearchFiltersStoreRestored;
  return started.useAllSearchFiltersStore.getState();
}

const HOUR = 3_600_000;
const distance: SearchFilter = { id: 1, filter_key: 'distance', label: 'Distance', type: 'MAP', choices: [] };

// The limit is inclusive: an age of exactly 3,600,000 ms keeps the definitions, one more loses
// them.
test.each([
  ['are back at a start within the hour', HOUR, [distance]],
  ['are gone at a later start', HOUR + 1, []],
])('the definitions %s', async (_, elapsed, filters) => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  (await startApp()).setAllSearchFilters([
    { space_type_slug: 'pool', search_filters: [] },
    { space_type_slug: null, search_filters: [distance] },
  ]);

  now.mockReturnValue(elapsed);
  expect((await startApp()).searchFiltersForSpaceType()).toEqual(filters);
  now.mockRestore();
});
