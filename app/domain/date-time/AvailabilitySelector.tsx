import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';
import type { PickerListing } from './PickerListing';

export type AvailabilitySelectorProps = {
  listing: PickerListing;
  /** The day that the caller comes with. */
  selectedDate?: string;
  /** Decimal hours. */
  selectedTimes?: { start?: number; end?: number };
  /** The booking that is being changed. */
  bookingId?: string | number;
  offPeakPricing?: ParsedSmartPricingDisplay | null;
  isPartnershipListing?: boolean;
  /** The booking's start stays; only its end can move. */
  isCheckIn?: boolean;
};

/** The days of a listing above the hours of the chosen one. The choice goes to `useSelectDateTimeStore`. */
export function AvailabilitySelector(_props: AvailabilitySelectorProps) {
  return null;
}
