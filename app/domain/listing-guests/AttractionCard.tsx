/*
 * Draws one card whose look follows from `locked` alone: the picture or icon shrinks under a pale
 * veil with a lock on it, and the title and badge turn to quieter colours. The card keeps no
 * state, so it unlocks when its parent passes a new `locked`, and the scale and the veil then move
 * together over the same duration.
 */
import { Image, type ImageProps } from 'expo-image';
import {
  Card,
  colors,
  Icon,
  type IconName,
  Label,
  presets,
  radius,
  Typography,
  useReducedMotion,
} from 'korvane';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { moderateScale } from '@/components/theme/scaling';

const UNLOCK_MS = 300;

export type AttractionCardProps = {
  title: string;
  badge: string;
  badgeLabel: string;
  /**
   * Changes only the look: the card handles no press either way.
   */
  locked: boolean;
  /**
   * The same picture serves both states, as the veil does the dimming. It must be given even with
   * an `icon`, though it is not drawn then.
   */
  images: { enabled: ImageProps['source'] };
  /** In place of the picture. */
  icon?: IconName;
};

/** A kind of guest or booking, locked until the host's settings invite it. */
export function AttractionCard({ title, badge, badgeLabel, locked, images, icon }: AttractionCardProps) {
  // With reduced motion the duration is 0, so the card still changes, but at once.
  const transitionDuration = useReducedMotion() ? 0 : UNLOCK_MS;

  // Later siblings lie on top, so the order has to stay picture, veil, lock. The veil stays
  // mounted at opacity 0, since it could not fade out if it were removed; the lock itself goes at
  // once. Scaling does not affect layout: the 72-point frame is drawn 64.8 wide at 0.9, and the
  // text below does not move.
  return (
    <Card style={styles.card}>
      <Animated.View
        style={[
          styles.frame,
          {
            transform: [{ scale: locked ? 0.9 : 1 }],
            transitionProperty: 'transform',
            transitionDuration,
          },
        ]}
      >
        {icon ? (
          <View style={styles.drawing}>
            <Icon name={icon} width={40} color="accent-600" />
          </View>
        ) : (
          <Image aria-hidden source={images.enabled} contentFit="cover" style={StyleSheet.absoluteFill} />
        )}
        <Animated.View
          style={[
            styles.veil,
            { opacity: locked ? 0.8 : 0, transitionProperty: 'opacity', transitionDuration },
          ]}
        />
        {locked && (
          <View accessible role="img" aria-label="Locked" style={styles.lock}>
            <View style={styles.disc}>
              <Icon name="lock" width={18} color="text-secondary" />
            </View>
          </View>
        )}
      </Animated.View>
      <Typography weight="semibold" color={locked ? 'text-secondary' : 'text-primary'} style={styles.title}>
        {title.trim()}
      </Typography>
      <View style={styles.row}>
        <View style={[styles.badge, !locked && styles.openBadge]}>
          <Typography
            size="xs"
            weight="semibold"
            color={locked ? 'text-secondary' : 'text-success-on-success'}
            style={styles.title}
          >
            {badge}
          </Typography>
        </View>
        <Label
          variant="secondary"
          size="xs"
          buttonStyle="capsule"
          backgroundColor="#DBEAFE99"
          labelColor="text-education-on-education"
          typographyProps={{ numberOfLines: 2, fontSize: 12, lineHeight: 14, letterSpacing: 0 }}
          style={styles.label}
        >
          {badgeLabel}
        </Label>
      </View>
    </Card>
  );
}

/**
 * The picture, drawing, veil and lock all fill the frame, whose hidden overflow cuts them to its
 * rounded corners. In the row the badge takes the width of its text and the label gets the rest,
 * in at most two lines.
 */
const styles = StyleSheet.create({
  card: {
    width: '48%',
    minHeight: moderateScale(170),
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[2],
    paddingHorizontal: presets[2],
    borderRadius: 16,
    borderColor: colors['border-primary'],
    backgroundColor: colors.white,
    boxShadow: undefined,
  },
  frame: { width: 72, height: 72, overflow: 'hidden', borderRadius: radius.lg },
  drawing: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors['accent-100'],
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors['gray-1'] },
  lock: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  disc: { padding: 7, borderRadius: radius.full, backgroundColor: colors.white },
  title: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: presets[1] },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radius.md,
    backgroundColor: colors['background-tertiary'],
  },
  openBadge: { backgroundColor: colors['background-success-subtle'] },
  label: { flex: 1, paddingHorizontal: 4 },
});
