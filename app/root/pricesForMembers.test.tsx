/*
 * Follows one guest through six places that show a price, and has them join and leave a membership
 * while each is open. The price must lose its fee on the open screen, without a new visit to it.
 * The places are opened in order on one running app, and the booking steps continue from the
 * listing page before them.
 */
import { follow, openAs, press, readAtRest } from '@testing/wholeApp';
import { act } from '@testing-library/react-native';
import { clientRef } from '@/core/graphql/clientRef';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { refetchPremiumQueries } from '@/screens/App/memberships/purchase/premiumRefetchQueries';
import { demoUser, listingById } from '../../sandbox/data/lookups';
import type { User } from '../../sandbox/data/User';
import { favoriteListsOf } from '../../sandbox/favorites/favoriteLists';
import { searchSettingsOf } from '../../sandbox/search/searchSettings';

const openTab = (screen: 'TodayTab' | 'ExploreTab') =>
  act(async () => RootNavigation.navigate('GuestView', { screen }));
async function chooseTime() {
  await press('Select date & time');
  await press('Friday, July 4, 2031');
  await press('10:00 AM — 1:00 PM', 'radio');
  await press('Continue');
}
const readPage = async () => (await readAtRest()).join(' ');

test('whoever joins or leaves reads the price that they pay, at each step that is open', async () => {
  const { marketplace, sent } = await openAs('guest', ({ world }) => {
    searchSettingsOf(world).allInPricing = true;
    listingById(world, 1).pricing = {
      ...{ scheme: 'PER_GUEST', hourly: 6000 },
      ...{ includedGuests: 2, extraGuestHourly: 1000 },
    };
  });
  const { world } = marketplace;
  // Changes the membership in the sandbox behind the app's back, then refetches the premium
  // queries; without that the open screen would have no reason to change.
  async function change(membership: User['membership']) {
    demoUser(world, 'guest').membership = membership;
    await act(async () => clientRef.client && refetchPremiumQueries(clientRef.client));
  }

  // The fee is a tenth: $60 becomes $66, $70 becomes $77 and $10 becomes $11.
  const places: [() => Promise<unknown>, withFee: string, without: string][] = [
    [() => openTab('ExploreTab'), '$66/hr', '$60/hr'],
    [() => openTab('TodayTab'), '$66/hr', '$60/hr'],
    [() => follow(`favs/${favoriteListsOf(world)[0]?.id}`), '$77/hr', '$70/hr'],
    [() => follow('pooldetails/1'), '$66/hr', '$60/hr'],
    // The steps of a booking go on with the listing as its page had it.
    [() => press('Continue'), 'From $66 / hr', 'From $60 / hr'],
    [chooseTime, 'then $11 an hour', 'then $10 an hour'],
  ];
  for (const [open, withFee, without] of places) {
    await open();
    expect(await readPage()).toContain(withFee);
    await change({ kind: 'SUMMER', active: true });
    const words = await readPage();
    expect(words).toContain(without);
    expect(words).not.toContain(withFee);
    // Leaving brings the fee back, which the next place needs for its first check.
    await change(null);
  }
  // One search to begin with, then one for each joining and each leaving: 1 + 2 × 6 = 13. Opening
  // the other places adds none.
  expect(sent('listingsSearch')).toHaveLength(1 + 2 * places.length);
});
