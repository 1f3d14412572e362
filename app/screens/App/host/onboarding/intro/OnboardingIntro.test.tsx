/*
 * Runs the intro in a rendered app and checks where it leads, when it asks about an unfinished
 * listing, and how one gets out of it. The demo host's draft, at 20 percent, gives the question
 * its reason to appear.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { incompleteListingPromptStore } from '@/core/onboarding/incompleteListingPromptStore';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import { pressBackButton } from '@/platform/backButton';
import { OnboardingType } from '@/screens/App/host/onboarding/basics/OnboardingType';
import { OnboardingIntro } from './OnboardingIntro';

const QUESTION = 'Would you like to finish your existing listing?';

/** The demo host, who has an unfinished listing. */
const open = (onboardingV2 = false) =>
  renderListingSteps(
    { OnboardingIntro, Onboarding_V2_ListingType: OnboardingType },
    { onboardingV2, draft: { onboardingPercent: 20 } },
  );

// Only the second generation starts with the listing type; the first goes straight to the
// location.
test.each([
  [false, 'Onboarding_Location'],
  [true, 'Onboarding_V2_ListingType'],
])('in the second generation (%s) the steps begin with %s', async (onboardingV2, firstStep) => {
  const { goTo, routeName } = await open(onboardingV2);
  await goTo('HostView', 'OnboardingIntro');
  await act(async () => void fireEvent.press(await screen.findByRole('button', { name: 'Get started' })));
  expect(routeName()).toBe(firstStep);
});

test('whoever has begun a listing is asked about it, but not if they have just said no', async () => {
  const { goTo, navigation } = await open();
  await goTo('HostView');
  await act(async () => navigation.navigate('OnboardingIntro', { omitPending: true }));
  // Waiting for the intro's own text first matters: before the screen is drawn, the question would
  // be absent in any case.
  await screen.findByText('Share the basics');
  expect(screen.queryByText(QUESTION)).toBeNull();

  await goTo('HostView');
  // The second way to silence the question: a flag in the store, with no route parameter.
  act(() => incompleteListingPromptStore.getState().setSuppressIncompleteListingPromptOnce());
  await act(async () => navigation.navigate('OnboardingIntro'));
  await screen.findByText('Share the basics');
  expect(screen.queryByText(QUESTION)).toBeNull();

  // On the next visit the flag no longer holds. That the question now appears also proves that the
  // two silences above were not for want of an unfinished listing.
  act(() => navigateOut());
  await goTo('HostView', 'OnboardingIntro');
  await screen.findByText(QUESTION);
});

// The parameter has to survive the press on "Get started", since the type step can ask the same
// question.
test('whoever is not to be asked on the intro is not asked on the first step, either', async () => {
  const { goTo, navigation } = await open(true);
  await goTo('HostView');
  await act(async () => navigation.navigate('OnboardingIntro', { omitPending: true }));
  await act(async () => void fireEvent.press(await screen.findByRole('button', { name: 'Get started' })));
  await screen.findByText('What are you listing?');
  expect(screen.queryByText(QUESTION)).toBeNull();
});

test.each([
  ['the arrow', () => void fireEvent.press(screen.getByRole('button', { name: 'Go back' }))],
  ['the phone’s button', () => void pressBackButton()],
])('%s leads out of an intro that lies on nothing', async (_name, goBack) => {
  const { goTo, routeName } = await open();
  // Keeps the question from coming up over the intro while the way back is tried.
  act(() => incompleteListingPromptStore.getState().setSuppressIncompleteListingPromptOnce());
  // No HostView is opened first, so there is nothing to go back to and leaveIntro must take its
  // other branch.
  await goTo('OnboardingIntro');
  await screen.findByText('Share the basics');
  await act(async () => goBack());
  expect(routeName()).toBe('HostView');
});
