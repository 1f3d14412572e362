/*
 * Runs a number of onboarding steps in a real navigator against a simulated marketplace, to check
 * what is saved, when, and for which listing. `open` starts the app as a guest or a host, and
 * `openDraft` adds two unfinished pool listings and makes the first the current one. Tests then
 * answer by pressing radios and buttons, plant faults by operation name, and look at the listings,
 * the requests sent and the route reached. The stores outlive a single screen, so many cases are
 * about answers that must stay with their listing, or with their host.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { RootStackParamList, RouteName } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { handleLogout } from '@/core/session/handleLogout';
import { appStore } from '@/core/stores/appStore';
import { OnboardingDetails } from '@/screens/App/host/onboarding/basics/OnboardingDetails';
import { ListingStatus } from '../../../../../sandbox/data/Listing';
import { demoUser, listingsOfHost } from '../../../../../sandbox/data/lookups';
import { OnboardingPoolStructureType } from './basics/OnboardingPoolStructureType';
import { OnboardingAvailabilitySettings } from './booking-setup/OnboardingAvailabilitySettings';
import { OnboardingBookingPreferences } from './booking-setup/OnboardingBookingPreferences';
import { OnboardingCancellationPolicy } from './booking-setup/OnboardingCancellationPolicy';

const Stack = createNativeStackNavigator<RootStackParamList>();
const SCREENS = {
  Onboarding_V2_ListingSubType: OnboardingPoolStructureType,
  Onboarding_V2_Basics: OnboardingDetails,
  Onboarding_V2_PrivacyLevel: OnboardingDetails,
  Onboarding_V2_AvailabilitySettings: OnboardingAvailabilitySettings,
  Onboarding_V2_BookingPreferences: OnboardingBookingPreferences,
  Onboarding_V2_CancellationPolicy: OnboardingCancellationPolicy,
} satisfies { [Name in RouteName]?: unknown };
const OTHERS: RouteName[] = [
  'IntroScreen',
  'Onboarding_V2_ListingType',
  'Onboarding_V2_BasicsIntro',
  'Onboarding_V2_ListingDescription',
];
/**
 * Writes out its own route name, which lets a test tell by text where it has landed.
 */
const Other = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;

async function open(as: 'guest' | 'host' = 'host') {
  // A stack starts at its first screen, so the view that fits the role is put first.
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name={as === 'host' ? 'HostView' : 'GuestView'} component={Other} />
      <Stack.Screen name={as === 'host' ? 'GuestView' : 'HostView'} component={Other} />
      {OTHERS.map((name) => (
        <Stack.Screen key={name} name={name} component={Other} />
      ))}
      {Object.entries(SCREENS).map(([name, component]) => (
        <Stack.Screen key={name} name={name as RouteName} component={component} />
      ))}
    </Stack.Navigator>,
    { as },
  );
  await act(async () => appStore.getState().setOnboardingV2(true));
  const { world } = app.marketplace;
  const goTo = (name: keyof typeof SCREENS) => act(async () => app.navigation.navigate(name));
  return { ...app, world, goTo };
}

/** The demo host lists a pool, and has answered half of the questions. */
async function openDraft(name: keyof typeof SCREENS, enteredFrom: EnteredFrom = 'HostOnboardingFlow') {
  const app = await open();
  const [listing, other] = listingsOfHost(app.world, demoUser(app.world, 'host').id);
  if (!listing || !other) throw new Error('The demo host has too few listings.');
  // Both become unfinished pools, so that a test can turn from one to the other and any difference
  // comes from the test itself.
  for (const each of [listing, other])
    Object.assign(each, { type: 'pool', status: ListingStatus.Waitlisted, onboardingPercent: 50 });
  // Makes a listing the current one in the store without navigating, so a step that is open has to
  // follow along.
  const goOnWith = (id: number) =>
    act(async () => onboardingStore.getState().restoreOnboarding(id, 'pool', [], enteredFrom));
  // The step opens before there is a current listing, and has to take it up once the store has
  // one.
  await app.goTo(name);
  await goOnWith(listing.id);
  return { ...app, listing, other, goOnWith };
}

/**
 * Unlike a `find` query this does not wait: it throws if the button is missing, so the screen has
 * to be there first.
 */
const press = (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));
/**
 * Lets 120 real milliseconds pass inside `act`, so that late answers are still applied to the
 * screen.
 */
const pause = () => act(() => new Promise((done) => setTimeout(done, 120)));
const choose = async (name: RegExp) => fireEvent.press(await screen.findByRole('radio', { name }));

