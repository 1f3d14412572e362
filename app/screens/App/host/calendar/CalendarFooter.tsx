import { radius } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { DatesSelectedIndicator } from './days/DatesSelectedIndicator';

/** Of the bar, at the usual size of text. */
const BAR_HEIGHT = 64;

/** Keeps the bar's place free while nothing is selected, so that no day moves away under the finger. */
export function CalendarFooter({ onNavigateBack }: { onNavigateBack(): void }) {
  const { fontScale } = useWindowDimensions();

  return (
    <View style={[styles.place, { height: BAR_HEIGHT * fontScale }]}>
      <View style={styles.selection}>
        <DatesSelectedIndicator onNavigateBack={onNavigateBack} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end', paddingHorizontal: horizontalSpacing.midLarge },
  selection: { overflow: 'hidden', borderRadius: radius.lg },
});
