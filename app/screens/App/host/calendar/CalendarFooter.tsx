import { presets, radius } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { useCalendarStore } from './calendarStore';
import { CalendarHowTo } from './days/CalendarHowTo';
import { DatesSelectedIndicator } from './days/DatesSelectedIndicator';

/** A lower window has no room beside the month for more than what is selected: there, the hint stands below it. */
export const HINT_HEIGHT = 640;

export function CalendarFooter({ onNavigateBack }: { onNavigateBack(): void }) {
  const { height } = useWindowDimensions();
  const hasSelection = useCalendarStore(({ selectedDays }) => selectedDays.length > 0);
  const hasHint = height >= HINT_HEIGHT;
  if (!hasHint && !hasSelection) return null;

  return (
    <View style={styles.footer}>
      {hasHint && <CalendarHowTo />}
      {hasSelection && (
        <View style={styles.selection}>
          <DatesSelectedIndicator onNavigateBack={onNavigateBack} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: presets[2], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  selection: { overflow: 'hidden', borderRadius: radius.lg },
});
