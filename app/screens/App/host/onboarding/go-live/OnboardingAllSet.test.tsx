/*
 * Checks the last onboarding screen for a listing that is paused, awaiting approval or live.
 * `open` puts the screen on top of two earlier steps, so that the tests can tell whether leaving
 * it removes them as well. Each test then presses Done and looks at the words, the ways to share
 * and the routes that remain.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { settleAfter } from '@testing/settleAfter';
import { fireEvent, screen } from '@testing-library/react-native';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { pressBackButton } from '@/platform/backButton';
import { simulator } from '@/platform/simulator';
import { type Listing, ListingStatus } from '../../../../../../sandbox/data/Listing';
import { OnboardingAllSet } from './OnboardingAllSet';

// Drawing the confetti frame by frame would take most of the test's time.
jest.mock('@/components/motion/Confetti', () => ({ Confetti: () => null }));

// The clock stands inside the pause that `open` sets, from 1 to 4 July, so the listing hasn't
// opened yet.
beforeEach(() =>
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'], now: new Date('2031-07-02T10:00:00Z') }),
);
afterEach(() => jest.useRealTimers());

const press = (name: string) => settleAfter(() => fireEvent.press(screen.getByRole('button', { name })));

/**
 * The pause is written before the navigation, so that the screen finds it when it loads. Without
 * `opensAt` the draft's availability stays as it is.
 */
async function open(draft: Partial<Listing>, opensAt?: Date) {
  const app = await renderListingSteps({ AllSet: OnboardingAllSet }, { draft, onboardingV2: false });
  if (opensAt) app.listing.availability.pause = { from: '2031-07-01', to: '2031-07-04', opensAt };
  await app.goTo('HostView', 'Onboarding_Title', 'Onboarding_StartDate', 'AllSet');
  // Nothing is pressed here; this only waits for what opening the screen has started.
  await settleAfter(() => {});
  return app;
}

// 14:00 UTC on 3 July is midnight on 4 July in Sydney, ten hours ahead. A date taken from UTC
// would be one day early.
test('a listing that opens later says when, by its own clocks, and is shared before its steps are left for good', async () => {
  const { sent, navigation, routeName } = await open(
    { status: ListingStatus.Paused, timeZone: 'Australia/Sydney' },
    new Date('2031-07-03T14:00:00Z'),
  );
  expect(screen.getByRole('switch')).not.toBeChecked();
  await press('Done');
  // The switch was left off, so Done has nothing to send.
  expect(sent('setThirdPartyAddressOptIn')).toEqual([]);
  screen.getByText('Going live on Jul 4, 2031');
  screen.getByText(/Your start date is set\./);

  // Closing the share sheet without sharing keeps the host here. Only a completed share ends the
  // onboarding, which removes the earlier steps and clears the store.
  simulator.set({ shareAnswer: 'dismissed' });
  await press('Share my listing');
  expect(routeName()).toBe('AllSet');
  simulator.set({ shareAnswer: 'shared' });
  // The link in the text leads to the same sharing as the button.
  await settleAfter(() => fireEvent.press(screen.getByRole('link', { name: 'the link to your listing' })));
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['HostView']);
  expect(onboardingStore.getState().listingId).toBeUndefined();
});

test('a listing that waits for approval is not called live, and its page is not shared yet', async () => {
  await open({ status: ListingStatus.AwaitingApproval });
  await press('Done');
  // The message appears in two places, and both have to speak of a review.
  expect(screen.getAllByText(/Your listing is being reviewed/)).toHaveLength(2);
  expect(screen.queryByRole('button', { name: 'Share my listing' })).toBeNull();
  expect(screen.queryByRole('link', { name: 'the link to your listing' })).toBeNull();
});

test('the phone’s back button doesn’t lead back into the steps of a listing that is live', async () => {
  const { navigation } = await open({ status: ListingStatus.Live });
  await press('Done');
  expect(screen.getAllByText(/Your listing is live/)).toHaveLength(2);
  // A plain step back would show `Onboarding_StartDate`. Instead, the whole stack down to
  // `HostView` is gone.
  await settleAfter(pressBackButton);
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['HostView']);
});
