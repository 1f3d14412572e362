/*
 * Lists the labelled entries of `availabilityOptionsMap` in a sheet and hands the key of the
 * pressed one to the caller. It sends no request itself: the caller reports one through `loading`,
 * and the sheet remembers the pressed row in order to put the loader there. Dismissing the sheet
 * forgets that row, so the next opening starts afresh.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotsLoader } from '@/components/loader/DotsLoader';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { CustomSheet } from '@/components/sheet/snapping/CustomSheet';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { ListingAvailabilityOverrideStatus } from '@/core/enums/availability';
import { availabilityOptionsMap } from '@/screens/App/host/calendar/constants';

type Choice = ListingAvailabilityOverrideStatus;

type Props = {
  /**
   * Gives the caller the handle to the sheet, as nothing here presents it or closes it after a
   * choice.
   */
  forwardRef: Ref<SheetHandle>;
  /** The choice that applies to all selected days, if there is one. */
  currentState?: string;
  /** While a request is under way, nothing can be chosen. */
  loading?: boolean;
  onAvailabilityOptionPress(choice: Choice): void;
};

/** The choices of availability for the selected days. The caller closes the sheet after a choice. */
export function AvailabilityBottomSheet({
  forwardRef,
  currentState,
  loading = false,
  onAvailabilityOptionPress,
}: Props) {
  // The row pressed last, which isn't yet the state of the days: that is `currentState`. It shows
  // only while `loading` is true, so when a request ends without a change, 'Current' is still on
  // the old row.
  const [chosen, setChosen] = useState<Choice>();

  function choose(choice: Choice) {
    // Stored along with the call, so that the row is known when `loading` turns true. With
    // `loading` set and nothing chosen, every row would be faded and none would have the loader.
    setChosen(choice);
    onAvailabilityOptionPress(choice);
  }

  // While loading, the pressed row keeps its full opacity and swaps 'Current' for the loader, and
  // the other labels fade to 0.5. An entry without a label gets no row. The cast is needed because
  // `Object.entries` types its keys as plain strings, so the map's keys must be valid choices.
  return (
    <CustomSheet
      sheetRef={forwardRef}
      isModal
      canClose
      enableDynamicResize
      onDismiss={() => setChosen(undefined)}
    >
      <View style={styles.content}>
        <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
          Change your availability?
        </Text>
        {Object.entries(availabilityOptionsMap).map(
          ([key, { label }], index) =>
            !!label && (
              <Touchable
                key={key}
                disabled={loading}
                onPress={() => choose(key as Choice)}
                style={[styles.option, index > 0 && styles.line]}
              >
                <Text style={[styles.label, loading && key !== chosen && styles.waiting]}>{label}</Text>
                {loading && key === chosen ? (
                  <DotsLoader size={6} height={4} />
                ) : (
                  key === currentState && (
                    <Text preset="subheadline-small" weight="semibold" color="blue">
                      Current
                    </Text>
                  )
                )}
              </Touchable>
            ),
        )}
      </View>
    </CustomSheet>
  );
}

/**
 * `label` takes the free width, which pushes the loader or 'Current' to the row's end.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  title: { paddingBottom: presets[2] },
  option: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 60 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors['border-secondary'] },
  label: { flex: 1 },
  waiting: { opacity: 0.5 },
});
