/*
 * Draws a rounded box with an icon above a short text, in a desktop or a mobile size.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';

const LOOKS = {
  desktop: { box: { width: 161, minHeight: 92, padding: 20 }, text: 'base' },
  mobile: { box: { width: 114, minHeight: 90, paddingHorizontal: 20, paddingVertical: 8 }, text: 'sm' },
} as const;

type FanTypeBoxProps = {
  iconName: IconName;
  text: string;
  variant?: keyof typeof LOOKS;
  style?: StyleProp<ViewStyle>;
};

/** One kind of fans, and how many of them there are. */
export function FanTypeBox({ iconName, text, variant = 'desktop', style }: FanTypeBoxProps) {
  // A value other than `desktop` falls to the mobile look, so `look` is defined for any input.
  const look = LOOKS[variant === 'desktop' ? 'desktop' : 'mobile'];

  // The caller's style comes last and can override the size of the look as well as the shared box.
  return (
    <View style={[styles.box, look.box, style]}>
      <Icon name={iconName} width={24} color="text-primary" style={styles.icon} />
      <Typography size={look.text} emphasized="semi" style={styles.text}>
        {text}
      </Typography>
    </View>
  );
}

/**
 * Shrinking makes the look's width a starting point: a 114 point box gives way in a tight row,
 * while `minHeight` lets it grow as its text wraps. The icon is exempt and keeps its size.
 */
const styles = StyleSheet.create({
  box: {
    // Three of them share a row, also on a narrow phone.
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[1],
    borderRadius: 24,
    backgroundColor: colors['background-tertiary'],
  },
  icon: { flexShrink: 0 },
  text: { textAlign: 'center' },
});
