/*
 * Drives the editor against a simulated marketplace, from loading through saving. The first test
 * goes through a failed load, a refused save and an accepted one for a listing on the retired
 * policy, and checks that the analytics event follows only the last. The second starts from a
 * policy that matches no row.
 */
import { renderEditor } from '@testing/renderEditor';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { notChill } from '../../../../../../sandbox/data/tables/policies';
import { CancellationPolicy } from './CancellationPolicy';

const policy = (name: RegExp) => screen.getByRole('radio', { name });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a host leaves the retired policy for good, once the server has taken the new one', async () => {
  const track = watchEvents();
  const { listing, marketplace, routeName } = await renderEditor('CancellationPolicy', CancellationPolicy, {
    prepare(pool, { faults }) {
      pool.cancellationPolicy = notChill;
      // Only the list of policies fails, and only once, so "Try again" has to recover with the
      // listing already loaded.
      faults.fail({ operation: 'cancellationPolicies', times: 1 });
    },
  });
  await screen.findByText("We couldn't load the cancellation policies.");
  press('Try again');
  await screen.findByText(/^Note:/);
  expect(policy(/^Not Chill/)).toBeChecked();
  expect(policy(/^Not Chill/)).toBeDisabled();

  fireEvent.press(policy(/^Moderate/));
  // The fault is set after loading so that it hits the first save. The refusal has to keep
  // Moderate chosen, as the second press of Save sends it without a new choice.
  marketplace.faults.fail({ operation: 'savePoolCancellationPolicy', times: 1, message: 'Not on a Sunday.' });
  press('Save');
  await screen.findByText('Not on a Sunday.');
  expect(policy(/^Moderate/)).toBeChecked();
  expect(track).not.toHaveBeenCalled();

  press('Save');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(listing.cancellationPolicy.title).toBe('Moderate');
  expect(track.mock.calls).toEqual([
    [
      'hostBookingCancellationPolicy',
      expect.objectContaining({ cancellationPolicy: 'Moderate', listingId: '1' }),
    ],
  ]);
});

test('a listing whose policy is unknown has to be given one before it can be saved', async () => {
  await renderEditor('CancellationPolicy', CancellationPolicy, {
    prepare(pool) {
      // No offered policy has id 99, so nothing is preselected, and with 12 hours it doesn't count
      // as retired either.
      pool.cancellationPolicy = { ...notChill, id: 99, hours: 12 };
    },
  });
  // The editor of the newer hub recommends a policy by this name.
  await screen.findByRole('radio', { name: /^Flexible +Recommended/, checked: false });
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  fireEvent.press(policy(/^Flexible/));
  expect(screen.queryByText(/^Note:/)).toBeNull();
  expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled();
});
