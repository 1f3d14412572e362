/*
 * Shows what a pass could bring in per month, as a row of figures with a bar for each number of
 * passholders. The frame and heading come from PassDetailsSection, which gets no `open` and
 * therefore draws no chevron. Prices arrive as finished text, so the bars are measured by
 * passholders and not by revenue.
 */
import { StyleSheet, View } from 'react-native';
import { interpolate } from '../copy/interpolate';
import { poolPassesProjectedRevenue as copy } from '../copy/pool-passes/poolPassesProjectedRevenue';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { PassDetailsSection, type PassDetailsSectionProps } from './PassDetailsSection';

type ProjectedRevenueProps = Pick<PassDetailsSectionProps, 'variant'> & {
  /** The price of one pass, as it is shown: "$120". */
  monthlyPrice: string;
  /** A bar each: what so many passholders pay in a month, as it is shown. */
  projections: readonly { passholders: number; revenue: string }[];
};

export function ProjectedRevenue({ monthlyPrice, projections, variant }: ProjectedRevenueProps) {
  // The longest bar's count, which becomes 100 %: counts of 5, 10 and 20 give 25 %, 50 % and 100
  // %. The 1 covers an empty list, where the maximum would be `-Infinity`, and a list of zeros,
  // where 0 / 0 would yield "NaN%".
  const most = Math.max(1, ...projections.map(({ passholders }) => passholders));

  // The count doubles as the key, so no two projections may have the same one. `accessible` joins
  // a projection into one stop for screen readers.
  return (
    <PassDetailsSection icon="piggy-bank" title={copy.title} variant={variant}>
      <View style={styles.content}>
        <Typography weight="medium" color="text-secondary">
          {interpolate(copy.description, { monthlyPrice })}
        </Typography>
        {projections.map(({ passholders: count, revenue }) => (
          <View key={count} accessible style={styles.projection}>
            <View style={styles.figures}>
              <Typography size="sm" weight="semibold" color="text-secondary">
                {interpolate(count === 1 ? copy.passholders.one : copy.passholders.other, { count })}
              </Typography>
              <Typography variant="title" size="xs">
                {revenue}
              </Typography>
            </View>
            <View style={styles.track}>
              <View style={[styles.bar, { width: `${(count / most) * 100}%` }]} />
            </View>
          </View>
        ))}
        <Typography size="xs" color="text-tertiary">
          {copy.disclaimer}
        </Typography>
      </View>
    </PassDetailsSection>
  );
}

/**
 * The track has no height of its own and takes that of the bar, which also holds at a width of 0
 * %.
 */
const styles = StyleSheet.create({
  content: { gap: presets[3] },
  projection: { gap: presets[1] },
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: presets[2],
  },
  track: { borderRadius: radius.full, backgroundColor: colors['accent-100'] },
  bar: { height: presets[2], borderRadius: radius.full, backgroundColor: colors['accent-400'] },
});
