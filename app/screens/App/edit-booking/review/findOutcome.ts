import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import { fetchLatest, findWish } from '@/domain/booking-changes/sending/findLostAnswer';

export type Outcome = 'accepted' | 'dropped' | 'open' | 'unknown';

/** What has become of the change that this booking waited for, as the booking itself tells it. Never rejects. */
export async function findOutcome(client: GraphQLClient, booking: BookingInfo): Promise<Outcome> {
  const { edited_fields: asked, booking_update_request: request } = booking;
  const latest = await fetchLatest(client, Number(booking.id));
  if (!latest) return 'unknown';
  if (request && latest.booking_update_request?.id === request.id) return 'open';
  const isAccepted = findWish(latest, {
    booking_id: Number(booking.id),
    adult_guests: asked?.adult_guests,
    child_guests: asked?.children_guests,
    infant_guests: asked?.infant_guests,
    pet_guests: asked?.pet_guests,
    start_datetime: asked?.start_datetime,
    end_datetime: asked?.end_datetime,
    pool_premium_amenity_ids: asked?.premium_amenities?.map(({ id }) => id),
  });
  return isAccepted ? 'accepted' : 'dropped';
}
