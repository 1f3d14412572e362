/*
 * Draws a padded box with a border and a shadow around its children; the caller's style comes
 * last, so it can override the card's own values.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { presets } from '../presets';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { shadows } from '../tokens/shadows';

export function Card({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.card, style]} />;
}

const styles = StyleSheet.create({
  card: {
    padding: presets[3],
    borderRadius: radius.lg,
    borderWidth: 1,
    borderColor: colors['border-tertiary'],
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
});
