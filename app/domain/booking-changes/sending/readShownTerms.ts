import { type BookedParty, readParty } from '@/domain/reservations/readParty';

/** A booking as a person sees it while they put a change together. */
export type ShownTerms = BookedParty & {
  start_datetime_utc: string;
  end_datetime_utc: string;
  current_premium_amenities: readonly { id: string }[];
  booking_update_request?: { id: string } | null;
};

/** What the price of a change is worked out from, and what the other side waits for. */
export const readShownTerms = (booking: ShownTerms) => [
  booking.start_datetime_utc,
  booking.end_datetime_utc,
  readParty(booking),
  booking.current_premium_amenities.map(({ id }) => id),
  booking.booking_update_request?.id,
];
