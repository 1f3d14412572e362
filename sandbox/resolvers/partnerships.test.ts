/*
 * Asks the three partnership queries at once for one listing type, and checks that they agree. The
 * rows vary the region, the flag and the type: a programme runs only in the US with the flag on,
 * and a pool doesn't belong to it even then, so one row has a running programme without a match.
 */
import type { Region } from '../context';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const LOOK_UP = `query ($id: Int!) {
  getActivePartnerships { __typename }
  getPartnershipByListingTypeId(listingTypeId: $id) { __typename }
  isPartnership(listingTypeId: $id) { value }
}`;

test.each<[string, Region, boolean, number, number, boolean]>([
  ['a roof deck', 'us', true, 16, 1, true],
  ['a pool', 'us', true, 1, 1, false],
  ['a roof deck in Australia', 'au', true, 16, 0, false],
  ['a roof deck with the flag off', 'us', false, 16, 0, false],
])('the programme and %s', async (_, region, flag, id, programmes, belongs) => {
  const marketplace = createMarketplace();
  marketplace.setFlag('partnerships', flag);

  const { data } = await ask(marketplace, LOOK_UP, { region, variables: { id } });

  expect(data?.getActivePartnerships).toHaveLength(programmes);
  expect(data).toMatchObject({
    getPartnershipByListingTypeId: { __typename: belongs ? 'Partnership' : 'MutationResult' },
    isPartnership: { value: belongs },
  });
});
