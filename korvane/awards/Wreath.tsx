/*
 * Draws one laurel branch twice, the right one mirrored, at the two edges of a box. The branches
 * are placed absolutely, so they take no room and the children are centred in the whole box.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../tokens/colors';
import Laurel from './laurel.svg';

const HEIGHT = 28;
/**
 * Two branches of 20.5 exactly fill the default width of 41. A width of 40 lets their boxes
 * overlap by a point, and 50 leaves 9 between them.
 */
const BRANCH = { width: 20.5, height: HEIGHT, color: colors.white } as const;

type Props = {
  /** Parts the two branches. */
  width?: number;
  style?: StyleProp<ViewStyle>;
  /** Stands in the middle. */
  children: ReactNode;
};

export function Wreath({ width = 41, style, children }: Props) {
  return (
    <View aria-hidden style={[styles.wreath, { width }, style]}>
      <Laurel {...BRANCH} style={styles.left} />
      <Laurel {...BRANCH} style={styles.right} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  wreath: { height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  left: { position: 'absolute', left: 0 },
  right: { position: 'absolute', right: 0, transform: [{ scaleX: -1 }] },
});
