import { colors, presets, Text } from 'korvane';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';

type Props = { title: string; loading?: boolean };

/** The title row of a section of the Home tab. */
export function TodayTabTitle({ title, loading = false }: Props) {
  return (
    <View style={styles.row}>
      <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
        {title}
      </Text>
      {loading && <ActivityIndicator accessibilityLabel="Loading" color={colors['accent-500']} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    // Keeps the title apart from the section before it, and from the wave.
    paddingTop: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  title: { flexShrink: 1 },
});
