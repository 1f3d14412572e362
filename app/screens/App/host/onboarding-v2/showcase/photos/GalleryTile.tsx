/*
 * Draws one photo of the gallery with its badges and its options button, by filling the badges and
 * action slots of GalleryPhoto. It keeps no state: whether the menu is open, the score and all the
 * handlers come from the parent. The score badge has three forms, chosen by the score's state and
 * by whether there is a handler for pressing it.
 */
import { colors, Icon, radius, shadows, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { LoadingState } from '@/core/enums/onboarding';
import { GalleryPhoto } from '@/domain/listing-photos/GalleryPhoto';
import { getMoveProps } from '@/domain/listing-photos/getMoveProps';
import type { SortableTile } from '@/domain/listing-photos/SortablePhotos';
import type { PhotoScore } from '@/domain/listing-photos/usePhotoScores';
import { getPhotoScoreStatusColor } from './getPhotoScoreStatusColor';

type Props = SortableTile & {
  size: { width: number; height: number };
  /**
   * Without a score, there is no score badge at all.
   */
  score?: PhotoScore;
  isMenuOpen: boolean;
  onRetry(): void;
  onMenuPress(): void;
  onScorePress?(): void;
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
  // In the options button, the props from getMoveProps are spread before onPress and style, so the
  // ones written here win if both exist. The label counts from one: position 2 is read out as
  // photo 3.
  return (
    <GalleryPhoto
      image={image}
      size={size}
      onRetry={onRetry}
      badges={
        <>
          {isCover && (
            <View style={styles.badge}>
              <Typography size="xs" weight="semibold" letterSpacing={0.15}>
                Cover photo
              </Typography>
            </View>
          )}
          {score && <ScoreBadge score={score} onPress={onScorePress} />}
        </>
      }
      action={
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
      }
    />
  );
}

/**
 * A score that is still being processed returns early with loading dots, and can't be pressed even
 * if onPress is given.
 */
function ScoreBadge({ score, onPress }: { score: PhotoScore; onPress?(): void }) {
  if (score.state === LoadingState.PROCESSING) {
    return (
      <View style={[styles.badge, styles.score, styles.looking]}>
        <DotsLoader size={5} height={5} />
      </View>
    );
  }
  // Without onPress, the badge stays visible but is disabled and loses its button role, so that a
  // screen reader doesn't offer an action that does nothing.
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

/**
 * Shared by the badge's style and the drawnHeight of its touchable, so that the two agree. It has
 * to stand above the styles, which read it as the module loads.
 */
const BADGE_HEIGHT = 26;

const styles = StyleSheet.create({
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
  // A touch target around a smaller disc.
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
