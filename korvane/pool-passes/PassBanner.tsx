/*
 * Draws a centred pill with an icon and a short text. The icon takes the text's colour unless it
 * is given its own.
 */
import { StyleSheet, View } from 'react-native';
import type { FontWeight } from '../fonts/faces';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import type { ColorToken } from '../tokens/colors';
import { radius } from '../tokens/radius';

type Props = {
  icon: IconName;
  iconColor?: ColorToken;
  color: ColorToken;
  /**
   * A raw colour value, unlike the two tokens above, since it goes straight into the style.
   */
  fill: string;
  weight: FontWeight;
  children: string;
};

export function PassBanner({ icon, iconColor, color, fill, weight, children }: Props) {
  return (
    <View style={[styles.pill, { backgroundColor: fill }]}>
      <Icon name={icon} width={16} color={iconColor ?? color} />
      <Typography size="sm" weight={weight} color={color} style={styles.text}>
        {children}
      </Typography>
    </View>
  );
}

/**
 * The pill grows with its text up to the full width of its parent; `flexShrink` then lets the text
 * wrap instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  pill: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: presets[1],
    borderRadius: radius.lg,
  },
  text: { flexShrink: 1, textAlign: 'center' },
});
