import type { StyleProp, ViewStyle } from 'react-native';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { GuestPass } from '@/domain/passes/passFragments';

export type BookingMembershipCardProps = {
  bookingConfig: BookingConfig;
  guestPass: GuestPass;
  screen?: 'date-time' | 'guests' | 'premium-amenities';
  useHostLanguage?: boolean;
  booking?: { user?: { img_url?: string | null } | null };
  fullWidth?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What a pass means for the booking step that it stands in. */
export function BookingMembershipCard(_props: BookingMembershipCardProps) {
  return null;
}
