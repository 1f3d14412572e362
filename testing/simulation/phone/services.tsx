/*
 * Prices, books and checks for a lifeguard on an existing booking. Pricing and booking ask the
 * server with the shared client and do nothing without one, while the check reads the reservation
 * through loadBooking.
 */
import { askServer } from '@/core/graphql/askServer';
import { clientRef } from '@/core/graphql/clientRef';
import { checkLifeguardAvailability } from '@/domain/reservations/serviceDocuments';
import { requestService } from '@/screens/App/reservations/services/requestService';
import * as app from './app';
import { loadBooking } from './loadBooking';

/** What a lifeguard would cost, in cents. Nothing where there is none. */
export async function priceLifeguard(bookingId: number) {
  let price: number | null | undefined;
  await app.settle(async () => {
    const { client } = clientRef;
    const answer = client && (await askServer(client, checkLifeguardAvailability, { input: { bookingId } }));
    price = answer?.checkLifeguardAvailability.service?.price;
  });
  // The loose comparison catches null and undefined but lets a price of 0 through. A price of 12.5
  // becomes 1250 cents.
  return price == null ? undefined : Math.round(price * 100);
}

export const hireLifeguard = (bookingId: number, paymentSourceId: string) =>
  app.settle(async () => {
    const { client } = clientRef;
    if (!client) return;
    const { isBooked, message } = await requestService(client, 'lifeguard', { bookingId, paymentSourceId });
    app.say(isBooked ? 'Done.' : (message ?? 'Not booked.'));
  });

/**
 * False also where the booking itself is missing.
 */
export const hasLifeguard = async (bookingId: number) => !!(await loadBooking(bookingId))?.lifeguard;
