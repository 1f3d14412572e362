/*
 * Runs the hub in a native stack on the sandbox's data, as a host, and follows links, passes,
 * badges and renewals through it. HostView lies beneath the hub so that there is a screen to go
 * back to, and Elsewhere fills the routes whose own content does not matter here. The tests change
 * the marketplace's world or set its faults before the step that should meet them, then wait for
 * what the screen shows.
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { listingById } from '../../../../../../sandbox/data/lookups';
import { beginToDos, mark } from '../../../../../../sandbox/hosting/toDos';
import { ManageListingScreen } from './ManageListingScreen';
import { ManageSpace } from './ManageSpace';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Shows the name of its route, which is how a test can tell where a press or a link has led.
 */
const Elsewhere = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;

/**
 * Ids of listings in the sandbox. The host's first listing is 1, which is what the hub falls back
 * to; 30 belongs to another host.
 */
const POOL = 1;
const COURT = 2;
const HOT_TUB = 3;
const STRANGERS = 30;

async function renderHub() {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Elsewhere} />
      <Stack.Screen name="ManageListingScreen" component={ManageListingScreen} />
      <Stack.Screen name="ManageSpaceScreen" component={ManageSpace} />
      <Stack.Screen name="AvailabilitySettings" component={Elsewhere} />
      <Stack.Screen name="MembershipSetup" component={Elsewhere} />
      <Stack.Screen name="SpaceAmenities" component={Elsewhere} />
      <Stack.Screen name="Guests" component={Elsewhere} />
      <Stack.Screen name="DynamicForm" component={Elsewhere} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  return {
    ...app,
    // Looked up at the time of the call, so a title that a test has changed meanwhile is the one
    // expected.
    titleOf: (id: number) => listingById(app.marketplace.world, id).title,
    // With the hub already in front, this hands it new params instead of adding a second hub to
    // the stack.
    open: (params?: RootStackParamList['ManageListingScreen']) =>
      act(async () => app.navigation.dispatch(CommonActions.navigate('ManageListingScreen', params))),
    goBack: () => act(async () => app.navigation.goBack()),
    // From the bottom of the stack to the top, so the last name is the screen in front.
    openRoutes: () => app.navigation.getRootState()?.routes.map(({ name }) => name),
  };
}

/**
 * Waits for the button to appear, then presses it inside an async act, so that the state changes
 * it sets off are applied before the test goes on.
 */
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => void fireEvent.press(button));
};

test('a link opens a part of the hub once, for the listing that it names', async () => {
  const { navigation, open, goBack, openRoutes, titleOf } = await renderHub();
  // Listing 3 is not the host's first, so reaching it shows that the link's id was followed and
  // not the default.
  const link = { listingId: HOT_TUB, goTo: 'availability', forwardScreen: 'GeneralSettings' } as const;
  await open({ ...link, linkHandlingID: 1 });
  await screen.findByText('AvailabilitySettings');
  // The link gave the number 3, and the editor gets '3': the hub turns the id into a string before
  // it passes it on.
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    listingId: `${HOT_TUB}`,
    forwardScreen: 'GeneralSettings',
  });
  expect(listingStore.getState().selectedListing?.title).toBe(titleOf(HOT_TUB));

  // Going back uncovers the hub. The same link then arrives again with the handled ID 1, so the
  // stack must stay at two routes.
  await goBack();
  await screen.findByRole('heading', { name: titleOf(HOT_TUB) });
  await open({ ...link, linkHandlingID: 1 });
  expect(openRoutes()).toEqual(['HostView', 'ManageListingScreen']);

  await open({ listingId: COURT, goTo: 'passes', linkHandlingID: 2 });
  await screen.findByText('MembershipSetup');
  // This route spells its param listingID and takes a number, unlike the '3' that availability got
  // above.
  expect(navigation.getCurrentRoute()?.params).toEqual({ listingID: COURT });
  await goBack();

  await open({ listingId: `${POOL}`, goTo: 'space-features', linkHandlingID: 3 });
  await screen.findByText('DynamicForm');
  // The menu of the space lies under the form, so going back from the form leads there first.
  expect(openRoutes()).toEqual(['HostView', 'ManageListingScreen', 'ManageSpaceScreen', 'DynamicForm']);
  expect(listingStore.getState().selectedListingId).toBe(`${POOL}`);
});

test('a link to another host’s listing shows and edits nothing of it', async () => {
  const { open, openRoutes, titleOf } = await renderHub();
  // The id is not among the host's listings, so the link is used up without opening an editor, and
  // the store's selection stays null.
  await open({ listingId: STRANGERS, goTo: 'availability', linkHandlingID: 1 });
  await screen.findByText('This listing isn’t one of yours.');
  expect(openRoutes()).toEqual(['HostView', 'ManageListingScreen']);
  expect(screen.queryByText(titleOf(STRANGERS))).toBeNull();
  expect(listingStore.getState().selectedListingId).toBeNull();

  // Gives up the id of the link, after which the hub picks the host's first listing and selects it
  // in both stores.
  await press('See your listings');
  await screen.findByRole('heading', { name: titleOf(POOL) });
  expect(listingStore.getState().selectedListingId).toBe(`${POOL}`);
  expect(hostAnalyticsStore.getState().selectedListingId).toBe(`${POOL}`);
});

