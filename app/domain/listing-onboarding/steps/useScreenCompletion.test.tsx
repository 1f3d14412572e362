/*
 * Runs `useScreenCompletion` in a small navigator whose routes all show the same `Step`, which
 * prints its route and params and completes the step that the store's path points at. `resume`
 * prepares a draft in the sandbox, fetches its steps from the server and restores the path over
 * `HostView`. The tests then press the footer or go back, and compare the route on show with the
 * path's latest step, since the two must move together. `footer` and `onDone` are shared by the
 * module and reset before each test.
 */
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList, RouteName } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { type OnboardingScreenEntry, onboardingStore } from '@/core/onboarding/onboardingStore';
import { appStore } from '@/core/stores/appStore';
import { Footer, type FooterProps } from '@/domain/listing-onboarding/frame/Footer';
import { getListingOnboardingScreens } from '@/domain/listing-onboarding/onboardingScreenDocuments';
import { pressBackButton } from '@/platform/backButton';
import { ListingStatus } from '../../../../sandbox/data/Listing';
import { demoUser, listingsOfHost } from '../../../../sandbox/data/lookups';
import { useScreenCompletion } from './useScreenCompletion';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * The first name is the navigator's initial route, so `HostView` lies beneath whichever step
 * `resume` opens.
 */
const ROUTES: RouteName[] = [
  'HostView',
  'Onboarding_V2_SpecialFeatures',
  'Onboarding_V2_RestroomAccess',
  'Onboarding_V2_PrivacyLevel',
  'Onboarding_V2_YouAreLive',
  'Onboarding_Details',
  'Onboarding_GuestCount',
  'AllSet',
];

const onDone = jest.fn();
let footer: FooterProps;

/** Like the settings forms, it completes whatever the path points at. */
function Step({ route }: NativeStackScreenProps<RootStackParamList>) {
  const { completeScreen, loading } = useScreenCompletion();
  const next = () => {
    // The empty fallbacks let a press go through without a path, as in the test that clears it and
    // brings its own answer.
    const { listingId = '', getLatestScreen } = onboardingStore.getState();
    const onboardingScreenName = getLatestScreen()?.onboardingScreen.name ?? '';
    completeScreen({ input: { listingId, onboardingScreenName } }, onDone, { location: 'Venice' });
  };
  return (
    <>
      <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
      <Footer handleContinue={next} saving={loading} {...footer} />
    </>
  );
}

/** The demo host goes on with a draft whose first steps are done. */
async function resume(route: RouteName, { isSecond = true, percent = 20, answers = {} } = {}) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      {ROUTES.map((name) => (
        <Stack.Screen key={name} name={name} component={Step} />
      ))}
    </Stack.Navigator>,
    { as: 'host', answers },
  );
  const { world } = app.marketplace;
  const [listing] = listingsOfHost(world, demoUser(world, 'host').id);
  if (!listing) throw new Error('The demo host has no listing.');
  // Changed before the query, so that the steps the server reports as done follow from this
  // percentage.
  Object.assign(listing, { status: ListingStatus.Waitlisted, onboardingPercent: percent });
  const { data } = await app.client.query({
    query: getListingOnboardingScreens,
    variables: {
      input: {
        listingId: listing.id,
        onboardingV2: isSecond,
        requestAvailabilityScreen: true,
        requestVerificationScreen: true,
      },
    },
  });
  const steps = data?.listingOnboardingScreens.listingOnboardingScreens;
  // Generation, route and path change in one `act`. No index is passed to `restoreOnboarding`,
  // which leaves it to the store where the path points.
  await act(async () => {
    appStore.getState().setOnboardingV2(isSecond);
    app.navigation.navigate(route as 'Onboarding_Details');
    onboardingStore.getState().restoreOnboarding(listing.id, 'pool', steps, 'HostOnboardingFlow');
  });
  return { ...app, listing };
}

const shown = () => screen.getByText(/^(\w+View|Onboarding_|AllSet)/).props.children;
const latest = () => onboardingStore.getState().getLatestScreen()?.onboardingScreen.name;
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => {
  footer = {};
  jest.clearAllMocks();
});

test.each([
  [true, 'Onboarding_V2_SpecialFeatures', 'Onboarding_V2_RestroomAccess'],
  [false, 'Onboarding_Details', 'Onboarding_GuestCount'],
] as const)('a finished step opens the next one (second generation: %s)', async (isSecond, route, next) => {
  const { sent } = await resume(route, { isSecond });
  const button = screen.getByRole('button', { name: 'Yep, continue!' });
  // Both presses come before a render could disable the button, so something other than its
  // disabled state has to drop the second.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });

  // `location` comes from the last argument of `completeScreen`, and `openNextStep` adds
  // `isAdvancingScreen` behind it; the printed text fixes that order.
  await screen.findByText(`${next} {"location":"Venice","isAdvancingScreen":true}`);
  expect(`Onboarding_${latest()}`).toBe(next);
  expect(sent('completeOnBoardingScreen')).toHaveLength(1);
  expect(onDone).toHaveBeenCalledTimes(1);
});

/**
 * `order` also serves as the id and must not be 0, since `openNextStep` leaves the onboarding when
 * the next step has no truthy id.
 */
const entry = (name: string, order: number, isCompleted: boolean) =>
  ({
    id: order,
    listingId: 1,
    onboardingScreenId: order,
    isCompleted,
    onboardingScreen: { id: order, name, order, title: name, isActive: true },
  }) satisfies OnboardingScreenEntry;

