/*
 * Checks where the guide's callbacks lead, by calling a selection of them through the real hook
 * while navigation is mocked. Each goes through one helper, which also expects the sheet to be
 * dismissed exactly once. A table covers plain navigation with the pro tab on or off; two further
 * tests cover the switch to the guest view and a step of the onboarding.
 */
import { act, renderHook } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { navigateToOnboardingScreen } from '@/core/onboarding/navigateToOnboardingScreen';
import { appStore } from '@/core/stores/appStore';
import { type GuidedListing, useHostingGuideCallbacks } from './useHostingGuideCallbacks';

jest.mock('@/core/onboarding/navigateToOnboardingScreen', () => ({ navigateToOnboardingScreen: jest.fn() }));

const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
const LISTING: GuidedListing = { listingId: '7', listingType: 'pickleball' };
type Callback = keyof ReturnType<typeof useHostingGuideCallbacks>;

const onDismissSheet = jest.fn();

// Empties the recorded calls, on which the exact counts depend, but leaves the mocked
// implementations in place.
beforeEach(() => jest.clearAllMocks());

function press(callback: Callback) {
  const { result } = renderHook(() => useHostingGuideCallbacks({ ...LISTING, onDismissSheet }));
  // The callbacks are optional in their type. A name without one does nothing here, and then fails
  // the expectation below.
  act(() => result.current[callback]?.());
  expect(onDismissSheet).toHaveBeenCalledTimes(1);
}

const inDashboard = (params: object) => [
  'HostView',
  { screen: 'HostTab', params: { screen: 'Dashboard', params: { initialListingId: '7', ...params } } },
];
const inProTab = (initialTab: string) => [
  'HostView',
  { screen: 'ProTab', params: { listingId: '7', initialTab } },
];
/**
 * Any number passes as linkHandlingID; the test does not fix its value.
 */
const calendar = { poolId: '7', isTab: false, linkHandlingID: expect.any(Number) };

test.each<[Callback, boolean, unknown[]]>([
  ['onManageCalendar', true, ['CalendarScreen', calendar]],
  ['onManageCalendar', false, ['HostView', { screen: 'CalendarTab', params: calendar }]],
  ['onPromoteListing', true, inProTab('marketing')],
  ['onPromoteListing', false, inDashboard({ initialTab: 'Marketing' })],
  ['onGoToProTab', true, inProTab('fans')],
  ['onGoToProTab', false, inDashboard({})],
  ['onPremiumAddOns', true, ['ManageHostServices', LISTING]],
  ['onAskVexta', true, ['ManagePoolPricingV2', { listingId: '7' }]],
])('%s, with the pro tab: %s, opens %j', (callback, proTab, opened) => {
  // Set before the hook is rendered, because the routes are chosen from the value read during
  // render.
  appStore.getState().setProTab(proTab);
  press(callback);
  // Compares the whole list of calls, so a second navigation would fail too. toEqual ignores
  // undefined properties: inDashboard({}) matches although the hook passes an initialTab of
  // undefined.
  expect(navigate.mock.calls).toEqual([opened]);
});

test('prices around are looked up as a guest, and the way back does not lead into the host view', () => {
  // Starts from an open host view, which the expected reset then replaces with a single guest
  // route at index 0.
  jest.spyOn(RootNavigation, 'openRoutes').mockReturnValue([{ key: 'host', name: 'HostView' }]);
  const reset = jest.spyOn(RootNavigation, 'reset').mockImplementation();
  press('onBrowseLocalPools');
  expect(appStore.getState().appView).toBe('guest');
  expect(reset).toHaveBeenCalledWith({
    index: 0,
    routes: [{ name: 'GuestView', params: { screen: 'ExploreTab' } }],
  });
});

test('a step of the onboarding opens as an editor of this listing', () => {
  press('onViewPhotoGuide');
  expect(navigateToOnboardingScreen).toHaveBeenCalledWith({
    ...LISTING,
    enteredFrom: 'HostExistingListingManagementV2',
    screenName: 'Onboarding_V2_AddPhotos',
    screenParams: { openPhotoGuideInfoOnFocus: true },
  });
});
