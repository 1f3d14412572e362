import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';

/** The title row of a section of the Home tab. */
export function TodayTabTitle({ title }: { title: string }) {
  return (
    <View style={styles.row}>
      <Text role="heading" preset="title-3" weight="bold">
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    // Apart from the section before it, and from the wave.
    paddingTop: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
