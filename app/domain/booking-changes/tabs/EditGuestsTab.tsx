import pluralize from 'pluralize';
import { EditTab } from '@/components';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { HelperService } from '@/domain/bookings/HelperService';
import { ChangeLines } from './ChangeLines';
import type { EditRowProps } from './EditRowProps';

type Props = EditRowProps & { noBorder?: boolean };

/** "4 guests (2 adults, 1 child, 1 pet)" */
function describe({ adults = 0, children = 0, infants = 0, pets = 0 }: Partial<BookingConfig>): string[] {
  const total = adults + children + infants + pets;
  const parts = HelperService.getGuestsText(adults, children, infants, pets).toLowerCase();
  return total ? [`${pluralize('guest', total, true)} (${parts})`] : [];
}

/** Who is coming, and what the booking's change makes of that. */
export function EditGuestsTab({ userIsReviewing, swap, noBorder }: Props) {
  const { bookingConfig, requestedBookingConfig, pendingGuestEdits } = useEditBookingContext();
  if (!bookingConfig) return null;

  const current = describe(bookingConfig);
  const compared = describe((userIsReviewing ? requestedBookingConfig : pendingGuestEdits) ?? bookingConfig);
  const isChanged = compared.join() !== current.join();
  return (
    <EditTab title="Who's coming" noBorder={noBorder}>
      {swap ? (
        <ChangeLines before={isChanged ? compared : []} after={current} />
      ) : (
        <ChangeLines before={current} after={isChanged ? compared : undefined} />
      )}
    </EditTab>
  );
}
