/*
 * Sets up a stack of open screens, resumes a listing over it and compares the routes, the stores
 * and the app's view with what the host should find. `resume` builds the steps from short names
 * and passes on what `continueOnboardingWithHistory` returned; several tests then leave again to
 * see what comes back. The last test instead completes a draft step by step against the sandbox
 * server, and checks that `openNextStep`, resuming and the phase agree on the same step.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { act } from '@testing-library/react-native';
import type { ListingType } from '@/core/enums/listing';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RouteName } from '@/core/navigation/routes';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { leaveForHostTabs, navigateOut } from '@/core/onboarding/leaveOnboarding';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { appStore } from '@/core/stores/appStore';
import { completeOnBoardingScreen } from '@/domain/listing-onboarding/onboardingScreenDocuments';
import { openNextStep } from '@/domain/listing-onboarding/steps/openNextStep';
import { ListingStatus } from '../../../../sandbox/data/Listing';
import { continueOnboardingWithHistory } from './continueOnboardingWithHistory';
import { getOnboardingResumePhase } from './getOnboardingResumePhase';

const openRoutes = () => RootNavigation.openRoutes().map(({ name }) => name);

const Other = () => null;
const FORMER: RouteName[] = ['HostView', 'Onboarding_Details'];

/** By default, the host comes from a step of another listing. A plus behind the name: done. */
async function resume(type: ListingType, names: string[], former = FORMER, isOther = true) {
  const { goTo, listing } = await renderListingSteps({
    GuestView: Other,
    Onboarding_V2_ReadyToContinue: Other,
  });
  await goTo(...former);
  // Id 7 differs from the listing that the store already holds, so the open steps of that one stay
  // beneath. With the listing's own id, the flow in front gives way instead.
  const id = isOther ? 7 : listing.id;
  // Left over from another listing, this must be gone once the resumed one is restored.
  hostSettingsStore.getState().setCustomListingType("Another listing's treehouse");
  const steps = names.map((name, index) => ({
    id: index,
    listingId: id,
    onboardingScreenId: index,
    isCompleted: name.endsWith('+'),
    onboardingScreen: { id: index, name: name.replace('+', ''), title: '', order: index + 1, isActive: true },
  }));
  return act(async () => continueOnboardingWithHistory(steps, id, type, 'NoListingsScreen'));
}

test.each([navigateOut, leaveForHostTabs])(
  'the host goes on behind the last step that is done, and %p leads back to what was open',
  async (leave) => {
    // Resuming lands on index 4, `Photos`. Beneath it, `Location` is left out because it is not
    // done, and `StepOfTomorrow` because this app does not know it, though both still count in the
    // path's index.
    const steps = ['ListingType+', 'Location', 'Details+', 'StepOfTomorrow+', 'Photos', 'Price'];
    expect(await resume('pool', steps)).toBe(true);
    const opened = ['Onboarding_ListingType', 'Onboarding_Details', 'Onboarding_Photos'];
    expect(openRoutes()).toEqual(['HostView', 'Onboarding_Details', ...opened]);
    expect(onboardingStore.getState()).toMatchObject({
      listingId: 7,
      listingType: 'pool',
      onboardingIndex: 4,
    });
    expect(hostSettingsStore.getState().customListingType).toBeUndefined();

    act(leave);
    expect(openRoutes()).toEqual(FORMER);
    expect(onboardingStore.getState()).toMatchObject({ listingId: 1 });
  },
);

test('a price list that is open again comes first, over no step behind it', async () => {
  // The finished `Title` does not carry the host past the open `Price` at index 1, and is not laid
  // beneath it either.
  await resume('pool', ['GuestCount+', 'Price', 'Title+', 'Photos']);
  expect(openRoutes().slice(2)).toEqual(['Onboarding_GuestCount', 'Onboarding_Price']);
  expect(onboardingStore.getState().getLatestScreen()?.onboardingScreen.name).toBe('Price');
});

test('a host who was doing something as a guest returns to it', async () => {
  await resume('pool', ['Photos'], ['GuestView', 'ManageListingScreenV2']);
  act(navigateOut);
  expect(openRoutes()).toEqual(['GuestView', 'ManageListingScreenV2']);
  expect(appStore.getState().appView).toBe('guest');
});

test('nobody returns to the steps of a listing that is live', async () => {
  await resume('pool', ['Photos']);
  // The store now names listing 1, to which the `Onboarding_Details` beneath belongs, so leaving
  // must close that step too.
  act(() => onboardingStore.getState().setListingId(1));
  act(leaveForHostTabs);
  expect(openRoutes()).toEqual(['HostView']);
});

