import type { checkoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';

export type CheckoutChoices = ReturnType<typeof checkoutStore.getState>;

/** What goes along with a booking besides the guest's choices. */
export type BookingContext = {
  listing: BookedListing;
  isPartnershipListing?: boolean;
  /** The low-fee code of the link that opened the listing. */
  lfl?: string;
  /** The inquiry or special offer that becomes this booking. */
  bookingId?: string | number;
  upsellPassId?: string;
  surveyResponse?: Record<string, string>;
};

/** One press of the button that books, with everything as it stood at that moment. */
export type Submission = BookingContext & {
  choices: CheckoutChoices;
  /** The payment is confirmed on the phone, by Google Pay or Klarna. */
  isWallet: boolean;
  startedAt: number;
};
