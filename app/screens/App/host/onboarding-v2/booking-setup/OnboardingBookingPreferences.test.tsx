/*
 * Walks through the booking preferences step as a host would, setting a break of one hour, and
 * then reads what the listing has stored.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { settleAfter } from '@testing/settleAfter';
import { settleSheets } from '@testing/settleSheets';
import { fireEvent, screen } from '@testing-library/react-native';
import { OnboardingBookingPreferences } from './OnboardingBookingPreferences';

// Microtasks and nextTick stay real, so that promises can still settle while the timers stand
// still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const press = (name: string | RegExp, role: 'button' | 'radio' = 'button') =>
  settleAfter(() => fireEvent.press(screen.getByRole(role, { name })));

test('a host says how long their space rests between two bookings', async () => {
  const { goTo, listing } = await renderListingSteps({
    Onboarding_V2_BookingPreferences: OnboardingBookingPreferences,
  });
  await goTo('HostView', 'Onboarding_V2_BookingPreferences');
  await settleSheets();
  await press(/^Break/);
  await press('1 hour', 'radio');
  await press('Save');
  await press('Continue');
  // The choice reads "1 hour" but is stored in minutes.
  expect(listing.availability.bufferMinutes).toBe(60);
});
