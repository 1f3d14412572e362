/*
 * Shows how many days the calendar store holds as selected, and offers two ways on: dropping them
 * or opening the `ManageDates` route. Both send an analytics event first, built from the store at
 * the time of the press. The count comes from `selectedDays`, but the events carry
 * `selectedDates`, so code that writes one must write the other, as `pressDay` does in a single
 * `setState`.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { colors, presets, radius, shadows, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { CalendarRoutes } from '@/screens/App/host/calendar/CalendarRoutes';
import { calendarStore, useCalendarStore } from '@/screens/App/host/calendar/calendarStore';

type Props = { onNavigateBack(): void; style?: StyleProp<ViewStyle> };

/** The bar that opens the selected days. It is hidden while none are selected. */
export function DatesSelectedIndicator({ onNavigateBack, style }: Props) {
  const navigation = useNavigation<NavigationProp<CalendarRoutes>>();
  // Taking the length and not the array means that this subscription changes only with the number
  // of days.
  const count = useCalendarStore(({ selectedDays }) => selectedDays.length);
  const resetDays = useCalendarStore((calendar) => calendar.resetDays);
  // Stands below the hooks, as React needs the same hooks to run on every render, also when the
  // count goes from 0 to 1.
  if (count === 0) return null;

  const cancel = () => {
    // Read before `resetDays`, as the event must name the days that the reset takes away.
    const { dates: removedDates, listingId } = describeSelection();
    // Without a client the event is skipped, and the selection is still cleared.
    SegmentService.client?.hostCalendarRemoveSelectedDates({ listingId, removedDates });
    resetDays();
  };

  const manage = () => {
    SegmentService.client?.hostCalendarPressedManageSelectDates(describeSelection());
    navigation.navigate('ManageDates', { onNavigateBack });
  };

  return (
    <View style={[styles.bar, style]}>
      <View style={styles.selection}>
        <Text aria-live="polite" preset="body" weight="bold" color="white">
          {`${pluralize('date', count, true)} selected`}
        </Text>
        <Touchable drawnHeight={CANCEL_HEIGHT} onPress={cancel} style={styles.cancel}>
          <Text preset="subheadline" color="white" style={styles.cancelText}>
            Cancel
          </Text>
        </Touchable>
      </View>
      <Touchable onPress={manage} style={styles.manage}>
        <Text preset="body" weight="bold" color="white">
          Manage
        </Text>
        <LagunexSvg icon="ArrowRight" color={colors.white} width={18} height={18} />
      </Touchable>
    </View>
  );
}

/** The selection in the form that the analytics events take. */
function describeSelection() {
  // `getState` reads the store without subscribing, so a press handler can call this and gets the
  // selection as it is now, not as it was at the last render.
  const { selectedDates, listing } = calendarStore.getState();
  // `toISOString` writes UTC: a date made from '2027-06-05' becomes '2027-06-05T00:00:00.000Z'.
  // Without a listing the id is undefined.
  return { dates: selectedDates.map((date) => date.toISOString()), listingId: listing?.id };
}

/**
 * Used both as the drawn height given to `Touchable` and as the minimum height in the style, so
 * that the two agree.
 */
const CANCEL_HEIGHT = 24;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[2],
    paddingVertical: presets[2],
    paddingLeft: horizontalSpacing.midLarge,
    paddingRight: presets[2],
    borderRadius: radius.lg,
    backgroundColor: colors['blackAlpha-full'],
    // The rim parts the bar from a selected day under it.
    boxShadow: `0 0 0 3px ${colors.white}, ${shadows.floating}`,
  },
  selection: { flex: 1, alignItems: 'flex-start' },
  cancel: { justifyContent: 'center', minHeight: CANCEL_HEIGHT },
  cancelText: { textDecorationLine: 'underline' },
  manage: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    minHeight: 48,
    paddingHorizontal: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['background-accent'],
  },
});
