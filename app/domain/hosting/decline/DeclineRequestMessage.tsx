import { useState } from 'react';
import { TextArea, UserAvatar, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { showError } from '@/core/toast/showError';
import { type DeclineProps, useDeclineFlow } from './DeclineFlow';
import { declineReservationMutation } from './declineReservationMutation';
import { HostCancelLayout } from './layout/HostCancelLayout';

const FAILED = "We couldn't decline this request. Please try again.";
const LONGEST_NOTE = 300;

export function DeclineRequestMessage({ navigation, route }: DeclineProps<'DeclineRequestMessage'>) {
  const { reservation, tracked, deferAfterChangeUntilSheetDismiss } = useDeclineFlow();
  const { label: reasonSelected } = route.params.selectedReason;
  const { user } = reservation;
  const [note, setNote] = useState('');
  const [decline] = useMutation(declineReservationMutation, ownErrors);

  const [submit, isSending] = useSubmit(async (isInFront) => {
    const { done, message } = readMutationAnswer(
      await decline({
        variables: {
          data: {
            booking_id: Number(reservation.id),
            decline_reason: reasonSelected,
            cancel_chat_message: note,
          },
        },
      }),
    );
    if (!done) {
      showError(message || FAILED);
      return;
    }
    SegmentService.client?.hostSubmittedDecline({ ...tracked, reasonSelected, messageId: 0 });
    deferAfterChangeUntilSheetDismiss();
    if (isInFront()) navigation.navigate('DeclineRequestScore');
  });

  return (
    <HostCancelLayout
      graphic={<UserAvatar size="l" profileImg={user.img_url} />}
      leftButtonType="left"
      onLeftPress={navigation.goBack}
      loading={isSending}
      title={`Last step - getting declined isn't fun. Leave a courtesy note for ${user.firstname}`}
      content={
        <TextArea
          isBottomSheet
          hideLabel
          label="Your note"
          value={note}
          onChangeText={setNote}
          maxLength={LONGEST_NOTE}
          inputStyle={{ height: 200 }}
          placeholder={`Let ${user.firstname} know why you can't host them`}
        />
      }
      footerProps={{
        infoLabel: 'Declining is permanent and you will not be able to recover this reservation.',
        primaryActionLabel: 'Confirm decline',
        primaryActionDisabled: !note,
        primaryAction: submit,
      }}
    />
  );
}
