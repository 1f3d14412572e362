/*
 * Runs the address step and the pin step together in a native stack, against a simulated
 * marketplace, and checks which address is shown, kept and saved. `openAddressStep` mounts the app
 * as a host with a new pool draft. The helpers below it then act as the host would, through the
 * field, the Continue button and the events of the map. Results are read from the screen, the
 * current route and the marketplace's listing, while its fault switches make lookups and saves
 * fail or stall.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { mapMoves } from '@testing/maps';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { navigateToOnboardingScreen } from '@/core/onboarding/navigateToOnboardingScreen';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { appStore } from '@/core/stores/appStore';
import { hideToast } from '@/core/toast/showToast';
import { demoUser } from '../../../../../../sandbox/data/lookups';
import { addDraft } from '../../../../../../sandbox/onboarding/addDraft';
import { completeStep } from '../../../../../../sandbox/onboarding/progress';
import { OnboardingAddress } from './OnboardingAddress';
import { OnboardingV2Location } from './OnboardingV2Location';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Serves two routes, the basics and the photos, so this text alone doesn't tell which of them is
 * open.
 */
const Next = () => <Text>The next step</Text>;
const Tabs = () => <Text>The host's tabs</Text>;

const SUNSET = '1420 Sunset Boulevard, Los Angeles, CA 90026, USA';
const YORK = '50 York Boulevard, Los Angeles, CA 90042, USA';
/**
 * A point in the open Pacific, where a lookup finds no address.
 */
const AT_SEA = { latitude: 30, longitude: -140 };
/**
 * Matches the 0.004 degrees to which `ArrivalMap` narrows a region with an address, so a drag
 * changes the centre and not the zoom.
 */
const SPANS = { latitudeDelta: 0.004, longitudeDelta: 0.004 };

/** The demo host has begun to list a pool, and is asked for its address. */
async function openAddressStep() {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Tabs} />
      <Stack.Screen name="Onboarding_V2_LocationInput" component={OnboardingAddress} />
      <Stack.Screen name="Onboarding_V2_GuestArrival" component={OnboardingV2Location} />
      <Stack.Screen name="Onboarding_V2_Basics" component={Next} />
      <Stack.Screen name="Onboarding_V2_AddPhotos" component={Next} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { world, now } = app.marketplace;
  const listing = addDraft(world, demoUser(world, 'host'), 'pool', now());
  for (const step of ['V2_ListingSubType', 'V2_BasicsIntro'])
    completeStep(world, listing, step, { onboardingV2: true }, now());
  // The flag, the route and the restored listing change within one `act`, so React has applied
  // them all before a test looks at the screen.
  act(() => {
    appStore.setState({ onboardingV2: true });
    app.navigation.navigate('Onboarding_V2_LocationInput');
    onboardingStore.getState().restoreOnboarding(listing.id, 'pool', [], undefined);
  });
  // `listing` is the marketplace's own object and not a copy: saves show up in it, and a test can
  // edit it to imitate a change made elsewhere.
  return { ...app, listing };
}

const field = () => screen.getByLabelText('Address');
const continueButton = () => screen.getByRole('button', { name: 'Continue' });

/**
 * Typing by itself chooses nothing. The suggestion has to appear and be pressed, and its label
 * needs to match only at the start.
 */
async function choose(text: string, suggestion: RegExp) {
  fireEvent.changeText(await screen.findByLabelText('Address'), text);
  fireEvent.press(await screen.findByRole('button', { name: suggestion }));
}

/**
 * Waits for the expected address first, since Continue might still be enabled for an earlier one,
 * and then for the button, as a press on a disabled button does nothing.
 */
async function continueWith(address: string) {
  await waitFor(() => expect(field().props.value).toBe(address));
  await waitFor(() => expect(continueButton()).toBeEnabled());
  fireEvent.press(continueButton());
}

/**
 * Resolves to the map, whose `initialRegion` gives tests the coordinates to drag away from.
 */
