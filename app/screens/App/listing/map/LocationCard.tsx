/*
 * Draws the place and the note of a location as two centred lines on a white, floating card. It
 * positions nothing itself: the preview and the full map each wrap it in their own absolute
 * container.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import type { ListingLocation } from './describeLocation';

export function LocationCard({ location: { place, note } }: { location: ListingLocation }) {
  return (
    <View style={styles.card}>
      <Text preset="title-4" weight="semibold" style={styles.line}>
        {place}
      </Text>
      <Text weight="regular" color="secondary" style={[styles.line, styles.note]}>
        {note}
      </Text>
    </View>
  );
}

/**
 * The card is as wide as its text and grows up to the container's width, after which the lines
 * wrap.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    maxWidth: '100%',
    paddingHorizontal: presets[4],
    paddingVertical: presets[2] + presets[1],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  line: { textAlign: 'center' },
  note: { fontSize: moderateScale(14), lineHeight: moderateScale(20) },
});
