/*
 * Draws a pressable square with its label at the top and a footer at the bottom. It holds no
 * state: the active prop decides the colours and what assistive technology announces, and
 * useCardSize decides the measurements. The footer keeps its height even when it has no children.
 */
import { colors, presets, radius, shadows, Text, Touchable, textPresets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCardSize } from './useCardSize';

type Props = {
  label: string;
  /** The label, and what the footer shows. */
  name?: string;
  active: boolean;
  onPress(): void;
  /** The footer. */
  children?: ReactNode;
};

/** A square that is chosen, or leads to a choice. */
export function CardFace({ label, name = label, active, onPress, children }: Props) {
  // Both follow the window's width and font scale, so they go into the inline style and not into
  // the static sheet below.
  const { side, inset } = useCardSize();

  return (
    <Touchable
      aria-label={name}
      aria-selected={active}
      // Browsers announce a button as pressed, not as selected.
      aria-pressed={active}
      onPress={onPress}
      style={[styles.card, { width: side, height: side, paddingHorizontal: inset }, active && styles.active]}
    >
      <Text preset="subheadline" weight="bold" color={active ? 'white' : 'primary'}>
        {label}
      </Text>
      <View style={styles.footer}>{children}</View>
    </Touchable>
  );
}

const { lineHeight, paddingTop, paddingBottom } = textPresets.proxima.subheadline;
/**
 * One line of label text with its padding, used as the footer's least height so that cards with
 * and without footer text reserve the same room.
 */
const subheadlineHeight = lineHeight + paddingTop + paddingBottom;

const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    paddingVertical: presets[2],
    borderRadius: radius.md,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
  active: { backgroundColor: colors['background-accent'] },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: subheadlineHeight,
  },
});
