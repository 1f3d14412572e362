/*
 * Draws a round button for a secondary way in, with a glyph on the option's colour. The label goes
 * to aria-label because the face shows no text.
 */
import { colors, radius, shadows } from 'korvane';
import { StyleSheet } from 'react-native';
import { Button, Gradient, LagunexSvg } from '@/components';
import type { SecondaryAuthOption } from '@/screens/App/auth/intro/authOptions';

const SIZE = 65;

/**
 * Turns an option's icon key into the name given to LagunexSvg, so a new key needs an entry here.
 */
const GLYPHS = {
  apple: 'Apple',
  facebook: 'IntroFacebookLogo',
  google: 'IntroGoogleLogo',
  mail: 'Mail',
} as const;

type Props = { option: SecondaryAuthOption; onPress(): void };

/**
 * Both gradient stops are the same colour, which gives a flat fill.
 */
export function OptionButton({ option: { label, testID, icon, color }, onPress }: Props) {
  return (
    <Button preset="fab" testID={testID} aria-label={label} onPress={onPress} style={styles.button}>
      <Gradient colors={[color, color]} angle={90} overrideStyle={styles.face}>
        <LagunexSvg icon={GLYPHS[icon]} width={28} height={28} color={colors['text-primary']} />
      </Gradient>
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { width: SIZE, height: SIZE, boxShadow: shadows.control },
  face: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    borderWidth: 1,
    borderColor: colors['border-tertiary'],
  },
});
