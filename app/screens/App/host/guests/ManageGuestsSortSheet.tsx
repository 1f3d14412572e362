/*
 * Shows the sort orders as radio rows in a modal bottom sheet. The parent owns both the order and
 * the ref: it presents the sheet, while the cross and each choice dismiss it through the same ref.
 * The mark follows the order that comes in as a prop.
 */
import { Icon, presets, proTabManageGuests, Typography } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, horizontalSpacing, type SheetHandle, useSnapPoints } from '@/components';
import { ChoiceRow } from '@/components/controls/ChoiceRow';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import { ManageGuestsSort } from '@/core/enums/manage';

const { sort: copy } = proTabManageGuests.manageGuests;

/**
 * Listed in the order of the rows. CONTENT_HEIGHT is reckoned for four of them, so another row
 * needs a new height.
 */
const SORTS = [
  [copy.bookings, ManageGuestsSort.MostBookings],
  [copy.recent, ManageGuestsSort.MostRecentVisit],
  [copy.mostSpent, ManageGuestsSort.MostSpent],
  [copy.leastSpent, ManageGuestsSort.LeastSpent],
] as const;

/** The title and four rows. */
const CONTENT_HEIGHT = 330;

type Props = {
  /**
   * Null until the sheet is mounted, hence the optional call in dismiss.
   */
  sheetRef: RefObject<SheetHandle | null>;
  sorting: ManageGuestsSort;
  setSorting(sorting: ManageGuestsSort): void;
};

export function ManageGuestsSortSheet({ sheetRef, sorting, setSorting }: Props) {
  const dismiss = () => sheetRef.current?.dismiss();

  return (
    <BottomSheet
      isModal
      forwardRef={sheetRef}
      accessibilityLabel={copy.title}
      snapPoints={useSnapPoints(42, CONTENT_HEIGHT)}
      backdropBehavior="close"
      fixFontScaling
    >
      <View style={styles.content}>
        <View style={styles.header}>
          <Icon name="arrows-down-up" width={22} color="text-primary" />
          <Typography role="heading" variant="title" size="sm" weight="bold" style={styles.title}>
            {copy.title}
          </Typography>
          <SheetCross onPress={dismiss} />
        </View>
        <View role="radiogroup" aria-label={copy.title}>
          {SORTS.map(([label, value]) => (
            <ChoiceRow
              key={value}
              role="radio"
              label={label}
              isChosen={value === sorting}
              mark={value === sorting && <Icon name="check-thin" width={22} color="text-accent" />}
              onPress={() => {
                // One tap both applies and closes, without a separate confirmation. Tapping the
                // present order sets the same value and so just closes the sheet.
                setSorting(value);
                dismiss();
              }}
              style={styles.choice}
            />
          ))}
        </View>
      </View>
    </BottomSheet>
  );
}

/**
 * The title takes up the free width, which moves the cross to the end of the header.
 */
const styles = StyleSheet.create({
  content: { gap: presets[3], paddingVertical: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  title: { flex: 1 },
  choice: { minHeight: 56 },
});
