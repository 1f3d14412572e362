/*
 * Opens onboarding steps of one space on top of those of another and checks that each answer
 * reaches the space its step belongs to. `open` stacks the treehouse's steps on `HostView`, and
 * `remind` then opens a step of a chosen listing, as a reminder would. The tests compare three
 * things: the open routes from bottom to top, the listing that `onboardingStore` holds, and the
 * stored listings. The store has to follow the topmost step, also when steps are closed again.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button } from 'korvane';
import type { ComponentType } from 'react';
import type { RouteName } from '@/core/navigation/routes';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import { navigateToOnboardingScreen } from '@/core/onboarding/navigateToOnboardingScreen';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { useNavigateToCreateListing } from '@/domain/hosting/useNavigateToCreateListing';
import { openNextStep } from '@/domain/listing-onboarding/steps/openNextStep';
import { OnboardingAvailabilitySettings } from '@/screens/App/host/onboarding-v2/booking-setup/OnboardingAvailabilitySettings';
import { OnboardingGuestCapacity } from '@/screens/App/host/onboarding-v2/booking-setup/OnboardingGuestCapacity';
import { OnboardingReadyToContinue } from '@/screens/App/host/onboarding-v2/milestones/OnboardingReadyToContinue';
import { OnboardingListingTitle } from '@/screens/App/host/onboarding-v2/showcase/OnboardingListingTitle';
import { type Listing, ListingStatus } from '../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../sandbox/data/lookups';
import { OnboardingDetails } from './basics/OnboardingDetails';
import { OnboardingType } from './basics/OnboardingType';

/**
 * The id of the host's second listing, whose steps cover those of the treehouse.
 */
const COURT = 2;
/**
 * Registered by `open` for every test that uses it, since it often serves as the covering step.
 */
const HOURS = 'Onboarding_V2_AvailabilitySettings';

/** The demo host stands on these steps of their treehouse, and has a court as well. */
async function open(steps: { [Name in RouteName]?: ComponentType<never> }, ...names: RouteName[]) {
  const app = await renderListingSteps(
    { [HOURS]: OnboardingAvailabilitySettings, ...steps },
    { draft: { type: 'other', maxGuests: 8, title: '', onboardingPercent: 45 } },
  );
  // Set before the steps open, so that they load it with the rest of the listing.
  app.listing.details.customType = 'Treehouse';
  await app.goTo('HostView', ...names);

  // Looks up the type itself, so a test can't pair a listing with the wrong one. The async `act`
  // lets the navigation finish before the next check.
  const remind = (
    listingId: number,
    screenName: Parameters<typeof navigateToOnboardingScreen>[0]['screenName'],
  ) =>
    act(async () => {
      const listingType = listingById(app.marketplace.world, listingId).type;
      const enteredFrom = 'HostExistingListingManagement';
      navigateToOnboardingScreen({ listingId, listingType, screenName, enteredFrom });
    });
  // `court` is the stored listing itself, not a copy, so the tests see in it whatever the app
  // saves.
  return {
    ...app,
    remind,
    court: Object.assign(listingById(app.marketplace.world, COURT), { type: 'pickleball' }),
    // Lists the stack from bottom to top, without the common prefix: `Onboarding_V2_ListingTitle`
    // becomes `ListingTitle`, while `HostView` stays as it is.
    openRoutes: () =>
      app.navigation.getRootState()?.routes.map(({ name }) => name.replace('Onboarding_V2_', '')),
    goBack: () => act(async () => app.navigation.goBack()),
  };
}

/**
 * Waits until the button is enabled, because pressing a disabled one does nothing and the test
 * would fail only later, far from the cause.
 */
async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button).toBeEnabled());
  await act(async () => void fireEvent.press(button));
}
const choose = async (name: RegExp) => fireEvent.press(await screen.findByRole('radio', { name }));

// Each row has a step, its component, the way to answer it and what must then be stored. The draft
// starts with 8 guests, so one press on the plus button gives 9.
test.each<[RouteName, ComponentType, answer: () => Promise<unknown>, saved: Partial<Listing>]>([
  ['Onboarding_V2_ListingType', OnboardingType, () => choose(/^Home/), { type: 'home' }],
  [
    'Onboarding_V2_PrivacyLevel',
    OnboardingDetails,
    () => choose(/Nobody can see in/),
    { privacy: 'Secluded' },
  ],
  ['Onboarding_V2_GuestCapacity', OnboardingGuestCapacity, () => press('Increase Guests'), { maxGuests: 9 }],
])(
  'what is answered on %s is for its space, whatever was open on top',
  async (route, Step, answer, saved) => {
    const { listing, court, remind, goBack, routeName } = await open({ [route]: Step }, route);
    // A deep copy, because `court` changes along with the store and would always equal itself.
    const before = structuredClone(court);
    await answer();

    // Covers the step first with one of its own space and then with one of the court. The second
    // reminder for the same hours must not add another screen: two steps back are enough to reach
    // the route again.
    await remind(listing.id, 'Onboarding_V2_AddPhotos');
    await remind(COURT, HOURS);
    await remind(COURT, HOURS);
    // Makes sure that the court's step has really loaded, and so had its chance to take over,
    // before it is closed.
    await screen.findByRole('radio', { name: 'Seasonally' });
    await goBack();
    await goBack();
    expect(routeName()).toBe(route);

    // The answer was given before the other steps came and went. It must still be there, and go to
    // the treehouse alone.
    await press('Continue');
    await waitFor(() => expect(listing).toMatchObject(saved));
    expect(court).toEqual(before);
  },
);

