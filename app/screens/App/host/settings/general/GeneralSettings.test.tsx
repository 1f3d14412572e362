/*
 * Runs the general settings screen against a simulated marketplace, covering edits, a failed save,
 * a second listing opened in between and a failed load.
 */
import { renderEditor } from '@testing/renderEditor';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { GeneralSettings } from './GeneralSettings';

const press = (name: string, role: 'button' | 'checkbox' = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));

// The visit to listing 2 changes a day there and goes back without saving. Listing 1 must neither
// lose its own draft nor pick up that change.
test('saves what the host has changed, also after a look at the settings of another listing', async () => {
  const { listing, marketplace, navigation, routeName } = await renderEditor(
    'GeneralSettings',
    GeneralSettings,
    {
      params: { poolId: 1 },
      prepare(pool) {
        // Opening at 9.25 is shown as 9:15 AM, and closing at 24 as 12:00 AM.
        pool.availability = { ...pool.availability, days: [1, 6], opens: 9.25, closes: 24 };
      },
    },
  );
  await screen.findByText('9:15 AM');
  expect(screen.getByText('12:00 AM')).toBeOnTheScreen();

  press('Monday', 'checkbox');
  // Monday is already closed, so Saturday is the last open day and has to stay open.
  press('Saturday', 'checkbox');
  expect(screen.getByText(/^At least one day/)).toBeOnTheScreen();
  press('Tuesday', 'checkbox');
  expect(screen.queryByText(/^At least one day/)).toBeNull();
  fireEvent(screen.getByRole('adjustable', { name: 'Hours, Minimum' }), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });

  await act(async () => navigation.navigate('GeneralSettings', { poolId: 2 }));
  await screen.findByText('Available days');
  press('Sunday', 'checkbox');
  act(() => navigation.goBack());

  // The first save fails once. The second press sends the same draft, which shows that a failure
  // doesn't discard it.
  marketplace.faults.fail({ operation: 'setGeneralListingAvailability', times: 1 });
  press('Done');
  await screen.findByText('Error saving general settings');
  expect(routeName()).toBe('GeneralSettings');

  press('Done');
  await screen.findByText('General settings successfully saved');
  // Monday was closed and Tuesday opened, turning [1, 6] into [2, 6]; one increment took the
  // opening hour from 9.25 to 10.
  expect(listing.availability).toMatchObject({ days: [2, 6], opens: 10, closes: 24 });
});

// Defaults must not be offered as if they were the listing's settings, as saving them would
// overwrite the real ones.
test('without the listing’s own settings there is nothing to change or to save', async () => {
  const { marketplace } = await renderEditor('GeneralSettings', GeneralSettings, {
    params: { poolId: 1 },
    prepare(_pool, { faults }) {
      faults.fail({ operation: 'getListingDetailsForAvailabilityScreen', times: 1 });
    },
  });
  await screen.findByText('Your settings did not load.');
  expect(screen.queryByText('Available days')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Done' })).toBeNull();

  press('Try again');
  await screen.findByText('Available days');
  expect(
    marketplace.requests.some(({ operationName }) => operationName === 'setGeneralListingAvailability'),
  ).toBe(false);
});
