/*
 * Mounts the warm-up against a sandbox and checks the label and icon that follow from the type
 * name it leaves in the store. No screen of the tab is rendered, so the name can come only from
 * the warm-up or from what a case has stored beforehand.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { render } from '@testing-library/react-native';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { useHostManageTabDisplayStore } from '@/domain/hosting/manage/hostManageTabDisplayStore';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { prefetchHostSelectedListing } from '@/domain/hosting/selected-listing/hostSelectedListing';
import { demoUser } from '../../../../../../sandbox/data/lookups';
import { getManageTabDisplay } from './getManageTabDisplay';
import { HostManageTabWarmup } from './HostManageTabWarmup';

/**
 * Reads the state anew at each call, as a state kept from before would not show later writes.
 */
const display = () => useHostManageTabDisplayStore.getState();

test.each([
  // The server remembers the court as the selected listing. Unfinished, it gives way to the pool.
  { percent: 100, isOwned: false, label: 'My Court', icon: 'pickleball' },
  { percent: 90, isOwned: false, label: 'My Pool', icon: 'house-line' },
  { percent: 100, isOwned: true, label: 'My Home', icon: 'house-line' },
])('with $percent % of the court done, the tab reads $label', async ({ percent, isOwned, label, icon }) => {
  const { client, marketplace } = await connectToSandbox({ as: 'host' });
  const { world } = marketplace;
  demoUser(world, 'host').selectedListingId = 2;
  for (const listing of world.listings) if (listing.id === 2) listing.onboardingPercent = percent;
  // Puts the store in the state of a hub already in use. The finished court would be picked here,
  // but 'home' has to stay.
  if (isOwned) {
    display().setListingTypeName('home');
    display().setManageListingUiActive(true);
  }

  render(
    <GraphQLProvider client={client}>
      <HostManageTabWarmup />
    </GraphQLProvider>,
  );
  // Shares the component's requests, to wait for their answers.
  await Promise.all([prefetchHostSelectedListing(client), client.query({ query: myPools })]);
  // One turn of the timers lets the component's own promise callbacks run before the store is
  // read.
  await new Promise((resolve) => setTimeout(resolve));
  expect(getManageTabDisplay(display().listingTypeName)).toEqual({ label, icon });
});