test('the first answer makes one listing, however its saving goes', async () => {
  const { goTo, marketplace, sent, world } = await open('guest');
  const count = world.listings.length;
  await goTo('Onboarding_V2_ListingSubType');
  await screen.findByRole('radio', { name: /Lap pool/ });
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await choose(/Lap pool/);

  // The listing is created but the answer is lost, and with `myPools` failing too the step can
  // only report an error. The next press must carry on with that listing instead of making a
  // second.
  marketplace.faults.lose({ operation: 'createListing', times: 1 });
  marketplace.faults.fail({ operation: 'myPools', times: 1 });
  await press('Continue');
  await screen.findByText('Error creating listing, please try again');
  expect(world.listings).toHaveLength(count + 1);

  // Now the listing is known but its properties are refused. The person already counts as a host
  // at this point, and the chosen radio has to stay for the third press.
  marketplace.faults.fail({ operation: 'updateListingProperties', times: 1, message: 'Not on a Sunday.' });
  await press('Continue');
  await screen.findByText('Not on a Sunday.');
  expect(screen.getByRole('radio', { name: /Lap pool/ })).toBeChecked();
  expect(appStore.getState().appView).toBe('host');

  await press('Continue');
  await screen.findByText('Onboarding_V2_BasicsIntro');
  // Three presses of Continue, one creation.
  expect(sent('createListing')).toHaveLength(1);
  expect(world.listings).toHaveLength(count + 1);
  expect(world.listings.at(-1)?.details).toMatchObject({ poolType: 'Lap pool' });
});

test('whoever has no pool goes back to all kinds of space', async () => {
  const { navigation, goTo } = await open();
  await act(async () => navigation.navigate('Onboarding_V2_ListingType'));
  await goTo('Onboarding_V2_ListingSubType');
  await act(async () => void fireEvent.press(screen.getByRole('link', { name: 'Not a pool?' })));
  // The step has to be gone from the history, and the list of types must be there once, not pushed
  // a second time.
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual([
    'HostView',
    'Onboarding_V2_ListingType',
  ]);
});

test('a listing that is made after its host has signed out makes no host of the next person', async () => {
  const { goTo, marketplace, world } = await open('guest');
  const count = world.listings.length;
  await goTo('Onboarding_V2_ListingSubType');
  await choose(/Lap pool/);
  // Holds the creation back until after the sign-out; clearing the faults then lets it through.
  marketplace.faults.stall({ operation: 'createListing' });
  await press('Continue');
  act(() => handleLogout());
  marketplace.faults.clear();
  await waitFor(() => expect(world.listings).toHaveLength(count + 1));
  // The listing exists before the app has its answer, so without this wait the checks below could
  // pass too early.
  await pause();
  expect(appStore.getState().appView).toBe('guest');
  expect(onboardingStore.getState().listingId).toBeUndefined();
});

test('a step saves its answers, and completes itself whatever else is open', async () => {
  const { sent, listing } = await openDraft('Onboarding_V2_PrivacyLevel');
  await choose(/Nobody can see in/);
  await press('Continue');
  await screen.findByText('Onboarding_V2_ListingDescription');
  expect(listing.privacy).toBe('Secluded');
  // The name sent is the route's without its first part: `Onboarding_V2_PrivacyLevel` is completed
  // as `V2_PrivacyLevel`.
  expect(sent('completeOnBoardingScreen')).toMatchObject([
    { variables: { input: { listingId: listing.id, onboardingScreenName: 'V2_PrivacyLevel' } } },
  ]);
});

test.each(['first', 'second'])(
  'in the manage hub of the %s generation a step saves and leads back to it',
  async (name) => {
    const { sent, listing } = await openDraft(
      'Onboarding_V2_CancellationPolicy',
      'HostExistingListingManagementV2',
    );
    // `openDraft` leaves this on, so the row for the first generation has to switch it off.
    await act(async () => appStore.getState().setOnboardingV2(name === 'second'));
    await screen.findByRole('heading', { name: /cancel/i });
    await choose(/^Moderate/);
    await press('Save');
    await screen.findByText('HostView');
    expect(listing.cancellationPolicy.title).toBe('Moderate');
    // Changing a setting from the hub is not progress in onboarding, so no step may be reported as
    // completed.
    expect(sent('completeOnBoardingScreen')).toEqual([]);
  },
);

