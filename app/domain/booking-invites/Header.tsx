/*
 * Draws a row with an icon button and a heading, and lets `onClose` decide what the button is.
 * With it there is a cross that says "Close"; without it, an arrow that says "Go back" and calls
 * `onBack`. If both are given, `onClose` wins; with neither, the button is drawn but does nothing.
 */
import { colors, MIN_TARGET, presets, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale, OutlineGlyphIcon, Text } from '@/components';

type Props = { onClose?(): void; onBack?(): void; children: ReactNode };

/** The top of a step: a cross or a way back, and the title. */
export const Header = ({ onClose, onBack, children }: Props) => (
  <View style={styles.header}>
    <Touchable
      aria-label={onClose ? 'Close' : 'Go back'}
      pressedOpacity={0.5}
      onPress={onClose ?? onBack}
      style={styles.icon}
    >
      <OutlineGlyphIcon
        name={onClose ? 'close' : 'left'}
        size={moderateScale(22)}
        color={colors['text-primary']}
      />
    </Touchable>
    <Text role="heading" preset="h2" weight="bold" style={styles.title}>
      {children}
    </Text>
  </View>
);

/**
 * `flex: 1` gives the title the width beside the button, so long words wrap there.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: presets[3],
    paddingBottom: presets[2],
    paddingHorizontal: presets[2],
  },
  icon: { width: MIN_TARGET, height: MIN_TARGET, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
