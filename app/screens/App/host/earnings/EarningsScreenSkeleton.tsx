import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { HostTitleRow } from '@/domain/hosting/header/HostTitleRow';
import { useActionsRoom } from '@/domain/hosting/my-listings/useActionsRoom';
import { triggerPhoto } from '@/domain/listing-selector/ListingTrigger';
import { CARD_HEIGHT } from './EarningsCard';

const SCORE_HEIGHT = moderateScale(320);

/** Stands in for the whole tab. */
export function EarningsScreenSkeleton() {
  const actionsRoom = useActionsRoom();
  return (
    <View style={styles.page}>
      <HostTitleRow title="Earnings" actions={actionsRoom} />
      <SkeletonLoader height={triggerPhoto.height + 18} style={styles.selector} />
      <EarningsBodySkeleton />
    </View>
  );
}

const PILLS = [70, 90, 120];

/** Stands in for what is below the choice of a listing. */
export const EarningsBodySkeleton = () => (
  <View role="progressbar" aria-label="Loading your earnings">
    <SkeletonLoader height={CARD_HEIGHT} style={styles.card} />
    <Block width={180} height={28} style={styles.heading} />
    <SkeletonLoader height={SCORE_HEIGHT} style={styles.card} />
    <Block width={180} height={28} style={styles.heading} />
    <View style={styles.pills}>
      {PILLS.map((width) => (
        <Block key={width} width={width} height={36} style={styles.pill} />
      ))}
    </View>
    <Block width={280} height={220} style={styles.card} />
  </View>
);

export const ScoreSkeleton = () => (
  <View role="progressbar" aria-label="Loading your Vexta score">
    <SkeletonLoader height={SCORE_HEIGHT} style={styles.card} />
  </View>
);

type BlockProps = { width: number; height: number; style: object };

const Block = ({ width, height, style }: BlockProps) => (
  <SkeletonLoader width={moderateScale(width)} height={moderateScale(height)} style={style} />
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: horizontalSpacing.midLarge },
  selector: { marginTop: presets[2], marginBottom: moderateScale(25), borderRadius: radius.lg },
  card: { borderRadius: moderateScale(16) },
  heading: { marginTop: 24, marginBottom: 12, borderRadius: 4 },
  pills: { flexDirection: 'row', gap: verticalSpacing.small, marginBottom: verticalSpacing.medium },
  pill: { borderRadius: radius.full },
});
