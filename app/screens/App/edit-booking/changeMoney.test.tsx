/*
 * Edits a visit through the real booking context and checks that the sentence about money on the
 * screen agrees with what the sandbox's ledger then records. `openChange` renders the app, lets a
 * `Prepare` alter the sandbox world, opens the booking and applies the edit, in that order. The
 * tests then press "Make changes" and compare the new ledger entries with the amounts read out of
 * the text. `Flow` and `Change` hand the state setter and the current context value out through
 * two module variables, which is how code outside React drives the edit.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { userStore } from '@/core/stores/userStore';
import { EditBookingContext, useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { stripeStore } from '@/domain/payments/stripeStore';
import { enterFor } from '../../../../sandbox/booking/enterFor';
import { type LedgerEntry, ledgerOf } from '../../../../sandbox/booking/ledger';
import type { Booking } from '../../../../sandbox/data/Booking';
import type { Listing } from '../../../../sandbox/data/Listing';
import { bookingById, listingById, userById } from '../../../../sandbox/data/lookups';
import type { World } from '../../../../sandbox/data/World';
import { priceBooking } from '../../../../sandbox/pricing/priceBooking';
import { ConfirmEditChanges } from './ConfirmEditChanges';
import { EditPricing } from './pricing/EditPricing';

const NOW = new Date('2031-07-02T19:10:00Z');
/** The demo guest's next visit, from one to four. */
const VISIT = 1;
const CARD = 'card_1_visa';

/**
 * Set anew at each render of `Change`. Read it at the moment of use, since a copy kept from before
 * an edit would hold the older context value.
 */
let edit: EditBookingContextValue;
let open: (bookingId: number) => void;

/**
 * Starts without a booking id, so the booking isn't opened until a test calls `open`, after the
 * world has been prepared.
 */
function Flow() {
  const [bookingId, setBookingId] = useState<number>();
  open = setBookingId;
  return (
    <EditBookingContext bookingId={bookingId}>
      <Change />
    </EditBookingContext>
  );
}

function Change() {
  edit = useEditBookingContext();
  return edit.booking ? (
    <>
      <EditPricing />
      <ConfirmEditChanges />
    </>
  ) : null;
}

// The clock stands at `NOW` for the app and the sandbox alike. The three functions named here stay
// real, so that promises and flushes can finish without a test advancing the timers.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

type Prepare = (booking: Booking, listing: Listing, world: World) => void;

/**
 * Returns a function because the tables are built before anything is rendered: `edit` is still
 * undefined then, and is first read when `openChange` calls the result.
 */
const guests = (adults: number) => () =>
  edit.setPendingGuestEdits({ adults, children: 0, infants: 0, pets: 0 });
/**
 * Hours of the day on the date already booked. The visit runs from 13 to 16, so (14, 17) only
 * moves it, (13, 17) adds an hour and (13, 15) takes one off.
 */
const time = (startTime: number, endTime: number) => () =>
  edit.setPendingTimeEdits({ selectedDate: edit.bookingConfig?.selectedDate, startTime, endTime });
const asBooked: Prepare = () => {};
/**
 * Puts the service on the booking and its charge into the ledger, as if it had been bought
 * earlier. The price is in cents: 9000 is the $90.00 that a row below expects back.
 */
const withLifeguard: Prepare = (booking, _, world) => {
  const lifeguard = { id: 9, kind: 'lifeguard', providerId: 1, providerName: 'Ana', price: 9000 } as const;
  booking.services = [{ ...lifeguard, cardId: CARD }];
  const charge = { kind: 'charge', purpose: 'service', amount: lifeguard.price, at: NOW } as const;
  enterFor(world, booking, { ...charge, paidWith: CARD });
};

/**
 * The payment methods are loaded before `prepare` runs, so a `Prepare` that wants a guest without
 * cards has to empty the app's store too. `prepare` in turn has to come before `open`, or the
 * screen could start from the unprepared booking.
 */
async function openChange(prepare: Prepare, change: () => void) {
  const { client, marketplace, sent } = await renderWithApp(<Flow />, { as: 'guest', now: () => NOW });
  await act(() => getUserPaymentMethods(client));
  const { world } = marketplace;
  const booking = bookingById(world, VISIT);
  const listing = listingById(world, booking.listingId);
  listing.instantUpTo = 50;
  prepare(booking, listing, world);
  act(() => open(VISIT));
  await settleSheets();
  act(change);
  await settleSheets();
  return { world, listing, sent };
}

