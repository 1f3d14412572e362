/*
 * Shows one tab for each kind of difference that readLastChange has found. The tabs get no booking
 * data as props: they stand inside EditBookingContext, which is given the reservation's id and
 * told that this is about the last edit. The caller holds the ref and decides when the sheet
 * opens.
 */
import { Text } from 'korvane';
import type { Ref } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import { EditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { EditAmenitiesTab } from '@/domain/booking-changes/tabs/EditAmenitiesTab';
import { EditDateTab } from '@/domain/booking-changes/tabs/EditDateTab';
import { EditGuestsTab } from '@/domain/booking-changes/tabs/EditGuestsTab';
import type { readLastChange } from './readLastChange';

/**
 * Taken from what readLastChange returns, so a flag added there becomes a required prop here.
 */
type Props = ReturnType<typeof readLastChange> & { sheetRef: Ref<SheetHandle>; reservationId: string };

const TITLE = 'Latest Modification';

/** What the booking was before its latest change, and what it is since. */
export function LastReservationUpdatesSheet({
  sheetRef,
  reservationId,
  dateTimeChanged,
  guestsChanged,
  amenitiesChanged,
}: Props) {
  // The tab for guests goes without its border when no tab for the date stands above it.
  return (
    <CustomSheet
      isModal
      enableDynamicResize
      addHorizontalSpacing
      handleComponent={null}
      sheetRef={sheetRef}
      accessibilityLabel={TITLE}
    >
      <EditBookingContext isLastEdit bookingId={reservationId}>
        <Text role="heading" preset="title-3" weight="bold">
          {TITLE}
        </Text>
        {dateTimeChanged && <EditDateTab userIsReviewing swap />}
        {guestsChanged && <EditGuestsTab userIsReviewing swap noBorder={!dateTimeChanged} />}
        {amenitiesChanged && <EditAmenitiesTab userIsReviewing swap noBorder={!guestsChanged} />}
      </EditBookingContext>
    </CustomSheet>
  );
}
