import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { changeCard } from '@/screens/App/edit-booking/changeCard';
import { useIsOwnRequest } from '@/screens/App/edit-booking/useIsOwnRequest';
import { GuestPricing } from './GuestPricing';
import { HostPricing } from './HostPricing';

/** What the change that waits for an answer does to the money. */
export function RequestPricing() {
  const { requestedBookingConfig, currentUserIsHost } = useEditBookingContext();
  // Whoever has asked for the change has named their card with it.
  const isOwnRequest = useIsOwnRequest();
  const change = useGetGuestPriceDifference(true);
  if (!requestedBookingConfig) return null;
  return currentUserIsHost ? (
    <HostPricing change={change} style={changeCard} />
  ) : (
    <GuestPricing isSigned isSettled={isOwnRequest} change={change} style={changeCard} />
  );
}
