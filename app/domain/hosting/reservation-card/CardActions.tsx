/*
 * Draws a button for each action in one row, with a line above the row and one between neighbours.
 * Labels double as React keys, so they have to differ within a card.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = { actions: { label: string; onPress(): void }[] };

/** Along the card's lower edge, in equal parts. */
export const CardActions = ({ actions }: Props) => (
  <View style={styles.row}>
    {actions.map(({ label, onPress }, index) => (
      <Touchable key={label} onPress={onPress} style={[styles.action, index > 0 && styles.divided]}>
        <Text
          preset="subheadline"
          weight="semibold"
          color="text-accent"
          numberOfLines={1}
          // Three of them share the width of a small phone.
          maxFontSizeMultiplier={1.3}
        >
          {label}
        </Text>
      </Touchable>
    ))}
  </View>
);

/**
 * Holds the colour only; each style adds the width of the one edge it draws.
 */
const LINE = { borderColor: colors['border-secondary'] };

/**
 * `flex: 1` gives three actions a third each, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  row: { ...LINE, flexDirection: 'row', borderTopWidth: 1 },
  action: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: presets[1],
  },
  divided: { ...LINE, borderLeftWidth: 1 },
});
