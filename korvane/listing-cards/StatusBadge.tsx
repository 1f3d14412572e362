/*
 * Turns a health status into a small coloured label, taking its text and colour tokens from one
 * table.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '../text/Typography';
import { type ColorToken, colors } from '../tokens/colors';
import type { ListingHealthStatus } from './ListingHealthStatus';

type Look = { text: string; background: ColorToken; color: ColorToken };

/**
 * The `Record` type makes the compiler ask for a look for each status that the type names. Good
 * and excellent share their colours, so only the text tells them apart.
 */
const LOOKS: Record<ListingHealthStatus, Look> = {
  NEEDS_WORK: { text: 'Needs work', background: 'red-100', color: 'red-600' },
  GOOD: { text: 'Good', background: 'green-100', color: 'green-900' },
  EXCELLENT: { text: 'Excellent', background: 'green-100', color: 'green-900' },
};

export function StatusBadge({ status }: { status: ListingHealthStatus }) {
  // The status comes from the server, which may know more of them.
  if (!Object.hasOwn(LOOKS, status)) return null;
  // Destructuring a missing entry would throw, so this has to stay below the check.
  const { text, background, color } = LOOKS[status];

  return (
    <View style={[styles.badge, { backgroundColor: colors[background] }]}>
      <Typography size="xs" weight="medium" color={color}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexGrow: 0,
    flexShrink: 0,
    alignSelf: 'center',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 20,
  },
});