/** The rows that ask to be looked at. */
const marked = () =>
  screen
    .queryAllByRole('button')
    .filter((row) => within(row).queryByText('REVIEW'))
    .map((row) => within(row).getAllByText(/./)[0]?.props.children);

test('introduces passes where none is on sale, whichever listing was selected before', async () => {
  const { marketplace, open } = await renderHub();
  const title = 'Introducing vedu zivues!';
  // Takes the passes of listing 1 off sale and leaves those of listing 3 alone.
  for (const pass of marketplace.world.passes) if (pass.listingId === POOL) pass.state = 'INACTIVE';
  // The store names listing 1 while the hub opens listing 3, so an introduction shown there would
  // come from the wrong listing's passes.
  hostAnalyticsStore.getState().setSelectedListingId(`${POOL}`);
  await open({ listingId: HOT_TUB });
  // The heading has to be there first, or the missing introduction could merely mean that nothing
  // has loaded.
  await screen.findByRole('heading', { name: 'Passes' });
  expect(screen.queryByText(title)).toBeNull();
  await open({ listingId: POOL });
  await screen.findByText(title);
});

test('a host whose passes did not load is not told to set up the first', async () => {
  const { marketplace, open } = await renderHub();
  // A failed request leaves no passes to count, which must not be taken for a host who has none.
  marketplace.faults.fail({ operation: 'hostPassesV2' });
  await open({ listingId: POOL });
  await screen.findByRole('button', { name: /^Manage/ });
  expect(screen.queryByText('Set up Passes')).toBeNull();
});

test('what the host was asked to look at is marked until they have', async () => {
  const { marketplace, open, goBack, sent } = await renderHub();
  const pool = listingById(marketplace.world, POOL);
  // Starts the listing's to-dos in the sandbox, from which the three marks below follow.
  beginToDos(marketplace.world, pool);
  pool.greatFor = undefined;
  await open({ listingId: POOL });
  await waitFor(() => expect(marked()).toEqual(['Space', 'Guests', 'Availability']));

  // Fails the first completion alone. The first visit to Guests therefore leaves all three rows
  // marked, and the second one clears Guests.
  marketplace.faults.fail({ operation: 'completeListingPostOnboardingStep', times: 1 });
  for (const rows of [
    ['Space', 'Guests', 'Availability'],
    ['Space', 'Availability'],
  ]) {
    await press('Guests');
    await goBack();
    await waitFor(() => expect(marked()).toEqual(rows));
  }
  // The failed attempt counts as sent as well: one for each of the two visits.
  expect(sent('completeListingPostOnboardingStep')).toHaveLength(2);

  // This row is done once the rows of its menu are.
  await press('Space');
  for (const row of ['Space features', 'Privacy']) {
    await press(row);
    await goBack();
  }
  // The loop ends on the menu of the space, so it takes one more step back to reach the hub and
  // its marks.
  await goBack();
  await waitFor(() => expect(marked()).toEqual(['Availability']));
});

test('a listing past its first steps is looked at anew each season, and stays marked until it has stickers', async () => {
  const { marketplace, open, sent } = await renderHub();
  const pool = listingById(marketplace.world, POOL);
  // Puts the seasonal item on the listing without starting its onboarding to-dos, which is why
  // Guests is not marked here.
  mark(marketplace.world, pool, 'ReviewStickers');
  pool.greatFor = [];
  await open({ listingId: POOL });
  await waitFor(() => expect(marked()).toEqual(['Space', 'Availability']));
  await press('Space');
  await press('Space features');
  // Opening the row is enough to send the update; nothing is saved in the form.
  await waitFor(() => expect(sent('updateListingWakeupChecklist')).toHaveLength(1));
});

test('comes back to the front with what has changed, and keeps it when it cannot be renewed', async () => {
  const { marketplace, open, goBack, titleOf } = await renderHub();
  const operation = 'getListingDetailsForManageScreen';
  // The very first load fails, so there is no earlier content and the hub has to offer another
  // try.
  marketplace.faults.fail({ operation, times: 1 });
  await open({ listingId: POOL });
  await press('Try again');
  await press(/^Amenities/);
  // Changed while another screen is in front, so the new title can only show if the hub asks again
  // on return.
  listingById(marketplace.world, POOL).title = 'Lemon pool';
  await goBack();
  await screen.findByRole('heading', { name: 'Lemon pool' });

  await press(/^Amenities/);
  // This time the renewal fails with content at hand: the title stays, and no second try is
  // offered in its place.
  marketplace.faults.fail({ operation, times: 1 });
  await goBack();
  await screen.findByRole('heading', { name: titleOf(POOL) });
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});
