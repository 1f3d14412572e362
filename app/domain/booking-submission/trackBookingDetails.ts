/*
 * Sends one analytics event when a checkout is shown, for either of two kinds of purchase. Both
 * share the common fields, and the literal in checkoutType tells them apart, so the compiler
 * demands the visit, guest and pass fields for a standard booking alone.
 */
import type { PassType, Type } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Logger } from '@/core/logging/Logger';

type Common = {
  checkoutId?: string;
  searchId?: string;
  listingId: string;
  totalPrice: number;
  currency: string;
  savedBookingPaymentMethod: {
    availablePaymentIds: string[];
    /** Whether the guest pays with their default method. */
    isApplied: boolean;
    isAvailable: boolean;
    whichPaymentApplied: string | null;
  };
  globalListingType?: string;
};

type StandardBooking = Common & {
  checkoutType: typeof Type.StandardBooking;
  dateDisplayed: string | null;
  isMultiDip: boolean;
  totalAdultGuests: number;
  totalInfantGuests: number;
  totalChildren: number;
  totalPetGuests: number;
  totalGuests: number;
  startHour?: number;
  endHour?: number;
  totalDurationHours: number;
  hasActivePass: boolean;
  hasPassUpsellDisplayed: boolean;
};

type PassPurchase = Common & { checkoutType: typeof Type.Pass; passType?: PassType };

/** A guest is looking at a checkout. */
export function trackBookingDetails(payload: StandardBooking | PassPurchase) {
  // The promise is not returned, so callers cannot wait for it; a rejection ends in the logger and
  // does not reach the screen.
  SegmentService.track('UserViewedBookingDetails', payload).catch(Logger.ddReport);
}
