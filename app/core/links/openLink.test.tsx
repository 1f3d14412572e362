/*
 * Runs the whole app against a sandbox server, sends links into it and checks which screen comes
 * to the front, which view is chosen and what stays open beneath. A test connects, sets flags and
 * permissions, and renders before links arrive, except where a link itself starts the app.
 * Expectations read the live navigator and the stores, and wait, because some links ask the server
 * before they open anything. For answers that come late, a test stalls one named operation,
 * changes something meanwhile, lets the answer through and looks at the stack again.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, fireEvent, renderAsync, screen, userEvent, waitFor } from '@testing-library/react-native';
import { config } from '@/core/config';
import { localeStore } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { setAccessToken } from '@/core/session/accessToken';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUser } from '@/core/session/refreshUser';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { simulator } from '@/platform/simulator';
import { App } from '@/root/App';
import type { FlagName } from '../../../sandbox/accounts/featureFlags';
import { BookingStatus } from '../../../sandbox/data/Booking';
import { ListingStatus } from '../../../sandbox/data/Listing';
import { bookingsOfHost, demoUser, listingById } from '../../../sandbox/data/lookups';
import type { DemoRole } from '../../../sandbox/demoAccounts';
import { openHostHome } from './hostTargets';

type Flags = Partial<Record<FlagName, boolean>>;

/**
 * Looked up at each call and not kept, because a change of flags can replace the navigator in the
 * middle of a test.
 */
const navigation = () => appStore.getState().navigationRef;
/**
 * Names of the root's own routes, the lowest first. Tabs and pages of nested navigators don't
 * appear here: an open reservation counts as ReservationDetails, while expectScreen sees its inner
 * page, Details. Without a navigator the list is empty, so a wait can begin before the app is up.
 */
const stack = () => (navigation()?.getRootState()?.routes ?? []).map(({ name }) => name);
const arrive = (path: string) => act(async () => simulator.emit('link', `lagunex://lagunex.test${path}`));
/**
 * For proving that nothing opens. A waitFor would pass at once on a stack that is still right and
 * miss a screen that comes a moment later.
 */
const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

/**
 * Compares the innermost focused route, so a tab counts as a screen. Only the params that are
 * named have to match, and without any the name is enough.
 */
const expectScreen = (name: string, params?: object) =>
  waitFor(() => expect(navigation()?.getCurrentRoute()).toMatchObject({ name, ...(params && { params }) }));

/**
 * Without a role the app starts signed out. Flags, region and permission are set before the
 * render, so that the app never runs with other ones first.
 */
async function start(as?: DemoRole, flags: Flags = {}) {
  const sandbox = await connectToSandbox({ as, isTerse: true });
  for (const [name, value] of Object.entries(flags)) sandbox.marketplace.setFlag(name as FlagName, value);
  localeStore.getState().setRegion('US');
  // Else Home asks for the location, over whatever a link has opened.
  simulator.set({ locationPermission: 'granted' });
  await renderAsync(<App />);
  // The splash screen and the first screen after it, be that a home or the intro. Later checks
  // rely on these two when they cut them off with slice(2).
  await waitFor(() => expect(stack()).toHaveLength(2));
  return sandbox;
}

type Target = [path: string, screen: string, params?: object];

/** One after the other in one app, so that each also has to get past what the last one left open. */
async function expectTargets(view: 'guest' | 'host', targets: Target[]) {
  // The order of the targets matters, since each link meets the stack and the params that the
  // earlier ones left. The next is sent only after the last has arrived, as a newer link makes an
  // older one outdated.
  for (const [path, name, params] of targets) {
    await arrive(path);
    await expectScreen(name, params);
    expect(appStore.getState().appView).toBe(view);
    // Changing sides has to replace the view. A second GuestView or HostView further down the
    // stack would make this list longer and fail.
    expect(stack().filter((route) => route.endsWith('View'))).toEqual([
      view === 'host' ? 'HostView' : 'GuestView',
    ]);
  }
}

