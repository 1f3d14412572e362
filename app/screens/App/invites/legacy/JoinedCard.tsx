/*
 * Draws one pressable card with a picture, a label and the words "View invites". The caller
 * supplies the label ready to show and decides what a press does, so the card holds no state.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { OutlineGlyphIcon } from '@/components';
import { CentredText } from '@/components/text/CentredText';

/**
 * `Drawing` is the component itself, not an element, because the card sets its size. `isDark`
 * changes the background, both texts and the arrow together, which keeps them readable against
 * each other.
 */
type Props = { Drawing: ComponentType<SvgProps>; label: string; isDark?: boolean; onPress(): void };

/** How many have joined, and the way to see who. */
export const JoinedCard = ({ Drawing, label, isDark = false, onPress }: Props) => (
  <Touchable pressedOpacity={0.7} onPress={onPress} style={[styles.card, isDark && styles.dark]}>
    <View aria-hidden>
      <Drawing width={96} height={72} />
    </View>
    <CentredText weight="bold" color={isDark ? 'white' : 'primary'}>
      {label}
    </CentredText>
    <View style={styles.way}>
      <Text preset="subheadline-small" weight="semibold" color={isDark ? 'white' : 'text-accent'}>
        View invites
      </Text>
      <OutlineGlyphIcon name="right" size={14} color={isDark ? colors['accent-400'] : colors['accent-500']} />
    </View>
  </Touchable>
);

/**
 * `flex: 1` lets cards placed in one row share its width equally.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  dark: { backgroundColor: colors['accent-900'] },
  way: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
