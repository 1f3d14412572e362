/*
 * Shows what `describeParking` says of a listing's parking, as a plain row when that is the whole
 * story. When there is more to read, the row becomes pressable and opens a sheet with the full
 * details.
 */
import { useRef } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ListingParkingInfo, type ParkingDetails } from '@/domain/listings/ListingParkingInfo';
import { describeParking } from './describeParking';
import { GuestInfoRow } from './GuestInfoRow';
import { RowLink } from './RowLink';

export function ParkingRow({ listingId, details }: { listingId: string; details: ParkingDetails }) {
  const sheet = useRef<SheetHandle>(null);
  const { title, subtitle, hasMore } = describeParking(details);
  if (!hasMore) {
    return (
      <GuestInfoRow icon="Car" title={title}>
        {subtitle}
      </GuestInfoRow>
    );
  }

  // The press is reported before the sheet opens. The ref is empty until the sheet is mounted,
  // hence the optional call.
  function openDetails() {
    SegmentService.client?.guestPressedSeeParkingDetails({ listingId });
    sheet.current?.present();
  }

  // The no-break space keeps the two words of the link on one line.
  return (
    <>
      <GuestInfoRow icon="Car" title={title} onPress={openDetails}>
        {subtitle} <RowLink>{'See\u00A0details.'}</RowLink>
      </GuestInfoRow>
      <CustomSheet
        isModal
        canClose
        useScrollView
        enableDynamicResize
        addHorizontalSpacing
        sheetRef={sheet}
        accessibilityLabel="Parking"
      >
        <ListingParkingInfo listing={details} />
      </CustomSheet>
    </>
  );
}
