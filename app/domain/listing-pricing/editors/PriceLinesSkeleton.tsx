/*
 * Draws grey rows in the shape of a price list, read out as one busy "Loading" element, with a
 * wide bar for the label and a narrower one for the price.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/** Placeholders for as many prices as will follow. */
export const PriceLinesSkeleton = ({ count }: { count: number }) => (
  <View accessible aria-busy aria-label="Loading">
    {Array.from({ length: count }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike.
      <View key={index} style={styles.line}>
        <SkeletonLoader width="42%" height={18} style={styles.word} />
        <SkeletonLoader width="28%" height={18} style={styles.word} />
      </View>
    ))}
  </View>
);

/**
 * The two presets[1] in the height match the padding above and below a PriceLine. Change them
 * together, or the list may jump when the prices arrive.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44 + 2 * presets[1],
  },
  word: { borderRadius: radius.sm },
});
