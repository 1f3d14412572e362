import type { PassType } from '@/core/enums/passes';
import type { CheckoutAmenity, CheckoutPromoCode } from '@/domain/bookings/checkoutRecords';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';

/** The booking under way, which the listing page starts and each step adds to and hands on. */
export type BookingFlowParams = {
  /** The listing. Steps know it under several names. */
  pool?: BookedListing;
  listing?: BookedListing;
  poolDetails?: BookedListing;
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
  /** The party was chosen in the step after the day and time, which therefore comes again. */
  hasPartyStep?: boolean;
  premiumAmenities?: CheckoutAmenity[];

  promoInfo?: CheckoutPromoCode;
  /** The low-fee code of the link that opened the listing. */
  lfl?: string;
  /** The pass that the guest has there. Null for none; where it is not known, the checkout asks for it. */
  guestPass?: GuestPass | null;
  /** The guest has taken the pass off this booking, to save its hours. */
  withoutPass?: boolean;
  availablePasses?: HostPassV2[];
  availablePassesV2?: ListingPass[];
  upsellPassInfo?: UpsellPassInfo;
  /** The next screen tells once that a pass was bought. */
  openPoolPassPurchaseSuccess?: boolean;
  purchasedPassType?: PassType;

  /** The host must accept this booking first. Where it is not known, as before the hours are, a later step asks. */
  isReservation?: boolean;
  /** The inquiry that this booking completes. */
  bookingId?: string | number;
  /** yyyy-MM-dd: the day to which the host has said yes already, by pre-approval or a special offer. */
  instantOverride?: string;
  /** They were asked about any time of that day, so none of it needs notice any more. */
  hasAllHours?: boolean;

  fromScreen?: string;
  /** The step changes one choice and returns to `fromScreen`. */
  isEdit?: boolean;
};
