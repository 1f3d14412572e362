/*
 * Draws the headline above a row of steps, with two arrows that turn the row. The arrows and the
 * row have to share one pager: a press calls its `turn` with -1 or 1, and its `isFirst` and
 * `isLast` switch off the arrow that would lead beyond the end.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg } from '@/components';
import type { StepPager } from './useStepPager';

type Props = { headline: string; pager: StepPager };

export function StepsHeader({ headline, pager: { isFirst, isLast, turn } }: Props) {
  return (
    <View style={styles.header}>
      <Text role="heading" preset="title-4" color="white" style={styles.headline}>
        {headline}
      </Text>
      <View style={styles.arrows}>
        <Arrow icon="ChevronLeft" label="Previous" disabled={isFirst} onPress={() => turn(-1)} />
        <Arrow icon="ChevronRight" label="Next" disabled={isLast} onPress={() => turn(1)} />
      </View>
    </View>
  );
}

type ArrowProps = {
  icon: 'ChevronLeft' | 'ChevronRight';
  label: string;
  disabled: boolean;
  onPress(): void;
};

/**
 * The icon has no text, so the label is what a screen reader says and what tests look for.
 */
function Arrow({ icon, label, disabled, onPress }: ArrowProps) {
  return (
    <Touchable
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.arrow, disabled && styles.idle]}
    >
      <LagunexSvg icon={icon} width={20} height={20} color={colors.white} />
    </Touchable>
  );
}

/**
 * Each arrow is 44 wide around an icon of 20, which leaves 12 on each side that can be pressed but
 * not seen.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: horizontalSpacing.midLarge,
    // The arrows' targets reach beyond what is seen of them.
    paddingRight: horizontalSpacing.midLarge - presets[2],
  },
  headline: { maxWidth: '70%' },
  arrows: { flexDirection: 'row' },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  idle: { opacity: 0.5 },
});
