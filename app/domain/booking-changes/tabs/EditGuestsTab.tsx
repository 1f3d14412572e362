import { useRef } from 'react';
import { EditTab, type SheetHandle } from '@/components';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { getGuestsBreakdown } from '@/domain/bookings/guests/getGuestsBreakdown';
import { ChangeLines } from './ChangeLines';
import { EditGuestsSheet } from './EditGuestsSheet';
import type { EditRowProps } from './EditRowProps';
import { trackEdit } from './trackEdit';

type Props = EditRowProps & { noBorder?: boolean };

/** Who is coming, and what the booking's change makes of that. */
export function EditGuestsTab({ userIsReviewing, swap, noBorder }: Props) {
  const edit = useEditBookingContext();
  const sheet = useRef<SheetHandle>(null);
  const { bookingConfig, requestedBookingConfig, pendingGuestEdits } = edit;
  if (!bookingConfig) return null;

  const current = describe(bookingConfig);
  const compared = describe((userIsReviewing ? requestedBookingConfig : pendingGuestEdits) ?? bookingConfig);
  const isChanged = compared.join() !== current.join();

  function change() {
    if (edit.editInProgress) return;
    trackEdit(edit, { host: 'hostPressedEditGuest', guest: 'guestReservationPressedEditGuest' });
    sheet.current?.present();
  }

  return (
    <EditTab title="Who's coming" noBorder={noBorder} onPress={userIsReviewing ? undefined : change}>
      {swap ? (
        <ChangeLines before={isChanged ? compared : []} after={current} />
      ) : (
        <ChangeLines before={current} after={isChanged ? compared : undefined} />
      )}
      {!userIsReviewing && <EditGuestsSheet forwardRef={sheet} />}
    </EditTab>
  );
}

const describe = ({ adults = 0, children = 0, infants = 0, pets = 0 }: Partial<BookingConfig>): string[] =>
  adults + children + infants + pets > 0 ? [getGuestsBreakdown(adults, children, infants, pets)] : [];
