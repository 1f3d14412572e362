/*
 * Runs the same check on four booking steps: if the visit begins while a step is open, Continue
 * leads back to the choice of a day and time.
 */
import { renderBookingStep } from '@testing/renderBookingStep';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SelectPremiumAmenitiesScreen } from './amenities/SelectPremiumAmenitiesScreen';
import { SelectGuestsScreen } from './guests/SelectGuestsScreen';
import { SendMessageToHost } from './message/SendMessageToHost';
import { SelectMembershipScreen } from './options/SelectMembershipScreen';

const params = { selectedDate: '2031-07-05', startTime: 13, endTime: 15, adults: 3, pets: 1 };
afterEach(() => jest.restoreAllMocks());

test.each([
  ['the party', SelectGuestsScreen],
  ['the offer of a pass', SelectMembershipScreen],
  ['the extras', SelectPremiumAmenitiesScreen],
  ['the message to the host', SendMessageToHost],
])('once the visit has begun, %s is followed by another day and time', async (_, step) => {
  const { next } = await renderBookingStep(step, { listingId: 1, params });
  // The clock moves once the step is on screen, as if it had been left open. 20:01 UTC is 13:01 in
  // a zone seven hours behind, a minute after the start at 13.
  jest.spyOn(Date, 'now').mockReturnValue(new Date('2031-07-05T20:01Z').getTime());
  // Press and check are repeated together, so a press that comes before the step is ready does no
  // harm.
  await waitFor(() => {
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    expect(next()).toMatchObject({
      name: 'SelectDateTimeScreen',
      params: { adults: 3, pets: 1, pool: { id: '1' }, selectedDate: undefined, startTime: undefined },
    });
  });
  expect(screen.getByText(/^This time has already begun/)).toBeOnTheScreen();
});
