/*
 * Draws a box that announces a discount: an emoji at the left, then a title with a percentage
 * badge, and a description beneath them. It holds no state and shows what it is given.
 */
import { StyleSheet, View } from 'react-native';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import type { EarlyBirdSpecialCopy } from './SummerPassCopy';

export function EarlyBirdSpecial({ title, percentOff, description }: EarlyBirdSpecialCopy) {
  // The emoji is decoration and hidden from screen readers. percentOff is a plain number that gets
  // its sign here, so 25 reads "25% off".
  return (
    <View style={styles.box}>
      <Typography aria-hidden color="yellow-500" variant="title" size="lg">
        🐣
      </Typography>
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <Typography weight="bold" color="text-on-inverse-primary" style={styles.title}>
            {title}
          </Typography>
          <View style={styles.badge}>
            <Typography size="xs" weight="extrabold" color="white">
              {`${percentOff}% off`}
            </Typography>
          </View>
        </View>
        <Typography size="sm" color="whiteAlpha-80">
          {description}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the emoji leaves. In the title row the badge moves to a second
 * line when it no longer fits beside the title.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: presets[3],
    paddingVertical: 12,
    borderRadius: 16,
    backgroundColor: colors['whiteAlpha-12'],
  },
  texts: { flex: 1, gap: 2 },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: presets[2] },
  title: { flexShrink: 1 },
  badge: {
    paddingHorizontal: presets[2],
    paddingVertical: 2,
    borderRadius: radius.full,
    backgroundColor: colors['pass-early-bird-green'],
  },
});
