/*
 * Tells someone signing up that their email already belongs to an account and offers the log-in
 * instead. The button runs onContinue; a change to index -1, the closed position, runs closeModal,
 * unless the caller passes an onChange, which replaces it.
 */
import { Text } from 'korvane';
import { InUseSheet, type InUseSheetProps } from './InUseSheet';

type Props = InUseSheetProps & { email?: string; onContinue(): void };

export function EmailInUseSheet({ email, onContinue, ...sheet }: Props) {
  return (
    <InUseSheet
      title="This email is associated with another account"
      action="Log in with this email"
      onAction={onContinue}
      onChange={(index) => index === -1 && sheet.closeModal()}
      {...sheet}
    >
      <Text>
        Cannot sign up with <Text weight="semibold">{email}</Text>.
      </Text>
      <Text color="secondary">
        If this is your email address, it's possible you meant to log in. Once you've logged in, you can add
        your phone number under "Account".
      </Text>
    </InUseSheet>
  );
}
