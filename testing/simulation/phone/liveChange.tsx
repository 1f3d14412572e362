/*
 * Changes a booking at once, either with more adults or with a longer stay. Both go through one
 * shared component that prices the change, prepares its payment and leaves the results in a module
 * variable. Opening a sheet empties that variable first; readLivePrice and payForLiveChange then
 * work on whichever sheet was opened last.
 */
import { act } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { readSql } from '@/components/utils/time/readTime';
import { toIsoTime } from '@/components/utils/time/serverTimes';
import { useChangePrice } from '@/domain/booking-changes/live/useChangePrice';
import { useExtendOptions } from '@/domain/booking-changes/live/useExtendOptions';
import { usePaidChange } from '@/domain/booking-changes/sending/usePaidChange';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { readParty } from '@/domain/reservations/readParty';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import * as app from './app';
import { loadBooking } from './loadBooking';
import { pressWallet, type WalletAnswer } from './wallet';

/**
 * The wish is what gets priced and the input is what gets sent. Both have to describe the same
 * change, or the guest would pay for something other than what is asked for.
 */
type Sheet = {
  reservation: Reservation;
  wish: Parameters<typeof useChangePrice>[1];
  input: Parameters<typeof usePaidChange>[0]['input'];
  isFree?: boolean;
};

let shown:
  | {
      price?: ReturnType<typeof useChangePrice>;
      change: ReturnType<typeof usePaidChange>;
      choose(method: { id: string }): void;
    }
  | undefined;

/** What the two sheets have in common that change a booking at once. */
function Payment({ reservation, wish, input, isFree = true }: Sheet) {
  const price = useChangePrice(reservation, wish);
  const [paymentMethod, choose] = useState({ id: 'card_1_visa' });
  // One flag for both uses: it lets the payment go ahead, and it decides whether a price can be
  // read at all.
  const isPriced = price.isPriced && isFree;
  const change = usePaidChange({
    reservation,
    paymentMethod,
    difference: price.difference,
    isPriced,
    findPriceNews: price.findNews,
    input,
    onChanged: ({ message }) => app.say(`Changed. ${message ?? ''}`),
  });
  // The price is left out while the change can't be paid for, so a reader needs no check of its
  // own. The change and the choice of method are there regardless.
  shown = { price: isPriced ? price : undefined, change, choose };
  return change.renderWalletButton();
}

function MoreGuests({ reservation, adults }: { reservation: Reservation; adults: number }) {
  // Replaces just the number of adults. It is the new total, not how many are added: 4 on a
  // booking for 3 brings one more.
  const guests = { ...readParty(reservation), adults };
  const input = {
    adult_guests: adults,
    child_guests: guests.children,
    infant_guests: guests.infants,
    pet_guests: guests.pets,
  };
  return <Payment reservation={reservation} wish={{ guests }} input={input} />;
}

/**
 * Used for the sheet and for the returned value alike, so the end that is told is the one that is
 * priced and sent.
 */
const endAfter = ({ end_datetime_utc }: Reservation, minutes: number) =>
  readSql(end_datetime_utc) + minutes * 60_000;

function LongerStay({ reservation, minutes }: { reservation: Reservation; minutes: number }) {
  // The length has to match one of the offered options exactly; one that lies between two of them
  // isn't free.
  const isFree = useExtendOptions(reservation).options.includes(minutes);
  const end = endAfter(reservation, minutes);
  const end_datetime = toIsoTime(end, reservation.poolPrivate.time_zone);
  return <Payment reservation={reservation} wish={{ end }} input={{ end_datetime }} isFree={isFree} />;
}

/**
 * The order keeps sheets apart: load, close the old one, empty the variable, then draw. The draw
 * function isn't called for a booking that can't be loaded, and the caller gets undefined.
 */
async function open(bookingId: number, draw: (reservation: Reservation) => ReactElement) {
  const reservation = await loadBooking(bookingId);
  await app.close();
  shown = undefined;
  if (!reservation) return undefined;
  await app.open(draw(reservation));
  await app.wait(100);
  return reservation;
}

export const chooseMoreGuests = (bookingId: number, adults: number) =>
  open(bookingId, (reservation) => <MoreGuests reservation={reservation} adults={adults} />);

/** Gives when the stay is to end. */
export async function chooseLongerStay(bookingId: number, minutes: number) {
  const reservation = await open(bookingId, (stay) => <LongerStay reservation={stay} minutes={minutes} />);
  // Based on the booking as loaded before any payment, so it stays the right end to compare with
  // once the change has gone through.
  return reservation && endAfter(reservation, minutes);
}

/** What the button names, and what is held besides. Nothing as long as it can't be pressed. */
export function readLivePrice() {
  // The empty object stands in before a sheet is opened, so that case and a change that can't be
  // paid for both give undefined.
  const { price } = shown ?? {};
  return (
    price && { charges: Math.round(price.difference * 100), deposit: Math.round(price.newDeposit * 100) }
  );
}

export async function payForLiveChange(wallet?: WalletAnswer) {
  // Submits with the card that is preset when the sheet opens. The wallet path below has to change
  // the method first and let that render.
  if (!wallet) return app.settle(async () => shown?.change.submit());
  await act(async () => shown?.choose({ id: GOOGLE_PAY_ID }));
  await pressWallet(wallet);
}