test("a guest's links", async () => {
  const { world } = (await start('guest')).marketplace;
  // The second pool link has no code and still expects lfl 'a': the opener leaves the key out when
  // there is none, so the value on the open page stays. Reservation 9 goes to the guest's side
  // without a question to the server, because this user's role isn't Host.
  await expectTargets('guest', [
    [
      '/pooldetails/s12?booking=membership&lfl=a',
      'PoolDetailsLong',
      { poolId: '12', prefer: 'subscription', lfl: 'a' },
    ],
    ['/pooldetails/s12', 'PoolDetailsLong', { poolId: '12', prefer: 'onetime', lfl: 'a' }],
    ['/messages/7', 'ConversationScreen', { receivers: [{ id: '7' }] }],
    // Cleared once they have become the search.
    ['/s/pool/party', 'ExploreTab', { initialTab: undefined }],
    ['/favs/3', 'FavoriteListDetails', { favoriteListId: 3 }],
    // Cleared by the membership card, as it opens the offer.
    ['/purchase-lagunex-premium', 'ProfileTab', { autoOpenLagunexPremium: null }],
    // Cleared by the profile, which looks for the listing.
    ['/hosts/onboarding/4', 'ProfileTab', { listingIdForOnboarding: null }],
    ['/profile/manage-passes', 'ManagePasses'],
    // On top of the guest's bookings: the first page of the reservation's own navigator.
    ['/reservation-details/9', 'Details'],
    ['/reservations/pending/guest', 'Dips', { status: 'upcoming' }],
  ]);
  // The link to reservation 9 opened the same Dips screen with a bookingId. It must not linger
  // once a link asks for the list alone.
  expect(navigation()?.getCurrentRoute()?.params).not.toHaveProperty('bookingId');
  // Each link chooses the list, also the one that was followed before.
  const list = (name: string) => screen.getByRole('tab', { name });
  // Leaves the list that the link chose, so that the same link has something to change. Its status
  // is the same both times; what it carries besides is a linkHandlingID.
  await userEvent.press(list('Book again'));
  expect(list('Upcoming')).not.toBeSelected();
  await arrive('/reservations/pending/guest');
  expect(list('Upcoming')).toBeSelected();
  // Left by /s/pool/party further up: the first part became the space type, the second the use
  // case. The store is asked because the tab has cleared its params by now.
  expect(useListingSearchStore.getState().searchInput?.input).toMatchObject({
    space_type_slug: 'pool',
    use_case_slugs: ['party'],
  });

  // The last three expect Invite because it was in front before them. The user is no host, so the
  // openers return without touching navigation.
  await expectTargets('guest', [
    ['/reviews/9', 'Reviews', { bookingId: '9' }],
    ['/guest-verification', 'GuestVerification'],
    ['/notification-settings', 'EditNotifications'],
    ['/notifications-screen', 'Notifications', { isFromDeepLink: true }],
    ['/invite', 'Invite'],
    // A host's links leave a guest where they are.
    ['/host', 'Invite'],
    ['/host/4/photos', 'Invite'],
    ['/reservations/past/host', 'Invite'],
  ]);

  // Another server may count nobody as a host before their first listing is live.
  const hostId = demoUser(world, 'guest').id;
  // The guest now owns a listing while their role stays as it was. For such a user addPhotos skips
  // the question whether the listing is finished and goes straight to the photos. The unusual type
  // shows below that it came from the server's answer.
  Object.assign(listingById(world, 5), { hostId, type: 'tennisCourt' });
  await expectTargets('guest', [['/hosts/onboarding/v2/5', 'Onboarding_V2_AddPhotos']]);
  expect(onboardingStore.getState()).toMatchObject({ listingId: '5', listingType: 'tennisCourt' });
});

/**
 * The number differs from link to link, so only its presence and kind can be checked.
 */
const linkHandlingID = expect.any(Number);

/**
 * Shared by the second and the pro generation. The first one leads the same onboarding link to
 * ProfileTab and shows its listings inside Dashboard.
 */
