/*
 * Runs the arrival steps together in one navigator against a simulated marketplace. A test sets up
 * the listing, walks through the steps by the labels a host would see, and then checks things such
 * as the stored listing, the requests sent and the route reached. Faults are switched on by
 * operation name to see what the steps do when loading or saving fails.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '@/core/navigation/routes';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { files } from '@/platform/files';
import { simulator } from '@/platform/simulator';
import { ListingStatus } from '../../../../../../sandbox/data/Listing';
import { OnboardingGuestAccess } from './OnboardingGuestAccess';
import { OnboardingGuestCheckin } from './OnboardingGuestCheckin';
import { OnboardingGuestParking } from './OnboardingGuestParking';
import { OnboardingWelcomeKit } from './OnboardingWelcomeKit';

const STEPS = {
  Onboarding_V2_GuestParking: OnboardingGuestParking,
  Onboarding_V2_GuestCheckin: OnboardingGuestCheckin,
  Onboarding_V2_GuestAccess: OnboardingGuestAccess,
  Onboarding_V2_WelcomeKit: OnboardingWelcomeKit,
};

// Takes spies such as the one on files.download off again, so that the next test gets the real
// function.
afterEach(() => jest.restoreAllMocks());

const renderSteps = () =>
  renderListingSteps(STEPS, { draft: { status: ListingStatus.Live, onboardingPercent: 100 } });

async function openFromHub(route: RouteName) {
  const app = await renderSteps();
  await app.goTo('HostView', route);
  // Marks the host as coming from the manage hub. The tests that open a step to save it this way
  // press 'Save' instead of 'Continue' and expect to land on HostView.
  act(() => onboardingStore.setState({ enteredFrom: 'HostExistingListingManagementV2' }));
  return app;
}

async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  // The button can be there but disabled while a step loads, and a press then would do nothing.
  await waitFor(() => expect(button).toBeEnabled());
  // The async act also gives the promises started by the press a chance to settle.
  await act(async () => void fireEvent.press(button));
}

test('a host who has just gone live prepares for guests, and ends in the hub with the steps behind them', async () => {
  const { listing, navigation, goTo } = await renderSteps();
  // Neither the cameras nor the 48 hours are touched on the way, so they must come out as they
  // went in.
  listing.rules.securityCameras = true;
  listing.arrival.toldWhen = 'FortyEightHoursBefore';
  const [photo] = listing.arrival.photos;
  const track = watchEvents();

  await goTo('HostView', 'Onboarding_V2_YouAreLive', 'Onboarding_V2_GuestParking');
  await press('Continue');

  fireEvent.press(await screen.findByRole('radio', { name: 'Side entrance' }));
  fireEvent.changeText(screen.getByLabelText('Add detailed access instructions'), 'The code is 4711.');
  // The photos are numbered anew after each removal, so pressing the second until there is none
  // leaves just the first.
  while (screen.queryByRole('button', { name: 'Remove photo 2' }))
    fireEvent.press(screen.getByRole('button', { name: 'Remove photo 2' }));
  await press('Continue');

  await press('Done');
  // toMatchObject also compares an array's length, so no onboarding step may be left between the
  // two routes.
  expect(navigation.getRootState()?.routes).toMatchObject([
    { name: 'HostView' },
    { name: 'ManageListingScreenV2', params: { listingId: `${listing.id}` } },
  ]);
  expect(listing.arrival).toMatchObject({
    entryMethod: 'SideGate',
    instructions: 'The code is 4711.',
    photos: [photo],
    toldWhen: 'FortyEightHoursBefore',
  });
  expect(listing.rules.securityCameras).toBe(true);
  expect(track).toHaveBeenCalledWith(
    'hostBookingHostPrivacy',
    expect.objectContaining({ pressedSaveExit: false }),
  );
  // Gate codes must not reach the analytics events, whatever field they might end up in.
  expect(JSON.stringify(track.mock.calls)).not.toContain('4711');
});

test('a gate code that was saved here and changed on the website is not brought back by "Back" and "Continue"', async () => {
  const { listing, navigation, goTo, routeName } = await renderSteps();
  await goTo('HostView', 'Onboarding_V2_GuestCheckin');
  fireEvent.press(await screen.findByRole('radio', { name: /^Available to greet/ }));
  await press('Continue');
  fireEvent.changeText(await screen.findByLabelText('Add detailed access instructions'), 'The code is 4711.');
  await press('Continue');
  await waitFor(() => expect(routeName()).toBe('Onboarding_V2_WelcomeKit'));
  // Changes the stored listing behind the app's back, after the app has saved its own answers.
  Object.assign(listing.arrival, { greeting: 'WillNotGreet', instructions: 'The code is 8822.' });

  await act(async () => navigation.goBack());
  await screen.findByDisplayValue('The code is 8822.');
  await act(async () => navigation.goBack());
  // The earlier tap on 'MayGreet' has to be over by now, or it would cover the newer stored
  // answer.
  await screen.findByRole('radio', { name: /self/i, checked: true });
  // Both steps are saved untouched, which would write back anything stale they still held.
  await press('Continue');
  await press('Continue');
  await waitFor(() => expect(routeName()).toBe('Onboarding_V2_WelcomeKit'));
  expect(listing.arrival).toMatchObject({ greeting: 'WillNotGreet', instructions: 'The code is 8822.' });
});

test('how guests are greeted needs no word on the way in, and leads back to the hub', async () => {
  const { listing, sent, routeName } = await openFromHub('Onboarding_V2_GuestCheckin');
  // With no instructions and no photos, the greeting still has to be accepted.
  Object.assign(listing.arrival, { greeting: 'WillGreet', instructions: '', photos: [] });

  fireEvent.press(await screen.findByRole('radio', { name: /^Available to greet/ }));
  await press('Save');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(listing.arrival.greeting).toBe('MayGreet');
  expect(sent('saveListingAccessInstruction')).toHaveLength(1);
});

test.each<[RouteName, way: 'the hub' | 'the onboarding', notes: number]>([
  ['Onboarding_V2_GuestParking', 'the hub', 1],
  ['Onboarding_V2_GuestParking', 'the onboarding', 0],
  ['Onboarding_V2_GuestCheckin', 'the hub', 1],
  ['Onboarding_V2_GuestCheckin', 'the onboarding', 0],
])('%s, opened from %s, marks %i answer that nobody has given', async (route, way, notes) => {
  const { listing, goTo } = await renderSteps();
  // Takes the answers away, so that what the steps show as chosen is just a suggestion.
  Object.assign(listing.arrival, { parkingSpaces: undefined, greeting: undefined });
  await goTo('HostView', route);
  if (way === 'the hub')
    act(() => onboardingStore.setState({ enteredFrom: 'HostExistingListingManagementV2' }));
  // Waiting for the questions matters most where 0 notes are expected, as a step still loading
  // would pass as well.
  await screen.findByText(/Where else can guests park|Someone will greet them/);
  expect(screen.queryAllByText('Suggested, not saved yet')).toHaveLength(notes);
});

test('whatever is stored about the way in is chosen, and saving it without a change changes nothing', async () => {
  const { listing, goTo, routeName } = await renderSteps();
  Object.assign(listing.arrival, { greeting: 'MayGreet', toldWhen: 'FortyEightHoursBefore' });
  // A deep copy, since saves change the simulated listing in place.
  const stored = structuredClone(listing);
  await goTo('HostView', 'Onboarding_V2_GuestAccess');
  act(() => onboardingStore.setState({ enteredFrom: 'HostExistingListingManagementV2' }));

  expect(await screen.findByRole('radio', { name: 'Available upon request' })).toBeChecked();
  const twoDays = screen.getByRole('radio', { name: '48 hours before' });
  expect(twoDays).toBeChecked();
  // Choosing something else and returning to 48 hours must leave the same answer as not touching
  // it.
  fireEvent.press(screen.getByRole('radio', { name: '24 hours before' }));
  fireEvent.press(twoDays);
  await press('Save');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(listing).toEqual(stored);
});

test('where the server has no words for it, the way in leads to a court, not to a pool', async () => {
  const { marketplace, goTo } = await renderListingSteps(STEPS, { draft: { type: 'tennisCourt' } });
  // Set to fail more than once, so that repeated attempts do not get the words after all.
  marketplace.faults.fail({ operation: 'ScreenProperties', times: 9 });
  await goTo('HostView', 'Onboarding_V2_GuestAccess');
  expect(await screen.findByText('How will guests access your space?')).toBeOnTheScreen();
});

test('what is refused keeps the host on the step, with all that they wrote', async () => {
  const { listing, routeName } = await openFromHub('Onboarding_V2_GuestAccess');
  const track = watchEvents();

  const instructions = await screen.findByLabelText('Add detailed access instructions');
  // Eleven characters 200 times make 2200, which is refused as too long.
  const tooLong = 'Turn left. '.repeat(200);
  fireEvent.changeText(instructions, tooLong);
  await press('Save');
  expect(await screen.findByText('Please keep your instructions shorter.')).toBeOnTheScreen();
  expect(routeName()).toBe('Onboarding_V2_GuestAccess');
  expect(instructions).toHaveProp('value', tooLong);
  // An event here would count a save that was refused.
  expect(track).not.toHaveBeenCalled();

  fireEvent.changeText(instructions, 'Turn left.');
  await press('Save');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(listing.arrival.instructions).toBe('Turn left.');
});

test('parking that was not saved holds back who wants to leave, and then lets them go on', async () => {
  const { marketplace, goTo, routeName } = await renderSteps();
  await goTo('HostView', 'Onboarding_V2_GuestParking');
  // Fails once: the first save is refused, and the second press finds a server that accepts it.
  marketplace.faults.fail({ operation: 'updateListingProperties', times: 1, message: 'Not on a Sunday.' });
  await press('Save & exit');
  expect(await screen.findByText('Not on a Sunday.')).toBeOnTheScreen();
  expect(routeName()).toBe('Onboarding_V2_GuestParking');
  await press('Continue');
  await waitFor(() => expect(routeName()).toBe('Onboarding_V2_GuestAccess'));
});

test.each<[RouteName, operation: string]>([
  ['Onboarding_V2_GuestParking', 'HostSettingsListingProperties'],
  ['Onboarding_V2_GuestCheckin', 'getListingDetailsForAccessScreen'],
  ['Onboarding_V2_GuestAccess', 'getOnboardingAccessDetails'],
])(
  '%s saves nothing before it has what is stored, and whoever leaves just leaves',
  async (route, operation) => {
    const { marketplace, goTo, routeName, sent } = await renderSteps();
    marketplace.faults.fail({ operation, status: 503, times: 9 });
    await goTo('HostView', route);

    await screen.findByText(/^We could not load/);
    // Continue would save, so it waits for the stored answers; "Save & exit" stays usable and
    // leaves without saving.
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await press('Save & exit');
    expect(routeName()).toBe('HostView');
    expect([...sent('saveListingAccessInstruction'), ...sent('updateListingProperties')]).toEqual([]);
  },
);

test('parking without a listing says that it could not load', async () => {
  const { goTo } = await renderSteps();
  await goTo('HostView', 'Onboarding_V2_GuestParking');
  // With no listing there is no form to load, and the step has to say so rather than stay empty.
  act(() => onboardingStore.setState({ listingId: undefined }));
  expect(await screen.findByText('We could not load your parking settings.')).toBeOnTheScreen();
});

test.each([
  [200, 'Image saved to your gallery!', 1],
  [404, 'Failed to download image. Please try again.', 0],
])('the sign to print, answered with %i: "%s"', async (status, words, saved) => {
  await openFromHub('Onboarding_V2_WelcomeKit');
  // Writes a file whatever the status, so with 404 it is the status check alone that keeps it out
  // of the gallery.
  const download = jest.spyOn(files, 'download').mockImplementation(async (_address, path) => {
    await files.writeBase64(path, '');
    return { status };
  });

  const button = await screen.findByRole('button', { name: 'Download now' });
  fireEvent.press(button);
  // The second press comes while the first is still being handled and must not start another
  // download.
  fireEvent.press(button);
  expect(await screen.findByText(words)).toBeOnTheScreen();
  expect(download).toHaveBeenCalledTimes(1);
  expect(simulator.calls('gallery', 'save')).toHaveLength(saved);
});
