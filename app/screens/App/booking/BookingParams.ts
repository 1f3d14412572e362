/** The booking under way, which the listing page starts and each step adds to and hands on. */
export type BookingParams = {
  /** The listing. Steps know it under several names. */
  pool?: unknown;
  listing?: unknown;
  poolDetails?: unknown;
  poolId?: string;
  listingId?: string;
  isPartnershipListing?: boolean;

  /** yyyy-MM-dd */
  selectedDate?: string;
  /** Decimal hours: 14.5 is half past two. */
  startTime?: number;
  endTime?: number;
  flexibleDuration?: number;

  adults?: number;
  children?: number;
  infants?: number;
  pets?: number;
  premiumAmenities?: unknown[];

  promoInfo?: unknown;
  /** The low-fee code of the link that opened the listing. */
  lfl?: string;
  guestPass?: unknown;
  availablePasses?: unknown[];
  availablePassesV2?: unknown[];
  upsellPassInfo?: unknown;
  openPoolPassPurchaseSuccess?: boolean;
  purchasedPassType?: string;

  /** A request that the host must accept, not an instant booking. */
  isReservation?: boolean;
  /** The inquiry that this booking completes. */
  bookingId?: string | number;
  /** The host has said yes already, by pre-approval or a special offer. */
  instantOverride?: boolean;

  fromScreen?: string;
  /** The step changes one choice and returns to `fromScreen`. */
  isEdit?: boolean;
};