const newerTargets: Target[] = [
  ['/hosts/onboarding/4', 'ProfileScreen', { listingIdForOnboarding: null }],
  ['/reservations/past/host', 'HostAllReservationsScreen', { status: 'Past' }],
  ['/reviews-host/9', 'HostBookingReview', { bookingPendingReviewOrId: '9' }],
  // Cleared once it has become the selected one.
  ['/host/manage?listingId=4', 'ManageTab', { listingId: undefined }],
];

// Each row holds a name, the flags that make up the generation, and the targets that differ by it.
// Targets common to all three are in the body.
test.each<[string, Flags, Target[]]>([
  [
    'first',
    { onboarding_v2: false, pro_tab_mobile: false },
    [
      // Cleared by the tab, once it has shown the list.
      ['/reservations/pending/host', 'HostBookingsTab', { status: null }],
      ['/reviews-host/9', 'HostBookingReview', { bookingPendingReviewOrId: '9' }],
      ['/hosts/onboarding/4', 'ProfileTab', { listingIdForOnboarding: null }],
      ['/calendar/4', 'CalendarTab', { poolId: '4', isTab: true, linkHandlingID }],
      ['/host/manage', 'Dashboard', { initialTab: 'Manage' }],
    ],
  ],
  [
    'second',
    { onboarding_v2: true, pro_tab_mobile: false },
    [
      ...newerTargets,
      ['/calendar/4', 'CalendarTab', { poolId: '4', linkHandlingID }],
      ['/host?listingId=4&tab=marketing', 'Dashboard', { initialTab: 'Marketing', initialListingId: '4' }],
      ['/host', 'Dashboard', { initialTab: 'Performance', initialListingId: undefined }],
    ],
  ],
  [
    'pro',
    { pro_tab_mobile: true, earnings_v2: true },
    [
      ...newerTargets,
      ['/calendar/4', 'CalendarScreen', { poolId: '4', linkHandlingID }],
      ['/host?listingId=4&tab=marketing', 'ProTab', { initialTab: 'marketing', listingId: '4' }],
      ['/host?listingId=4', 'EarningsHome', { initialListingId: '4' }],
    ],
  ],
])("a host's links in the %s generation, starting from the guest view", async (_, flags, targets) => {
  const { marketplace } = await start('host', flags);
  // Compared with false because the pro row doesn't set this flag, and there the newer photos step
  // is expected too.
  const photosStep = flags.onboarding_v2 === false ? 'Onboarding_Photos' : 'Onboarding_V2_AddPhotos';
  // At 20 percent, below 100, listing 3 counts as unfinished and its photos link leads into the
  // onboarding. Listing 4 is finished and gets the plain photos screen, as does listing 5, whose
  // missing figure is read as 100.
  Object.assign(listingById(marketplace.world, 3), { onboardingPercent: 20, type: 'tennisCourt' });
  // Puts the app in the guest view first, so that the first of the host's links has to switch it.
  await expectTargets('guest', [['/favs', 'FavoritesList']]);
  // The restroom form is asked for twice in a row, but the stack below has only two DynamicForm
  // entries: one for parking, one for restroom.
  await expectTargets('host', [
    ...targets,
    ['/messages/7', 'ConversationScreen', { receivers: [{ id: '7' }] }],
    ['/host/4/pool-passes', 'PoolPassesIntro', { listingId: '4' }],
    ['/host/4/photos', 'ListingPhotosScreen', { listingId: '4' }],
    ['/host/4/video-tour', 'ListingVideosScreenV2', { listingId: '4' }],
    ['/host?listingId=4&formId=parking', 'DynamicForm', { screen: 'parking', listingId: '4' }],
    ['/host?listingId=4&formId=restroom', 'DynamicForm', { screen: 'restroom', listingId: '4' }],
    ['/host?listingId=4&formId=restroom', 'DynamicForm', { screen: 'restroom', listingId: '4' }],
    ['/host?listingId=4&showOffSeason=1', 'GoOffseason', { listing: { id: '4' } }],
    ['/hosts/onboarding/v2/4', 'ListingPhotosScreen', { listingId: '4' }],
    // The server doesn't say how far it is.
    ['/hosts/onboarding/v2/5', 'ListingPhotosScreen', { listingId: '5' }],
    ['/hosts/onboarding/v2/3', photosStep],
  ]);
  expect(onboardingStore.getState()).toMatchObject({ listingId: '3', listingType: 'tennisCourt' });
  // None has closed what the host had open, and the form that was in front did not open twice.
  expect(stack().slice(stack().indexOf('ConversationScreen'))).toEqual([
    'ConversationScreen',
    'PoolPassesIntro',
    'ListingPhotosScreen',
    'ListingVideosScreenV2',
    'DynamicForm',
    'DynamicForm',
    'GoOffseason',
    'ListingPhotosScreen',
    'ListingPhotosScreen',
    photosStep,
  ]);

  // By way of the availability settings, which lead on to the step that the link names.
  const availability = '/host?listingId=4&subMenu=availability&forwardScreen=GeneralSettings';
  await expectTargets('host', [[availability, 'Onboarding_V2_AvailabilitySettings']]);
  expect(onboardingStore.getState().listingId).toBe('4');
  // Only the first generation passes through ManageListingScreen on the way to this step.
  expect(stack().includes('ManageListingScreen')).toBe(flags.onboarding_v2 === false);
});

