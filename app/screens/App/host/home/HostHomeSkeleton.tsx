/*
 * Draws placeholders in the shape of the home's lower part: a section with two tabs, two booking
 * cards and a link, then two sections of wide buttons. The outer view is a single accessible
 * element, so a screen reader meets one "Loading" instead of a row of nameless shapes.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, SkeletonLoader, verticalSpacing } from '@/components';
import { LoadingListCard } from '@/domain/hosting/reservations/LoadingListCard';

/** The host's home before its first answers, from the reservations on. */
export const HostHomeSkeleton = () => (
  <View accessible role="progressbar" aria-label="Loading" style={styles.page}>
    <View style={styles.section}>
      <Title width={140} />
      <View style={styles.tabs}>
        <SkeletonLoader width={moderateScale(145)} height={moderateScale(36)} style={styles.pill} />
        <SkeletonLoader width={moderateScale(55)} height={moderateScale(36)} style={styles.pill} />
      </View>
      <View aria-hidden style={styles.cards}>
        <LoadingListCard />
        <LoadingListCard />
      </View>
      <View style={styles.link}>
        <SkeletonLoader width={moderateScale(150)} height={moderateScale(18)} style={styles.line} />
      </View>
    </View>
    <View style={styles.divider} />
    <Shortcuts titleWidth={200} />
    <Shortcuts titleWidth={140} />
  </View>
);

/**
 * `width` is a plain design number and is scaled here. A caller that passes an already scaled one
 * would have it scaled twice.
 */
const Title = ({ width }: { width: number }) => (
  <SkeletonLoader width={moderateScale(width)} height={moderateScale(28)} style={styles.line} />
);

/**
 * Three bars, as `ThingsToDoToday` and `HostResources` list three shortcuts each. Their height of
 * 55 is the minimum height of a button in `HostShortcuts`.
 */
const Shortcuts = ({ titleWidth }: { titleWidth: number }) => (
  <View style={styles.section}>
    <Title width={titleWidth} />
    {[1, 2, 3].map((each) => (
      <SkeletonLoader key={each} height={moderateScale(55)} style={styles.pill} />
    ))}
  </View>
);

/**
 * `section` repeats the gap and paddings of the section in `HostShortcuts`. Change them together,
 * or the page shifts when it has loaded.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  section: {
    gap: presets[2],
    paddingVertical: verticalSpacing.large,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  tabs: { flexDirection: 'row', gap: presets[2] },
  cards: { gap: presets[3], marginTop: presets[1] },
  pill: { borderRadius: radius.full },
  line: { borderRadius: moderateScale(4) },
  link: { height: 44, justifyContent: 'center' },
  divider: { height: 10, backgroundColor: colors['background-tertiary'] },
});
