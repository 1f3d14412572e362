import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { countsHours } from '@/domain/passes/guest-pass/countsHours';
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

  const hours = toHundredths((config.endTime ?? 0) - (config.startTime ?? 0));
  // Hours that the pass has paid for the booking as it is come back to it first.
  const passHours = (guestPass?.hoursLeft ?? 0) + (booking.pass_hours_used ?? 0);
  return (
    <HostPricing change={change} style={priceBand}>
      {guestPass && countsHours(guestPass.hoursLeft) && (
        <HostMembershipRemainingHours newHours={hours} hoursLeft={toHundredths(passHours - hours)} />
      )}
    </HostPricing>
  );
}
