/*
 * Lengthens a stay by a number of minutes, using the pricing and payment hooks inside a small
 * component. chooseExtension opens it and gives the new end, readExtension tells the price once
 * the extension can be had, and payForExtension pays by the preset card or by wallet. The three
 * share a module variable that is emptied on opening and filled at each render.
 */
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { formatInZone } from '@/components/utils/time/formatInZone';
import { readSql } from '@/components/utils/time/readTime';
import { useChangePrice } from '@/domain/booking-changes/live/useChangePrice';
import { useExtendOptions } from '@/domain/booking-changes/live/useExtendOptions';
import { usePaidChange } from '@/domain/booking-changes/sending/usePaidChange';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import * as app from './app';
import { loadBooking } from './loadBooking';
import { pressWallet, type WalletAnswer } from './wallet';

let shown:
  | {
      isFree: boolean;
      price: ReturnType<typeof useChangePrice>;
      change: ReturnType<typeof usePaidChange>;
      choose(method: { id: string }): void;
    }
  | undefined;

/** The sheet that lengthens a stay which runs. */
function Extension({ reservation, minutes }: { reservation: Reservation; minutes: number }) {
  // True only for a length that is exactly among the offered options. Where 30 and 60 are offered,
  // 45 isn't free.
  const isFree = useExtendOptions(reservation).options.includes(minutes);
  // In milliseconds, counted from the booked end and not from now: 90 minutes add 5,400,000.
  const end = readSql(reservation.end_datetime_utc) + minutes * 60_000;
  const price = useChangePrice(reservation, { end });
  const [paymentMethod, choose] = useState({ id: 'card_1_visa' });
  // The price alone doesn't make the change payable; the time has to be free too. The end is sent
  // as local time of the pool with its offset, though it was computed as an instant.
  const change = usePaidChange({
    reservation,
    paymentMethod,
    difference: price.difference,
    isPriced: price.isPriced && isFree,
    input: {
      end_datetime: formatInZone(end, reservation.poolPrivate.time_zone, "yyyy-MM-dd'T'HH:mm:ssXXX"),
    },
    onChanged: ({ message }) => app.say(`Changed. ${message ?? ''}`),
  });
  shown = { isFree, price, change, choose };
  return change.renderWalletButton();
}

/** Gives when the stay is to end. */
export async function chooseExtension(bookingId: number, minutes: number) {
  const reservation = await loadBooking(bookingId);
  await app.close();
  shown = undefined;
  if (!reservation) return undefined;
  await app.open(<Extension reservation={reservation} minutes={minutes} />);
  await app.wait(100);
  // Given even where the extension isn't free or has no price yet, so it doesn't show that the
  // stay can be extended. readExtension tells that.
  return readSql(reservation.end_datetime_utc) + minutes * 60_000;
}

/** What the button names. Nothing as long as it can't be pressed. */
export function readExtension() {
  if (!shown?.isFree || !shown.price.isPriced) return undefined;
  const { difference, newDeposit } = shown.price;
  // Rounded after multiplying, as a product such as 19.99 * 100 can fall just beside the whole
  // number of cents.
  return { charges: Math.round(difference * 100), deposit: Math.round(newDeposit * 100) };
}

export async function payForExtension(wallet?: WalletAnswer) {
  if (!wallet) return app.settle(async () => shown?.change.submit());
  // Switches from the preset card and lets the component render with the wallet before it is
  // pressed.
  await act(async () => shown?.choose({ id: GOOGLE_PAY_ID }));
  await pressWallet(wallet);
}
