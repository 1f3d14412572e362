/*
 * Draws a still outline of the tab in grey blocks, to stand in for the page. The head is laid out
 * here, and the section below it comes from ProTabContentSkeleton. It takes no props and holds no
 * state.
 */
import { StyleSheet, View } from 'react-native';
import { color, horizontalSpacing, moderateScale, SkeletonLoader, verticalSpacing } from '@/components';
import { ProTabContentSkeleton } from './ProTabContentSkeleton';

/**
 * Takes sizes before scaling and scales both sides, so a block keeps its proportions on other
 * screens.
 */
const block = (width: number, height: number) => (
  <SkeletonLoader width={moderateScale(width)} height={moderateScale(height)} style={styles.block} />
);

/** The title, the listing, the switch between the sections, and the one on show. */
export const ProTabSkeleton = () => (
  <View style={styles.page}>
    <View style={styles.head}>
      <View style={styles.title}>
        {block(60, 28)}
        {block(80, 28)}
      </View>
      <View style={styles.listing}>
        {block(110, 70)}
        <View style={styles.texts}>
          {block(160, 16)}
          {block(120, 14)}
          {block(80, 14)}
        </View>
      </View>
      <SkeletonLoader width="100%" height={moderateScale(44)} style={styles.sections} />
    </View>
    <ProTabContentSkeleton />
  </View>
);

/**
 * The radius of the sections' bar is half its height, 22 of 44, and both are scaled alike. That
 * keeps its ends fully round, so change them together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.background },
  head: { paddingHorizontal: horizontalSpacing.midLarge },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 52 },
  listing: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    marginTop: verticalSpacing.small,
  },
  texts: { gap: moderateScale(6) },
  block: { borderRadius: moderateScale(8) },
  sections: { marginTop: verticalSpacing.medium, borderRadius: moderateScale(22) },
});
