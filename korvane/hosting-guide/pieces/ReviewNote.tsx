/*
 * Pins a quote under a row of stars to the lower left of its parent. Its position is absolute, so
 * it takes no room there, and the parent needs a size of its own, as GuidePicture has from its
 * aspect ratio.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../icons/Icon';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { shadows } from '../../tokens/shadows';
import { overlaidType } from './GuidePicture';

/**
 * The rating is fixed, not an input; the numbers serve only as keys.
 */
const STARS = [1, 2, 3, 4, 5];

/** A five-star review over a picture. */
export function ReviewNote({ children }: { children: string }) {
  return (
    <View style={styles.note}>
      <View aria-hidden style={styles.stars}>
        {STARS.map((star) => (
          <Icon key={star} name="star-filled" width={16} color="yellow-500" />
        ))}
      </View>
      <Typography {...overlaidType} weight="bold">
        {children}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    position: 'absolute',
    left: presets[3],
    bottom: presets[3],
    gap: 2,
    paddingHorizontal: presets[3],
    paddingVertical: 12,
    borderRadius: radius.md,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.floating,
  },
  stars: { flexDirection: 'row', gap: 2 },
});
