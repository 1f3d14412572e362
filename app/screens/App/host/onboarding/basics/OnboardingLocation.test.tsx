/*
 * Follows an address through the location step: chosen, refused, kept, saved, or overtaken by one
 * saved elsewhere. The tests leave the step and open it again by `goTo`, then compare the field
 * with the listing in the sandbox, which they may also change behind the app's back.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { pressBackButton } from '@/platform/backButton';
import { OnboardingBasePrice } from '@/screens/App/host/onboarding-v2/pricing/OnboardingBasePrice';
import type { Listing } from '../../../../../../sandbox/data/Listing';
import { OnboardingLocation } from './OnboardingLocation';

/**
 * The field shows this full description, while the listing's `street` gets just its first part,
 * "1420 Sunset Boulevard".
 */
const SUNSET = '1420 Sunset Boulevard, Los Angeles, CA 90026, USA';

const STEPS = { Onboarding_Location: OnboardingLocation, Onboarding_V2_BasePrice: OnboardingBasePrice };

/**
 * A draft that is passed in replaces the default as a whole; the two aren't merged.
 */
const open = (draft: Partial<Listing> = { onboardingPercent: 0 }) =>
  renderListingSteps(STEPS, { onboardingV2: false, draft });

const field = () => screen.getByLabelText('Address');
const press = (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));

/**
 * Typed text alone must not enable Continue. The button is checked as disabled after typing, and
 * as enabled once a suggestion is pressed and its place has been found.
 */
async function choose(text: string, suggestion: RegExp) {
  fireEvent.changeText(await screen.findByLabelText('Address'), text);
  expect(screen.getByRole('button', { name: 'Yep, continue!' })).toBeDisabled();
  fireEvent.press(await screen.findByRole('button', { name: suggestion }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Yep, continue!' })).toBeEnabled());
}

test('an address that was not saved yet is there again, and once it is saved, the next step opens', async () => {
  const { goTo, listing, marketplace, routeName } = await open();
  await goTo('HostView', 'Onboarding_Location');
  await choose('1420 sunset', /^1420 Sunset/);
  marketplace.faults.fail({ operation: 'savePoolLocation', times: 1, message: 'Not in this street.' });
  await press('Yep, continue!');
  await screen.findByText('Not in this street.');

  // Only the first step has no "Save & exit".
  await act(async () => void pressBackButton());
  expect(routeName()).toBe('HostView');
  await goTo('HostView', 'Onboarding_Location');
  // The save was refused, so this address can come only from what the app kept of the unsaved
  // choice.
  await waitFor(() => expect(field().props.value).toBe(SUNSET));
  await press('Yep, continue!');
  await screen.findByText('Onboarding_ListingType');
  expect(listing.address.street).toBe('1420 Sunset Boulevard');
  expect(onboardingStore.getState().getLatestScreen()?.onboardingScreen.name).toBe('ListingType');
});

// The rows differ in what the app has already learnt or saved about the address before the unsaved
// one is chosen. Whatever it holds from then must not hide the newer address at the end.
test.each<[string, (app: Awaited<ReturnType<typeof open>>) => Promise<unknown>]>([
  ['nothing else', async () => {}],
  [
    'a first save',
    async () => {
      await choose('50 york', /^50 York/);
      await press('Yep, continue!');
      await screen.findByText('Onboarding_ListingType');
    },
  ],
  [
    'a look at the prices nearby',
    async ({ navigation }) => {
      await act(async () => navigation.navigate('Onboarding_V2_BasePrice'));
      await screen.findByLabelText('Price');
    },
  ],
])(
  'an address that was saved elsewhere since takes the place of an unsaved one, after %s',
  async (_name, look) => {
    const app = await open();
    const { goTo, listing, navigation, routeName } = app;
    await goTo('HostView', 'Onboarding_Location');
    await screen.findByLabelText('Address');
    await look(app);
    // Two of the rows have moved on to another step by now and must first return to this one.
    if (routeName() !== 'Onboarding_Location') await act(async () => navigation.goBack());
    await choose('1420 sunset', /^1420 Sunset/);
    await goTo('HostView', 'Onboarding_Location');
    await waitFor(() => expect(field().props.value).toBe(SUNSET));

    // Changes the listing directly in the sandbox, so the app can learn of it only by asking
    // again.
    Object.assign(listing.address, { street: '7 Abbot Kinney Boulevard', postalCode: '90291' });
    await goTo('HostView', 'Onboarding_Location');
    await waitFor(() => expect(field().props.value).toMatch(/^7 Abbot/));
  },
);

test('without a listing nothing is sent, and the host is led to the one that they have begun', async () => {
  const { goTo, listing, navigation, sent } = await open({ onboardingPercent: 20, type: 'home' });
  await goTo('HostView');
  // Empties the store, so the step opens without a listing although the host has an unfinished
  // one.
  act(() => onboardingStore.getState().reset());
  await act(async () => navigation.navigate('Onboarding_Location'));
  await choose('1420 sunset', /^1420 Sunset/);

  // Closing the prompt must not silence it: a second refusal has to bring it back, and the third
  // press below relies on that as well.
  for (const _again of [1, 2]) {
    await press('Yep, continue!');
    await screen.findByText('Listing not found. Please try again.');
    await screen.findByText('Would you like to finish your existing listing?');
    await press('Close');
  }
  await press('Yep, continue!');
  await screen.findByRole('button', { name: 'Finish existing listing' });
  await press('Finish existing listing');
  await screen.findByText('Finish a listing');
  // Continue was pressed three times, yet no request may have gone out.
  expect(sent('savePoolLocation')).toEqual([]);
  expect(listing.address.street).not.toBe('1420 Sunset Boulevard');
});
