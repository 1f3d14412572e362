/*
 * Draws the parts of a day as a row of tabs. It keeps no state: the caller says which tab is shown
 * and which have times, and hears of each press. A part without times keeps its place, faded and
 * disabled, so the row looks alike on every day.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type LagunexSvgProps } from '@/components';
import type { SlotSpan } from '@/domain/availability/spanSlots';

export type DayPeriod = SlotSpan['period'];

/**
 * The tabs stand in this order. The type doesn't demand that each period is listed, so one added
 * to `SlotSpan` gets no tab until it is added here too.
 */
export const PERIODS: readonly { period: DayPeriod; title: string; icon: LagunexSvgProps['icon'] }[] = [
  { period: 'morning', title: 'Morning', icon: 'Morning' },
  { period: 'afternoon', title: 'Afternoon', icon: 'Afternoon' },
  { period: 'night', title: 'Night', icon: 'NightTime' },
];

type Props = {
  /**
   * Without it no tab is marked as selected.
   */
  shown?: DayPeriod;
  /** Those that have times. */
  available: ReadonlySet<DayPeriod>;
  onPress(period: DayPeriod): void;
};

export const PeriodTabs = ({ shown, available, onPress }: Props) => (
  <View role="tablist" style={styles.tabs}>
    {PERIODS.map(({ period, title, icon }) => {
      const isShown = period === shown;
      // Shared by the icon and the title, so that the two change together.
      const ink = isShown ? colors['accent-500'] : colors['text-primary'];
      return (
        <Touchable
          key={period}
          role="tab"
          aria-selected={isShown}
          disabled={!available.has(period)}
          onPress={() => onPress(period)}
          style={[styles.tab, isShown && styles.shown, !available.has(period) && styles.empty]}
        >
          <LagunexSvg icon={icon} width={24} height={24} color={ink} />
          <Text
            preset="subheadline-small"
            weight="semibold"
            color={ink}
            maxFontSizeMultiplier={1.3}
            numberOfLines={1}
          >
            {title}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: presets[2] },
  tab: {
    flex: 1,
    alignItems: 'center',
    gap: presets[1],
    paddingVertical: presets[2] + presets[1],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.md,
  },
  shown: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
  empty: { opacity: 0.5 },
});
