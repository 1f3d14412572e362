/*
 * Offers the orders that fit the current status in a bottom sheet and reports one only when Apply
 * is pressed. A tap is held in local state and shown as selected, while the order in force stays
 * with the parent and arrives as `sortBy`. The parent opens and closes the sheet through the ref.
 */
import { presets, Text } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing, type SheetHandle } from '@/components';
import { CheckListItem } from '@/components/controls/CheckListItem';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import type { HostBookingsInputSort, HostBookingsInputStatus } from '@/core/graphql/generated';

type Option = { label: string; value: HostBookingsInputSort };

/**
 * The same label stands for opposite directions. "Reservation date" is ascending for Upcoming, so
 * the nearest booking leads, and descending for Past, so the latest one does. The `Record` type
 * demands an entry for each status.
 */
const OPTIONS: Record<HostBookingsInputStatus, Option[]> = {
  Upcoming: [
    { label: 'Reservation date', value: 'BookingStartAsc' },
    { label: 'Most recent requests', value: 'CreatedAtDesc' },
  ],
  Past: [
    { label: 'Reservation date', value: 'BookingStartDesc' },
    { label: 'Most recent requests', value: 'CreatedAtDesc' },
  ],
};

type Props = {
  forwardRef: Ref<SheetHandle>;
  dismissBookingsSort(): void;
  sortBy: HostBookingsInputSort;
  onApplySort(sortBy: HostBookingsInputSort): void;
  status: HostBookingsInputStatus;
};

/** The order of a host's bookings. A choice waits here until it is applied. */
export function HostReservationsSort(props: Props) {
  const { forwardRef, dismissBookingsSort, sortBy, onApplySort, status } = props;
  const { bottom } = useSafeAreaInsets();
  // Undefined until the first tap. The screen keys this component by status, so a tap made under
  // one tab is dropped when the other opens.
  const [tapped, setTapped] = useState<HostBookingsInputSort>();
  // With `sortBy` at BookingStartAsc and a tap on CreatedAtDesc, this is CreatedAtDesc. Without a
  // tap, Apply sends the current order back.
  const choice = tapped ?? sortBy;

  return (
    <CustomSheet sheetRef={forwardRef} backdropPressBehavior="close" accessibilityLabel="Sort by">
      <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
        <View style={styles.headerRow}>
          <Text role="heading" preset="title-4">
            Sort by
          </Text>
          <SheetCross onPress={dismissBookingsSort} />
        </View>
        <View role="radiogroup" aria-label="Sort by">
          {OPTIONS[status].map(({ label, value }) => (
            <CheckListItem
              key={value}
              title={label}
              selected={value === choice}
              onPress={() => setTapped(value)}
              style={styles.option}
            />
          ))}
        </View>
        <Button preset="fullWidthPrimary" text="Apply" onPress={() => onApplySort(choice)} />
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  headerRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: presets[3] },
  option: { paddingVertical: presets[2], borderBottomWidth: 0 },
});