test.each([
  ['first', false],
  ['pro', true],
])('a reservation opens on the side that the server names, in the %s generation', async (_, isPro) => {
  const { world } = (await start('host', { onboarding_v2: false, pro_tab_mobile: isPro })).marketplace;
  const host = demoUser(world, 'host');
  const hosted = bookingsOfHost(world, host.id);
  // Two bookings in which the host has no part, neither as host nor as guest. The first is then
  // made their own trip, the second stays a stranger's.
  const [booked, foreign] = world.bookings.filter(
    (each) => !hosted.includes(each) && each.guestId !== host.id,
  );
  Object.assign(booked ?? {}, { guestId: host.id });
  // Taken from the bookings at the host's own spaces, so the server names them as the host and the
  // link can lead on to the refund.
  const refundable = hosted.find(({ status }) => status === BookingStatus.Completed);
  Object.assign(refundable ?? {}, { end: new Date() });

  // The first booking is the user's own trip, the last one is at their space. That one opens from
  // the host's side, yet the view stays the guest's, because the pool page lies on the tabs.
  await expectTargets('guest', [
    [`/reservation-details/${booked?.id}`, 'Details'],
    // On top of what they are doing as a guest.
    ['/pooldetails/s12', 'PoolDetailsLong'],
    [`/reservation-details/${hosted[0]?.id}`, 'Details'],
  ]);
  expect(stack().slice(-2)).toEqual(['PoolDetailsLong', 'ReservationDetails']);
  await arrive('/host?listingId=1&formId=restroom');
  await expectScreen('DynamicForm');
  // The form, too, comes on top without a change of view, though it belongs to hosting.
  expect(stack().slice(-3)).toEqual(['PoolDetailsLong', 'ReservationDetails', 'DynamicForm']);
  // With the tabs in front again, the refund link does switch to the host view, unlike the links
  // before it.
  await act(async () => RootNavigation.navigate('GuestView'));
  await expectTargets('host', [
    [
      `/reservation-details/${refundable?.id}?openInitiateRefundModal=1`,
      'InitiateRefund',
      { reservation: { id: `${refundable?.id}` } },
    ],
    // Nothing is known of its side, so the page says what is wrong.
    [`/reservation-details/${foreign?.id}`, 'Details'],
  ]);
  // The side came back as 'unanswered', so openReservation opened the page itself and left the
  // explanation to it. An answer without a host would have led to the list instead.
  await screen.findByText('Reservation unavailable');

  // No host is named for a space that is gone.
  Object.assign(listingById(world, Number(booked?.listingId)), { status: ListingStatus.Rejected });
  // The server answers but names no host, so the side is undefined and the host view falls back to
  // its list of reservations. This is the separate screen in the first generation as well, not its
  // HostBookingsTab.
  await expectTargets('host', [[`/reservation-details/${booked?.id}`, 'HostAllReservationsScreen']]);
});

