import { renderStay } from '@testing/renderStay';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { AddGuestsSheet, type AddGuestsSheetProps } from './AddGuestsSheet';

const onFinishEditBooking = jest.fn();
const onGuestsChanged = jest.fn();

async function open(props: Partial<AddGuestsSheetProps> = {}) {
  const sheetRef = createRef<SheetHandle>();
  const stay = await renderStay((reservation) => (
    <AddGuestsSheet {...{ sheetRef, reservation, onFinishEditBooking, onGuestsChanged }} {...props} />
  ));
  await act(async () => sheetRef.current?.present());
  await settleSheets();
  return stay;
}

async function press(name: string | RegExp, times = 1) {
  for (let time = 0; time < times; time++) fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
});
afterEach(() => jest.useRealTimers());

test('friends join a stay, and a refusal leaves the sheet open for another try', async () => {
  const { booking, marketplace, movements } = await open();
  const [guest] = marketplace.world.users;
  const cards = guest?.cards.splice(0) ?? [];
  await press('Increase Adults', 3);
  await press('Increase Children (2-12)');
  await press(/^Add guests for \$/);
  expect(screen.getByText(/Choose one of your saved cards/)).toBeOnTheScreen();
  expect([booking.party.adults, onFinishEditBooking.mock.calls.length]).toEqual([2, 0]);

  guest?.cards.push(...cards);
  await press(/^Add guests for \$/);
  expect(booking.party).toEqual({ adults: 5, children: 2, infants: 0, pets: 0 });
  expect([movements().length, onFinishEditBooking.mock.calls.length]).toEqual([1, 1]);
});

test('at check-in it hands over everybody who comes, and takes nobody off the booking', async () => {
  await open({ isCheckIn: true, incomingGuests: { adults: 3, children: 1 } });
  await press('Decrease Adults', 3);
  await press('Increase Children (2-12)');
  await press('Save guests');
  expect(onGuestsChanged.mock.calls).toEqual([[2, 2, 0, 0]]);
});
