/*
 * Stands in for the list with a notice whose button starts the login or sign-up flow.
 */
import { ListNotice } from '@/components';
import { UserLeadInitiatedAccountCreationMethodEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';

/** A visitor has nobody to write to yet. */
export function SignInToChat() {
  // No keys are required here, so the gate is asked for no further details.
  const { onNeedsAuthOrCompletion } = useNeedsAuth({ requiredKeys: [], enteredFrom: EnteredFrom.Auth });

  return (
    <ListNotice
      picture="EmptyChat"
      title="Log in to chat with hosts"
      action="Log in or sign up"
      onPress={() => onNeedsAuthOrCompletion()}
    />
  );
}
