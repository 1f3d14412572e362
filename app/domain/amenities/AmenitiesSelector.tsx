import type { StyleProp, ViewStyle } from 'react-native';
import type { BookingConfig, CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import type { GuestPass } from '@/domain/passes/passFragments';

export type AmenitiesSelectorProps = {
  selectedAmenities?: readonly string[];
  listingAmenities?: readonly CheckoutAmenity[];
  onChange?(ids: string[]): void;
  isReviewOnly?: boolean;
  amenitiesDifference?: Record<'added' | 'remaining' | 'removed', readonly CheckoutAmenity[]>;
  scrollEnabled?: boolean;
  guestPass?: GuestPass;
  bookingConfig?: BookingConfig;
  bookingId?: string;
  listingTimezone?: string | null;
  listingCountryCode?: string | null;
  currentUserIsHost?: boolean;
  disabledIds?: readonly string[];
  preserveOrder?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function AmenitiesSelector(_props: AmenitiesSelectorProps) {
  return null;
}
