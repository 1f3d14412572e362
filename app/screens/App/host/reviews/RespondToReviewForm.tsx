/*
 * Lets the host write an answer to a review and sends it to the server. A successful answer goes
 * through four steps: the cached review is updated, the event is tracked, a toast is shown, and
 * the parent gets the text. A refusal ends in an error message instead, and leaves the typed text
 * where it is. The text lives in this component's state, so a newly mounted form begins empty.
 */
import { colors, presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button, moderateScale, TextArea, ToastTypes, useSubmit } from '@/components';
import type {
  RespondToListingReviewMutation,
  RespondToListingReviewMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { ReplyPanel } from './ReplyPanel';
import { keepReply, type RepliedReview, trackReply } from './repliedReview';

/**
 * Limits the field and feeds the countdown below it: with 499 characters typed, 500 - 499 gives "1
 * character remaining", in the singular.
 */
const MAX_LENGTH = 500;

type Props = RepliedReview & { autoFocus: boolean; onReplied(reply: string): void };

export function RespondToReviewForm({ review, listing, autoFocus, onReplied }: Props) {
  const client = useApolloClient();
  const [respond] = useRepeatableMutation(respondToListingReviewMutation);
  const [text, setText] = useState('');

  // The button is disabled while the trimmed text is empty, so blanks alone can't be sent. The
  // text itself goes out as typed, with its outer spaces.
  const [submit, isSending] = useSubmit(async () => {
    const data = { listing_review_id: Number(review.id), message: text };
    const { done, message } = readMutationAnswer(await respond({ variables: { data } }));
    // Leaves before the cache, the tracking and the parent are touched. An empty message falls
    // back to the stock sentence too, because of || rather than ??.
    if (!done) return showError(message || 'There was a problem submitting your reply.');

    // The cache comes first and onReplied last, as the parent then puts the reply in the place of
    // this form.
    keepReply(client, review, text);
    trackReply('hostSubmittedReviewReply', { review, listing }, text);
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Reply submitted succesfully.' });
    onReplied(text);
  });

  return (
    <ReplyPanel title="Add your reply">
      <Text preset="subheadline" color="secondary">
        Responses to reviews must comply with our Terms of Service. Potential future guests will see these
        responses, so please keep it professional.
      </Text>
      <TextArea
        label="Add your reply"
        hideLabel
        placeholder="We are glad you like..."
        value={text}
        onChangeText={setText}
        maxLength={MAX_LENGTH}
        autoFocus={autoFocus}
        disabled={isSending}
        subtext={`${pluralize('character', MAX_LENGTH - text.length, true)} remaining`}
        style={styles.field}
        inputStyle={styles.input}
      />
      <Button
        preset="fullWidthBlue"
        text="Reply"
        disabled={!text.trim()}
        loading={isSending}
        onPress={submit}
        style={styles.button}
      />
    </ReplyPanel>
  );
}

/**
 * May stand below the component, which reads it only when it renders, after the whole module has
 * run.
 */
const respondToListingReviewMutation: TypedDocumentNode<
  RespondToListingReviewMutation,
  RespondToListingReviewMutationVariables
> = gql`
  mutation respondToListingReview($data: RespondToListingReviewInput!) {
    respondToListingReview(data: $data) { message succeeded }
  }
`;

const styles = StyleSheet.create({
  field: { backgroundColor: colors.white },
  button: { marginTop: presets[2] },
  input: { height: moderateScale(110) },
});
