import type {
  EditBookingInput,
  OriginalPricingSummaryQuery,
  PremiumAmenitiesFragment,
  SendEditBookingRequestMutation,
} from '@/core/graphql/generated';
import type { BookingConfig, CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import type { GuestCounts } from '@/domain/bookings/guests/guestRows';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { BookingInfo } from './editBookingDocuments';
import type { ShownPrice } from './sending/shownPrice';

/** Decimal hours on the listing's clocks. An end past midnight goes on counting: 24.5. */
export type TimeEdits = { selectedDate?: string; startTime?: number; endTime?: number };
export type EditBookingAnswer = SendEditBookingRequestMutation['editBooking'];

export type StatusSheetContent = {
  title: string;
  description?: string;
  /** "Okay", when absent. */
  ctaText?: string;
  statusType: 'error' | 'success';
  /** When the sheet has gone. */
  onPress?: () => void;
};

/** One booking while it is being changed. */
export type EditBookingContextValue = {
  loading: boolean;
  refetch(): void;
  bookingId?: string | number;
  booking?: BookingInfo;
  /** As booked. */
  bookingConfig?: BookingConfig;
  pendingGuestEdits?: GuestCounts;
  setPendingGuestEdits(edits?: GuestCounts): void;
  pendingTimeEdits?: TimeEdits;
  setPendingTimeEdits(edits?: TimeEdits): void;
  /** All the extras that the booking is to have. */
  pendingAmenityEdits?: string[];
  /** The pending amenities without those that can't be added any more. */
  filteredPendingAmenityEdits?: string[];
  setPendingAmenityEdits(ids?: string[]): void;
  originalPricingLoading: boolean;
  /** What it costs as booked. */
  originalPricing?: OriginalPricingSummaryQuery['pricingSummary'];
  selectedPaymentMethod?: CheckoutPaymentMethod;
  setSelectedPaymentMethod(method?: CheckoutPaymentMethod): void;
  statusSheet?: StatusSheetContent;
  setStatusSheet(content?: StatusSheetContent): void;
  /** The note to the other side, as last written. */
  courtesyNote?: string;
  setCourtesyNote(note: string): void;
  /** A guest agrees to `price`. */
  submitChangeRequest(courtesyNote?: string, price?: ShownPrice): Promise<void>;
  currentUserIsHost: boolean;
  hasEdits: boolean;
  /** What the host takes off for another time, in percent. None while the time stays as booked. */
  hostDiscount?: number;
  setHostDiscount(percent?: number): void;
  /** Leaves the whole flow, and sends nothing. */
  exitWithoutSaving(): void;
  /** What the open change asks for, or what the booking was before its last one. */
  requestedBookingConfig?: Partial<BookingConfig>;
  mutationVariables?: EditBookingInput;
  guestIsUsingAppleGooglePay: boolean;
  submitChangeRequestWithApplePay(courtesyNote?: string): Promise<EditBookingAnswer | undefined>;
  /**
   * Ends the flow: tells its opener, and closes all of its steps, so don't navigate back afterwards. `isAnswered` says
   * that the other side's change was answered, which counts as a change.
   */
  handleBackAction(isAnswered?: boolean): void;
  /** As booked, with the edits that are not sent yet. */
  localPendingBookingConfig?: BookingConfig;
  editInProgress: boolean;
  specialOfferPrice?: number;
  setSpecialOfferPrice(price?: number): void;
  guestPass?: GuestPass;
  editedFields?: BookingInfo['edited_fields'];
  lastChangeRequest?: BookingInfo['last_change_request'];
  isFromRefund?: boolean;
  availableAmenities: PremiumAmenitiesFragment[];
  /** The server has told which of them a guest can have by the wanted start. A host never asks. */
  areAmenitiesKnown?: boolean;
};
