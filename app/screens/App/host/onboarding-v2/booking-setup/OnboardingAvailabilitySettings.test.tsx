/*
 * Tests the availability step while the lookup of season dates fails, and checks what reaches the
 * listing. `open` prepares a draft with or without a stored season and brings up the step; the
 * tests then press its buttons and read the listing to see what was saved or left alone.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ListingType } from '@/core/enums/listing';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { OnboardingAvailabilitySettings } from './OnboardingAvailabilitySettings';

const ROUTE = 'Onboarding_V2_AvailabilitySettings';
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

async function open(season: { from: string; to: string } | null, type: ListingType = 'pool') {
  const app = await renderListingSteps({ [ROUTE]: OnboardingAvailabilitySettings }, { draft: { type } });
  // The season and the fault are both set before `goTo` opens the step, so it meets them from the
  // start.
  app.listing.availability.season = season;
  app.marketplace.faults.fail({ operation: 'listingSeasonalAvailability', status: 503, times: 5 });
  await app.goTo('HostView', ROUTE);
  await screen.findByRole('radio', { name: 'Seasonally' });
  return app;
}

test('a season that was just chosen is saved with its dates or not at all', async () => {
  const { listing, marketplace, routeName, sent } = await open(null);
  fireEvent.press(screen.getByRole('radio', { name: 'Seasonally' }));
  await screen.findByText('We couldn’t load the dates of your season.');
  expect(screen.queryByText(/You're open from/)).toBeNull();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press('Save & exit');
  await screen.findByText('We don’t know the dates of your season yet.');
  // Without dates, the exit must send no save at all.
  expect(sent('setGeneralListingAvailability')).toEqual([]);

  marketplace.faults.clear();
  await press('Try again');
  await screen.findByText('March 15');
  await press('Continue');
  await waitFor(() => expect(routeName()).not.toBe(ROUTE));
  // The dates come from the lookup once it works again. 'March 15' on the screen is stored as
  // '03-15', month first.
  expect(listing.availability.season).toEqual({ from: '03-15', to: '11-15' });
});

test('a stored season stays as it is when its dates don’t load', async () => {
  const { listing } = await open({ from: '05-01', to: '10-01' });
  // Entered from listing management, the step has a `Save` button that leads back to the host
  // view.
  await act(async () =>
    onboardingStore
      .getState()
      .restoreOnboarding(listing.id, listing.type, [], 'HostExistingListingManagementV2'),
  );
  await screen.findByText('We couldn’t load the dates of your season.');
  await press('Save');
  await screen.findByText('HostView');
  // Saving is possible although the dates didn't load, and must leave the stored ones untouched.
  expect(listing.availability.season).toEqual({ from: '05-01', to: '10-01' });
});

test('whoever leaves while the name of their kind of space is saved does not open on every day', async () => {
  const { listing, marketplace, navigation } = await open(null, 'other');
  // With just three days set, opening on every day would show up as a change.
  listing.availability.days = [1, 2, 3];
  fireEvent.changeText(screen.getByLabelText('What type of space do you have?'), 'Treehouse');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled());
  // Holds the save of the type open, so that the host can go back while it is still pending.
  marketplace.faults.stall({ operation: 'saveListingType' });
  await press('Continue');
  await act(async () => navigation.goBack());
  marketplace.faults.clear();
  await waitFor(() => expect(listing.details.customType).toBe('Treehouse'));
  // The type is stored by now. The short wait leaves time for a save of the days that might follow
  // it, which must not come.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(listing.availability.days).toEqual([1, 2, 3]);
});
