import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader, verticalSpacing } from '@/components';

const FIELDS = [54, 54, moderateScale(120)];

export const AbandonCartFormSkeleton = () =>
  FIELDS.map((height, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they stay where they are
    <View key={index} style={styles.field}>
      <SkeletonLoader width="40%" height={18} style={styles.bar} />
      <SkeletonLoader height={height} style={styles.bar} />
    </View>
  ));

const styles = StyleSheet.create({
  field: { gap: presets[2], paddingVertical: verticalSpacing.midLarge },
  bar: { borderRadius: radius.sm },
});
