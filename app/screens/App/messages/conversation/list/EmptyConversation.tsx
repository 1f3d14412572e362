import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DuckNotice, horizontalSpacing, LoadFailure } from '@/components';
import { ConversationLoadingView } from '@/screens/App/messages/conversation/views/ConversationLoadingView';

type Props = {
  isLoading: boolean;
  hasFailed: boolean;
  isUnknownPerson: boolean;
  /** Of the other person. */
  firstName?: string;
  onRetry(): void;
};

/** In the place of messages. */
export const EmptyConversation = (props: Props) => (
  <View style={styles.frame}>
    <Reason {...props} />
  </View>
);

function Reason({ isLoading, hasFailed, isUnknownPerson, firstName, onRetry }: Props) {
  if (hasFailed) return <LoadFailure message="We couldn't load your messages." onRetry={onRetry} />;
  if (isLoading) return <ConversationLoadingView />;
  if (isUnknownPerson) {
    return <DuckNotice title="Nobody here" message="This person is no longer on Lagunex." />;
  }
  return (
    <DuckNotice
      title={firstName ? `Say hello to ${firstName}` : 'Say hello'}
      message="Ask what you'd like to know before you meet."
    />
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: horizontalSpacing.medium,
    paddingTop: presets[3],
  },
});
