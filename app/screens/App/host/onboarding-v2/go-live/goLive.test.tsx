/*
 * Plays the way from publishing to the congratulations against a simulated marketplace. Its
 * `faults` make a named operation fail, stall or come late, and `listing` is the record on its
 * side, which the tests both change and inspect. They compare what the host reads with the state
 * the listing is really in. Faults with `times` wear off by themselves, so that a second press can
 * succeed.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pressBackButton } from '@/platform/backButton';
import { ListingStatus } from '../../../../../../sandbox/data/Listing';
import { OnboardingAllSetV2 } from './OnboardingAllSetV2';
import { OnboardingLive } from './OnboardingLive';

// Drawing the confetti frame by frame would take most of the test's time. The journeys cover it.
jest.mock('@/components/motion/Confetti', () => ({ Confetti: () => null }));

/**
 * The asynchronous act lets the promises that the press starts move on before the test continues.
 * Slower answers still need findBy or waitFor.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

test('a listing that lacks something says what, and goes live once it is whole; nobody returns to its steps', async () => {
  const events = watchEvents();
  const app = await renderListingSteps(
    { Onboarding_V2_ReadyToGoLive: OnboardingAllSetV2, Onboarding_V2_YouAreLive: OnboardingLive },
    { draft: { onboardingPercent: 94 } },
  );
  const { listing, navigation } = app;
  const { faults } = app.marketplace;
  const { title } = listing;
  // An empty title makes the server refuse the listing, and the original is kept to repair it
  // later.
  listing.title = '';

  await app.goTo('HostView', 'Onboarding_V2_ReadyToGoLive');
  await press('Publish');
  await screen.findByText(/give your listing a title/);
  await press('Add a title');
  await screen.findByText('Onboarding_V2_ListingTitle');
  expect(listing.status).toBe(ListingStatus.Waitlisted);

  listing.title = title;
  await act(async () => navigation.navigate('Onboarding_V2_ReadyToGoLive'));
  await screen.findByText(title);
  // The discount is on here, so its failure is reported but doesn't hold up the publishing. The
  // two expectations after the press check both halves.
  faults.fail({ operation: 'setPoolsDiscountFirstBooking', message: 'No offers today.' });
  await press('Publish');
  await screen.findByText(/You're live!/);
  await screen.findByText('No offers today.');
  expect(listing.status).toBe(ListingStatus.Live);
  // Three in all: the refused attempt, the one that published, and the completion that the last
  // screen sends on mount.
  await waitFor(() => expect(app.sent('completeOnBoardingScreen')).toHaveLength(3));

  await act(async () => void pressBackButton());
  screen.getByText('HostView');
  // A single route means that the steps are gone from the history, not merely covered.
  expect(navigation.getRootState()?.routes).toHaveLength(1);
  const submissions = events.mock.calls.filter(([name]) => name === 'hostSubmittedListingForReview');
  // Publish was pressed twice, yet the submission counts once.
  expect(submissions).toHaveLength(1);
});

// With this status the words don't depend on the check, so neither the welcome for live listings
// nor the sentence about being found may show up.
test('a listing that waits for approval is not called live, nor said to be found by guests', async () => {
  const app = await renderListingSteps(
    { Onboarding_V2_YouAreLive: OnboardingLive },
    { draft: { status: ListingStatus.AwaitingApproval, onboardingPercent: 100 } },
  );
  await app.goTo('HostView', 'Onboarding_V2_YouAreLive');
  await screen.findByText(/Your listing is being reviewed$/);
  expect(screen.queryByText(/You're live|discoverable/)).toBeNull();
});

/** A space that its server opens with the very last step. */
async function openLast() {
  // The server's answer function is wrapped: requests still reach the original, and the listing
  // becomes live only after a completion whose reply holds no errors. A failed step thus leaves
  // the status as it was, which the tests of failures need.
  const app = await renderListingSteps(
    { Onboarding_V2_YouAreLive: OnboardingLive },
    { draft: { onboardingPercent: 97 } },
  );
  const { marketplace, listing } = app;
  const { answer } = marketplace;
  marketplace.answer = async (request) => {
    const reply = await answer(request);
    const isStep = JSON.stringify(request).includes('completeOnBoardingScreen');
    if (isStep && !JSON.stringify(reply).includes('errors')) listing.status = ListingStatus.Live;
    return reply;
  };
  return app;
}

