/*
 * Draws the plain toast that several kinds share: up to two texts beside a coloured edge. Either
 * text is enough for a card, and with neither nothing is drawn.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ToastCard } from './ToastCard';
import type { ToastDrawingProps } from './ToastDrawingProps';

const EDGE_WIDTH = 6;

/**
 * Leaves out `props`, whose type differs from kind to kind, so that the toasts of different kinds
 * can be spread into it.
 */
type Props = Omit<ToastDrawingProps, 'props'> & { edgeColor?: string; text1Lines?: number };

export function StandardToast({
  text1,
  text2,
  isVisible,
  edgeColor = colors['accent-400'],
  text1Lines = 2,
}: Props) {
  return (
    <ToastCard message={[text1, text2].filter(Boolean).join('\n')} isVisible={isVisible} style={styles.card}>
      <View style={[styles.edge, { backgroundColor: edgeColor }]} />
      <View style={styles.texts}>
        {!!text1 && (
          <Text weight="bold" numberOfLines={text1Lines}>
            {text1}
          </Text>
        )}
        {!!text2 && (
          <Text preset="subheadline" color="secondary">
            {text2}
          </Text>
        )}
      </View>
    </ToastCard>
  );
}

/**
 * The edge lies outside the row's layout, so the left padding makes room for its 6 points.
 * Clipping fits it to the card's round corners.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', paddingLeft: EDGE_WIDTH + presets[3] },
  edge: { position: 'absolute', top: 0, bottom: 0, left: 0, width: EDGE_WIDTH },
  texts: { flex: 1 },
});
