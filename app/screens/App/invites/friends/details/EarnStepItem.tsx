/*
 * Draws one step on the way to credits, an icon in a square beside a title and a description, for
 * a list whose steps are written elsewhere.
 */
import { colors, Icon, type IconName, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, verticalSpacing } from '@/components';

/**
 * The list uses `title` as its key, so it must be unique among the steps shown together.
 */
export type EarnStep = { icon: IconName; title: string; description: string };

export const EarnStepItem = ({ icon, title, description }: EarnStep) => (
  <View role="listitem" style={styles.row}>
    <View style={styles.square}>
      <Icon name={icon} width={moderateScale(32)} />
    </View>
    <View style={styles.words}>
      <Typography weight="bold">{title}</Typography>
      <Typography size="sm" color="text-secondary">
        {description}
      </Typography>
    </View>
  </View>
);

/**
 * Used for width and height alike, which keeps the square even. Before scaling, the icon's 32
 * leaves 15 on either side.
 */
const SIDE = moderateScale(62);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: horizontalSpacing.medium,
    marginTop: verticalSpacing.large,
  },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: 12,
    backgroundColor: colors['gray-3'],
  },
  words: { flex: 1 },
});
