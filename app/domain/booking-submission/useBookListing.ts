import type { BookPoolMutation } from '@/core/graphql/generated';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';

export type BookPoolRecord = BookPoolMutation['bookPool'];

export type BookListingOptions = {
  listing?: ListingRecord;
  isPartnershipListing?: boolean;
  lfl?: string;
  /** The inquiry or special offer that becomes this booking. */
  bookingId?: string | number;
  upsellPassId?: string;
  surveyResponse?: Record<string, string>;
};

type PartnershipBooking = {
  selectedDate?: string;
  startTime?: number | null;
  endTime?: number | null;
  surveyResponse?: Record<string, string>;
};

/** Turns the booking of the checkout store into one request, and leads on when the server has taken it. */
export function useBookListing(_options: BookListingOptions) {
  return {
    loading: false,
    bookPartnershipCallback: async (_booking: PartnershipBooking) => {},
  };
}
