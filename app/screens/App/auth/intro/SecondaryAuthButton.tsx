/*
 * Draws one secondary sign-in option as a wide button, either outlined or as a borderless link.
 * Everything that differs between options comes from the option itself, and the parent decides
 * what a press does.
 */
import { colors, presets, Text } from 'korvane';
import { Image, StyleSheet } from 'react-native';
import { Button } from '@/components/button/Button';
import apple from './apple.png';
import type { SecondaryAuthOption } from './authOptions';
import facebook from './facebook.png';
import google from './google.png';

// Bitmaps, like the logo and the cross, so that the first screen does not wait for the SVG library.
const MARKS = { IntroAppleLogo: apple, IntroFacebookLogo: facebook, IntroGoogleLogo: google };

type Props = { option: SecondaryAuthOption; onPress(): void };

/**
 * `svgIcon` is only a key into the table of bitmaps. An option without one, such as email, shows
 * its label alone.
 */
export function SecondaryAuthButton({ option, onPress }: Props) {
  return (
    <Button
      preset="fullWidthInverseBlack"
      aria-label={option.label}
      testID={option.testID}
      onPress={onPress}
      style={option.isInline ? styles.inline : styles.outlined}
    >
      {option.svgIcon && <Image aria-hidden source={MARKS[option.svgIcon]} style={styles.icon} />}
      <Text preset="headline" color="white" style={styles.label}>
        {option.label}
      </Text>
    </Button>
  );
}

/**
 * The mark is positioned absolutely, so it takes no room in the row and the label stays centred
 * with or without it.
 */
const styles = StyleSheet.create({
  outlined: { borderColor: colors['whiteAlpha-80'], backgroundColor: colors.transparent },
  inline: { minHeight: 44, borderWidth: 0, backgroundColor: colors.transparent },
  icon: { position: 'absolute', left: -(presets[2] + presets[1]), width: 22, height: 22 },
  label: { flexShrink: 1, paddingHorizontal: presets[3], textAlign: 'center' },
});
