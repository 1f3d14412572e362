/*
 * Drives the guest count step in a rendered app with a simulated marketplace. `open` prepares a
 * listing with known rules and goes to the step, `press` waits for a button before using it, and
 * the tests then compare the screen, the stored listing and the operations sent. They cover first
 * and later counts, a refused save, tiers that fail to load and a listing that can't be found.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pressBackButton } from '@/platform/backButton';
import type { Listing } from '../../../../../../sandbox/data/Listing';
import { OnboardingGuests } from './OnboardingGuests';

type Options = Partial<Listing> & { failing?: string; isTerse?: boolean };

/**
 * The draft is spread after the defaults, so a test's own fields win. With `maxGuests: 0` the
 * listing has no count yet, and the box then suggests 15.
 */
async function open({ failing, isTerse, ...draft }: Options = {}) {
  const app = await renderListingSteps(
    { Onboarding_GuestCount: OnboardingGuests },
    { draft: { onboardingPercent: 30, maxGuests: 0, ...draft }, onboardingV2: false, isTerse },
  );
  // Set before the step is opened, so a test can tell which rules the step itself has changed.
  Object.assign(app.listing.rules, { children: false, pets: 'NotAllowed' });
  Object.assign(app.listing.rules.allows, { parties: false, smoking: false, alcohol: true });
  // Nine failures outlast a few repeated requests. A test that wants to recover clears the faults
  // itself.
  if (failing) app.marketplace.faults.fail({ operation: failing, status: 503, times: 9 });
  await app.goTo('HostView', 'Onboarding_GuestCount');
  return app;
}

async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  // A press on a disabled button does nothing, so without this wait a test could go on with
  // nothing sent.
  await waitFor(() => expect(button).toBeEnabled());
  await act(async () => void fireEvent.press(button));
}
/**
 * Looks anew at each call and gives null where the switch is absent.
 */
const parties = () => screen.queryByRole('switch', { name: /social events/ });

test('a home says whether it takes parties, and keeps its other rules; a refused count outlives a way out of the step', async () => {
  const { goTo, listing, marketplace, sent } = await open({ type: 'home', isTerse: true });
  const track = watchEvents();
  const box = await screen.findByDisplayValue('15');
  expect(parties()).not.toBeChecked();
  fireEvent.press(parties() as never);
  // More than the step takes: 99 comes down to 50, which the box shows on return and the listing
  // stores.
  fireEvent.changeText(box, '99');
  await screen.findByText(/within the Top 10%/);

  marketplace.faults.fail({ operation: 'savePoolRule', times: 1, message: 'Not on a Sunday.' });
  await press('Yep, continue!');
  await screen.findByText('Error saving guests count, please try again');
  // The rules go out before the count, so a refused rule must leave the count unsent.
  expect(sent('saveListingMaxGuests')).toEqual([]);
  await act(async () => void pressBackButton());
  await screen.findByText('HostView');
  await goTo('HostView', 'Onboarding_GuestCount');
  await screen.findByDisplayValue('50');
  expect(parties()).toBeChecked();
  // The refused attempt must not be tracked; the event follows a save that worked.
  expect(track).not.toHaveBeenCalled();

  await press('Yep, continue!');
  await screen.findByText('Onboarding_Price');
  // With a first count, `children` turns from false to true, while pets, smoking and alcohol keep
  // their values.
  expect(listing).toMatchObject({
    maxGuests: 50,
    rules: { children: true, pets: 'NotAllowed', allows: { parties: true, smoking: false, alcohol: true } },
  });
  expect(track).toHaveBeenCalledWith(
    'hostPoolGuestInformation',
    expect.objectContaining({ maxGuestsAmount: 50, partiesAllowed: true, pressedSaveExit: false }),
  );
});

test('who may come stays as the host has said where the listing has a count already', async () => {
  const { listing, sent } = await open({ maxGuests: 5 });
  await screen.findByText(/20% less/);
  expect(parties()).toBeNull();
  fireEvent.changeText(screen.getByDisplayValue('5'), '6');
  await screen.findByText(/is on par/);
  await press('Save & exit');
  await waitFor(() => expect(listing.maxGuests).toBe(6));
  // Going from 5 to 6 leaves `children` false, unlike a first count, and no rule is sent.
  expect(listing.rules).toMatchObject({ children: false, pets: 'NotAllowed' });
  expect(sent('savePoolRule')).toEqual([]);
  expect(sent('completeOnBoardingScreen')).toEqual([]);
});

test('without the tiers nothing can be saved until they are loaded anew', async () => {
  const { marketplace } = await open({ failing: 'defaultMaxGuestCountTiers' });
  await screen.findByText("We couldn't load how many guests you take.");
  expect(screen.getByRole('button', { name: 'Yep, continue!' })).toBeDisabled();
  marketplace.faults.clear();
  await press('Try again');
  await screen.findByDisplayValue('15');
});

test('a listing that is gone says so, and lets its host out', async () => {
  // The changed `hostId` is what makes the step report the listing as not found. Its exit must
  // still work, without sending a count.
  const { routeName, sent } = await open({ hostId: 1 });
  await screen.findByText("We couldn't find this listing.");
  await press('Save & exit');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(sent('saveListingMaxGuests')).toEqual([]);
});
