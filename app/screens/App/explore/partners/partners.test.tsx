/*
 * Checks when the partner banner and popup appear and where they lead, on a small stack with an
 * explore screen and a blank one. `openExplore` fills the stores, renders the app with a sandbox
 * programme and waits for its sheets. The tests then press buttons by their accessible names and
 * read the outcome from the category, search and location stores. Leaving and returning goes
 * through `RootNavigation`, since the popup depends on the screen being shown again.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { searchStore } from '@/core/stores/searchStore';
import { userStore } from '@/core/stores/userStore';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { AllInPricingSheet } from '@/screens/App/explore/results/AllInPricingSheet';
import { offerPopups, popupsOf } from '../../../../../sandbox/accounts/popups';
import type { DemoRole } from '../../../../../sandbox/demoAccounts';
import { sunsetSessions } from '../../../../../sandbox/partners/sunsetSessions';
import { drawPicture } from '../../../../../sandbox/pictures/drawPicture';
import { PartnershipIntro } from './PartnershipIntro';
import { PartnershipSearchBanner } from './PartnershipSearchBanner';
import { partnerEvent } from './partnerPromotion';

const Stack = createNativeStackNavigator();
const Blank = () => null;
/**
 * The pricing sheet is mounted beside the popup so that a test can make both due at once.
 */
const Explore = () => (
  <>
    <PartnershipSearchBanner />
    <PartnershipIntro />
    <AllInPricingSheet />
  </>
);

/**
 * Matches the second category that `openExplore` stores, so `findPartnerSpaceType` finds it by
 * listing type.
 */
const BOATS = { listingTypeName: 'dockedBoat' };
/**
 * Both categories share the id 7, which does no harm to the lookup by listing type. The id must be
 * truthy, though, or the banner would take a selected category for none.
 */
const category = (slug: string, listing_type: string) => ({
  space_type: { id: 7, slug, name: slug, listing_type },
  listing_count: 3,
});

// Microtasks and `nextTick` stay real, so promise callbacks still run without a timer being
// advanced.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * `changes` is spread last and so overrides the programme's own fields. `boatSlug` renames only
 * the category of type 'dockedBoat', which lets a test give it a slug that is limited to the city.
 */
async function openExplore(changes = {}, as?: DemoRole, boatSlug = 'boat') {
  useCategoryStore.setState({ spaceTypes: [category('pool', 'pool'), category(boatSlug, 'dockedBoat')] });
  useListingSearchStore.setState({ searchInput: { input: { adults: 3 } } });
  // The demo host's first role is the guest's.
  if (as === 'host')
    userStore.getState().updateUser({ roles: [{ __typename: 'Role', id: '2', name: 'host' }] });
  // Rendered after the stores are filled, so the first render already sees the categories.
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="GuestView" component={Explore} />
      <Stack.Screen name="PoolDetailsLong" component={Blank} />
    </Stack.Navigator>,
    {
      as: as === 'guest' ? as : undefined,
      answers: { getActivePartnerships: [{ ...sunsetSessions('https://static.test'), ...changes }] },
    },
  );
  // Once for the programme to arrive, and once for the sheet that it opens.
  await settleSheets();
  await settleSheets();
  return app;
}

/**
 * `queryByRole` gives null for a missing button, where `getByRole` would throw, so these two can
 * also prove absence.
 */
const banner = () => screen.queryByRole('button', { name: 'Explore Sunset Sessions' });
const popup = () => screen.queryByRole('button', { name: 'Request a spot!' });
const searchedSlug = () => useListingSearchStore.getState().searchInput?.input.space_type_slug;
const selectedSlug = () => useCategoryStore.getState().selectedSpaceType?.space_type.slug;

/**
 * Throws when the button is missing, so a press also proves that it was shown.
 */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

/**
 * The stack keeps the explore screen mounted beneath the blank one. Coming back therefore gives it
 * focus again without resetting its local state.
 */
async function leaveAndReturn() {
  act(() => RootNavigation.navigate('PoolDetailsLong', { poolId: '1' }));
  act(() => RootNavigation.goBack());
  await settleSheets();
}

describe('the banner', () => {
  test("opens the programme's category, returns when that is cleared, and stays closed", async () => {
    await openExplore(BOATS, 'host');
    // Selected beforehand, so that the later check for undefined shows that opening the category
    // clears it.
    useCategoriesEntryStore.getState().setSelectedCollection({ title: 'Luxe escapes', search_input: {} });

    await press('Explore Sunset Sessions');
    expect([selectedSlug(), searchedSlug(), banner()]).toEqual(['boat', 'boat', null]);
    expect(useCategoriesEntryStore.getState().selectedCollection).toBeUndefined();

    // Clearing the category brings the banner back, because the press hid it through `hasCategory`
    // and left `visible` true. The close button then sets `visible` to false, and the banner goes
    // with no category selected.
    act(() => useCategoryStore.getState().setSelectedSpaceType(undefined));
    await press('Close banner');
    expect(banner()).toBeNull();
  });
});