async function goToArrival() {
  await choose('1420 sunset', /^1420 Sunset/);
  await continueWith(SUNSET);
  return screen.findByTestId('map');
}

/**
 * Fires just the end of a drag. `isGesture: true` is what makes `ArrivalMap` look up the point;
 * without it, the event counts as a movement of the map's own.
 */
const dragTo = (point: { latitude: number; longitude: number }) =>
  fireEvent(screen.getByTestId('map'), 'regionChangeComplete', { ...SPANS, ...point }, { isGesture: true });

test('the address under the pin is the one that is saved, also after a way back', async () => {
  const events = watchEvents();
  const { listing, navigation, fetch } = await openAddressStep();
  const map = await goToArrival();
  const { latitude, longitude } = map.props.initialRegion;

  // 0.00005 degrees of latitude is about 5.5 meters, below the 10 from which a move is looked up.
  // The 0.003 degrees that follow are about 330 meters.
  dragTo({ latitude: latitude + 0.00005, longitude });
  expect(fetch).not.toHaveBeenCalledWith(expect.stringContaining('/geocode/'), expect.anything());
  dragTo({ latitude: latitude + 0.003, longitude });
  await waitFor(() => expect(field().props.value).not.toBe(SUNSET));
  const moved = field().props.value;

  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await continueWith(moved);
  await screen.findByTestId('map');
  // Typed words that were never chosen give way to the next drag. The reversed expectation below
  // waits until the field holds neither them nor the previous address.
  fireEvent.changeText(field(), '50 york');
  dragTo({ latitude: latitude - 0.003, longitude });
  await waitFor(() => expect([moved, '50 york']).not.toContain(field().props.value));
  const saved = field().props.value;
  await continueWith(saved);

  await screen.findByText('The next step');
  // The left side is put together from what the marketplace stored, so this compares the saved
  // address with the one the host saw.
  expect(`${listing.address.street}, Los Angeles, CA ${listing.address.postalCode}, USA`).toBe(saved);
  expect(events).toHaveBeenCalledWith(
    'hostLeadLocationEntered',
    expect.objectContaining({ initialAddressSubmitted: saved }),
  );
  expect(onboardingStore.getState().getLatestScreen()?.onboardingScreen.name).toBe('V2_Basics');
  expect(navigation.getCurrentRoute()?.name).toBe('Onboarding_V2_Basics');

  // Goes back past the pin step to the first one, which must show the address found under the pin
  // and not the one originally picked there.
  act(() => navigation.goBack());
  fireEvent.press(await screen.findByRole('button', { name: 'Back' }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Onboarding_V2_LocationInput'));
  expect(field().props.value).toBe(saved);
});

test('another address, chosen once the pin is done, is saved all the same, also after a look at the photos', async () => {
  const { listing, navigation } = await openAddressStep();
  await goToArrival();
  await continueWith(SUNSET);
  await screen.findByText('The next step');
  act(() => navigation.goBack());
  fireEvent.press(await screen.findByRole('button', { name: 'Back' }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Onboarding_V2_LocationInput'));

  await choose('50 york', /^50 York/);
  // Leaves for the photos while the new choice is not saved yet. On return the field must still
  // hold York, although Sunset is what the listing has stored.
  await act(async () => {
    navigateToOnboardingScreen({
      listingId: listing.id,
      listingType: 'pool',
      screenName: 'Onboarding_V2_AddPhotos',
      enteredFrom: 'HostExistingListingManagement',
    });
  });
  await act(async () => navigation.goBack());
  // A single Continue has to save the new address and lead to the next step.
  await continueWith(YORK);
  await screen.findByText('The next step');
  expect(listing.address.street).toBe('50 York Boulevard');
});

test('whoever leaves with an address that only this phone has reads so, and finds it again', async () => {
  const { listing, navigation } = await openAddressStep();
  const kept = () => screen.queryByText(/kept it on this phone/);
  // Exits, notes whether the notice was shown, and opens the address step again for the next
  // round. The toast has to be gone first, or the next call would read the notice of this one.
  async function leave() {
    await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Save & exit' })));
    await screen.findByText("The host's tabs");
    const isTold = !!kept();
    act(() => hideToast());
    await waitFor(() => expect(kept()).toBeNull());
    await act(async () => {
      navigation.navigate('Onboarding_V2_LocationInput');
      onboardingStore.getState().restoreOnboarding(listing.id, 'pool', [], undefined);
    });
    return isTold;
  }

  // Nothing has been chosen so far, so there is nothing to tell of.
  await screen.findByLabelText('Address');
  expect(await leave()).toBe(false);

  await choose('1420 sunset', /^1420 Sunset/);
  await waitFor(() => expect(continueButton()).toBeEnabled());
  expect(await leave()).toBe(true);
  // Half of another address.
  fireEvent.changeText(field(), '50 yo');
  // The words '50 yo' are no address, but the Sunset address chosen before is still kept, so the
  // notice appears.
  expect(await leave()).toBe(true);

  // The half-typed words don't survive the exit, and the kept choice is back in the field.
  await continueWith(SUNSET);
  await screen.findByTestId('map');
  // A town has no postal code, and can't be saved.
  await choose('malibu', /^Malibu/);
  await waitFor(() => expect(continueButton()).toBeEnabled());
  expect(await leave()).toBe(true);
  await waitFor(() => expect(field().props.value).toBe('Malibu, CA, USA'));

  await goToArrival();
  await waitFor(() => expect(continueButton()).toBeEnabled());
  // This address has a postal code, so the exit saves it to the listing and no notice is due.
  expect(await leave()).toBe(false);
  expect(listing.address.street).toBe('1420 Sunset Boulevard');
});

test('an address that was changed elsewhere stays, unless the host chooses one here', async () => {
  const { listing, navigation } = await openAddressStep();
  await goToArrival();
  await continueWith(SUNSET);
  await screen.findByText('The next step');

  // Changes the stored address while the app still shows Sunset.
  listing.address.street = '50 York Boulevard';
  act(() => navigation.goBack());
  await continueWith(SUNSET);
  await screen.findByText('The next step');
  // The host pressed Continue without a new choice, so the step goes on but must not write Sunset
  // over the address stored meanwhile.
  expect(listing.address.street).toBe('50 York Boulevard');
});

test('the address of one listing is not offered to another that was opened meanwhile', async () => {
  const { navigation, marketplace } = await openAddressStep();
  await goToArrival();
  const { world, now } = marketplace;
  const other = addDraft(world, demoUser(world, 'host'), 'pool', now());
  // The pin step of the first listing stays in the stack, with that listing's address in its
  // params, while the store switches to the other draft.
  act(() => {
    onboardingStore.getState().restoreOnboarding(other.id, 'pool', [], undefined);
    navigation.navigate('Onboarding_V2_Basics');
  });
  await screen.findByText('The next step');

  act(() => navigation.goBack());
  // Going back reaches that same pin step, now for the other listing, and it has to be empty.
  await waitFor(() => expect(field().props.value).toBe(''));
  expect(continueButton()).toBeDisabled();

  act(() => navigation.goBack());
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Onboarding_V2_LocationInput'));
  expect((await screen.findByLabelText('Address')).props.value).toBe('');
});

test('what is typed after a choice is no address until it is chosen', async () => {
  await openAddressStep();
  await choose('1420 sunset', /^1420 Sunset/);
  await waitFor(() => expect(continueButton()).toBeEnabled());

  fireEvent.changeText(field(), 'nowhere at all');
  // Checked without a wait: Continue has to be disabled as soon as the text differs, or the
  // earlier address could be saved under other words.
  expect(continueButton()).toBeDisabled();
  await screen.findByText("We can't find this address");
});

test.each([
  ['there is no address', () => {}],
  ['the service fails', (marketplace) => marketplace.faults.fail({ operation: 'geocode', status: 503 })],
] as [string, (marketplace: Awaited<ReturnType<typeof openAddressStep>>['marketplace']) => void][])(
  'the map goes back where %s under the pin',
  async (_why, prepare) => {
    const { marketplace } = await openAddressStep();
    const { initialRegion } = (await goToArrival()).props;
    // The fault starts only now, so that it can't disturb the way to the pin.
    prepare(marketplace);
    // Forgets the moves made while the map opened, which leaves just the way back in the list
    // below.
    mapMoves.mockClear();

    dragTo(AT_SEA);

    await screen.findByText('Unable to determine location');
    // Exactly one move is expected, to the first centre within 300 ms. The region reported by the
    // drag has no address, so the one in `initialRegion` is blanked; `toEqual` treats an undefined
    // key as absent.
    expect(mapMoves.mock.calls).toEqual([[{ ...initialRegion, address: undefined, ...SPANS }, 300]]);
    expect(field().props.value).toBe(SUNSET);
  },
);

test('an address that is picked during a lookup stays', async () => {
  const { marketplace } = await openAddressStep();
  await goToArrival();
  marketplace.faults.stall({ operation: 'geocode', times: 1 });
  dragTo({ latitude: 34.1, longitude: -118.3 });
  await choose('50 york', /^50 York/);
  await waitFor(() => expect(field().props.value).toBe(YORK));
  // Releases the stalled lookup. The pause after it gives the late answer time to arrive, and it
  // must not replace the address picked since.
  marketplace.faults.clear();
  await act(() => new Promise((done) => setTimeout(done, 400)));
  expect(field().props.value).toBe(YORK);
});

test('a map that is dragged back during a lookup keeps its address', async () => {
  const { marketplace } = await openAddressStep();
  const { latitude, longitude } = (await goToArrival()).props.initialRegion;
  marketplace.faults.stall({ operation: 'geocode', ms: 300 });
  dragTo({ latitude: latitude + 0.003, longitude });
  // This drag ends at the place the region still has, so its distance is 0. It is looked up
  // nonetheless because the first lookup is pending, and so the first answer doesn't win.
  dragTo({ latitude, longitude });
  // Outlasts both lookups, which are held up for 300 ms each.
  await act(() => new Promise((done) => setTimeout(done, 800)));
  expect(field().props.value).toBe(SUNSET);
});

test('a large map that is closed while it still moves leaves the way on open', async () => {
  await openAddressStep();
  await goToArrival();
  fireEvent.press(screen.getByRole('button', { name: 'Open the large map' }));
  const close = await screen.findByRole('button', { name: 'Close the large map' });
  // The last map on the screen is the large one. It gets the start of a drag but no end, so the
  // step still counts as dragging when the modal closes.
  fireEvent(screen.getAllByTestId('map').at(-1) as never, 'panDrag');
  fireEvent.press(close);
  await waitFor(() => expect(continueButton()).toBeEnabled());
});

test('a refused save keeps the host and their address on the step', async () => {
  const events = watchEvents();
  const { listing, marketplace, navigation, sent } = await openAddressStep();
  await goToArrival();
  marketplace.faults.fail({ operation: 'savePoolLocation', message: 'Not in this street.' });
  await continueWith(SUNSET);

  await screen.findByText('Not in this street.');
  // The state is sent in full, though the address shown has 'CA', and the listing's id goes out as
  // a string.
  expect(sent('savePoolLocation')[0]?.variables.data).toEqual({
    full_address: SUNSET,
    street_number: '1420',
    route: 'Sunset Boulevard',
    city: 'Los Angeles',
    state: 'California',
    zip_code: '90026',
    pool_id: String(listing.id),
  });
  expect(navigation.getCurrentRoute()?.name).toBe('Onboarding_V2_GuestArrival');
  expect(field().props.value).toBe(SUNSET);
  // The event belongs to a save that succeeded, so a refused one must not send it.
  expect(events).not.toHaveBeenCalledWith('hostLeadLocationEntered', expect.anything());
});
