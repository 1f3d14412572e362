/*
 * Fetches one reservation by its id with the shared client, inside app.settle, and hands it back;
 * without a client no request is made.
 */
import { clientRef } from '@/core/graphql/clientRef';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import * as app from './app';

export async function loadBooking(id: number) {
  let reservation: Reservation | undefined;
  await app.settle(async () => {
    reservation = clientRef.client && (await fetchReservation(clientRef.client, id));
  });
  return reservation;
}
