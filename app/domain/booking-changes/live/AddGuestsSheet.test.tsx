/*
 * Opens the sheet on a stay in the sandbox marketplace and presses its buttons as a guest would.
 * The paid mode is checked against the sandbox's own booking and ledger, the check-in mode against
 * what the callback was handed. The two callback mocks are shared by the tests and cleared before
 * each one.
 */
import { renderStay } from '@testing/renderStay';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { stripeStore } from '@/domain/payments/stripeStore';
import { ledgerOf } from '../../../../sandbox/booking/ledger';
import type { Booking } from '../../../../sandbox/data/Booking';
import type { Listing } from '../../../../sandbox/data/Listing';
import { listingById } from '../../../../sandbox/data/lookups';
import { priceBooking } from '../../../../sandbox/pricing/priceBooking';
import { AddGuestsSheet, type AddGuestsSheetProps } from './AddGuestsSheet';

const onFinishEditBooking = jest.fn();
const onGuestsChanged = jest.fn();

/**
 * Props given here override the defaults, as they are spread last.
 */
async function open(
  props: Partial<AddGuestsSheetProps> = {},
  prepare?: (booking: Booking, listing: Listing) => void,
) {
  const sheetRef = createRef<SheetHandle>();
  const stay = await renderStay((reservation) => (
    <AddGuestsSheet {...{ sheetRef, reservation, onFinishEditBooking, onGuestsChanged }} {...props} />
  ));
  const { booking, marketplace } = stay;
  // Runs after the render but before the sheet is presented, so the sheet's content first mounts
  // with the changed listing and booking in the sandbox.
  prepare?.(booking, listingById(marketplace.world, booking.listingId));
  await act(async () => sheetRef.current?.present());
  await settleSheets();
  return stay;
}

async function press(name: string | RegExp, times = 1) {
  // The button is looked up anew for each press, because a press can render the row again.
  for (let time = 0; time < times; time++) fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

beforeEach(() => {
  jest.clearAllMocks();
  // These three stay real, so that promises and queued work can still settle while the timers
  // stand still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
});
afterEach(() => jest.useRealTimers());

test('friends join a stay, and a refusal leaves the sheet open for another try', async () => {
  const { booking, marketplace, movements } = await open();
  const [guest] = marketplace.world.users;
  // Empties the guest's cards in place and keeps them aside, so the first try has nothing to pay
  // with.
  const cards = guest?.cards.splice(0) ?? [];
  await press('Increase Adults', 3);
  await press('Increase Children (2-12)');
  await press(/^Add guests for \$/);
  expect(screen.getByText(/Choose one of your saved cards/)).toBeOnTheScreen();
  // Still the 2 adults from before, and the owner has not been told of any change.
  expect([booking.party.adults, onFinishEditBooking.mock.calls.length]).toEqual([2, 0]);

  guest?.cards.push(...cards);
  await press(/^Add guests for \$/);
  // Three adults and one child joined 2 adults and 1 child. The choice outlived the refusal, as
  // nothing was pressed again but the button.
  expect(booking.party).toEqual({ adults: 5, children: 2, infants: 0, pets: 0 });
  expect([movements().length, onFinishEditBooking.mock.calls.length]).toEqual([1, 1]);
});

test('at check-in it hands over everybody who comes, and takes nobody off the booking', async () => {
  await open({ isCheckIn: true, incomingGuests: { adults: 3, children: 1 } });
  // Three presses from 3 adults stop at 2, the number on the booking.
  await press('Decrease Adults', 3);
  await press('Increase Children (2-12)');
  await press('Save guests');
  expect(onGuestsChanged.mock.calls).toEqual([[2, 2, 0, 0]]);
});

test('a deposit alone is held on a card, though Google Pay was chosen for the rest', async () => {
  act(() => stripeStore.getState().setStripeKey('pk_us'));
  const { marketplace } = await open({}, (booking, listing) => {
    // With 50 guests included, the added ones cost nothing, and the deposit is all there is to
    // secure.
    listing.pricing = { scheme: 'PER_GUEST', hourly: 1000, includedGuests: 50, extraGuestHourly: 0 };
    listing.deposit = { amount: 25_000, fromGuests: 5 };
    booking.price = priceBooking(listing, { ...booking, bookedAt: booking.createdAt });
    booking.cardId = 'google_pay';
  });
  await press(/ending in 4242/);
  fireEvent.press(screen.getByRole('radio', { name: 'Google Pay' }));
  await press('Set payment method');
  expect(screen.getByRole('button', { name: 'Google Pay' })).toBeOnTheScreen();

  // The party grows from 3 to 6 and passes the 5 guests from which the deposit is due.
  await press('Increase Adults', 3);
  expect(screen.queryByRole('button', { name: 'Google Pay' })).toBeNull();
  await press(/^Add guests for \$0/);
  // The list must match in length too, so the hold is the sole entry and no charge stands beside
  // it.
  expect(ledgerOf(marketplace.world)).toMatchObject([
    { kind: 'hold', amount: 25_000, paidWith: 'card_1_visa' },
  ]);
});
