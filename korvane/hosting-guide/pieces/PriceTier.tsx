import { StyleSheet, View } from 'react-native';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { shadows } from '../../tokens/shadows';

type Props = { guests: string; rate: string; finalRate: string };

/** What a group pays, beside the higher price that it replaces. */
export function PriceTier({ guests, rate, finalRate }: Props) {
  return (
    <View style={styles.tier}>
      <Typography size="xs" weight="semibold" color="text-secondary">
        {guests}
      </Typography>
      <View style={styles.rates}>
        <Typography variant="title" size="sm" weight="extrabold">
          {finalRate}
        </Typography>
        <Typography size="xs" weight="semibold" color="text-tertiary" style={styles.struck}>
          {rate}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tier: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: radius.md,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.floating,
  },
  rates: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: presets[1] },
  struck: { textDecorationLine: 'line-through' },
});
