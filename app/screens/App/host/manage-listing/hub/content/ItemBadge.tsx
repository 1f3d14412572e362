/*
 * Draws the small pill that cards and rows put beside a setting to mark it as beta or new.
 */
import { colors, radius, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { ManageRowItem } from './buildManageRows';

/** Marks a setting that is in its trial, or else one that is new. */
export function ItemBadge({ isBeta, isNew }: Pick<ManageRowItem, 'isBeta' | 'isNew'>) {
  // Without either flag nothing is drawn, not even an empty pill. With both, BETA wins.
  if (!isBeta && !isNew) return null;
  return (
    <View style={styles.badge}>
      <Typography size="xs" weight="bold" fontSize={10} lineHeight={14} letterSpacing={0.4} color="white">
        {isBeta ? 'BETA' : 'NEW'}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'center',
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});
