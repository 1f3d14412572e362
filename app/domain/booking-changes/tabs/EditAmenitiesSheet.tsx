import { Text } from 'korvane';
import pluralize from 'pluralize';
import { type RefObject, useState } from 'react';
import { EditSheet, type SheetHandle } from '@/components';
import { AmenitiesSelector } from '@/domain/amenities/AmenitiesSelector';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import { getEditBookingEventProperties } from '@/domain/booking-changes/eventPropertyHelpers';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { findAmenityChange } from './findAmenityChange';
import { trackEdit } from './trackEdit';

type Props = {
  forwardRef: RefObject<SheetHandle | null>;
  /** Shows what a change brings, keeps and takes away. */
  isReviewOnly?: boolean;
  /** With `isReviewOnly`: of the latest change, and not of one that waits for an answer. */
  showLastRequestedAmenities?: boolean;
};

/** The extras of a booking, to be changed or looked at. */
export const EditAmenitiesSheet = ({ isReviewOnly = false, ...props }: Props) =>
  isReviewOnly ? <ViewAmenities {...props} /> : <ChangeAmenities {...props} />;

/** The sheet is drawn at the app's root, which no context of this place reaches. */
const readVisit = ({ booking, guestPass, currentUserIsHost }: EditBookingContextValue) => ({
  bookingId: booking?.id,
  listingTimezone: booking?.pool.time_zone,
  listingCountryCode: booking?.pool.country_code,
  guestPass,
  currentUserIsHost,
});

function ChangeAmenities({ forwardRef }: Props) {
  const edit = useEditBookingContext();
  const { booking } = edit;
  /** None until one is tapped: what the booking has may still be on its way. */
  const [picked, setPicked] = useState<string[]>();
  const booked = booking?.current_premium_amenities.map(({ id }) => id);
  const selected = picked ?? edit.pendingAmenityEdits ?? booked;
  // What costs nothing is there for everybody, and on no booking: choosing it would change nothing.
  const isIncluded = ({ id, price_amount }: CheckoutAmenity) => !price_amount && !booked?.includes(id);
  const included = edit.availableAmenities.filter(isIncluded);
  const choosable = edit.availableAmenities.filter((each) => !isIncluded(each));

  function save() {
    if (!selected) return;
    edit.setPendingAmenityEdits(selected);
    const names = {
      host: 'hostPressedSaveChangeAmenities',
      guest: 'guestReservationSaveChangeAmenities',
    } as const;
    trackEdit(edit, names, {
      selectedAmenitites: getEditBookingEventProperties(booking, edit.localPendingBookingConfig, selected)
        ?.newAmenities,
    });
    forwardRef.current?.close();
  }

  return (
    <EditSheet
      forwardRef={forwardRef}
      title="Change amenities"
      subtitle="Tap to add or remove amenities from your reservation"
      height="90%"
      save={{ text: 'Save amenities', disabled: !selected, onPress: save }}
    >
      <AmenitiesSelector
        {...readVisit(edit)}
        scrollEnabled={false}
        selectedAmenities={selected}
        // Who refunds a part of a stay can only take away from it.
        listingAmenities={edit.isFromRefund ? booking?.current_premium_amenities : choosable}
        bookingConfig={edit.localPendingBookingConfig}
        onChange={setPicked}
      />
      {included.length > 0 && (
        <>
          <Text role="heading" weight="semibold" color="secondary">
            Always included
          </Text>
          <AmenitiesSelector isReviewOnly scrollEnabled={false} listingAmenities={included} />
        </>
      )}
    </EditSheet>
  );
}

function ViewAmenities({ forwardRef, showLastRequestedAmenities }: Props) {
  const edit = useEditBookingContext();
  const { bookingConfig } = edit;
  const requested = showLastRequestedAmenities ? undefined : edit.requestedBookingConfig;
  const { after, ...difference } = findAmenityChange(edit, showLastRequestedAmenities);

  return (
    <EditSheet forwardRef={forwardRef} title={pluralize('Amenity', after.length, true)} height="90%">
      <AmenitiesSelector
        {...readVisit(edit)}
        isReviewOnly
        scrollEnabled={false}
        amenitiesDifference={difference}
        selectedAmenities={after.map(({ id }) => id)}
        listingAmenities={after}
        bookingConfig={
          bookingConfig && {
            ...bookingConfig,
            selectedDate: requested?.selectedDate ?? bookingConfig.selectedDate,
            startTime: requested?.startTime ?? bookingConfig.startTime,
            endTime: requested?.endTime ?? bookingConfig.endTime,
          }
        }
      />
    </EditSheet>
  );
}
