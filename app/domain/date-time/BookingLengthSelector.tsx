import type { TimeSlot } from '@/domain/availability/spanSlots';
import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';
import type { PickerListing } from './PickerListing';

export type BookingLengthSelectorProps = {
  listing: PickerListing;
  timeSlots: readonly TimeSlot[];
  loading: boolean;
  selectedTimes?: { start?: number; end?: number };
  selectedDuration?: number;
  selectedDate?: string;
  isSheet?: boolean;
  offPeakPricing?: ParsedSmartPricingDisplay | null;
};

export function BookingLengthSelector(_props: BookingLengthSelectorProps) {
  return null;
}