test('the steps after a reminder are those of its space, and leaving them leads back to the one beneath', async () => {
  const { listing, court, remind, openRoutes } = await open(
    { Onboarding_V2_PrivacyLevel: OnboardingDetails },
    'Onboarding_V2_ListingDescription',
  );
  Object.assign(court, { status: ListingStatus.Waitlisted, onboardingPercent: 50 });
  await remind(COURT, 'Onboarding_V2_PrivacyLevel');
  await choose(/Nobody can see in/);
  await press('Continue');
  // `ListingDescription` is there twice: the lower one belongs to the treehouse, the upper one
  // follows the court's privacy step.
  await waitFor(() =>
    expect(openRoutes()).toEqual(['HostView', 'ListingDescription', 'PrivacyLevel', 'ListingDescription']),
  );
  expect(onboardingStore.getState().listingId).toBe(COURT);

  // Leaving takes away both of the court's steps at once and hands the store back to the
  // treehouse.
  await act(async () => navigateOut());
  expect(openRoutes()).toEqual(['HostView', 'ListingDescription']);
  expect(onboardingStore.getState().listingId).toBe(listing.id);
});

test('a reminder about the space that is being listed goes on with its steps, and nothing older is saved over its title', async () => {
  const { listing, navigation, remind, openRoutes } = await open(
    {
      Onboarding_V2_ListingTitle: OnboardingListingTitle,
      Onboarding_V2_PrivacyLevel: OnboardingDetails,
      Onboarding_V2_ReadyToContinue: OnboardingReadyToContinue,
    },
    'Onboarding_V2_ListingTitle',
  );
  const write = async (title: string) => fireEvent.changeText(await screen.findByLabelText('Title'), title);
  await write('The older title');
  // The key belongs to one opened screen, not to the route's name. Finding it again after Continue
  // proves that the host is back on the same screen, not on a new copy.
  const step = navigation.getCurrentRoute()?.key;
  await remind(listing.id, 'Onboarding_V2_ReadyToContinue');
  await press('Continue');
  expect(navigation.getCurrentRoute()?.key).toBe(step);

  await remind(listing.id, 'Onboarding_V2_PrivacyLevel');
  await choose(/Nobody can see in/);
  await press('Continue');
  // The privacy step is gone after Continue, and the title step isn't opened a second time.
  await waitFor(() => expect(openRoutes()).toEqual(['HostView', 'ListingTitle']));
  // What was typed is still in the field, though a step above it has been saved in the meantime.
  expect(await screen.findByLabelText('Title')).toHaveProp('value', 'The older title');
  await write('The newer title');
  await press('Continue');
  await waitFor(() => expect(openRoutes()).toEqual(['HostView', 'ListingTitle', 'ListingDescription']));
  // Both answers have to be stored: saving one step must not undo the other.
  expect(listing).toMatchObject({ title: 'The newer title', privacy: 'Secluded' });
});

test('in the first generation, too, what was left open comes after a reminder', async () => {
  const { listing, goTo, routeName } = await renderListingSteps({}, { onboardingV2: false });
  await goTo('HostView', 'Onboarding_GuestCount');
  // `GuestCount` and `Availability` are still open. Ids and order start at 1, as `place` counts
  // from 0.
  const steps = ['Location', 'GuestCount', 'Photos', 'Availability'].map((name, place) => ({
    id: place + 1,
    listingId: listing.id,
    onboardingScreenId: place + 1,
    isCompleted: name === 'Location' || name === 'Photos',
    onboardingScreen: { id: place + 1, name, title: name, order: place + 1, isActive: true },
  }));
  onboardingStore.getState().restoreOnboarding(listing.id, 'pool', steps, undefined);

  act(() => {
    const enteredFrom = 'HostExistingListingManagement';
    const screenName = 'Onboarding_Photos';
    navigateToOnboardingScreen({ listingId: listing.id, listingType: 'pool', screenName, enteredFrom });
    // Puts the store on the reminder's step, so that the next step is looked for from `Photos`.
    onboardingStore.getState().moveTo('Photos');
  });
  act(() => openNextStep(steps, false));
  // `Availability` comes right after `Photos`, but the earlier step that was left open goes first.
  expect(routeName()).toBe('Onboarding_GuestCount');
});

/**
 * A component of its own, because the hook may only be called while one renders.
 */
const Begin = () => <Button onPress={useNavigateToCreateListing()}>List a new space</Button>;

test('a new space is listed on top of another one, and comes into being beneath a third', async () => {
  const { listing, marketplace, remind, openRoutes, goBack } = await open(
    { Onboarding_V2_ListingDescription: Begin, Onboarding_V2_ListingType: OnboardingType },
    'Onboarding_V2_ListingDescription',
  );
  const { listings } = marketplace.world;
  const count = listings.length;
  await press('List a new space');
  // The subtype is opened on top of the type, so the test goes one step back to choose the type.
  expect(openRoutes()).toEqual(['HostView', 'ListingDescription', 'ListingType', 'ListingSubType']);

  await goBack();
  await choose(/^Home/);
  // Holds back the answer, so that the new listing doesn't exist yet when the court's step covers
  // its screen. Clearing the faults lets it be created underneath.
  marketplace.faults.stall({ operation: 'createListing' });
  await press('Continue');
  await remind(COURT, HOURS);
  marketplace.faults.clear();
  // Looks only at listings added since the start; a second one would fail the match.
  await waitFor(() => expect(listings.slice(count)).toMatchObject([{ type: 'home' }]));

  // Reads the store's listing at each level on the way down: the court, the new space and the
  // treehouse. The ids are turned into numbers, so that one held as text compares equal too.
  const beneath = [];
  for (const _screen of ['hours', 'type', 'description']) {
    beneath.push(onboardingStore.getState().listingId);
    await goBack();
  }
  expect(beneath.map(Number)).toEqual([COURT, listings[count]?.id, listing.id]);
});
