/*
 * Draws a radio row with a price and, below it, details that unfold while the option is chosen. It
 * keeps no state: the caller passes `isChosen` in and learns of a press through `onChoose`.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Collapse, type IconName, LagunexSvg } from '@/components';

type Props = {
  icon: IconName;
  title: string;
  /** At the right: what it costs. */
  price: ReactNode;
  /**
   * Sets the border, the checked state and the unfolding at once, so these cannot disagree.
   */
  isChosen: boolean;
  /**
   * Called on a press of the head, also when this option is chosen already, so it should set the
   * choice and not toggle it.
   */
  onChoose(): void;
  /** Unfolds while this is chosen. */
  children: ReactNode;
};

/** One of the two ways to have the water watched. */
export const GuardOption = ({ icon, title, price, isChosen, onChoose, children }: Props) => (
  <View style={[styles.card, isChosen && styles.chosen]}>
    <Touchable role="radio" aria-checked={isChosen} onPress={onChoose} style={styles.head}>
      <LagunexSvg icon={icon} width={45} height={45} color={colors['red-500']} />
      <Text weight="bold" style={styles.title}>
        {title}
      </Text>
      {price}
    </Touchable>
    <Collapse isVisible={isChosen}>
      <View style={styles.more}>{children}</View>
    </Collapse>
  </View>
);

const styles = StyleSheet.create({
  card: {
    borderWidth: 2,
    borderRadius: radius.lg,
    borderColor: colors['border-tertiary'],
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors['border-accent'] },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: presets[3],
    paddingVertical: presets[2] + presets[1],
  },
  title: { flex: 1 },
  more: { paddingHorizontal: presets[3], paddingBottom: presets[3] },
});
