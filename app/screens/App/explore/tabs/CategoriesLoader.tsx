/*
 * Holds the place of the category tabs with six placeholder pills, which assistive technology
 * meets as one labelled progress bar instead of six separate items.
 */
import { MIN_TARGET } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';
import { pillStyles } from './pillStyles';
import { PILL_HEIGHT, PILL_RADIUS, STRIP_HEIGHT } from './stripLook';

const PILL_KEYS = Array.from({ length: 6 }, (_, index) => `loading-${index}`);

function LoadingPill() {
  return <SkeletonLoader width={moderateScale(88)} height={PILL_HEIGHT} style={styles.pill} />;
}

export function CategoriesLoader() {
  return (
    <View
      accessible
      role="progressbar"
      aria-label="Loading categories"
      style={[pillStyles.row, styles.strip]}
    >
      {PILL_KEYS.map((key) => (
        <LoadingPill key={key} />
      ))}
    </View>
  );
}

/**
 * The top margin centres the pill within the touch target: a target of 44 and a pill of 32, say,
 * would leave 6 above it.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', height: STRIP_HEIGHT, overflow: 'hidden' },
  pill: { marginTop: (MIN_TARGET - PILL_HEIGHT) / 2, borderRadius: PILL_RADIUS },
});