/**
 * What each kind of entry does to the guest's money: a charge of 5000 and a refund of 2000 add up
 * to 3000. Holds and releases count as nothing, and credits are summed separately because the
 * screen names them separately.
 */
const SIGNS: Record<LedgerEntry['kind'], number> = { charge: 1, refund: -1, credit: 0, hold: 0, release: 0 };

// Each row has a name, what to prepare, the edit, and the pattern that the sentence on the screen
// has to match before the button is pressed.
test.each<[string, Prepare, () => void, RegExp]>([
  ['more guests', asBooked, guests(12), /^You pay .* more/],
  ['fewer guests', asBooked, guests(2), /^You get .* back/],
  ['a later time', asBooked, time(14, 17), /^Your price stays/],
  ['a longer stay', asBooked, time(13, 17), /^You pay .* more/],
  [
    'a longer stay at the host’s discount',
    (booking, listing) => {
      // Prices the booking again as of its creation, so that the discount is part of the old price
      // that the longer stay is compared with.
      booking.price = priceBooking(listing, { ...booking, bookedAt: booking.createdAt, hostDiscount: 20 });
    },
    time(13, 17),
    /^You pay .* more/,
  ],
  [
    'more guests, with a first deposit',
    (_, listing) => Object.assign(listing, { deposit: { amount: 25_000, fromGuests: 10 } }),
    guests(12),
    /^You pay .* more/,
  ],
  ['a shorter stay', asBooked, time(13, 15), /^You get .* back/],
  ['no extras', asBooked, () => edit.setPendingAmenityEdits([]), /^You get .* back/],
  [
    'a shorter stay that Klarna has paid',
    (booking) => Object.assign(booking, { cardId: 'klarna' }),
    time(13, 15),
    /^You get .* back/,
  ],
  [
    'a longer stay that Klarna has paid',
    (booking) => Object.assign(booking, { cardId: 'klarna' }),
    time(13, 17),
    /^You pay .* more/,
  ],
  ['a later time without the lifeguard', withLifeguard, time(14, 17), /^You get \$90\.00 back/],
  ['a longer stay without the lifeguard', withLifeguard, time(13, 17), /^You (pay|get)/],
  ['the booked time once more, with the lifeguard', withLifeguard, time(13, 16), /^Your price stays/],
  [
    'a shorter stay that credits have paid',
    (booking, listing) => {
      booking.price = priceBooking(listing, { ...booking, bookedAt: booking.createdAt, credit: 99_999 });
    },
    time(13, 15),
    /^You get .* in credits back/,
  ],
])('%s: what the screen says is what the ledger moves', async (_, prepare, change, words) => {
  const { world } = await openChange(prepare, change);
  // Looks the booking up at each call, because the answer is needed both before and after the
  // change is sent.
  const hasLifeguard = () => !!bookingById(world, VISIT).services?.length;

  const isWarned = !!screen.queryByText('This will cancel your existing Lifeguard.');
  const hadLifeguard = hasLifeguard();
  // Fails unless exactly one text matches, so this also checks the row's pattern.
  const told = screen.getByText(words);
  // The children may be one string or several pieces, which are joined to give the sentence as it
  // is read.
  const text = [told.props.children].flat().join('');
  // Turns dollars in the text into the ledger's cents, and gives 0 where the pattern finds
  // nothing. Rounding is needed: 19.99 * 100 is 1998.9999999999998 in floating point.
  const amountIn = (pattern: RegExp) => Math.round(Number(pattern.exec(text)?.[1] ?? 0) * 100);
  // Entries made by `prepare`, such as the lifeguard's charge, are counted here and so stay out of
  // `moved`.
  const before = ledgerOf(world).length;
  fireEvent.press(screen.getByRole('button', { name: 'Make changes' }));
  await settleSheets();

  expect(edit.statusSheet).toMatchObject({ statusType: 'success' });
  // The warning has to be there exactly when the change costs the guest the lifeguard. It was read
  // before the press, while the edit was still on the screen.
  expect(isWarned).toBe(hadLifeguard && !hasLifeguard());
  const moved = ledgerOf(world).slice(before);
  const total = moved.reduce((sum, { kind, amount }) => sum + SIGNS[kind] * amount, 0);
  const credits = moved.reduce((sum, { kind, amount }) => sum + (kind === 'credit' ? amount : 0), 0);
  // "You get $90.00 back" gives a total of -9000. The `(?!in)` keeps "$25.00 in credits" out of
  // the total, and the second pattern counts it as 2500 credits instead.
  expect({ total, credits }).toEqual({
    total: amountIn(/pay \$([\d.]+) more/) - amountIn(/get \$([\d.]+) (?!in)/),
    credits: amountIn(/\$([\d.]+) in credits/),
  });
  expect(screen.queryByText(/^The price has just changed/)).toBeNull();
  // The app holds the balance in dollars and the sandbox in cents. They agree only if the app's
  // copy has followed the change.
  expect(userStore.getState().user?.credit_balance).toBe(userById(world, 1).credit / 100);
});

