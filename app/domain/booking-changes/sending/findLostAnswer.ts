import { readIso, readSql } from '@/components/utils/time/readTime';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { EditBookingInput } from '@/core/graphql/generated';
import { userStore } from '@/core/stores/userStore';
import type { EditBookingAnswer } from '@/domain/booking-changes/EditBookingValue';
import { type BookingInfo, bookingEditInfo } from '@/domain/booking-changes/editBookingDocuments';
import { haveSameIds } from '@/domain/booking-changes/haveSameIds';

type Terms = Pick<
  BookingInfo,
  | 'adult_guests'
  | 'children_guests'
  | 'infant_guests'
  | 'pet_guests'
  | 'current_premium_amenities'
  | 'reservation_price'
> & { start: number; end: number };

/** The booking as it is by now, past the cache. Nothing when it can't be reached; never rejects. */
export async function fetchLatest(
  client: GraphQLClient,
  bookingId: number,
): Promise<BookingInfo | undefined> {
  const answer = await client
    .query({
      query: bookingEditInfo,
      variables: { bookingId },
      fetchPolicy: 'no-cache',
      context: { skipGenericErrorHandler: true, timeoutMs: 20_000 },
    })
    .catch(() => undefined);
  return answer?.data?.reservationDetails ?? undefined;
}

/**
 * The answer to a change that got lost, as the booking itself tells it: the change is made, or asked for.
 * "unchanged" says that neither is so, "unknown" that the booking can't be reached. Never rejects.
 */
export async function findLostAnswer(
  client: GraphQLClient,
  wish: EditBookingInput,
): Promise<EditBookingAnswer | 'unchanged' | 'unknown'> {
  const booking = await fetchLatest(client, wish.booking_id);
  return booking ? (findWish(booking, wish) ?? 'unchanged') : 'unknown';
}

/** Whatever the wish leaves out stays as booked, and so it is fulfilled. */
function isAsWished(terms: Terms, wish: EditBookingInput, booking: BookingInfo) {
  // Free amenities are there for everybody, and no booking names them. What one names may not be on sale any more.
  const paid = [
    ...booking.pool.enabled_premium_amenities.filter(({ price_amount }) => price_amount > 0),
    ...booking.current_premium_amenities,
    ...terms.current_premium_amenities,
  ];
  const amenities = wish.pool_premium_amenity_ids
    ?.map(String)
    .filter((id) => paid.some((each) => each.id === id));
  const facts: [wished: unknown, found: unknown][] = [
    [wish.adult_guests, terms.adult_guests],
    [wish.child_guests, terms.children_guests],
    [wish.infant_guests, terms.infant_guests],
    [wish.pet_guests, terms.pet_guests],
    [wish.start_datetime && readIso(wish.start_datetime), terms.start],
    [wish.end_datetime && readIso(wish.end_datetime), terms.end],
    [wish.special_offer_price, terms.reservation_price],
  ];
  return (
    facts.every(([wished, found]) => wished == null || wished === found) &&
    (!amenities ||
      haveSameIds(
        amenities.map((id) => ({ id })),
        terms.current_premium_amenities,
      ))
  );
}

/** The other side may have asked for the very same. */
const isOwnRequest = ({ booking_update_request: request }: BookingInfo) =>
  !request || request.requested_by.id === userStore.getState().user?.id;

/** The answer that the server gives to a wish which the booking fulfils already, or asks the host for. */
export function findWish(booking: BookingInfo, wish: EditBookingInput): EditBookingAnswer | undefined {
  const booked: Terms = {
    ...booking,
    start: readSql(booking.start_datetime_utc),
    end: readSql(booking.end_datetime_utc),
  };
  const asked = isOwnRequest(booking) ? booking.edited_fields : undefined;
  const terms: Terms = {
    adult_guests: asked?.adult_guests ?? booked.adult_guests,
    children_guests: asked?.children_guests ?? booked.children_guests,
    infant_guests: asked?.infant_guests ?? booked.infant_guests,
    pet_guests: asked?.pet_guests ?? booked.pet_guests,
    current_premium_amenities: asked?.premium_amenities ?? booked.current_premium_amenities,
    reservation_price: (asked ?? booked).reservation_price,
    start: asked?.start_datetime ? readIso(asked.start_datetime) : booked.start,
    end: asked?.end_datetime ? readIso(asked.end_datetime) : booked.end,
  };
  if (!isAsWished(terms, wish, booking)) return undefined;
  return {
    __typename: 'EditBookingResult',
    status: `EDIT_BOOKING_${asked ? 'REQUEST' : 'INSTANT'}_CHANGE_SUCCESSFUL`,
    message: null,
    clientSecret: null,
    booking,
  };
}
