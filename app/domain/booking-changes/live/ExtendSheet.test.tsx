/*
 * Moves the slider through its accessibility actions, presses the buttons, and compares the
 * outcome with the sandbox's booking and movements of money. The options are 30 and 90 minutes
 * unless a test passes others, which leaves 60 as a step that the slider can reach but the guest
 * cannot book. Faults are set before the sheet opens, since it asks for a price as soon as it is
 * there. The callback mocks are shared and cleared before each test.
 */
import { renderStay } from '@testing/renderStay';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { HOUR, shifted } from '../../../../sandbox/data/time';
import { ExtendSheet, type ExtendSheetProps } from './ExtendSheet';

const onFinishEditBooking = jest.fn();
const onExtend = jest.fn();

/**
 * Without now, renderStay picks the time itself. The failing operation keeps failing until a test
 * clears the faults.
 */
async function open(
  props: Partial<ExtendSheetProps> = {},
  { failing, now }: { failing?: string; now?: string } = {},
) {
  const sheetRef = createRef<SheetHandle>();
  const stay = await renderStay(
    (reservation) => (
      <ExtendSheet
        {...{ sheetRef, reservation, onFinishEditBooking, onExtend }}
        availableExtendOptions={[30, 90]}
        {...props}
      />
    ),
    now ? { now: new Date(now) } : undefined,
  );
  // Must come before present, or the first price would already have been asked for.
  if (failing) stay.marketplace.faults.fail({ operation: failing, message: 'No prices today.' });
  await act(async () => sheetRef.current?.present());
  await settleSheets();
  return {
    ...stay,
    // Presents the same sheet again, so state kept above its content is still there, while the
    // content mounts anew.
    reopen: async () => {
      await act(async () => sheetRef.current?.present());
      await settleSheets();
    },
  };
}

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

/**
 * Each step is 30 minutes, and a negative number goes back. The slider is settled after each step,
 * so the next one starts from the value just set.
 */
async function slide(steps: number) {
  for (let step = 0; step < Math.abs(steps); step++) {
    const actionName = steps > 0 ? 'increment' : 'decrement';
    fireEvent(screen.getByLabelText('Extend by'), 'accessibilityAction', { nativeEvent: { actionName } });
    await settleSheets();
  }
}

beforeEach(() => {
  jest.clearAllMocks();
  // Promises rely on these three, so they stay real, and only the timers and the clock are faked.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
});
afterEach(() => jest.useRealTimers());

// The cases cross midnight, a change of the clocks and another time zone, where an end worked out
// on the wrong clock would miss the 90 minutes.
test.each([
  ['from noon', '2031-07-02T12:10-07:00'],
  ['from midnight', '2031-07-02T00:40-07:00'],
  ['from midnight, as the clocks go back', '2031-11-02T00:40-07:00'],
  ['at night in Toronto', '2031-07-02T23:10-07:00'],
])('a guest who is there %s stays longer, and pays once just what the button said', async (_, now) => {
  const track = watchEvents();
  const { booking, movements } = await open({}, { now });
  const end = booking.end.getTime();

  // From 30 to 60 minutes, which is not on offer: the button loses its price and cannot be
  // pressed.
  await slide(1);
  expect(screen.getByRole('button', { name: 'Extend' })).toBeDisabled();
  await slide(1);
  const button = screen.getByRole('button', { name: /^Extend for .*\$/ });
  // Takes the first number of the button's label and turns it into cents. Rounding is needed
  // because 19.99 * 100 gives 1998.9999999999998.
  const cents = Math.round(
    Number(/[\d.]+/.exec(button.props.accessibilityLabel ?? button.props['aria-label'])) * 100,
  );
  await press(/^Extend for/);

  expect(booking.end.getTime() - end).toBe(90 * 60_000);
  // A single movement, equal to the price on the button, shows that the guest did not pay twice.
  expect(movements()).toEqual([['charge', cents]]);
  expect(onFinishEditBooking).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Extend reservation')).toBeNull();
  expect(track.mock.calls).toContainEqual([
    'guestReservationPressedPayExtendedHour',
    { bookingId: String(booking.id), paymentMethod: undefined, totalExtendPrice: cents / 100 },
  ]);
});

test.each([
  ['who has checked in early reads that it cancels the lifeguard, and gives money back', 2, 1],
  ['whose lifeguard is there already keeps them', 0, 0],
])('a guest %s', async (_, hoursLater, warnings) => {
  // No price is known from before the lifeguard was booked.
  const { booking, client, marketplace, reopen } = await open({}, { failing: 'pricingSummary' });
  marketplace.faults.clear();
  // Added behind the sheet's back, after it was opened, so the app learns of it only from the
  // refetch below.
  booking.services = [{ id: 9, kind: 'lifeguard', providerId: 1, providerName: 'Ana', price: 9000 }];
  // Start and end move together, so the stay keeps its length and only its distance from the
  // present changes.
  booking.start = shifted(booking.start, hoursLater * HOUR);
  booking.end = shifted(booking.end, hoursLater * HOUR);
  jest.setSystemTime(marketplace.now());
  await act(() => refetchBookings(client));
  // The open content keeps the reservation it was mounted with. Only closing and opening again
  // brings in the one with the lifeguard.
  await press('Close');
  await reopen();
  expect(screen.queryAllByText(/^This will cancel your existing Lifeguard/)).toHaveLength(warnings);
  expect(screen.queryAllByText(/^Extend and get \$[\d.]+ back$/)).toHaveLength(warnings);
  // From 30 down to 0 minutes: the end no longer changes, so there is nothing to warn of.
  await slide(-1);
  expect(screen.queryByText(/^This will cancel/)).toBeNull();
});

test('nothing can be paid while its price is unknown', async () => {
  const { marketplace, movements } = await open({}, { failing: 'pricingSummary' });
  expect(screen.getByText('The price could not be loaded.')).toBeOnTheScreen();
  // Neither the priced button nor the plain one is there, as the retry takes their place.
  expect(screen.queryByRole('button', { name: /^Extend/ })).toBeNull();

  marketplace.faults.clear();
  await press('Try again');
  // The choice of 30 minutes outlived the failure, so one press pays.
  await press(/^Extend for/);
  expect(movements()).toHaveLength(1);
});

test('at check-in it only hands over the minutes, and remembers them', async () => {
  const { marketplace, reopen } = await open({ isCheckIn: true });
  // From 30 to 90 minutes, past the 60 that cannot be had.
  await slide(2);
  await press('Extend reservation');
  await reopen();
  expect(screen.getByText('Extend by 90 mins')).toBeOnTheScreen();
  expect(screen.getByText('Until 3:30 PM')).toBeOnTheScreen();
  await press('Keep original booking');
  // The first press reports the 90 minutes, and keeping the original booking reports 0.
  expect(onExtend.mock.calls).toEqual([[90], [0]]);
  // At check-in the sheet must not ask for a price at all.
  expect(marketplace.requests.map(({ operationName }) => operationName)).not.toContain('pricingSummary');
});
