/*
 * Checks which screen each of the two entries names for a listing, for every pairing of flag and
 * pro tab in the table.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import { appStore } from '@/core/stores/appStore';
import { hostPassesEntry, newerPassesEntry } from './hostPassesEntry';

const NEWER = 'PoolPassesEntry';
const BUNDLES = 'MembershipSetup';

test.each([
  ['on', true, NEWER, NEWER],
  ['off', true, BUNDLES, BUNDLES],
  // The failure of one question does not take the newer passes away.
  ['not known', true, NEWER, NEWER],
  ['on', false, BUNDLES, NEWER],
])('with the newer passes %s, in the pro tab: %s', async (flag, proTab, first, ofLink) => {
  const { client, marketplace } = await connectToSandbox({ as: 'host' });
  appStore.getState().setProTab(proTab);
  marketplace.setFlag('pool_passes_incl_alt_passes', flag === 'on');
  // In the "not known" row the marketplace holds false, but it is not asked, so the entry falls
  // back to true and the newer screen is expected.
  if (flag !== 'not known') await client.query({ query: featureFlagsQuery });
  expect([hostPassesEntry(2).navigationKey, newerPassesEntry(2).navigationKey]).toEqual([first, ofLink]);
});
