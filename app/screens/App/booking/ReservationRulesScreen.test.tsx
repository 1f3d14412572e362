/*
 * Checks that the header's back button replaces the reminders with the list of bookings and hands
 * on what that list needs, with and without route params.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { ReservationRulesScreen } from './ReservationRulesScreen';

// The number 71 must arrive as the text "71". Opened without params, the screen must still work
// and hand on nothing.
test.each([
  [
    { bookingId: 71, status: 'upcoming' },
    { successfulBookingId: '71', status: 'upcoming' },
  ],
  [undefined, {}],
])('from %j, back leads to the bookings', (params, handedOn) => {
  // Dispatching does nothing here, so the screen can render without a mounted navigator.
  const dispatch = jest.spyOn(RootNavigation, 'dispatch').mockImplementation(() => {});
  render(<ReservationRulesScreen {...({ route: { params } } as ScreenProps<'ReservationRulesScreen'>)} />);
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  // The matcher treats undefined properties as absent, so a missing id and status equal the empty
  // object.
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'REPLACE', payload: { name: 'Dips', params: handedOn } }),
  );
});
