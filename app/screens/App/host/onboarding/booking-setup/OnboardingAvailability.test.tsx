/*
 * Drives the availability step in a rendered app whose marketplace can be told to fail or stall.
 * The tests check which limit for instant booking is shown and stored, and that both ways out wait
 * for the server. Within a test, all visits share one listing, so a later visit starts from what
 * an earlier one left.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { OnboardingAvailability } from './OnboardingAvailability';

/**
 * The async `act` lets promises that the press settles run before the test goes on.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

test('a small home is booked instantly by all its guests, once the server has saved it', async () => {
  // The stored limit of 30 exceeds the 3 guests the home takes, so 3 is expected both on screen
  // and once saved.
  const app = await renderListingSteps(
    { Onboarding_Availability: OnboardingAvailability },
    { draft: { type: 'home', maxGuests: 3, instantUpTo: 30, onboardingPercent: 70 }, onboardingV2: false },
  );
  const { marketplace, listing, goTo, sent } = app;
  const operation = 'setGeneralListingAvailability';
  const words = 'Error saving listing availability, please retry';

  await goTo('HostView', 'Onboarding_Availability');
  await screen.findByText('2. Your Homes Get Booked!');
  await screen.findByText(/book instantly for up to 3 guests\./);

  // Each fault is used up by one press, so the next press starts afresh. The host reads the fixed
  // words, not the server's message.
  for (const name of ['Save & exit', 'Yep, continue!']) {
    marketplace.faults.fail({ operation, times: 1, message: 'Not on a Sunday.' });
    await press(name);
    await screen.findByText(words);
    expect(app.routeName()).toBe('Onboarding_Availability');
  }

  await press('Save & exit');
  await screen.findByText('HostView');
  expect(listing.instantUpTo).toBe(3);
  // Leaving saves the limit but does not complete the step.
  expect(sent('completeOnBoardingScreen')).toEqual([]);

  await goTo('HostView', 'Onboarding_Availability');
  await screen.findByText('2. Your Homes Get Booked!');
  // While the first save hangs, the second press changes where it leads: the host exits and the
  // step stays uncompleted.
  marketplace.faults.stall({ operation });
  await press('Yep, continue!');
  await press('Save & exit');
  marketplace.faults.clear();
  await screen.findByText('HostView');
  expect(sent('completeOnBoardingScreen')).toEqual([]);

  await goTo('HostView', 'Onboarding_Availability');
  await screen.findByText('2. Your Homes Get Booked!');
  // Here the limit is saved and the completion hangs, so the button must stay disabled until that
  // is answered too.
  marketplace.faults.stall({ operation: 'completeOnBoardingScreen' });
  await press('Yep, continue!');
  expect(await screen.findByRole('button', { name: 'Saving...' })).toBeDisabled();
  marketplace.faults.clear();
  await screen.findByText('Onboarding_Verification');
});

test('a choice that is not saved yet is there again, for no more guests than the space takes by now', async () => {
  const { listing, goTo } = await renderListingSteps(
    { Onboarding_Availability: OnboardingAvailability },
    { draft: { maxGuests: 20, instantUpTo: 0 }, onboardingV2: false },
  );
  await goTo('HostView', 'Onboarding_Availability');
  fireEvent.press(await screen.findByRole('link', { name: 'I want to be booked instantly' }));
  fireEvent.press(await screen.findByRole('link', { name: '20 guests' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Save' }));
  await goTo('HostView');

  // The choice of 20 was kept without being sent, and is now cut to 8.
  listing.maxGuests = 8;
  await goTo('HostView', 'Onboarding_Availability');
  await screen.findByText(/book instantly for up to 8 guests\./);
});
