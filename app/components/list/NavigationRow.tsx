/*
 * Draws a pressable title with a chevron at the far end, and on request a line beneath. The line
 * lies outside the `Touchable`, so it and its margins take no presses.
 */
import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { verticalSpacing } from '@/components/theme/spacing';

type NavigationRowProps = {
  title: string;
  onPress(): void;
  /** A line below the row. */
  showDivider?: boolean;
  /** A thin line, close to the row. */
  small?: boolean;
};

/** An entry of a menu, which leads somewhere. */
export const NavigationRow = ({ title, onPress, showDivider, small }: NavigationRowProps) => (
  <View>
    <Touchable onPress={onPress} style={styles.row}>
      <Text weight="semibold" style={styles.title}>
        {title}
      </Text>
      <LagunexSvg icon="ChevronRight" />
    </Touchable>
    {showDivider && <View style={[styles.line, small && styles.smallLine]} />}
  </View>
);

/**
 * `smallLine` is listed after `line` and so overrides its height and margins but keeps its colour.
 * The `80` added to that colour is a hex alpha of about one half, which needs a six-digit hex
 * value before it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: MIN_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[2],
    paddingVertical: presets[1],
  },
  title: { flexShrink: 1 },
  line: {
    height: moderateScale(2),
    marginVertical: verticalSpacing.midLarge,
    backgroundColor: `${colors['border-primary']}80`,
  },
  smallLine: { height: 1, marginVertical: verticalSpacing.small },
});
