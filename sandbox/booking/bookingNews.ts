import { areaState } from '../data/areaState';
import type { Booking } from '../data/Booking';
import { listingById } from '../data/lookups';
import type { World } from '../data/World';

type News = { hostId: number; bookingId: number; event: 'created' | 'updated' };

const newsOf = areaState((): News[] => []);

/** The host's phone hears of it, once for all that happens to a booking at the same moment. */
export function announceBooking(world: World, { id, listingId }: Booking, event: News['event']): void {
  const news = newsOf(world);
  if (!news.some(({ bookingId }) => bookingId === id))
    news.push({ hostId: listingById(world, listingId).hostId, bookingId: id, event });
}

/** Bookings move by the clock too, so their news waits here for the next chance to go out. */
export function publishBookingNews(
  world: World,
  publish: (channel: string, event: string, data: unknown) => void,
): void {
  for (const { hostId, bookingId, event } of newsOf(world).splice(0))
    publish(`private-reservation.${hostId}`, `booking.${event}.host`, { booking_id: bookingId });
}
