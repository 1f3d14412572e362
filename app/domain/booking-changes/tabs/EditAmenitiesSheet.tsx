/*
 * Shows the extras of a booking in a sheet, either to pick others or to look at what a change does
 * to them. Both forms read the booking from the edit context, and the parent opens them through
 * the handle it passes in. Picking stays local to the sheet until it is saved; saving puts the ids
 * into the context as pending edits and sends nothing to the server.
 */
import { type RefObject, useState } from 'react';
import { EditSheet, type SheetHandle } from '@/components';
import { AmenitiesSelector } from '@/domain/amenities/AmenitiesSelector';
import { AmenitiesToChange } from '@/domain/booking-changes/AmenitiesToChange';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { getEditBookingEventProperties } from '@/domain/booking-changes/eventPropertyHelpers';
import { countPaidAmenities } from './countPaidAmenities';
import { findAmenityChange } from './findAmenityChange';
import { trackEdit } from './trackEdit';

type Props = {
  forwardRef: RefObject<SheetHandle | null>;
  /** Shows what a change brings, keeps and takes away. */
  isReviewOnly?: boolean;
  /** With `isReviewOnly`: shows the latest change instead of one that waits for an answer. */
  showLastRequestedAmenities?: boolean;
};

/** The extras of a booking, to be changed or looked at. */
export const EditAmenitiesSheet = ({ isReviewOnly = false, ...props }: Props) =>
  isReviewOnly ? <ViewAmenities {...props} /> : <ChangeAmenities {...props} />;

function ChangeAmenities({ forwardRef }: Props) {
  const edit = useEditBookingContext();
  const { booking } = edit;
  /** None until one is tapped: what the booking has may still be on its way. */
  const [picked, setPicked] = useState<string[]>();
  // The guest's or host's own taps come first, then edits saved earlier, then what is booked. An
  // empty list counts as a choice: with two extras booked and both tapped away, `[]` is kept and
  // does not fall back to the two.
  const selected =
    picked ?? edit.pendingAmenityEdits ?? booking?.current_premium_amenities.map(({ id }) => id);

  function save() {
    // Undefined only while nothing is picked or pending and the booking has not loaded. The save
    // button is disabled for the same case.
    if (!selected) return;
    edit.setPendingAmenityEdits(selected);
    const names = {
      host: 'hostPressedSaveChangeAmenities',
      guest: 'guestReservationSaveChangeAmenities',
    } as const;
    // The selection is handed over directly, because `edit` was read at render time and need not
    // contain what was saved a moment ago.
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
      <AmenitiesToChange
        edit={edit}
        selectedAmenities={selected}
        guestPass={edit.guestPass}
        onChange={setPicked}
      />
    </EditSheet>
  );
}

function ViewAmenities({ forwardRef, showLastRequestedAmenities }: Props) {
  const edit = useEditBookingContext();
  const { booking, bookingConfig } = edit;
  // Laid over the booked configuration below. Date and times are then filled in once more, since
  // spreading a key that is undefined would wipe the booked value: a start booked at 10 with a
  // requested start of undefined stays 10.
  const requested = showLastRequestedAmenities ? undefined : edit.requestedBookingConfig;
  // `after` is the list to show and to count in the title; the rest tells the selector how it
  // differs from before.
  const { after, ...difference } = findAmenityChange(edit, showLastRequestedAmenities);

  return (
    <EditSheet forwardRef={forwardRef} title={countPaidAmenities(after, 'Amenity')} height="90%">
      <AmenitiesSelector
        bookingId={booking?.id}
        listingTimezone={booking?.pool.time_zone}
        listingCountryCode={booking?.pool.country_code}
        guestPass={edit.guestPass}
        currentUserIsHost={edit.currentUserIsHost}
        isReviewOnly
        scrollEnabled={false}
        amenitiesDifference={difference}
        selectedAmenities={after.map(({ id }) => id)}
        listingAmenities={after}
        bookingConfig={
          bookingConfig && {
            ...bookingConfig,
            ...requested,
            selectedDate: requested?.selectedDate ?? bookingConfig.selectedDate,
            startTime: requested?.startTime ?? bookingConfig.startTime,
            endTime: requested?.endTime ?? bookingConfig.endTime,
          }
        }
      />
    </EditSheet>
  );
}
