import { presets, radius } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { useCalendarStore } from './calendarStore';
import { CalendarHowTo } from './days/CalendarHowTo';
import { DatesSelectedIndicator } from './days/DatesSelectedIndicator';

/** Below this, the two together would leave too little of the month. */
const ROOM_FOR_BOTH = 640;

export function CalendarFooter({ onNavigateBack }: { onNavigateBack(): void }) {
  const { height } = useWindowDimensions();
  const hasSelection = useCalendarStore(({ selectedDays }) => selectedDays.length > 0);

  return (
    <View style={styles.footer}>
      {(!hasSelection || height >= ROOM_FOR_BOTH) && <CalendarHowTo />}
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
