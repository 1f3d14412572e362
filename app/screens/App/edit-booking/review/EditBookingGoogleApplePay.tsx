import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { useIsOwnRequest } from '@/screens/App/edit-booking/useIsOwnRequest';
import { PayForOwnChange } from './PayForOwnChange';
import { PayToAccept } from './PayToAccept';

type Props = {
  /** That the screen shows for this change. */
  price: GuestPriceDifference;
  /** The courtesy note, with which the guest's own change goes to the host. Without it the change is made at once. */
  reason?: string;
};

/** Pays on the phone for a change that costs more. Draws nothing where there is nothing to pay. */
export function EditBookingGoogleApplePay({ price, reason }: Props) {
  const { editedFields } = useEditBookingContext();
  const isOwnRequest = useIsOwnRequest();
  // A change of one's own stands in the booking too, until it is paid.
  return editedFields && !isOwnRequest ? (
    <PayToAccept price={price} />
  ) : (
    <PayForOwnChange price={price} reason={reason} />
  );
}
