import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets, Text } from 'korvane';
import pluralize from 'pluralize';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheet, horizontalSpacing, type SheetHandle } from '@/components';
import { AmenitiesSelector } from '@/domain/amenities/AmenitiesSelector';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { findAmenityChange } from './findAmenityChange';

type Props = {
  forwardRef: Ref<SheetHandle>;
  /** Those of the latest change, and not of one that waits for an answer. */
  showLastRequestedAmenities?: boolean;
};

/** Which extras a change brings, keeps and takes away. */
export function EditAmenitiesSheet({ forwardRef, showLastRequestedAmenities }: Props) {
  // The sheet is drawn at the app's root, which no context of this place reaches.
  const edit = useEditBookingContext();
  const { booking, bookingConfig } = edit;
  const requested = showLastRequestedAmenities ? undefined : edit.requestedBookingConfig;
  const { after, ...difference } = findAmenityChange(edit, showLastRequestedAmenities);
  const title = pluralize('Amenity', after.length, true);

  return (
    <BottomSheet
      isModal
      forwardRef={forwardRef}
      snapPoints={['90%']}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      accessibilityLabel={title}
    >
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text role="heading" preset="title-4" weight="bold">
          {title}
        </Text>
        <AmenitiesSelector
          isReviewOnly
          scrollEnabled={false}
          amenitiesDifference={difference}
          selectedAmenities={after.map(({ id }) => id)}
          listingAmenities={after}
          guestPass={edit.guestPass}
          bookingConfig={
            bookingConfig && {
              ...bookingConfig,
              selectedDate: requested?.selectedDate ?? bookingConfig.selectedDate,
              startTime: requested?.startTime ?? bookingConfig.startTime,
              endTime: requested?.endTime ?? bookingConfig.endTime,
            }
          }
          bookingId={booking?.id}
          listingTimezone={booking?.pool.time_zone}
          listingCountryCode={booking?.pool.country_code}
          currentUserIsHost={edit.currentUserIsHost}
        />
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[3], paddingBottom: presets[5], paddingHorizontal: horizontalSpacing.midLarge },
});