test('a second press on the push of a reservation opens nothing on its page', async () => {
  await start('guest');
  // One to which a lifeguard could be added.
  await arrive('/reservation-details/1');
  // openReservation itself only opens Dips with the bookingId. The reservation follows from there,
  // hence the wait.
  await waitFor(() => expect(stack().slice(2)).toEqual(['Dips', 'ReservationDetails']));
  // Now the page is in front, so openReservation hands it the same params with refresh set, and
  // returns before it looks for the side.
  await arrive('/reservation-details/1');
  await pause(300);
  expect(stack().slice(2)).toEqual(['Dips', 'ReservationDetails']);
});

test("a message opens on what lies on the tabs, after the chat's rules, and only once", async () => {
  await start('guest');
  // Sends the first message link by way of ChatRules, which opens the conversation in its
  // onSuccess.
  userStore.getState().updateUser({ accept_chat_rules: false });
  await arrive('/pooldetails/s12');
  // A newer link would take its place.
  await expectScreen('PoolDetailsLong');
  await arrive('/messages/7');
  for (const rule of await screen.findAllByRole('checkbox')) fireEvent.press(rule);
  fireEvent.press(screen.getByRole('button', { name: 'I understand' }));
  await expectScreen('ConversationScreen', { receivers: [{ id: '7' }] });

  // No rules this time, since the person has just accepted them. Somebody else's conversation gets
  // a screen of its own.
  await arrive('/messages/8');
  await expectScreen('ConversationScreen', { receivers: [{ id: '8' }] });
  const known = { receivers: [{ id: '8', firstName: 'Ana', lastName: 'Lee', imageUrl: null }] };
  // Stands for a screen that has learned the name meanwhile. The link knows only the id and would
  // bring empty names, so following it again must leave these params alone.
  await act(async () => RootNavigation.setParams(known));
  await arrive('/messages/8');
  await expectScreen('ConversationScreen', known);
  // One screen for 7 and one for 8. The repeated link has added none, and the rules are gone from
  // the stack.
  expect(stack().slice(2)).toEqual(['PoolDetailsLong', 'ConversationScreen', 'ConversationScreen']);
});

test.each([
  ['guest', 'GuestView'],
  ['host', 'GuestView'],
  ['host', 'HostView'],
] as const)(
  "a %s's links to passes and to an unfinished space close nothing on the %s",
  async (role, view) => {
    const { marketplace } = await start(role, { onboarding_v2: true });
    const { world } = marketplace;
    const hostId = demoUser(world, role).id;
    Object.assign(listingById(world, 2), { hostId });
    // Listing 2 stays finished and gets only a notice. Listing 3, at 20 percent, is greeted with
    // the offer to continue.
    Object.assign(listingById(world, 3), { hostId, onboardingPercent: 20 });
    // Leaves the view as the only route, without the splash screen, which is why the stack at the
    // end begins with it.
    await act(async () => RootNavigation.resetTo(view));
    // Something must lie on the tabs. Otherwise the onboarding link would go to the profile, and
    // the passes link would open the profile's tab first.
    await act(async () => RootNavigation.navigate('EditPublicInfo'));

    await arrive('/hosts/onboarding/2');
    await screen.findByText('This listing is already completed');
    await arrive('/profile/manage-passes');
    await expectScreen('ManagePasses');
    await arrive('/hosts/onboarding/3');
    await screen.findByText('Ready to continue?');
    expect(stack()).toEqual([view, 'EditPublicInfo', 'ManagePasses', 'Onboarding_V2_ReadyToContinue']);
  },
);

