import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';
import type { PickerListing } from './PickerListing';

export type DayTimesProps = {
  listing: PickerListing;
  loading: boolean;
  bookingId?: string | number;
  selectedTimes?: { start?: number; end?: number };
  availableDayIsLater?: boolean;
  isPartnershipListing?: boolean;
  isCheckIn?: boolean;
  offPeakPricing?: ParsedSmartPricingDisplay | null;
};

export function DayTimes(_props: DayTimesProps) {
  return null;
}
