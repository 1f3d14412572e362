/*
 * Draws the heading of a price breakdown and the gap below it. Side padding is added on request,
 * so a parent that has its own can leave it out.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';

export function PriceTitle({ isIndented }: { isIndented: boolean }) {
  return (
    <View style={[styles.title, isIndented && styles.margins]}>
      <Text role="heading" preset="title-3" weight="bold">
        Price breakdown
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: presets[3] },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
});
