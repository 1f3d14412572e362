/*
 * Binds the password input to the auth store, so that forms and login hooks share one value.
 */
import type { TextFieldProps } from '@/components';
import { useAuthStore } from '@/core/session/authStore';
import { PasswordTextField } from '@/screens/App/auth/frame/PasswordTextField';

/** Shows and edits the flow's password. */
export function PasswordField(props: TextFieldProps) {
  // A cleared password shows as an empty field, not an uncontrolled one.
  const password = useAuthStore((state) => state.password ?? '');
  const setPassword = useAuthStore((state) => state.setPassword);

  return (
    <PasswordTextField
      testID="password"
      autoFocus
      returnKeyLabel="Next"
      value={password}
      onChangeText={setPassword}
      {...props}
    />
  );
}
