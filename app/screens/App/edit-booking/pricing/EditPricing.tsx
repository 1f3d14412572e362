import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { getCoveredHours } from '@/domain/passes/booking/getCoveredHours';
import { countsHours } from '@/domain/passes/guest-pass/countsHours';
import type { GuestPass } from '@/domain/passes/passFragments';
import { priceBand } from '@/screens/App/edit-booking/priceBand';
import { GuestPricing } from './GuestPricing';
import { HostMembershipRemainingHours } from './HostMembershipRemainingHours';
import { HostPricing } from './HostPricing';

/** 20 minutes are 0.33 hours. */
const toHundredths = (hours: number) => Math.round(hours * 100) / 100;

/** What the edits that are not sent yet do to the money. */
export function EditPricing() {
  const edit = useEditBookingContext();
  const change = useGetGuestPriceDifference();
  const { booking, localPendingBookingConfig: config, guestPass } = edit;
  if (!booking || !config || !edit.hasEdits) return null;
  if (!edit.currentUserIsHost) return <GuestPricing change={change} style={priceBand} />;

  return (
    <HostPricing change={change} style={priceBand}>
      {guestPass && countsHours(guestPass.hoursLeft) && (
        <HostMembershipRemainingHours {...countPassHours(guestPass, booking, config)} />
      )}
    </HostPricing>
  );
}

/** What the changed booking takes of the pass, as the sheet that changed it has told. */
function countPassHours(guestPass: GuestPass, booking: BookingInfo, config: BookingConfig) {
  // Hours that the pass has paid for the booking as it is come back to it first.
  const available = (guestPass.hoursLeft ?? 0) + (booking.pass_hours_used ?? 0);
  const newHours = Math.min(available, getCoveredHours(guestPass, config, booking.pool.time_zone));
  return { newHours: toHundredths(newHours), hoursLeft: toHundredths(available - newHours) };
}
