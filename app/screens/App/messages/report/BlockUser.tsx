/*
 * Asks for confirmation before a person is blocked, then sends the block and acts on the answer. A
 * failure shows an error and leaves the question open for another try, while success hands control
 * to the parent through `onBlocked`.
 */
import { Loader, useSubmit } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showError } from '@/core/toast/showError';
import { useBlockUser } from '@/domain/account/useBlockUser';
import { PersonPicture } from './PersonPicture';
import { nameOf, type OtherParticipant } from './ReportRoutes';
import { QuietButton, RedButton, ReportStep } from './ReportStep';

type Props = {
  userToBeBlocked: OtherParticipant;
  dismissSheet(): void;
  onBack(): void;
  onBlocked(): void;
};

export function BlockUser({ userToBeBlocked, dismissSheet, onBack, onBlocked }: Props) {
  const block = useBlockUser();

  const [submit, isSending] = useSubmit(async (isInFront) => {
    // Begun before the request, so that an answer arriving after a sign-out can be recognised and
    // dropped.
    const hasSignedOut = watchSession();
    // The id is text here and a number in the call, so this step needs a participant whose id is
    // known.
    const { done, message = 'Something went wrong' } = await block(Number(userToBeBlocked.id));
    if (hasSignedOut()) return;
    // A failure is shown in either case, but success moves on only while `isInFront()` holds.
    if (!done) showError(message);
    else if (isInFront()) onBlocked();
  });

  return (
    <ReportStep
      backLabel="Back"
      onBack={onBack}
      picture={<PersonPicture person={userToBeBlocked} />}
      title={`Block ${nameOf(userToBeBlocked)}?`}
      note="Blocking is a permanent action and cannot be undone."
      actions={
        <>
          <RedButton text="Block user" onPress={submit} />
          <QuietButton text="Nevermind" onPress={dismissSheet} />
        </>
      }
    >
      <CentredText color="secondary">
        If you block them, they will no longer be able to contact you.
      </CentredText>
      <Loader loading={isSending} transparent />
    </ReportStep>
  );
}