test.each<[string, string, DemoRole | undefined]>([
  ['Explore Sunset Sessions', 'removed', 'host'],
  ['Explore Sunset Sessions', 'roofDeck', 'host'],
  ['Request a spot!', 'removed', undefined],
])(
  '"%s" takes the search for the category "%s" to Los Angeles, which alone has it',
  async (button, slug, as) => {
    // Starts elsewhere, so a Los Angeles address afterwards can only come from the press.
    searchStore
      .getState()
      .setCachedLocation({ address: 'Toronto, ON', currentLatitude: 43.65, currentLongitude: -79.38 });
    await openExplore(BOATS, as, slug);

    await press(button);
    expect([selectedSlug(), searchedSlug()]).toEqual([slug, slug]);
    expect(searchStore.getState().cachedLocation).toMatchObject({
      address: 'Los Angeles, CA',
      manualSearch: true,
    });
  },
);

// Each row gives the programme's changed fields, the role and what should be seen. In the last one
// a null picture makes the banner return null while the popup still opens; with `showBanners`
// false neither appears.
test.each<[string, object, DemoRole | undefined, { banner: boolean; popup: boolean }]>([
  ['a visitor, of the event', {}, undefined, { banner: true, popup: false }],
  ['a guest who was not offered the event', {}, 'guest', { banner: true, popup: false }],
  ['a host', BOATS, 'host', { banner: true, popup: false }],
  [
    'a guest, of a quiet programme',
    { ...BOATS, showBanners: false },
    'guest',
    { banner: false, popup: false },
  ],
  [
    'a guest, without a picture',
    { ...BOATS, mobileBannerToInsert: null },
    'guest',
    { banner: false, popup: true },
  ],
])('what is seen by %s', async (_, changes, as, seen) => {
  await openExplore(changes, as);

  expect({ banner: !!banner(), popup: !!popup() }).toEqual(seen);
});

describe('the popup', () => {
  test('of the event is marked when it opens, leads to a listing of the programme, and comes once', async () => {
    const { marketplace, navigation } = await openExplore({}, 'guest');
    const userId = Number(userStore.getState().user?.id);
    // The event's popup has to be offered to this user first: a guest without the offer sees only
    // the banner. The sandbox gets the offer as well as the user store, because the mark is read
    // back from the sandbox.
    offerPopups(marketplace.world, userId, ['partner_event']);
    act(() => userStore.getState().setUserPopups([{ id: '5', name: 'partner_event', isSeen: false }]));
    await settleSheets();
    // Nothing has been pressed yet, so opening alone must have set the mark.
    expect(popupsOf(marketplace.world, userId).get('partner_event')?.get('disabled')).toBe('true');
    // Only the path is passed on, so the check does not depend on the configured host.
    expect(drawPicture(new URL(partnerEvent.artwork).pathname)).toBeDefined();

    await press('Request a spot!');
    // Without params `poolId` is undefined, no listing matches, and the expectation below fails
    // instead of the destructuring throwing.
    const { poolId } = (navigation.getCurrentRoute()?.params ?? {}) as { poolId?: string };
    expect(marketplace.world.listings.find(({ id }) => `${id}` === poolId)).toMatchObject({
      type: 'roofDeck',
    });

    await leaveAndReturn();
    expect(popup()).toBeNull();
  });

  test('of another programme opens its category, and comes back with the screen', async () => {
    await openExplore(BOATS);

    await press('Request a spot!');
    expect([selectedSlug(), searchedSlug(), popup()]).toEqual(['boat', 'boat', null]);

    await leaveAndReturn();
    expect(popup()).toBeOnTheScreen();
  });

  test('waits for the sheet that is due with it', async () => {
    await openExplore(BOATS);
    await press('Request a spot!');

    act(() => RootNavigation.navigate('PoolDetailsLong', { poolId: '1' }));
    // Set while the other screen is in front, so both sheets become due on the same return. The
    // text query that follows includes hidden elements; otherwise a popup lying under the pricing
    // sheet would go unnoticed.
    act(() => searchStore.setState({ allInPricing: true }));
    act(() => RootNavigation.goBack());
    await settleSheets();
    await settleSheets();
    // Nor does it lie beneath.
    expect(screen.queryByText('Request a spot!', { hidden: true })).toBeNull();

    // Closing the pricing sheet is what lets the waiting popup open.
    await press('Got it');
    await settleSheets();
    expect(popup()).toBeOnTheScreen();
  });
});
