/*
 * Presses the cancel button twice against a prepared server, which refuses the first time and
 * agrees the second. It follows what the user sees, what the parent is told and what was sent.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { ConfirmCancelPartnershipReservation } from './ConfirmCancelPartnershipReservation';

// These three stay real so that promises can still settle while the timers are faked.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const QUESTION = 'Are you sure you want to cancel this reservation?';

test('a refusal is told and keeps the question open; a cancellation closes it', async () => {
  const sheet = createRef<SheetHandle>();
  const onCancelled = jest.fn();
  const asked = jest.fn();
  // Handed out in this order, one for each request.
  const answers = [
    { status: 'CANCELLED_BOOKING_FAILED', message: 'This stay has already begun.' },
    { status: 'CANCELLED_BOOKING_SUCCESSFULL', message: '' },
  ];
  await renderWithApp(
    <ConfirmCancelPartnershipReservation
      sheetRef={sheet}
      reservationId="42"
      isHost
      refresh={async () => undefined}
      onCancelled={onCancelled}
    />,
    {
      as: 'host',
      answers: {
        cancelReservation({ data }: { data: object }) {
          asked(data);
          return answers.shift();
        },
      },
    },
  );
  // Finds the button anew for each press, and the async `act` lets the resulting updates through.
  const cancel = () => act(async () => fireEvent.press(screen.getByText('Cancel Reservation')));
  act(() => sheet.current?.present());
  await settleSheets();
  // The button takes no double tap.
  await act(() => jest.advanceTimersByTimeAsync(100));

  await cancel();
  expect(await screen.findByText('This stay has already begun.')).toBeTruthy();
  expect(screen.getByText(QUESTION)).toBeTruthy();
  expect(onCancelled).not.toHaveBeenCalled();

  await cancel();
  await screen.findByText('Reservation cancelled');
  // The closing has to finish first, or the question might still be found.
  await settleSheets();
  expect(screen.queryByText(QUESTION)).toBeNull();
  // One call after two presses shows that the refusal didn't count as a cancellation.
  expect(onCancelled).toHaveBeenCalledTimes(1);
  // The id goes in as the string '42' and is sent as a number.
  expect(asked).toHaveBeenCalledWith({
    booking_id: 42,
    cancel_reason: 'Other',
    cancel_reason_message: 'Host cancelled the partnership reservation',
  });
});
