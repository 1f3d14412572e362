/*
 * Starts the whole app from a link, against a sandbox marketplace, and checks the text and the
 * route that the person ends up with. The tables pair a kind of link with a path and a text to
 * look for, grouped by who may open it. `startBy` delivers the link as the one that launched the
 * app; `followAgain` then sends it to the running app, so a row of a link that opens a screen
 * covers both ways in.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { opensApp } from '@testing/opensApp';
import { act, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { localeStore } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { appStore } from '@/core/stores/appStore';
import { simulator } from '@/platform/simulator';
import { App } from '@/root/App';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import { ListingStatus } from '../../../sandbox/data/Listing';
import { listingById } from '../../../sandbox/data/lookups';
import type { DemoRole } from '../../../sandbox/demoAccounts';
import { LinkType } from './handleLinkUrl';
import { openHostHome } from './hostTargets';

/**
 * `kind` only feeds the test titles and the check that the tables are complete; `path` and `sees`
 * drive the test.
 */
type Case = [kind: keyof typeof LinkType, path: string, sees: string | RegExp];

const forAnybody: Case[] = [
  ['ListingDetails', '/pooldetails/s1', 'Monthly passes offered!'],
  ['Search', '/s/pickleball', 'The Dink Den'],
  ['Favorites', '/favs', 'This is where you see the listings you love.'],
  // What is on offer goes by the season.
  [
    'PurchaseLagunexPremium',
    '/purchase-lagunex-premium',
    /^(One pass, all summer|Warm water, month by month)$/,
  ],
  ['NotificationsScreen', '/notifications-screen', "You're all caught up!"],
];

/** Links that leave the person where they are. */
const openingNothing: Case[] = [
  ['Empty', '/termsandconditions', 'Escape Locally.'],
  ['Ghost', '/ghost?a=token', 'Switch to another account?'],
];

const forGuests: Case[] = [
  ['GuestVerification', '/guest-verification', 'Complete both steps below to be fully verified.'],
  ['Invite', '/invite', 'Gift a friend $10'],
  ['Message', '/messages/2', /^Ha, approved\./],
  ['NotificationSettings', '/notification-settings', 'Transactional text messages'],
  ['ReservationDetails', '/reservation-details/1', 'Add a lifeguard'],
  ['Reviews', '/reviews/1', "Daniel's Olive Grove Saltwater Pool"],
  ['Reservations', '/reservations/upcoming/guest', 'Invited by Giulia'],
  ['Profile', '/profile/manage-passes', 'See how Passes work'],
];

const forHosts: Case[] = [
  ['HostOnboarding', '/hosts/onboarding/1', 'Ready to continue?'],
  ['HostOnboardingPhotosV2', '/hosts/onboarding/v2/1', 'Here’s your listing gallery!'],
  ['HostManagePhotosV2', '/host/2/photos', 'Add photos to your listing'],
  ['HostManageVideoTourV2', '/host/2/video-tour', 'POV tour example'],
  ['Host', '/host?listingId=2&tab=marketing', 'Market like an expert'],
  ['Calendar', '/calendar/2', 'Tap on a date to edit its price and availability'],
  ['ReviewHost', '/reviews-host/1', 'How was your guest?'],
];

const address = (path: string) => `lagunex://lagunex.test${path}`;
/**
 * `findAllByText` waits for the text and accepts several matches, where `findByText` would fail on
 * a text that is shown twice.
 */
const see = async (text: string | RegExp) =>
  expect((await screen.findAllByText(text)).length).toBeGreaterThan(0);

const currentRoute = () => appStore.getState().navigationRef?.getCurrentRoute()?.name;

/** Signed out, the link starts the app. */
async function startBy(path: string) {
  // Else Home asks for the location, over whatever the link has opened.
  simulator.set({ locationPermission: 'granted', initialLink: address(path) });
  // No review is pending and there are no popups, so neither has anything to show over the link's
  // screen.
  const { marketplace } = await connectToSandbox({
    answers: { latestBookingPendingReview: null, getPopups: [] },
    isTerse: true,
  });
  // The links to the onboarding are for a listing that is not finished.
  const draft = { status: ListingStatus.Waitlisted, onboardingPercent: 40 };
  // Only the plural `/hosts/` paths match, and both name listing 1; `/host/2/photos` leaves the
  // data as it is. The change has to come before the app renders and asks for the listing.
  if (path.startsWith('/hosts/')) Object.assign(listingById(marketplace.world, 1), draft);
  localeStore.getState().setRegion('US');
  await renderAsync(<App />);
  return marketplace;
}

const openGuestHome = () => RootNavigation.navigate('GuestView', { screen: 'TodayTab' });

/** The same link once more, from the home view that has been under the screen. */
async function followAgain(path: string, sees: string | RegExp, openHome: () => void) {
  // Read while the link's screen is still open, since it is what the second visit is compared
  // with.
  const target = currentRoute();
  await act(async () => openHome());
  // Without this wait the route check after the link could pass on the old screen, even if the
  // link did nothing.
  await waitFor(() => expect(currentRoute()).not.toBe(target));
  await act(async () => simulator.emit('link', address(path)));
  await waitFor(() => expect(currentRoute()).toBe(target));
  await see(sees);
}

test('the tables name every kind of link', () => {
  const kinds = [...forAnybody, ...openingNothing, ...forGuests, ...forHosts].map(([kind]) => kind);
  // A numeric enum also maps its numbers back to names, so its values are names and numbers mixed;
  // only the names are kept. As both lists are compared whole, a new kind without a row fails
  // here, and so does a kind listed twice.
  const all = Object.values(LinkType).filter((kind) => typeof kind === 'string');
  expect(kinds.sort()).toEqual(all.sort());
});

test('the phone gives the app the web page of each', () => {
  const paths = [...forAnybody, ...forGuests, ...forHosts].map(([, path]) => path);
  // Comparing the leftovers with an empty list makes a failure print the very paths that the phone
  // would not hand over.
  expect(paths.filter((path) => !opensApp(path))).toEqual([]);
});

test.each(openingNothing)('%s: %s opens no screen', async (_, path, sees) => {
  await startBy(path);
  await see(sees);
  expect(currentRoute()).toBe('IntroScreen');
});

test.each(forAnybody)('%s: %s opens without a sign-in', async (_, path, sees) => {
  await startBy(path);
  await see(sees);
  await followAgain(path, sees, openGuestHome);
});

// The role goes in front of each row, so that the title and the arguments line up: `['guest',
// 'Invite', '/invite', 'Gift a friend $10']`.
test.each([
  ...forGuests.map((each) => ['guest' as DemoRole, ...each] as const),
  ...forHosts.map((each) => ['host' as DemoRole, ...each] as const),
])('a %s signs in for %s: %s', async (role, _, path, sees) => {
  const marketplace = await startBy(path);
  await waitFor(() => expect(whereabouts.isSigningIn()).toBe(true));
  // The link has to wait behind the sign-in, not open underneath it.
  expect(screen.queryByText(sees)).toBeNull();
  // `LinkHandler` checks for a user once more after the sign-in, so the auth data has to be in
  // place before the flow ends.
  setAuthData({ access_token: marketplace.signIn(role) });
  await act(endFlow);
  await see(sees);

  // By now the person is signed in, so the second visit opens with no sign-in between.
  await followAgain(path, sees, role === 'host' ? openHostHome : openGuestHome);
});
