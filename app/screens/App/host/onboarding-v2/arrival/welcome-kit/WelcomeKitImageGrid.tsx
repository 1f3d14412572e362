/*
 * Draws four pictures as a small two-by-two square, hidden from screen readers.
 */
import { colors } from 'korvane';
import bottomLeft from 'korvane/assets/onboarding/order-bottom-left.webp';
import bottomRight from 'korvane/assets/onboarding/order-bottom-right.webp';
import topLeft from 'korvane/assets/onboarding/order-top-left.webp';
import topRight from 'korvane/assets/onboarding/order-top-right.webp';
import { Image, StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';

/**
 * The order of the keys is the layout: the row wraps after two pictures, so the first two form the
 * top line.
 */
const PICTURES = { topLeft, topRight, bottomLeft, bottomRight };
const SIZE = moderateScale(95);

/** What is in the kit, at a glance. */
export const WelcomeKitImageGrid = () => (
  <View aria-hidden style={styles.box}>
    {Object.entries(PICTURES).map(([place, picture]) => (
      <Image key={place} source={picture} style={styles.picture} />
    ))}
  </View>
);

/**
 * Two pictures take 96% of a line, and a third would need 144%, so it wraps. `space-between` turns
 * the remaining 4% into the gap.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignContent: 'space-between',
    width: SIZE,
    height: SIZE,
    borderRadius: moderateScale(12),
    backgroundColor: colors['neutral-100'],
  },
  picture: { width: '48%', height: '48%', borderRadius: 6, resizeMode: 'cover' },
});
