import { follow, openAs, readAtRest } from '@testing/wholeApp';
import { act } from '@testing-library/react-native';
import { clientRef } from '@/core/graphql/clientRef';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { refetchPremiumQueries } from '@/screens/App/memberships/purchase/premiumRefetchQueries';
import { demoUser } from '../../sandbox/data/lookups';
import type { User } from '../../sandbox/data/User';
import { favoriteListsOf } from '../../sandbox/favorites/favoriteLists';
import { searchSettingsOf } from '../../sandbox/search/searchSettings';

const openTab = (screen: 'TodayTab' | 'ExploreTab') =>
  act(async () => RootNavigation.navigate('GuestView', { screen }));
const readPage = async () => (await readAtRest()).join(' ');

test('whoever joins or leaves reads the price that they pay, and Explore searches once more for it', async () => {
  const { marketplace, sent } = await openAs('guest', ({ world }) => {
    searchSettingsOf(world).allInPricing = true;
  });
  const { world } = marketplace;
  async function change(membership: User['membership']) {
    demoUser(world, 'guest').membership = membership;
    await act(async () => clientRef.client && refetchPremiumQueries(clientRef.client));
  }

  const places: [() => Promise<unknown>, withFee: string, without: string][] = [
    [() => openTab('ExploreTab'), '$66/hr', '$60/hr'],
    [() => openTab('TodayTab'), '$66/hr', '$60/hr'],
    [() => follow(`favs/${favoriteListsOf(world)[0]?.id}`), '$77/hr', '$70/hr'],
    [() => follow('pooldetails/1'), '$66/hr', '$60/hr'],
  ];
  for (const [open, withFee, without] of places) {
    await open();
    expect(await readPage()).toContain(withFee);
    await change({ kind: 'SUMMER', active: true });
    const words = await readPage();
    expect(words).toContain(without);
    expect(words).not.toContain(withFee);
    await change(null);
  }
  expect(sent('listingsSearch')).toHaveLength(1 + 2 * places.length);
});
