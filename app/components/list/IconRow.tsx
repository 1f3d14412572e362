/*
 * Draws a pressable row: an icon in a tinted circle, a title with an optional second line, and at
 * the end a chevron that gives way to a spinner while `busy`. The row keeps no state, so the
 * caller drives each change through props.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';

type IconRowProps = {
  icon: IconName;
  title: string;
  description?: string;
  /** A line above the row. */
  ruled?: boolean;
  /**
   * Swaps the chevron for the spinner and sets `aria-busy`, no more. To stop presses meanwhile,
   * pass `disabled` as well.
   */
  busy?: boolean;
  disabled?: boolean;
  onPress(): void;
};

/** One of a few things to do next, as a row of a sheet. */
export const IconRow = ({ icon, title, description, ruled, busy, disabled, onPress }: IconRowProps) => (
  <Touchable
    disabled={disabled}
    aria-busy={busy}
    onPress={onPress}
    style={[styles.row, ruled && styles.ruled]}
  >
    <View style={styles.icon}>
      <LagunexSvg icon={icon} color={colors['text-accent']} />
    </View>
    <View style={styles.words}>
      <Text weight="semibold">{title}</Text>
      {!!description && (
        <Text preset="subheadline" color="secondary">
          {description}
        </Text>
      )}
    </View>
    {busy ? (
      <ActivityIndicator color={colors['accent-500']} />
    ) : (
      <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />
    )}
  </Touchable>
);

/**
 * Sets the row's least height too: 44 plus 12 of padding above and below makes 68, and a ruled row
 * adds 1 for its border.
 */
const ICON_SIZE = 44;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: 12 },
  ruled: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
  icon: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1 },
});