test('what costs something else by the time of the press is told anew in all places', async () => {
  const { world, listing } = await openChange(asBooked, time(13, 15));
  expect(screen.getByText('Refund amount')).toBeOnTheScreen();
  const before = ledgerOf(world).length;
  // Raises the price after the screen has told the old one. Two hours at nine times the rate cost
  // more than the three booked, so the refund turns into a charge. Listings with another scheme
  // would keep their price here.
  if (listing.pricing.scheme === 'TIERED') for (const tier of listing.pricing.tiers) tier.hourly *= 9;
  fireEvent.press(screen.getByRole('button', { name: 'Make changes' }));
  await settleSheets();

  expect(edit.statusSheet?.title).toBe('Please look at the price');
  expect(screen.getByText(/^You pay .* more/)).toBeOnTheScreen();
  expect(screen.getByText('New charges')).toBeOnTheScreen();
  // The first press has moved no money: the guest is shown the new price instead.
  expect(ledgerOf(world)).toHaveLength(before);
});

test.each([
  ['is due, the saved card holds it, whatever was chosen before', true, false],
  ['is due, a card is asked for before anything is sent', false, false],
  ['is there, which is held already, no card is asked for', false, true],
])('where only a deposit %s', async (_, hasCard, isHeld) => {
  act(() => stripeStore.getState().setStripeKey('pk_us'));
  const { world, sent } = await openChange(
    (booking, listing, { users }) => {
      // With 50 guests included and nothing for extra ones, 12 guests cost the same as before,
      // which leaves the deposit as the one thing that changes.
      listing.pricing = { scheme: 'PER_GUEST', hourly: 1000, includedGuests: 50, extraGuestHourly: 0 };
      // The booking has to be priced by the new scheme as well, or the switch itself would show up
      // as a difference. The deposit is added to the listing afterwards and so isn't in this old
      // price.
      booking.price = priceBooking(listing, { ...booking, bookedAt: booking.createdAt });
      listing.deposit = { amount: 25_000, fromGuests: 10 };
      if (isHeld) booking.price.deposit = 25_000;
      if (hasCard) return;
      // Empties the sandbox's cards and the app's already loaded list, since either one could
      // still offer a card.
      users[0]?.cards.splice(0);
      act(() => userStore.getState().setPaymentMethods([]));
    },
    () => {
      // A wallet is chosen first, to show that a deposit doesn't take over that choice.
      edit.setSelectedPaymentMethod(GOOGLE_PAY_SOURCE);
      guests(12)();
    },
  );
  expect(screen.queryByText('Google Pay')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Make changes' }));
  await settleSheets();

  const isSent = hasCard || isHeld;
  expect(!!screen.queryByRole('button', { name: 'Credit/Debit Card' })).toBe(!isSent);
  expect(screen.queryByText('Google Pay')).toBeNull();
  expect(sent('sendEditBookingRequest')).toHaveLength(isSent ? 1 : 0);
  // Compares the whole ledger, length included: one hold on the saved card, or no entry at all
  // where no card was there or the deposit was held already.
  expect(ledgerOf(world)).toMatchObject(hasCard ? [{ kind: 'hold', amount: 25_000, paidWith: CARD }] : []);
});
