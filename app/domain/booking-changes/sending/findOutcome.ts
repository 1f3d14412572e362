import { writeInstant, writeTime } from '@/components/utils/time/writeTime';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { Localization } from '@/core/localization/Localization';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import { fetchLatest, findWish } from './findLostAnswer';

export type Outcome = 'accepted' | 'dropped' | 'open' | 'unknown';

/** A booking as it was when somebody answered its open change. */
type Reviewed = Pick<BookingInfo, 'id' | 'edited_fields'> & {
  booking_update_request?: { id: string } | null;
};

/** Whether the booking has by now become what the reviewed change asked for, at the same price. */
function isAsReviewed(latest: BookingInfo, { id, edited_fields: asked }: Reviewed) {
  const wish = {
    booking_id: Number(id),
    adult_guests: asked?.adult_guests,
    child_guests: asked?.children_guests,
    infant_guests: asked?.infant_guests,
    pet_guests: asked?.pet_guests,
    start_datetime: asked?.start_datetime,
    end_datetime: asked?.end_datetime,
    pool_premium_amenity_ids: asked?.premium_amenities?.map((amenity) => amenity.id),
  };
  const price = asked?.reservation_price_total;
  return !!findWish(latest, wish) && (price == null || price === latest.reservation_price_total);
}

/** What has become of the change that this booking waited for, as the booking itself tells it. Never rejects. */
export async function findOutcome(client: GraphQLClient, booking: Reviewed): Promise<Outcome> {
  const { booking_update_request: request } = booking;
  const latest = await fetchLatest(client, Number(booking.id));
  if (!latest) return 'unknown';
  if (request && latest.booking_update_request?.id === request.id) return 'open';
  return booking.edited_fields && isAsReviewed(latest, booking) ? 'accepted' : 'dropped';
}

/**
 * An acceptance names no request, and another may have taken the place of the reviewed one. Tells what was accepted
 * then, and nothing where that is what was reviewed. Never rejects.
 */
export async function findOtherTerms(client: GraphQLClient, reviewed: Reviewed): Promise<string | undefined> {
  const latest = await fetchLatest(client, Number(reviewed.id));
  if (!latest || isAsReviewed(latest, reviewed)) return undefined;
  const { pool, start_datetime_utc, end_datetime_utc, reservation_price_total: total } = latest;
  const start = writeInstant(start_datetime_utc, 'Thu, Jul 4, 9:05 AM', pool.time_zone);
  const times = `${start} to ${writeTime(end_datetime_utc, pool.time_zone)}`;
  const price = Localization(pool.country_code).formatCurrency(total);
  return `This request had just changed when you accepted it. The reservation is now for ${times}, at ${price}.`;
}
