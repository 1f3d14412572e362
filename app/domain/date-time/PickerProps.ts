import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';
import type { PickerListing } from './PickerListing';

/** What both day-and-time pickers take. */
export type PickerProps = {
  listing: PickerListing;
  /** The day that the caller comes with. */
  selectedDate?: string;
  /** Decimal hours. */
  selectedTimes?: { start?: number; end?: number };
  /** The booking that is being changed, or the inquiry that is being answered. */
  bookingId?: string | number;
  offPeakPricing?: ParsedSmartPricingDisplay | null;
};
