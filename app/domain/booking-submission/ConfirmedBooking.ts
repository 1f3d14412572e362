import type { CheckoutPass } from '@/domain/bookings/checkoutRecords';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';

/** A booking that the server has taken, for the screen that says so. */
export type ConfirmedBooking = {
  id: number;
  listing: BookedListing;
  /** yyyy-MM-dd */
  selectedDate: string;
  /** Decimal hours. */
  startTime: number;
  endTime: number;
  adultGuests: number;
  /** Confirmed at once. Otherwise the host has yet to say yes. */
  isInstant: boolean;
  /** The hours that a request waits for its answer. */
  expirationLimit?: number;
  guestPass?: CheckoutPass;
  /** What the pass took off, in the main unit of the listing's currency. */
  savedAmount?: number;
};
