import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';

const SMALL = verticalSpacing.small;
const MEDIUM = verticalSpacing.medium;
const PILLS = [70, 70, 120];

/** Without its title, it stands between the margins of its screen. */
export const EarningsScreenSkeleton = ({ showTitle = true }: { showTitle?: boolean }) => (
  <View
    role="progressbar"
    aria-label="Loading your earnings"
    style={[styles.page, showTitle && styles.margins]}
  >
    {showTitle && <Block width={160} height={28} radius={4} below={MEDIUM} />}
    <Block height={180} below={MEDIUM} />
    <Block width={180} height={28} radius={4} below={SMALL} />
    <ScoreSkeleton />
    <Block width={180} height={28} radius={4} below={SMALL} above={MEDIUM} />
    <View style={styles.pills}>
      {PILLS.map((width, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never move
        <Block key={position} width={width} height={36} radius={20} />
      ))}
    </View>
    <Block width={280} height={220} above={MEDIUM} />
  </View>
);

export const ScoreSkeleton = () => <Block height={320} />;

type BlockProps = { width?: number; height: number; radius?: number; above?: number; below?: number };

const Block = ({ width, height, radius = 16, above, below }: BlockProps) => (
  <SkeletonLoader
    width={width ? moderateScale(width) : '100%'}
    height={moderateScale(height)}
    style={{ borderRadius: moderateScale(radius), marginTop: above, marginBottom: below }}
  />
);

const styles = StyleSheet.create({
  page: { paddingTop: SMALL, backgroundColor: colors['background-primary'] },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  pills: { flexDirection: 'row', gap: SMALL },
});
