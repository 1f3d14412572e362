/*
 * Draws one figure as a card: the value in large type above its caption, a picture beside them,
 * and optional content below at full width. The words form one accessible element, so a screen
 * reader takes value and caption together, while the picture is hidden from it.
 */
import { colors, presets, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  caption: string;
  value: string;
  image: ReactNode;
  /** Below the figure, at full width. */
  children?: ReactNode;
};

export const StatCard = ({ caption, value, image, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <View accessible style={styles.words}>
        <Text preset="title-2" weight="bold">
          {value}
        </Text>
        <Text preset="subheadline" weight="semibold" color="secondary">
          {caption}
        </Text>
      </View>
      <View aria-hidden>{image}</View>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['background-secondary'],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
});
