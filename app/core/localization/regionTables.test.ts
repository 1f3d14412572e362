/*
 * Searches around each region's popular destinations in the sandbox marketplace, and fails with
 * the names of those where nothing is found. Each address is first turned into coordinates, then
 * used for a search on the same server.
 */
import { config } from '@/core/config';
import { ask } from '../../../sandbox/engine/ask';
import { createMarketplace } from '../../../sandbox/marketplace';
import { Localization } from './Localization';
import { Region } from './Region';
import { serverOf } from './serverOf';

const marketplace = createMarketplace();

test.each(Object.values(Region))('each popular location in %s has spaces', async (code) => {
  // Regions that share a server share its data, so the host decides which of the two sandbox
  // regions is asked.
  const region = serverOf(code) === config.API_HOST_AU ? 'au' : 'us';

  async function countAround(address: string) {
    const place = await ask<{ getCoords: { lat: number; lng: number } | null }>(
      marketplace,
      'query ($address: String!) { getCoords(address: $address) { lat lng } }',
      { region, variables: { address } },
    );
    // An unknown place lies in the sea: without a position, the search would find everything.
    const { lat: latitude, lng: longitude } = place.data?.getCoords ?? { lat: 0, lng: 0 };
    const found = await ask<{ dynamicSearch: { total: number } }>(
      marketplace,
      'query ($data: DynamicSearchInput!) { dynamicSearch(data: $data) { total } }',
      { region, variables: { data: { latitude, longitude } } },
    );
    // Undefined if the search gave no data, which counts as empty below, just as 0 does.
    return found.data?.dynamicSearch.total;
  }

  // Collecting the names first makes a failure show all the empty places at once.
  const empty: string[] = [];
  for (const address of Localization(code).getPopularDestinations())
    if (!(await countAround(address))) empty.push(address);
  expect(empty).toEqual([]);
});
