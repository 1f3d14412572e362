/*
 * Brings more adults to an existing booking by running the pricing and payment hooks in a small
 * component. chooseMoreGuests opens it and gives the first price, readDifference reads that price
 * again later, and payForChange pays by the preset card or by wallet. They meet in one module
 * variable that each render replaces, so nothing can be read or paid before a booking has been
 * opened.
 */
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { useChangePrice } from '@/domain/booking-changes/live/useChangePrice';
import { usePaidChange } from '@/domain/booking-changes/sending/usePaidChange';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { readParty } from '@/domain/reservations/readParty';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import * as app from './app';
import { loadBooking } from './loadBooking';
import { pressWallet, type WalletAnswer } from './wallet';

let shown:
  | {
      price: ReturnType<typeof useChangePrice>;
      change: ReturnType<typeof usePaidChange>;
      choose(method: { id: string }): void;
    }
  | undefined;

/** The sheet that brings more people to a booking. */
function MoreGuests({ reservation, adults }: { reservation: Reservation; adults: number }) {
  // Overrides the adults alone. Children, infants and pets stay as booked and go into both the
  // price and the input, so the party that is priced is the one that is sent.
  const guests = { ...readParty(reservation), adults };
  const price = useChangePrice(reservation, { guests });
  const [paymentMethod, choose] = useState({ id: 'card_1_visa' });
  const change = usePaidChange({
    reservation,
    paymentMethod,
    difference: price.difference,
    isPriced: price.isPriced,
    input: {
      adult_guests: adults,
      child_guests: guests.children,
      infant_guests: guests.infants,
      pet_guests: guests.pets,
    },
    onChanged: ({ message }) => app.say(`Changed. ${message ?? ''}`),
  });
  shown = { price, change, choose };
  return change.renderWalletButton();
}

export async function chooseMoreGuests(bookingId: number, adults: number) {
  const reservation = await loadBooking(bookingId);
  await app.close();
  shown = undefined;
  if (!reservation) return undefined;
  await app.open(<MoreGuests reservation={reservation} adults={adults} />);
  await app.wait(100);
  // Undefined if the price isn't there yet after the wait. Amounts become whole cents: a
  // difference of 12.5 is given as 1250.
  return readDifference();
}

/** What the button names, and what is held besides. */
export const readDifference = () =>
  shown?.price.isPriced
    ? {
        charges: Math.round(shown.price.difference * 100),
        deposit: Math.round(shown.price.newDeposit * 100),
      }
    : undefined;

export async function payForChange(wallet?: WalletAnswer) {
  if (!wallet) return app.settle(async () => shown?.change.submit());
  // The component has to render with the wallet as its method before the wallet is pressed, hence
  // the separate act.
  await act(async () => shown?.choose({ id: GOOGLE_PAY_ID }));
  await pressWallet(wallet);
}
