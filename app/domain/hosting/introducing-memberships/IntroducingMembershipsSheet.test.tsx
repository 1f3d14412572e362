/*
 * Plays the sheet from its first slide to its button and checks the tracked events and the route
 * that opens. renderSheet mounts it closed for a demo host, with navigation mocked; open presents
 * it, press uses its buttons and restAt reports where the list has stopped. Nothing scrolls by
 * itself here, so a slide counts as arrived only after restAt.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions } from 'react-native';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { appStore } from '@/core/stores/appStore';
import { isDraft } from '../../../../sandbox/data/Listing';
import { demoUser, listingsOfHost } from '../../../../sandbox/data/lookups';
import { IntroducingMembershipsSheet } from './IntroducingMembershipsSheet';

/**
 * The rows below rest on the sandbox's data: the hot tub has bundles of hours, the pool only
 * passes of other kinds.
 */
const POOL = 1;
const HOT_TUB = 3;

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const press = (name: string) => settleAfter(() => fireEvent.press(screen.getByRole('button', { name })));

/** The list comes to rest there, whether a finger or the button has moved it. */
const restAt = (page: number) =>
  settleAfter(() =>
    fireEvent(screen.getByRole('heading'), 'momentumScrollEnd', {
      nativeEvent: { contentOffset: { x: page * Dimensions.get('window').width, y: 0 } },
    }),
  );

async function renderSheet(props: { listingId?: number; incomingOnComplete?(): void } = {}) {
  // The mock records the calls and opens no screen.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => undefined);
  const sheet = createRef<SheetHandle>();
  const app = await renderWithApp(<IntroducingMembershipsSheet sheetRef={sheet} {...props} />, {
    as: 'host',
  });
  // The ref is read when `open` is called, since it is filled only by the render.
  return { ...app, navigate, open: () => settleAfter(() => sheet.current?.present()) };
}

// After the first press the swiper shows page 1 but still rests on page 0. The second press
// therefore only scrolls to page 1 again, without an event or a further turn.
test('a second press while a slide is on its way skips none', async () => {
  const onComplete = jest.fn();
  const { open, navigate } = await renderSheet({ listingId: POOL, incomingOnComplete: onComplete });
  // Watching begins after the render, so the exact list below holds only what the slides send.
  const track = watchEvents();
  await open();
  await press('Continue');
  await press('Continue');
  await restAt(1);
  await screen.findByRole('heading', { name: 'Setting up Passes' });
  await press('Continue');
  await restAt(2);
  await press('Create a Pass');

  expect(track.mock.calls).toEqual([
    ['hostPressedNextPassOnboarding', { hostPassOnboardingPageName: 'PassType' }],
    ['hostPressedNextPassOnboarding', { hostPassOnboardingPageName: 'Details' }],
    ['hostPressedStartSellingPassOnboarding', {}],
  ]);
  expect(onComplete).toHaveBeenCalledTimes(1);
  // incomingOnComplete takes the place of both closing the sheet and navigating.
  expect(navigate).not.toHaveBeenCalled();
});

// The four rows cover the three ways out: a listing with bundles goes to their management, one
// without to the setup, and no clear listing to the host's profile.
test.each([
  ['bundles of hours to manage', HOT_TUB, undefined, ['MembershipManagement', { listingID: HOT_TUB }]],
  ['only passes of other kinds', POOL, undefined, ['MembershipSetup', { listingID: POOL }]],
  [
    'one listing beside a draft, and none given',
    undefined,
    [HOT_TUB],
    ['MembershipManagement', { listingID: HOT_TUB }],
  ],
  [
    'several, and none given',
    undefined,
    [POOL, HOT_TUB],
    ['HostView', { screen: 'HostHomeTab', params: { screen: 'ProfileScreen', initial: false } }],
  ],
])('leads a host with %s to the right screen', async (_case, listingId, owned, route) => {
  const { marketplace, open, navigate } = await renderSheet({ listingId });
  const { world } = marketplace;
  for (const listing of listingsOfHost(world, demoUser(world, 'host').id)) {
    // Host 0 takes over the finished listings that the row does not name. Drafts stay, to show
    // that they do not count as a second listing.
    if (owned && !isDraft(listing) && !owned.includes(listing.id)) listing.hostId = 0;
  }
  // Where a host manages drafts, too.
  appStore.getState().setOnboardingV2(true);
  await open();
  // Goes straight to the last slide: an offset of twice the window's width rounds to page 2.
  await restAt(2);
  await press('Create a Pass');
  expect(navigate.mock.calls).toEqual([route]);
  // No heading is left, so the sheet has closed as well as navigated.
  expect(screen.queryByRole('heading')).toBeNull();
});
