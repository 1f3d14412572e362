/*
 * Shows the row that counts a booking's paid extras, with the new count below when a change alters
 * them, and opens the sheet behind it. In a review both lists come from the requested change;
 * otherwise they are the booked extras and the pending edits in the context. The same mode decides
 * whether the sheet is for looking or for picking.
 */
import { useRef } from 'react';
import { EditTab, type SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { haveSameIds } from '@/domain/booking-changes/haveSameIds';
import { ChangeLines } from './ChangeLines';
import { countPaidAmenities } from './countPaidAmenities';
import { EditAmenitiesSheet } from './EditAmenitiesSheet';
import type { EditRowProps } from './EditRowProps';
import { findAmenityChange } from './findAmenityChange';
import { trackEdit } from './trackEdit';

type Props = EditRowProps & { noBorder?: boolean };

/** How many extras the booking has, and what its change makes of that. */
export function EditAmenitiesTab({ userIsReviewing, swap, noBorder }: Props) {
  const edit = useEditBookingContext();
  const sheet = useRef<SheetHandle>(null);
  const { booking, filteredPendingAmenityEdits: pending } = edit;
  if (!booking) return null;

  const reviewed = findAmenityChange(edit, swap);
  // Pending ids are wrapped as objects to compare with the booked extras. With no pending edits
  // `after` is undefined, and only the booked count shows.
  const { before, after } = userIsReviewing
    ? reviewed
    : { before: booking.current_premium_amenities, after: pending?.map((id) => ({ id })) };
  // Ids are compared, not counts: swapping one extra for another is a change even if both lines
  // then show the same number.
  const isChanged = !!after && !haveSameIds(before, after);

  function view() {
    if (edit.currentUserIsHost) {
      SegmentService.client?.hostPressedViewLatestBookingAmenityModifications({
        bookingId: Number(booking?.id),
      });
    }
    sheet.current?.present();
  }

  function change() {
    if (edit.editInProgress) return;
    const names = { host: 'hostPressedEditAmenities', guest: 'guestPressedEditAmenities' } as const;
    trackEdit(edit, names, { bookingId: booking?.id });
    view();
  }

  // The row can be tapped only if the sheet has something to show. In a review, extras on either
  // side are enough. Otherwise it takes a booked extra, or one on offer with a price above 0, and
  // such offers do not count after a refund.
  const hasAny = userIsReviewing
    ? reviewed.before.length + reviewed.after.length > 0
    : before.length > 0 ||
      (!edit.isFromRefund && edit.availableAmenities.some(({ price_amount }) => price_amount > 0));
  const action = userIsReviewing ? { ctaTitle: 'View', onPress: view } : { onPress: change };
  return (
    <EditTab title="Amenities" noBorder={noBorder} {...(hasAny && action)}>
      <ChangeLines
        before={[countPaidAmenities(before)]}
        after={isChanged ? [countPaidAmenities(after)] : undefined}
      />
      <EditAmenitiesSheet
        forwardRef={sheet}
        isReviewOnly={userIsReviewing}
        showLastRequestedAmenities={swap}
      />
    </EditTab>
  );
}
