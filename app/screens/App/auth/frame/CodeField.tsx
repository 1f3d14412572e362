/*
 * Wraps TextField for a one-time code, with hints that let the system offer it. Callers may
 * override the presets, but onChangeText comes after the spread, so their handler gets digits
 * only: 12a4 arrives as 124.
 */
import { textPresets } from 'korvane';
import { StyleSheet } from 'react-native';
import { TextField, type TextFieldProps } from '@/components';

export const CODE_LENGTH = 6;

/** For a code that came by text message or by e-mail. */
export function CodeField({ onChangeText, ...rest }: TextFieldProps) {
  return (
    <TextField
      preset="filledSoft"
      accessibilityLabel="Verification code"
      placeholder="000000"
      keyboardType="number-pad"
      maxLength={CODE_LENGTH}
      textContentType="oneTimeCode"
      autoComplete="one-time-code"
      autoFocus
      inputStyle={styles.digits}
      {...rest}
      onChangeText={(text) => onChangeText?.(text.replace(/\D/g, ''))}
    />
  );
}

/**
 * Only the family and the size are taken, not the rest of the preset.
 */
const { fontFamily, fontSize } = textPresets.proxima['title-2'];

const styles = StyleSheet.create({
  digits: { fontFamily, fontSize, letterSpacing: 10, textAlign: 'center' },
});