test.each([
  ['/reservation-details/1', 'reservationHost', 'ReservationDetails'],
  ['/hosts/onboarding/v2/4', 'listingProgress', 'ListingPhotosScreen'],
])('%s opens for whoever waits for it, and for nobody else', async (path, operation, target) => {
  const { marketplace, sent } = await start('host', { onboarding_v2: true, pro_tab_mobile: true });
  // Follows the link, holds back the server's answer, does something in the meantime and only then
  // lets the answer through. The caller checks whether the link still opened.
  async function follow(meanwhile: () => unknown) {
    // The same operation is sent once per call of follow, so only one more than before proves that
    // this link has asked.
    const before = sent(operation).length;
    marketplace.faults.stall({ operation });
    await arrive(path);
    await waitFor(() => expect(sent(operation)).toHaveLength(before + 1));
    await act(async () => void meanwhile());
    marketplace.faults.clear();
    await pause(300);
  }

  // Another tab of the same view is enough to count as having left.
  await follow(() => RootNavigation.navigate('HostView', { screen: 'MessageTab' }));
  await expectScreen('MessageTab');
  await follow(() => RootNavigation.navigate('Invite'));
  expect(stack().at(-1)).toBe('Invite');
  // A newer link may lead to where the host is.
  await follow(() => simulator.emit('link', 'lagunex://lagunex.test/invite'));
  // Invite was in front already, so the person's whereabouts may show no change. The older link is
  // also dropped because a newer one has come.
  expect(stack().at(-1)).toBe('Invite');
  // The host's own flags can arrive late, and restart navigation.
  await follow(() => appStore.getState().setProTab(false));
  // A replaced navigator doesn't count as leaving: watchPerson compares it with the one it began
  // with and then answers no. The link still opens.
  await waitFor(() => expect(stack().at(-1)).toBe(target));
});

test.each([
  ['/reservation-details/1', 'reservationHost', 'ReservationDetails'],
  ['/hosts/onboarding/v2/4', 'listingProgress', 'ListingPhotosScreen'],
])(
  '%s starts the app, and opens though the app asks for the location meanwhile',
  async (path, operation, target) => {
    // Done without start, because the stall and the first link must be in place before the render,
    // and start would grant the location.
    const { marketplace } = await connectToSandbox({ as: 'host', isTerse: true });
    marketplace.faults.stall({ operation });
    localeStore.getState().setRegion('US');
    appStore.getState().handleAppView('guest');
    simulator.set({ initialLink: `lagunex://lagunex.test${path}`, locationPermission: 'denied' });
    await renderAsync(<App />);
    await expectScreen('UserLocation');
    // Makes sure that the question went out before the stall is lifted. Otherwise the answer might
    // not overlap with the location screen at all.
    await waitFor(() =>
      expect(marketplace.requests.map(({ operationName }) => operationName)).toContain(operation),
    );
    marketplace.faults.clear();
    // Nobody answers the location screen here, and still the target has to end up on top. The
    // app's own screen must not count as the person going elsewhere.
    await waitFor(() => expect(stack().at(-1)).toBe(target));
  },
);

test.each([
  ['signed in', 'guest', 'GuestView'],
  ['signed out', undefined, 'IntroScreen'],
] as const)('%s, a link to something in Australia says so and opens nothing', async (_, as, home) => {
  // Puts Australia under a path of the same host, so that only the /au/ at the start tells its
  // links from the others.
  jest.replaceProperty(config, 'WEB_URL_AU', 'https://lagunex.test/au/');
  simulator.set({ initialLink: 'https://lagunex.test/au/pooldetails/s1' });
  await start(as);
  const expectNotice = async () => {
    await userEvent.press(await screen.findByRole('button', { name: 'OK' }));
    expect(stack().at(-1)).toBe(home);
  };
  await expectNotice();

  // The same once the app is running, and with the app's own scheme in place of the web address.
  await arrive('/au/reservation-details/1');
  await expectNotice();
});

test('a link to past reservations opens their tab on the first home', async () => {
  await start('host', { onboarding_v2: false, pro_tab_mobile: false });
  await expectTargets('host', [['/reservations/past/host', 'HostBookingsTab', { status: null }]]);
  // The status is cleared from the params by now, so the selected tab is the proof that it was
  // used.
  expect(screen.getByRole('tab', { name: 'Past' })).toBeSelected();
});