test.each<[from: RouteName[], beneath: RouteName[]]>([
  [['HostView'], ['HostView']],
  [
    ['HostView', 'ManageListingScreenV2'],
    ['HostView', 'ManageListingScreenV2'],
  ],
  [
    ['GuestView', 'ManageListingScreenV2'],
    ['GuestView', 'ManageListingScreenV2'],
  ],
  [['GuestView'], ['HostView']],
  [[], ['HostView']],
])('greeted over %j, a host goes on over %j', async (from, beneath) => {
  // With the listing's own id, the greeting is cut off first. A bare view then becomes the host's,
  // while `ManageListingScreenV2` on top of a view counts as busy and keeps even `GuestView` under
  // it.
  await resume('pool', ['Photos'], [...from, 'Onboarding_V2_ReadyToContinue'], false);
  expect(openRoutes()).toEqual([...beneath, 'Onboarding_Photos']);
  expect(`${appStore.getState().appView}View`).toBe(beneath[0]?.toLowerCase().replace('view', 'View'));
});

test.each<[ListingType, string[]]>([
  ['pool', ['V2_ListingType', 'V2_ListingSubType', 'V2_BasicsIntro']],
  ['tennisCourt', ['V2_ListingType', 'V2_BasicsIntro']],
])('beneath the steps of a %s lie the questions that fit it', async (type, names) => {
  // The one finished `V2_ListingSubType` expands into two questions for a pool, but into
  // `V2_ListingType` alone for a tennis court. `V2_AddPhotos` is done, yet the earlier open
  // `V2_BasicsIntro` comes first.
  await resume(type, ['V2_ListingSubType+', 'V2_BasicsIntro', 'V2_AddPhotos+', 'V2_ListingTitle']);
  expect(openRoutes().slice(2)).toEqual(names.map((name) => `Onboarding_${name}`));
});

// Each row wraps its list once more, or `test.each` would spread the names as separate arguments.
test.each([[[]], [['ListingType+', 'Photos+']]])('%j opens nothing', async (names) => {
  expect(await resume('pool', names)).toBe(false);
  expect(openRoutes()).toEqual(['HostView', 'Onboarding_Details']);
});

test('a step of a newer app leads out of the onboarding', async () => {
  // True although no step opens, because `navigateOut` has moved the host.
  expect(await resume('pool', ['ListingType+', 'StepOfTomorrow'])).toBe(true);
  expect(openRoutes()).toEqual(['HostView']);
});

/** They are done with the step behind them. */
const INTROS: Record<string, string> = {
  V2_SpaceShowcaseIntro: 'V2_AddPhotos',
  V2_BookingSetupIntro: 'V2_GuestCapacity',
};

test.each(['V2_ListingSubType', 'V2_AddPhotos', 'V2_FullPriceList'])(
  'whoever does %s first is greeted for the step that “Continue” and resuming open, until they are live',
  async (first) => {
    const { client, goTo, listing, routeName } = await renderListingSteps(
      {},
      { draft: { onboardingPercent: 0 } },
    );
    await goTo('HostView');
    const seen: string[] = [];
    // `listing` is the sandbox's own record, so its status changes as the mutations complete
    // steps.
    for (let name = first; listing.status !== ListingStatus.Live; ) {
      const input = { listingId: listing.id, onboardingScreenName: name, onboardingV2: true };
      const { data } = await client.mutate({ mutation: completeOnBoardingScreen, variables: { input } });
      const answer = data?.completeOnboardingScreen;
      if (answer?.__typename !== 'CompleteOnboardingScreenResponse') throw new Error(answer?.message);
      const steps = answer.listingOnboardingScreens;

      act(() => openNextStep(steps, true));
      const next = routeName();
      await act(
        async () => void continueOnboardingWithHistory(steps, listing.id, 'pool', 'NoListingsScreen'),
      );
      // This also holds when nothing is left to do: resuming then returns false and leaves the
      // route alone.
      expect(routeName()).toBe(next);
      const step = next?.replace('Onboarding_', '') ?? '';
      // With all but the step on show marked as done, the phase can only be that step's own, which
      // the real steps must match.
      const others = steps.map((each) => ({ ...each, isCompleted: each.onboardingScreen.name !== step }));
      expect(getOnboardingResumePhase(steps)).toBe(getOnboardingResumePhase(others));

      // A step that came up twice could keep the loop going forever, so it fails here.
      expect(seen).not.toContain(step);
      seen.push(step);
      name = INTROS[step] ?? step;
    }
  },
);