test('a space that opens with the last step is called live, once that is done', async () => {
  const { goTo, marketplace, listing } = await openLast();
  // Holding back the completion makes the state in between visible: the listing has loaded, but
  // the check still runs.
  marketplace.faults.stall({ operation: 'completeOnBoardingScreen' });
  await goTo('HostView', 'Onboarding_V2_YouAreLive');
  await screen.findByText(listing.title);
  screen.getByText(/One moment/);
  marketplace.faults.clear();
  await screen.findByText(/You're live!$/);
});

test('a space that opens while its listing still loads is called live', async () => {
  const { goTo, marketplace } = await openLast();
  // Only the first answer is late, so the completion may open the listing before the screen has
  // anything to draw.
  marketplace.faults.delay({ operation: 'getLiveListingDetails', times: 1 });
  await goTo('HostView', 'Onboarding_V2_YouAreLive');
  await screen.findByText(/You're live!$/);
});

// Each row leads to the same words by another way. In the second, `skip: 1` lets the screen's own
// query through and fails the question after the completion. In the third, `times: 2` fails both,
// so no listing is there and the button comes from the card. All faults are used up by then, so
// trying again succeeds.
test.each([
  ['the last step fails', [{ operation: 'completeOnBoardingScreen', times: 1 }]],
  ['nobody says what came of it', [{ operation: 'getLiveListingDetails', skip: 1, times: 1 }]],
  [
    'the last step fails and the listing doesn’t load',
    [
      { operation: 'completeOnBoardingScreen', times: 1 },
      { operation: 'getLiveListingDetails', times: 2 },
    ],
  ],
])('if %s, the host reads that, and one button within sight tries again', async (_what, faults) => {
  const { goTo, marketplace, listing } = await openLast();
  for (const fault of faults) marketplace.faults.fail(fault);
  await goTo('HostView', 'Onboarding_V2_YouAreLive');
  await screen.findByText(/couldn’t check/);
  // The last of the buttons would lie below the fold.
  const [first] = screen.getAllByRole('button', { name: /Try again|Set up/ });
  // The first match in the order of the screen has to be the retry, ahead of the button for guest
  // check-in.
  expect(first).toHaveAccessibleName('Try again');
  await press('Try again');
  await screen.findByText(listing.title);
  await screen.findByText(/You're live!$/);
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

// The draft has the discount on the server's side, so switching it off needs a request that
// succeeds. The visit to HostView in between checks that the choice outlives the screen.
test('a grand opening discount that was switched off stays off after a step back, and never goes live', async () => {
  const { goTo, listing, marketplace } = await renderListingSteps(
    { Onboarding_V2_ReadyToGoLive: OnboardingAllSetV2 },
    { draft: { onboardingPercent: 94, hasOpeningOffer: true } },
  );
  await goTo('HostView', 'Onboarding_V2_ReadyToGoLive');
  fireEvent.press(screen.getByRole('switch', { checked: true }));
  await goTo('HostView');
  await goTo('HostView', 'Onboarding_V2_ReadyToGoLive');
  marketplace.faults.fail({ operation: 'setPoolsDiscountFirstBooking', message: 'Not today.', times: 1 });
  await press('Publish');
  await screen.findByText(/could not be switched off/);
  // With the discount meant to be off, the failed request must stop the attempt before the listing
  // goes live. The fault lasts for one request, so the second press gets through.
  expect(listing.status).toBe(ListingStatus.Waitlisted);
  await press('Publish');
  await screen.findByText('Onboarding_V2_YouAreLive');
  expect(listing).toMatchObject({ status: ListingStatus.Live, hasOpeningOffer: false });
});

test('a step that was left out is named, and one press away', async () => {
  const app = await renderListingSteps(
    { Onboarding_V2_ReadyToGoLive: OnboardingAllSetV2 },
    { draft: { onboardingPercent: 40 } },
  );
  await app.goTo('HostView', 'Onboarding_V2_ReadyToGoLive');
  await press('Publish');
  // The `s` flag lets the dot match line breaks, so the step's name may stand on a later line than
  // the sentence.
  await screen.findByText(/still a step to do.*Show off your pool/s);
  await press('Go to it');
  await screen.findByText('Onboarding_V2_AddPhotos');
});
