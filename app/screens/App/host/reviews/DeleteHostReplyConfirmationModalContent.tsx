/*
 * Asks the host to confirm that a reply to a review should go, and then deletes it on the server.
 * After a confirmed deletion the local data is updated, the event tracked, a toast shown and
 * `onDeleted` called, in that order. Cancelling only tracks and calls `onDismiss`.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, DoubleTapGuard, horizontalSpacing, ToastTypes, useSubmit } from '@/components';
import type {
  RemoveListingReviewHostResponseMutation,
  RemoveListingReviewHostResponseMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { keepReply, type RepliedReview, trackReply } from './repliedReview';

/**
 * `reply` is the text about to be deleted, used for tracking only. What belongs to `RepliedReview`
 * is gathered into `replied`.
 */
type Props = RepliedReview & { reply: string; onDeleted(): void; onDismiss(): void };

export function DeleteHostReplyConfirmationModalContent({ reply, onDeleted, onDismiss, ...replied }: Props) {
  const client = useApolloClient();
  const { bottom } = useSafeAreaInsets();
  const [remove] = useRepeatableMutation(removeListingReviewHostResponseMutation);

  const [submit, isDeleting] = useSubmit(async () => {
    const data = { listing_review_id: Number(replied.review.id) };
    const { done, message } = readMutationAnswer(await remove({ variables: { data } }));
    // Ends the attempt before anything local changes, so the reply stays and the host can try
    // again. An empty `message` falls back to the fixed text too, because of `||`.
    if (!done) return showError(message || 'There was a problem removing your reply.');

    // Null stands for no reply. This waits for the server's yes, so a refused deletion never makes
    // the reply vanish from the app.
    keepReply(client, replied.review, null);
    trackReply('hostDeletedReviewReply', replied, reply);
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Reply removed succesfully.' });
    onDeleted();
  });

  // While the deletion runs, the cancel button is disabled, so the host can't dismiss through it
  // before the answer.
  return (
    <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
      <Text role="heading" preset="title-3" weight="bold" style={styles.centred}>
        Are you sure you want to delete this response?
      </Text>
      <Text color="secondary" style={styles.centred}>
        You will not be able to recover this response
      </Text>
      <View style={styles.buttons}>
        <DoubleTapGuard>
          <Button
            preset="fullWidthSummerSun"
            text="Yes, delete response"
            loading={isDeleting}
            onPress={submit}
          />
        </DoubleTapGuard>
        <Button
          preset="fullWidthBare"
          text="No, nevermind"
          disabled={isDeleting}
          onPress={() => {
            trackReply('hostPressedCancelDeleteReviewReply', replied, reply);
            onDismiss();
          }}
        />
      </View>
    </View>
  );
}

/**
 * The answer holds only `message` and `succeeded`, not the review, so Apollo can't update the
 * review by itself and `keepReply` has to do it.
 */
const removeListingReviewHostResponseMutation: TypedDocumentNode<
  RemoveListingReviewHostResponseMutation,
  RemoveListingReviewHostResponseMutationVariables
> = gql`
  mutation removeListingReviewHostResponse($data: RemoveListingReviewHostResponseInput!) {
    removeListingReviewHostResponse(data: $data) { message succeeded }
  }
`;

const styles = StyleSheet.create({
  body: { gap: presets[2], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  centred: { textAlign: 'center' },
  buttons: { gap: presets[1], marginTop: presets[3] },
});
