import { colors, presets, Text } from 'korvane';
import { Image, StyleSheet } from 'react-native';
import { Button } from '@/components/button/Button';
import type { AuthOption } from './authOptions';

export function SecondaryAuthButton({ option, onPress }: { option: AuthOption; onPress: () => void }) {
  return (
    <Button
      preset="fullWidthInverseBlack"
      aria-label={option.label}
      testID={option.testID}
      onPress={onPress}
      style={option.isInline ? styles.inline : styles.outlined}
    >
      {option.icon !== undefined && <Image aria-hidden source={option.icon} style={styles.icon} />}
      <Text preset="headline" color="white" style={styles.label}>
        {option.label}
      </Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  outlined: { borderColor: colors['whiteAlpha-80'], backgroundColor: colors.transparent },
  inline: { minHeight: 44, borderWidth: 0, backgroundColor: colors.transparent },
  icon: { position: 'absolute', left: -presets[1], width: 24, height: 24 },
  label: { flexShrink: 1, paddingHorizontal: presets[4], textAlign: 'center' },
});
