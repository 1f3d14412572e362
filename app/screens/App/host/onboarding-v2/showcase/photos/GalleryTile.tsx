import { colors, Icon, presets, radius, shadows, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { LoadingState } from '@/core/enums/onboarding';
import { getMoveProps } from '@/domain/listing-photos/getMoveProps';
import { ImageStatus, type ListingImageItem, shownUriOf } from '@/domain/listing-photos/listingImages';
import type { PhotoScore } from '@/domain/listing-photos/usePhotoScores';
import { getPhotoScoreStatusColor } from './getPhotoScoreStatusColor';

type Props = {
  image: ListingImageItem;
  /** From 0. */
  position: number;
  isCover: boolean;
  size: { width: number; height: number };
  score?: PhotoScore;
  isMenuOpen: boolean;
  onRetry(): void;
  onMenuPress(): void;
  onScorePress?(): void;
  /** For who can't drag: by a place towards the front, or the end. */
  onMove(places: 1 | -1): void;
};

export function GalleryTile({
  image,
  position,
  isCover,
  size,
  score,
  isMenuOpen,
  onRetry,
  onMenuPress,
  onScorePress,
  onMove,
}: Props) {
  if (image.status === ImageStatus.Uploading) {
    return (
      <View style={[styles.tile, styles.waiting, size]}>
        <DotsLoader size={8} />
        <Typography size="xs" weight="medium" color="text-accent">
          Uploading
        </Typography>
      </View>
    );
  }

  const hasFailed = image.status === ImageStatus.Failed;

  return (
    <View style={[styles.tile, size]}>
      <ResponsiveImage source={shownUriOf(image)} containerStyle={StyleSheet.absoluteFill} />
      {hasFailed && (
        <View style={styles.failure}>
          <View style={[StyleSheet.absoluteFill, styles.veil]} />
          <Touchable aria-label="Upload again" onPress={onRetry} style={styles.retry}>
            <LagunexSvg icon="Refresh" width={26} height={26} color={colors.white} />
            <Typography size="xs" weight="semibold" color="white">
              Try again
            </Typography>
          </Touchable>
        </View>
      )}
      <View style={styles.bar}>
        <View style={styles.badges}>
          {isCover && (
            <View style={styles.badge}>
              <Typography size="xs" weight="semibold" letterSpacing={0.15}>
                Cover photo
              </Typography>
            </View>
          )}
          {score && <ScoreBadge score={score} onPress={onScorePress} />}
        </View>
        <Touchable
          aria-label={`Options for photo ${position + 1}`}
          aria-expanded={isMenuOpen}
          {...getMoveProps(onMove)}
          onPress={onMenuPress}
          style={styles.more}
        >
          <View style={styles.disc}>
            <Icon name="dots-horizontal" width={18} />
          </View>
        </Touchable>
      </View>
    </View>
  );
}

function ScoreBadge({ score, onPress }: { score: PhotoScore; onPress?(): void }) {
  if (score.state === LoadingState.PROCESSING) {
    return (
      <View style={[styles.badge, styles.score, styles.looking]}>
        <DotsLoader size={5} height={5} />
      </View>
    );
  }
  return (
    <Touchable
      disabled={!onPress}
      role={onPress ? 'button' : 'none'}
      drawnHeight={BADGE_HEIGHT}
      onPress={onPress}
      style={[styles.badge, styles.score]}
    >
      <View style={[styles.dot, { backgroundColor: getPhotoScoreStatusColor(score) }]} />
      <Typography size="xs" weight="medium" numberOfLines={1} style={styles.label}>
        {score.scoreLabel}
      </Typography>
    </Touchable>
  );
}

const BADGE_HEIGHT = 26;

const styles = StyleSheet.create({
  tile: { borderRadius: radius.md, overflow: 'hidden', backgroundColor: colors['accent-50'] },
  waiting: { alignItems: 'center', justifyContent: 'center', gap: presets[2] },
  failure: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: colors['dark-gray'], opacity: 0.5 },
  retry: { alignItems: 'center', gap: presets[1], padding: presets[2] },
  bar: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  badges: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 6,
    paddingTop: 11,
    paddingLeft: presets[2],
  },
  badge: {
    minHeight: BADGE_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: radius.full,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
  score: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  looking: { minWidth: 70 },
  dot: { width: 8, height: 8, borderRadius: radius.full },
  label: { flexShrink: 1 },
  // A fingertip wide, around a smaller disc.
  more: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
});
