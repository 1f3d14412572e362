/*
 * Lays a caller's style over a component's own and then turns a font weight into the matching
 * face, or returns the component's style as it is when the caller gives none.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { withWeightAsFace } from '../fonts/faces';
import { createStyles } from '../styles/createStyles';
import { normalizeStyleProp } from '../styles/normalizeStyleProp';

export function mergeTextStyle(own: TextStyle, callers: StyleProp<TextStyle>): TextStyle {
  return callers ? withWeightAsFace(createStyles(own, normalizeStyleProp(callers))) : own;
}