test.each([
  ['everything is done', 'Onboarding_V2_YouAreLive {}', [entry('V2_ListingSubType', 1, true)]],
  ['this app does not know the next step', 'HostView {}', [entry('V3_Drone', 1, false)]],
])('when %s, the host sees %s', async (_when, expected, steps) => {
  const answer = { __typename: 'CompleteOnboardingScreenResponse', listingOnboardingScreens: steps };
  await resume('Onboarding_V2_SpecialFeatures', { answers: { completeOnboardingScreen: answer } });
  await press('Yep, continue!');
  await screen.findByText(expected);
  expect(onboardingStore.getState().listingId === undefined).toBe(expected === 'HostView {}');
});

test('in the first generation, a step that a link opened on its own leads to what is still open', async () => {
  const steps = [entry('Location', 1, true), entry('ListingType', 2, true), entry('GuestCount', 3, false)];
  const answer = { __typename: 'CompleteOnboardingScreenResponse', listingOnboardingScreens: steps };
  await resume('Onboarding_Details', { isSecond: false, answers: { completeOnboardingScreen: answer } });
  // An empty path is what a lone link leaves. `findNextStep` then takes the first open entry,
  // `GuestCount`, instead of the one at `onboardingIndex + 1`.
  act(() => onboardingStore.getState().restoreOnboarding(undefined, undefined, [], 'HostOnboardingFlow'));
  await press('Yep, continue!');
  await screen.findByText(/^Onboarding_GuestCount/);
});

test('a step that cannot be completed says why and stays, until it can', async () => {
  const { marketplace, listing } = await resume('Onboarding_V2_SpecialFeatures');
  const { hostId } = listing;

  // With another owner, the server refuses and its own words are shown. The 503 below is a failed
  // request and gets the message about the connection.
  listing.hostId = 0;
  await press('Yep, continue!');
  await screen.findByText("We couldn't find this listing among yours.");
  listing.hostId = hostId;
  marketplace.faults.fail({ operation: 'completeOnBoardingScreen', status: 503, times: 5 });
  await press('Yep, continue!');
  await screen.findByText(/check your connection/);
  expect(shown()).toMatch('Onboarding_V2_SpecialFeatures');
  expect(onDone).not.toHaveBeenCalled();

  // Drops whatever is left of the five failures, so that the third press can succeed.
  marketplace.faults.clear();
  await press('Yep, continue!');
  await screen.findByText(/^Onboarding_V2_RestroomAccess/);
});

test('whoever goes back while a step is being completed is not carried forward', async () => {
  const { marketplace, navigation } = await resume('Onboarding_V2_SpecialFeatures');
  marketplace.faults.stall({ operation: 'completeOnBoardingScreen' });
  await press('Yep, continue!');
  // Makes sure that the request is still under way when the host goes back; otherwise the test
  // would prove nothing.
  expect(screen.getByRole('button', { name: 'Saving...' })).toBeDisabled();
  await act(async () => void pressBackButton());
  marketplace.faults.clear();
  // Nothing visible marks the arrival of a late answer, so it gets 100 ms before the checks that
  // it had no effect.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(navigation.getCurrentRoute()?.name).toBe('HostView');
  expect(onDone).not.toHaveBeenCalled();
});

test.each([
  ['the phone’s button', () => act(async () => void pressBackButton())],
  ['the link', () => press('Go back')],
])('%s leads one step back, which then is the one to be completed', async (_name, goBack) => {
  await resume('Onboarding_V2_SpecialFeatures');
  await press('Yep, continue!');
  await screen.findByText(/^Onboarding_V2_RestroomAccess/);

  await goBack();
  expect(shown()).toMatch('Onboarding_V2_SpecialFeatures');
  // Had only the screen gone back, the next press would complete `V2_RestroomAccess` from the
  // wrong step.
  expect(latest()).toBe('V2_SpecialFeatures');
});

test('whoever has gone back over finished steps goes on with the one that is open', async () => {
  await resume('Onboarding_V2_SpecialFeatures');
  await press('Yep, continue!');
  await screen.findByText(/^Onboarding_V2_RestroomAccess/);
  await press('Yep, continue!');
  await screen.findByText(/^Onboarding_V2_PrivacyLevel/);

  await press('Go back');
  await press('Go back');
  // One move along the path would reach `V2_RestroomAccess`; `moveAlongPath` adds the difference
  // in `order` to land on `V2_PrivacyLevel`, the first step still open.
  await press('Yep, continue!');
  await screen.findByText(/^Onboarding_V2_PrivacyLevel/);
  expect(latest()).toBe('V2_PrivacyLevel');
});

test.each([
  ['Back', true],
  ['Go live Dec 20', false],
])('under a link that says “%s”, the phone’s button does the same: %s', async (goBackLabel, isSame) => {
  const handleBack = jest.fn();
  footer = { goBackLabel, handleBack };
  const { navigation } = await resume('Onboarding_V2_SpecialFeatures');
  // Labelled “Back”, the link shares its handler with the phone's button, which runs it once and
  // stays on the step. Under the go-live label, the button ignores the handler and goes back to
  // `HostView`.
  await act(async () => void pressBackButton());
  expect(handleBack).toHaveBeenCalledTimes(isSame ? 1 : 0);
  expect(navigation.getCurrentRoute()?.name).toBe(isSame ? 'Onboarding_V2_SpecialFeatures' : 'HostView');
});
