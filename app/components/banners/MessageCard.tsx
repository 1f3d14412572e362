/*
 * Lays out an icon beside a message, with an optional bold title above it. A call without an icon
 * gets the Sparkle drawing.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';

/**
 * An empty title counts as no title: `!!title` turns it into false, so no bare string lands in the
 * view.
 */
type Props = { icon?: IconName; title?: string; message: string };

/** A word of advice, in a light blue card. */
export const MessageCard = ({ icon = 'Sparkle', title, message }: Props) => (
  <View style={styles.card}>
    <LagunexSvg icon={icon} width={ICON} height={ICON} color={colors['accent-500']} />
    <View style={styles.words}>
      {!!title && (
        <Text preset="subheadline" weight="bold" color="blue">
          {title}
        </Text>
      )}
      <Text preset="subheadline" color="secondary">
        {message}
      </Text>
    </View>
  </View>
);

const ICON = 24;

/**
 * `flex: 1` gives the words the width the icon leaves, so long text wraps inside the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: presets[2],
    padding: presets[3],
    borderWidth: 1,
    borderColor: colors['accent-200'],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  words: { flex: 1, gap: presets[1] },
});
