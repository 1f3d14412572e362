/*
 * Fills the place of the list while there are no messages, choosing one of four views: a failed
 * load with a retry, the loading view, an unknown person, or an invitation to write. Everything
 * comes in through props, and the order of the checks in Reason decides which view wins.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DuckNotice, horizontalSpacing, ListNotice } from '@/components';
import { ConversationLoadingView } from '@/screens/App/messages/conversation/views/ConversationLoadingView';

type Props = {
  isLoading: boolean;
  hasFailed: boolean;
  isUnknownPerson: boolean;
  /** Of the other person. */
  firstName?: string;
  onRetry(): void;
};

/** Stands where the messages would be. */
export const EmptyConversation = (props: Props) => (
  <View style={[styles.frame, !props.isLoading && styles.centred]}>
    <Reason {...props} />
  </View>
);

function Reason({ isLoading, hasFailed, isUnknownPerson, firstName, onRetry }: Props) {
  // Failure outranks loading: with both set, the notice and its retry button are shown.
  if (hasFailed) {
    return (
      <ListNotice
        picture="ErrorNetwork"
        title="We couldn't load your messages"
        action="Try again"
        onPress={onRetry}
      />
    );
  }
  if (isLoading) return <ConversationLoadingView />;
  if (isUnknownPerson) {
    return (
      <DuckNotice
        title="No conversation here"
        message="This person has left Lagunex, or the two of you have no booking yet."
      />
    );
  }
  // Reached when loading succeeded and the person is known, so the conversation is really empty.
  // Without a first name the title is a plain "Say hello".
  return (
    <DuckNotice
      title={firstName ? `Say hello to ${firstName}` : 'Say hello'}
      message="Nothing has been written here yet."
    />
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    overflow: 'hidden',
    paddingHorizontal: horizontalSpacing.medium,
    paddingTop: presets[3],
  },
  centred: { justifyContent: 'center' },
});
