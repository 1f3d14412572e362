import { colors, presets } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';

const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

type Props = {
  /** From Sunday on. */
  initials?: string | readonly string[];
  style?: StyleProp<ViewStyle>;
};

/** The head of a calendar's columns. */
export const Weekdays = ({ initials = 'SMTWTFS', style }: Props) => (
  // Each day says its own weekday.
  <View aria-hidden style={[styles.weekdays, style]}>
    {WEEKDAYS.map((name, place) => (
      <Text
        key={name}
        preset="h6"
        weight="regular"
        color={colors['text-secondary']}
        text={initials[place]}
        // The days under them grow no further either.
        maxFontSizeMultiplier={1.2}
        style={styles.initial}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  weekdays: { flexDirection: 'row', paddingVertical: presets[2] },
  initial: { flex: 1, textAlign: 'center' },
});
