/*
 * Draws a pressable line of text followed by a chevron, for use under an info item.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';

/** A line that leads to more. */
export function ItemAction({ onPress, children }: { onPress(): void; children: ReactNode }) {
  return (
    <Touchable drawnHeight={22} onPress={onPress} style={styles.line}>
      <Text preset="subheadline" weight="semibold" style={styles.words}>
        {children}
      </Text>
      <LagunexSvg icon="ChevronRight" width={12} height={12} color={colors['text-primary']} />
    </Touchable>
  );
}

/**
 * Text does not shrink in a row by default; `flexShrink` makes a long one wrap and keeps the
 * chevron on screen.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    marginTop: presets[1],
  },
  words: { flexShrink: 1 },
});
