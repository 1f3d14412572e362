import { BookabilityScore, colors, Icon, presets, radius, shadows, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import SoccerBall from '@/assets/soccer-ball.svg';
import { moderateScale } from '@/components';
import { DuckAnimation } from '@/components/motion/DuckAnimation';

export type MaximizeCardItem = {
  id: string;
  title: string;
  description: string;
  /**
   * "VextaScore", "Duck", "SoccerBall", "Instagram" or "Share"; the server may name others, which the app has no
   * drawing for.
   */
  visual: string;
  /** From 0 to 100, for "VextaScore". */
  score?: number;
  onPress?(): void;
};

const TILE = 42;

/** A card that fills its place in the deck. */
export function MaximizeListingCard({ item }: { item: MaximizeCardItem }) {
  const { title, description, onPress } = item;
  return (
    // Only the content fades under a finger, since other cards lie behind this one.
    <View style={styles.card}>
      <Touchable
        aria-label={title}
        accessibilityHint={description}
        pressedOpacity={0.85}
        onPress={() => onPress?.()}
        style={styles.content}
      >
        <Visual {...item} />
        <View style={styles.texts}>
          <Typography emphasized>{title}</Typography>
          <Typography size="sm" color="text-secondary">
            {description}
          </Typography>
        </View>
        <Icon name="caret-right" width={24} color="text-primary" />
      </Touchable>
    </View>
  );
}

function Visual({ visual, score }: Pick<MaximizeCardItem, 'visual' | 'score'>) {
  if (visual === 'VextaScore' && typeof score === 'number') {
    return <BookabilityScore value={score} scale={0.5} showGap segmentCount={4} style={styles.gauge} />;
  }
  if (visual === 'Duck') {
    return (
      <View style={styles.tile}>
        <DuckAnimation />
      </View>
    );
  }
  if (visual === 'Instagram') return <Icon name="third-party/instagram" width={TILE} />;
  if (visual === 'Share') {
    return (
      <View style={[styles.tile, styles.iconTile]}>
        <Icon name="share" width={24} color="text-accent" />
      </View>
    );
  }
  return visual === 'SoccerBall' ? <SoccerBall aria-hidden width={TILE} height={TILE} /> : null;
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    borderRadius: moderateScale(24),
    backgroundColor: colors['background-primary'],
    boxShadow: shadows.card,
  },
  content: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: presets[3], padding: presets[3] },
  // Its own margins are made for a gauge of full size.
  gauge: { marginHorizontal: -presets[3] },
  tile: { width: TILE, height: TILE, borderRadius: radius.md, overflow: 'hidden' },
  iconTile: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors['accent-100'] },
  texts: { flex: 1, gap: presets[1] / 2 },
});
