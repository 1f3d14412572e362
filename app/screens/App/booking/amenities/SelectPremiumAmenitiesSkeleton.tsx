/*
 * Draws placeholder shapes in the layout of the amenities list: a header row if asked for, then
 * `itemCount` equal cards. Both kinds of row share the `row` style and put a `Lines` pair between
 * two fixed-size blocks. Nothing here reads loaded data, and the only words are the accessibility
 * label.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, SkeletonLoader } from '@/components';

type Props = {
  /** Leaves room for the guest's pass, which stands above the list. */
  showMembershipHeader?: boolean;
  /**
   * With 0, no cards are drawn, and only the header remains if it was asked for.
   */
  itemCount?: number;
};

/** The list of extras while it loads. */
export function SelectPremiumAmenitiesSkeleton({ showMembershipHeader = false, itemCount = 5 }: Props) {
  return (
    <View
      testID="SelectPremiumAmenitiesSkeleton"
      aria-busy
      aria-label="Loading amenities"
      style={styles.list}
    >
      {showMembershipHeader && <MembershipHeaderSkeleton />}
      {Array.from({ length: itemCount }, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows are all the same
        <AmenityLoadingCard key={row} />
      ))}
    </View>
  );
}

function MembershipHeaderSkeleton() {
  return (
    <View testID="MembershipHeaderSkeleton" style={[styles.row, styles.header]}>
      <SkeletonLoader width={PHOTO} height={PHOTO} style={styles.round} />
      <Lines widths={['70%', '50%']} />
      <SkeletonLoader width={moderateScale(32)} height={moderateScale(52)} style={styles.block} />
    </View>
  );
}

function AmenityLoadingCard() {
  return (
    <View testID="AmenityLoadingCard" style={[styles.row, styles.card]}>
      <SkeletonLoader width={ICON} height={ICON} style={styles.block} />
      <Lines widths={['75%', '55%']} />
      <SkeletonLoader width={moderateScale(56)} height={moderateScale(14)} style={styles.block} />
    </View>
  );
}

/**
 * Each width doubles as the React key, so the two widths of a pair have to differ. `flex: 1` gives
 * the wrapper the room that the fixed-size blocks leave, and the percentages refer to that.
 */
const Lines = ({ widths }: { widths: [`${number}%`, `${number}%`] }) => (
  <View style={styles.lines}>
    {widths.map((width) => (
      <SkeletonLoader key={width} width={width} height={moderateScale(14)} style={styles.block} />
    ))}
  </View>
);

/**
 * Declared below the components that use it, which works because they read it only when they
 * render. `round` takes half of it, which turns the square photo into a circle.
 */
const PHOTO = moderateScale(44);
const ICON = moderateScale(35);

const styles = StyleSheet.create({
  list: { gap: presets[2] + presets[1] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  header: {
    padding: horizontalSpacing.midLarge,
    borderRadius: moderateScale(10),
    backgroundColor: colors['background-tertiary'],
  },
  card: {
    padding: presets[3],
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-secondary'],
  },
  lines: { flex: 1, gap: presets[2] },
  round: { borderRadius: PHOTO / 2 },
  block: { borderRadius: radius.sm / 2 },
});
