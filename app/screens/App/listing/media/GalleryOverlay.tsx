/*
 * Draws a dark gradient along the top of the gallery and, when the badges yield an award, a
 * medallion in the lower left corner. The layer fills its parent and takes no touches, so swipes
 * and presses reach the pictures beneath.
 */
import { AwardMedallion, colors, LinearGradient } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, scale, verticalSpacing } from '@/components';
import { useShownAward } from '@/domain/results/card/useShownAward';

/**
 * Has to be a six-digit hex colour: the gradient appends 00 as its alpha, which fades to the same
 * colour at zero opacity.
 */
const NIGHT = colors['accent-950'];

type Props = { badges?: readonly string[] | null; city?: string | null };

/** What every picture shows. It stands still while they are swiped. */
export function GalleryOverlay({ badges, city }: Props) {
  const award = useShownAward(badges);

  return (
    <View style={styles.overlay}>
      <LinearGradient colors={[NIGHT, `${NIGHT}00`]} style={styles.shade} />
      {award && (
        <View style={styles.medallion}>
          <AwardMedallion
            type={award.medallionType}
            rank={award.rank}
            city={city ?? ''}
            year={new Date().getFullYear()}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  shade: { height: scale(100), maxHeight: '40%' },
  medallion: { position: 'absolute', left: horizontalSpacing.midLarge, bottom: verticalSpacing.medium },
});