test.each<[EnteredFrom, notes: number]>([
  ['HostExistingListingManagementV2', 1],
  ['PerformanceTips', 1],
  ['HostOnboardingFlow', 0],
])('opened from %s, a step marks %i answer that the host has not given', async (enteredFrom, notes) => {
  const { other, goTo, goOnWith } = await openDraft('Onboarding_V2_PrivacyLevel', enteredFrom);
  const countNotes = () => screen.queryAllByText('Suggested, not saved yet').length;
  // Without a stored answer the step preselects one. When a listing is being managed that choice
  // carries a note, as it could pass for a saved setting; in onboarding it carries none.
  other.privacy = undefined;
  await goOnWith(other.id);
  await screen.findByRole('radio', { name: /Only the host can see in|Only you can see in/, checked: true });
  expect(countNotes()).toBe(notes);

  await goTo('Onboarding_V2_AvailabilitySettings');
  await choose(/^Seasonally/);
  // This choice brings up a further line about the opening period, and the number of notes has to
  // stay as it was.
  await screen.findByText(/^You're open from/);
  expect(countNotes()).toBe(notes);
});

test('a step whose answers did not load has nothing to save', async () => {
  const { marketplace, sent, goTo } = await open();
  // Set before the step has a listing, since giving it one below is what starts the loading.
  marketplace.faults.fail({ operation: 'HostSettingsListingProperties' });
  await goTo('Onboarding_V2_BookingPreferences');
  act(() => onboardingStore.getState().setListingId(1));
  await screen.findByText('We could not load these settings.');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  // Leaving is still possible, but must send nothing: values that never loaded would overwrite the
  // ones the listing has.
  await press('Save & exit');
  await screen.findByText('HostView');
  expect(sent('updateListingProperties')).toEqual([]);
});

test('whoever goes back from a step finds their answer there again, until it is saved', async () => {
  const { listing, goTo, goOnWith, navigation } = await openDraft('Onboarding_V2_PrivacyLevel');
  // Going back closes the step and `goTo` opens it afresh, so an answer that is still there was
  // kept outside the screen.
  const comeBack = async () => {
    await act(async () => navigation.goBack());
    await goTo('Onboarding_V2_PrivacyLevel');
    await goOnWith(listing.id);
    return screen.findByRole('radio', { name: /Nobody can see in/ });
  };
  await choose(/Nobody can see in/);
  expect(await comeBack()).toBeChecked();
  await press('Continue');
  await screen.findByText('Onboarding_V2_ListingDescription');
  expect(listing.privacy).toBe('Secluded');

  await act(async () => navigation.goBack());
  // Changed behind the app's back after the save. If the saved answer were still kept as an
  // unsaved one, it would cover this value.
  listing.privacy = 'Private';
  expect(await comeBack()).not.toBeChecked();
});

test('whoever turns to another listing does not take their answers along', async () => {
  const { listing, other, goOnWith } = await openDraft('Onboarding_V2_PrivacyLevel');
  Object.assign(other, { privacy: 'Private' });
  const { privacy } = listing;
  await choose(/Nobody can see in/);
  // Turns to the other listing with an answer still unsaved. The Continue that follows may write
  // it to neither of the two.
  await goOnWith(other.id);
  await press('Continue');
  expect([listing.privacy, other.privacy]).toEqual([privacy, 'Private']);
});

test('the host’s own name for a space is saved along, and makes no other space of a pool', async () => {
  const { marketplace, listing, other, goOnWith, goTo } = await openDraft('Onboarding_V2_PrivacyLevel');
  other.type = 'other';
  // The name is kept in the store and not with a listing, so it is also there while the pool is
  // saved, whose type must remain `pool`.
  act(() => hostSettingsStore.getState().setCustomListingType('Treehouse'));
  await choose(/Nobody can see in/);
  await press('Continue');
  await screen.findByText('Onboarding_V2_ListingDescription');
  expect(listing.type).toBe('pool');

  await goOnWith(other.id);
  // Failing to read the name the listing has must not keep the one in the store from being saved.
  marketplace.faults.fail({ operation: 'getListingCustomType', times: 1 });
  await goTo('Onboarding_V2_PrivacyLevel');
  await choose(/Nobody can see in/);
  // Refused once, so the step has to stay open and the next Continue has to send the name again.
  marketplace.faults.fail({ operation: 'saveListingType', times: 1, message: 'That name is too long.' });
  await press('Continue');
  await screen.findByText('Error saving details, please try again');
  await screen.findByText('That name is too long.');
  await press('Continue');
  await waitFor(() => expect(other.details.customType).toBe('Treehouse'));
});

test('refused opening times keep the host on the step with what they chose, even if they wanted to leave', async () => {
  const { marketplace, listing } = await openDraft('Onboarding_V2_AvailabilitySettings');
  await choose(/^Some days/);
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Monday' }));
  // The exit depends on the save: a refusal leaves the step open with its choice, and a second
  // press can send it.
  marketplace.faults.fail({ operation: 'setGeneralListingAvailability', times: 1, message: 'Not today.' });
  await press('Save & exit');
  await screen.findByText('Not today.');
  expect(screen.getByRole('checkbox', { name: 'Monday' })).toBeChecked();

  // Two presses in quick succession would count as one.
  await pause();
  await press('Save & exit');
  await screen.findByText('HostView');
  // The second attempt stores the choice made before the refusal: six days, 2 to 7, with 1 left
  // out.
  expect(listing.availability.days).toEqual([2, 3, 4, 5, 6, 7]);
});
