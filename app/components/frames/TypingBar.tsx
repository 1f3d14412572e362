/*
 * Lays out writing aids and a "Done" button in one row that stays clear of the bottom safe area.
 */
import { colors, presets, Touchable, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = {
  /** Help with writing, beside "Done". */
  children: ReactNode;
  /**
   * Replaces the default, which dismisses the keyboard, so a caller that still wants that has to
   * do it here.
   */
  onDone?(): void;
};

/** A bar over the keyboard, which takes the place of the footer while somebody writes. */
export function TypingBar({ children, onDone = Keyboard.dismiss }: Props) {
  // Comes on top of the bar's own padding: an inset of 34 makes 12 + 34 = 46.
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.bar, { paddingBottom: PADDING + bottom }]}>
      {children}
      <Touchable drawnHeight={24} onPress={() => onDone()}>
        <Typography underline weight="semibold">
          Done
        </Typography>
      </Touchable>
    </View>
  );
}

const PADDING = 12;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: presets[3],
    paddingTop: PADDING,
    borderTopWidth: 1,
    borderTopColor: colors['border-secondary'],
    backgroundColor: colors.white,
  },
});
