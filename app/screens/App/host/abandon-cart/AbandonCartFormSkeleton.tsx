/*
 * Draws three placeholder fields, each a short label bar above a block as high as the field it
 * stands for.
 */
import { radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader, verticalSpacing } from '@/components';

const LINE_HEIGHT = 24;
const LABEL_HEIGHT = 18;
const CHOICE_HEIGHT = LINE_HEIGHT + 2 * verticalSpacing.medium;
/**
 * Two one-line choices and a taller text field, from top to bottom.
 */
const FIELDS = [CHOICE_HEIGHT, CHOICE_HEIGHT, moderateScale(120)];

export const AbandonCartFormSkeleton = () =>
  FIELDS.map((height, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they stay where they are
    <View key={index} style={styles.field}>
      <SkeletonLoader width="40%" height={LABEL_HEIGHT} style={[styles.bar, styles.label]} />
      <SkeletonLoader height={height} style={styles.bar} />
    </View>
  ));

/**
 * The label bar is 18 high and gets a margin of 3 on either side, which fills a line of 24.
 */
const styles = StyleSheet.create({
  field: { gap: verticalSpacing.small, paddingVertical: verticalSpacing.midLarge },
  bar: { borderRadius: radius.sm },
  label: { marginVertical: (LINE_HEIGHT - LABEL_HEIGHT) / 2 },
});
