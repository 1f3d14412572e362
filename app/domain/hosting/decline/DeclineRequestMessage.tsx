import { usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { TextArea, UserAvatar, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { type DeclineProps, useDeclineFlow } from './DeclineFlow';
import { declineReservationMutation } from './declineReservationMutation';
import { HostCancelLayout } from './layout/HostCancelLayout';

const LONGEST_NOTE = 300;

export function DeclineRequestMessage({ navigation, route }: DeclineProps<'DeclineRequestMessage'>) {
  const { reservation, tracked, dismissSheet, ...flow } = useDeclineFlow();
  const { label: reasonSelected } = route.params.selectedReason;
  const { user } = reservation;
  const [note, setNote] = useState('');
  const [decline] = useMutation(declineReservationMutation, ownErrors);

  const [submit, isSending] = useSubmit(async (isInFront) => {
    flow.setDeclining(true);
    const answer = await decline({
      variables: {
        data: {
          booking_id: Number(reservation.id),
          decline_reason: reasonSelected,
          cancel_chat_message: note,
        },
      },
    });
    flow.setDeclining(false);
    // The request may have expired, or been declined by an earlier press whose answer got lost.
    if (tellRefusal(answer)) return flow.refreshReservation();
    SegmentService.client?.hostSubmittedDecline({ ...tracked, reasonSelected, messageId: 0 });
    flow.deferAfterChangeUntilSheetDismiss();
    if (isInFront()) navigation.navigate('DeclineRequestScore');
    else dismissSheet();
  });
  // What is sent can't be taken back.
  usePreventRemove(isSending, () => {});

  return (
    <HostCancelLayout
      graphic={<UserAvatar size="l" profileImg={user.img_url} />}
      leftButtonType="left"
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
          preset="filledSoft"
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
