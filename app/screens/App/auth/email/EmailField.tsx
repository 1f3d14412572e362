/*
 * Wraps the shared text field with settings for an email address; the caller's props come last, so
 * they can replace any default given here.
 */
import { TextField, type TextFieldProps } from '@/components';

export function EmailField(props: TextFieldProps) {
  return (
    <TextField
      preset="filledSoft"
      testID="emailAddress"
      placeholder="Email address"
      accessibilityLabel="Email address"
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      textContentType="emailAddress"
      autoFocus
      returnKeyLabel="Next"
      enablesReturnKeyAutomatically
      {...props}
    />
  );
}
