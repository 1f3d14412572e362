import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';
import type { PickerListing } from './PickerListing';

export type ExperimentalAvailabilitySelectorProps = {
  listing: PickerListing;
  /** The day that the caller comes with. */
  selectedDate?: string;
  /** Decimal hours. */
  selectedTimes?: { start?: number; end?: number };
  /** The booking that is being changed. */
  bookingId?: string | number;
  offPeakPricing?: ParsedSmartPricingDisplay | null;
  /** A length asked for earlier, in hours. */
  selectedDuration?: number;
  isSheet?: boolean;
};

/** The same choice, by length first: then the times at which it fits. */
export function ExperimentalAvailabilitySelector(_props: ExperimentalAvailabilitySelectorProps) {
  return null;
}
