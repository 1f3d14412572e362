/*
 * Checks the listing type step from the outside: a test opens it on a draft, presses radios and
 * buttons by their accessible names, then looks at the listing, the onboarding store, the tracked
 * events or the requests sent. Failures and delays are set by operation name through
 * `marketplace.faults`.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ListingType } from '@/core/enums/listing';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { OnboardingType } from './OnboardingType';

/** The demo host goes on with a draft, of which the phone remembers the `stored` type. */
async function open({ onboardingV2 = false, stored }: { onboardingV2?: boolean; stored?: ListingType } = {}) {
  const app = await renderListingSteps(
    { Onboarding_ListingType: OnboardingType },
    { draft: { onboardingPercent: 15 }, onboardingV2 },
  );
  await app.goTo('HostView');
  await act(async () => {
    // The store is filled before the navigation, so the step finds the type there when it opens.
    // An undefined `stored` means that the phone remembers none.
    onboardingStore.getState().restoreOnboarding(app.listing.id, stored, [], 'HostOnboardingFlow', 1);
    app.navigation.navigate('Onboarding_ListingType');
  });
  return app;
}

const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const option = (name: string | RegExp) => screen.getByRole('radio', { name });

test('a court is asked for its kind, which a refusal leaves as it was', async () => {
  const track = watchEvents();
  const { marketplace, listing } = await open();
  fireEvent.press(option(/^Sports courts/));
  await press('Continue');
  await screen.findByText('What best describes your sports courts?');
  expect(option('Tennis court')).toBeChecked();
  fireEvent.press(option('Pickleball court'));

  // Fails a single time, so the second Continue below gets through with the same choice.
  marketplace.faults.fail({ operation: 'saveListingType', times: 1, message: 'Not on a Sunday.' });
  await press('Continue');
  await screen.findByText('Not on a Sunday.');
  expect(option('Pickleball court')).toBeChecked();
  expect(track).not.toHaveBeenCalled();

  await press('Continue');
  await screen.findByText('Onboarding_Details');
  expect(listing.type).toBe('pickleball');
  expect(track).toHaveBeenCalledWith(
    'hostSelectedListingType',
    expect.objectContaining({ listingId: listing.id, pressedSaveExit: false }),
  );
});

test('a late answer does not change the listing that the host has turned to meanwhile', async () => {
  const { goTo, listing, marketplace } = await open({ stored: 'home' });
  marketplace.faults.stall({ operation: 'saveListingType' });
  await press('Continue');
  await goTo('HostView');
  // Turns the store to listing 7 while the save for the first listing is still out.
  act(() => onboardingStore.getState().restoreOnboarding(7, 'pickleball', [], 'HostOnboardingFlow'));
  marketplace.faults.clear();
  // Waits until the save has landed. Otherwise the last check could pass merely because no answer
  // had come yet.
  await waitFor(() => expect(listing.type).toBe('home'));
  // That nothing happens can't be awaited, so a late handler gets 50 ms to do its harm.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(onboardingStore.getState().listingType).toBe('pickleball');
});

// No type and `homeGym` both open at Pool, while court types and `other` open at the narrower
// option.
test.each<[ListingType | undefined, string | RegExp]>([
  [undefined, /^Pool/],
  ['home', /^Home/],
  ['homeGym', /^Pool/],
  ['basketballCourt', 'Basketball court'],
  ['other', 'Something else'],
])('a listing of the type %s opens at %s', async (stored, name) => {
  await open({ stored });
  expect(option(name)).toBeChecked();
});

test('the second generation only leads on, and asks about an unfinished listing', async () => {
  const { sent } = await open({ onboardingV2: true });
  await screen.findByText('Would you like to finish your existing listing?');
  expect(screen.queryByText('Save & exit')).toBeNull();
  await press('Continue');
  await screen.findByText('Onboarding_V2_ListingSubType');
  expect(sent('saveListingType')).toEqual([]);
});
