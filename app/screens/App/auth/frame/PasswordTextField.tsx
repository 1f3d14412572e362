/*
 * Gives the shared text field its password defaults; the caller's props are spread last, so each
 * default can be replaced.
 */
import { TextField, type TextFieldProps } from '@/components';

export function PasswordTextField(props: TextFieldProps) {
  return (
    <TextField
      preset="filledSoft"
      placeholder="Password"
      accessibilityLabel={props.label ?? props.placeholder ?? 'Password'}
      textContentType="password"
      autoComplete="password"
      secureTextEntry
      {...props}
    />
  );
}
