/*
 * Flattens a nested style prop into one object, empty when none is given.
 */
import { type StyleProp, StyleSheet } from 'react-native';

export function normalizeStyleProp<Style extends object>(style?: StyleProp<Style>): Partial<Style> {
  return (StyleSheet.flatten(style) ?? {}) as Partial<Style>;
}
