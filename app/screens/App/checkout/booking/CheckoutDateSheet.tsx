import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets, Text } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, Button, Divider, horizontalSpacing, type SheetHandle } from '@/components';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { shareChoice } from '@/domain/date-time/pickerTurns';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { BookingMembershipCard } from '@/domain/passes/BookingMembershipCard';
import { CheckoutSelector } from './CheckoutSelector';
import { useDateSheetReports } from './useDateSheetReports';

export type CheckoutDateSheetProps = {
  forwardRef: RefObject<SheetHandle | null>;
  listing: ListingRecord;
  trackSave?(): void;
};

const TITLE = 'Change date and time';
const SNAP_POINTS = ['90%'];

/** Another day and time for the booking that is being paid. Nothing changes until the guest saves. */
export function CheckoutDateSheet({ forwardRef, listing, trackSave }: CheckoutDateSheetProps) {
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const selectedPass = useCheckoutStore((state) => state.selectedPass);
  const selectedDate = useSelectDateTimeStore((state) => state.selectedDate);
  const startTime = useSelectDateTimeStore((state) => state.startTime);
  const endTime = useSelectDateTimeStore((state) => state.endTime);
  useDateSheetReports(listing.id, bookingConfig);
  if (!listing.id) return null;

  function save() {
    if (!selectedDate || !startTime || !endTime) return;
    const times = { selectedDate, startTime, endTime, flexibleDuration: undefined };
    useCheckoutStore.getState().updateBookingConfig({ ...bookingConfig, ...times });
    shareChoice(listing.id);
    trackSave?.();
    forwardRef.current?.close();
  }

  return (
    <BottomSheet
      isModal
      forwardRef={forwardRef}
      snapPoints={SNAP_POINTS}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      accessibilityLabel={TITLE}
    >
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text role="heading" preset="title-4" weight="bold" style={styles.title}>
          {TITLE}
        </Text>
        {selectedPass && (
          <BookingMembershipCard
            guestPass={selectedPass}
            bookingConfig={{ startTime: startTime ?? undefined, endTime: endTime ?? undefined }}
          />
        )}
        <CheckoutSelector listing={listing} bookingConfig={bookingConfig} />
      </BottomSheetScrollView>
      <Divider />
      <View style={styles.footer}>
        <Button
          preset="fullWidthPrimary"
          text="Save date and time"
          disabled={!selectedDate || !startTime || !endTime}
          onPress={save}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[3], paddingBottom: presets[5] },
  title: { paddingHorizontal: horizontalSpacing.midLarge },
  footer: { paddingVertical: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
});
