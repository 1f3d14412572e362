/*
 * Draws a short text beside a lock in a dark, rounded pill that is centred in its parent and only
 * as wide as its content needs.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { shadows } from '../tokens/shadows';

/** What a host still has to do for a tool. */
export function Unlock({ text }: { text: string }) {
  return (
    <View style={styles.pill}>
      <Icon name="lock" width={16} color="text-on-inverse-primary" />
      <Typography
        size="sm"
        weight="extrabold"
        color="text-on-inverse-primary"
        letterSpacing={0.07}
        style={styles.text}
      >
        {text}
      </Typography>
    </View>
  );
}

/**
 * For a long text, maxWidth holds the pill within its parent and flexShrink lets the text wrap
 * inside it; without the shrinking, the text could run out past the pill's edge.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: presets[2],
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: presets[2],
    borderRadius: radius.md,
    backgroundColor: colors['accent-800'],
    boxShadow: shadows.control,
  },
  text: { flexShrink: 1 },
});