test("the host's home comes to the front, also from under their profile", async () => {
  await start('host', { pro_tab_mobile: true });
  await expectTargets('host', [['/hosts/onboarding/4', 'ProfileScreen']]);
  // Called directly, as no link is involved. The profile opened above lies over the home and must
  // not stay in front.
  act(openHostHome);
  await expectScreen('HostHomeScreen');
});

test('a reservation whose side is found only after a sign-out does not open', async () => {
  const { faults, requests } = (await start('host')).marketplace;
  faults.stall({ operation: 'reservationHost' });
  await arrive('/reservation-details/1');
  await waitFor(() =>
    expect(requests.map(({ operationName }) => operationName)).toContain('reservationHost'),
  );

  // Signing out while the answer is still held back is what the session watch in openLink has to
  // notice once it comes.
  await act(async () => handleLogout());
  faults.clear();
  await pause(500);

  expect(stack()).toEqual(['IntroScreen']);
});

describe('signed out, a link that needs a user asks for a sign-in', () => {
  // Signs in without going through the screens. The token comes before refreshUser, and the reset
  // to HostView comes last and takes AuthIntro off the stack.
  async function signIn({ marketplace, client }: Awaited<ReturnType<typeof start>>) {
    await act(async () => {
      await setAccessToken({ accessToken: marketplace.signIn('host') });
      await refreshUser(client);
      appStore.getState().handleAppView('host');
      RootNavigation.resetTo('HostView');
    });
  }

  test("and opens in the navigator that the user's slow flags bring", async () => {
    const sandbox = await start(undefined, { pro_tab_mobile: false });
    // Off for everybody else and on for hosts, so the value changes with the sign-in and
    // navigation has to start anew.
    sandbox.marketplace.setFlag('pro_tab_mobile', true, 'host');
    await arrive('/calendar/4');
    await expectScreen('AuthIntro');
    const before = navigation();

    // Delays the answer by 600 ms instead of holding it, so HostView is up with the old flags
    // before the new ones arrive.
    sandbox.marketplace.faults.stall({ operation: 'featureFlags', ms: 600 });
    await signIn(sandbox);
    await expectScreen('CalendarScreen', { poolId: '4' });
    expect(navigation()).not.toBe(before);
    // The link has outlived the change of navigator and opened once, in the pro generation's
    // CalendarScreen and not in a tab.
    expect(stack()).toEqual(['SplashScreen', 'HostView', 'CalendarScreen']);
  });

  test('and is forgotten when the person backs out', async () => {
    const sandbox = await start();
    await arrive('/invite');
    await expectScreen('AuthIntro');
    await act(async () => RootNavigation.goBack());

    await signIn(sandbox);
    // A later link that does arrive shows that there was time enough for the forgotten one to
    // open.
    await arrive('/guest-verification');
    await expectScreen('GuestVerification');
    expect(stack()).not.toContain('Invite');
  });
});

test('a support link changes the account only once the person has agreed', async () => {
  const { marketplace } = await start('guest');
  marketplace.setFlag('pro_tab_mobile', false, 'host');
  // Encoded because the token travels as a query value, where some characters would otherwise
  // change its meaning.
  const link = `/ghost?a=${encodeURIComponent(marketplace.signIn('host'))}`;

  await arrive(link);
  await userEvent.press(await screen.findByText('Cancel'));
  // Cancelling leaves the guest signed in. The same link then asks again, as nothing remembers the
  // refusal.
  expect(userStore.getState().user?.firstname).toBe('Maya');

  await arrive(link);
  await userEvent.press(await screen.findByText('Switch account'));
  await waitFor(() => expect(stack().at(-1)).toBe('HostView'));
  // The new user's flags restart the navigator.
  await pause(500);
  // Checked again after the pause, since a restart of the navigator could have lost the host's
  // view.
  expect(stack().at(-1)).toBe('HostView');
  expect(userStore.getState().user?.firstname).toBe('Daniel');
});
