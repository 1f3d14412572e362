import { Loader, useSubmit } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showError } from '@/core/toast/showError';
import { blockUser } from '@/domain/account/blockUser';
import { PersonPicture } from './PersonPicture';
import { nameOf, type OtherParticipant } from './ReportRoutes';
import { QuietButton, RedButton, ReportStep } from './ReportStep';

type Props = {
  userToBeBlocked: OtherParticipant;
  dismissSheet(): void;
  onBack(): void;
  onFinishBlock(blockedUserIds: number[], blockedByUserIds: number[]): void;
  onBlocked(): void;
};

export function BlockUser({ userToBeBlocked, dismissSheet, onBack, onFinishBlock, onBlocked }: Props) {
  const [sendBlock] = useMutation(blockUser, { ...ownErrors, fetchPolicy: 'no-cache' });

  const [submit, isSending] = useSubmit(async (isInFront) => {
    const id = Number(userToBeBlocked.id);
    const hasSignedOut = watchSession();
    const answer = await sendBlock({ variables: { data: { block_user_id: id } } });
    if (hasSignedOut()) return;
    const { done, message = 'Something went wrong' } = readMutationAnswer(answer);
    if (!done) return showError(message);

    const me = answer.data?.blockUser.meUser;
    onFinishBlock([...(me?.blocked_user_ids ?? []), id], me?.blocked_by_user_ids ?? []);
    if (isInFront()) onBlocked();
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
