import { StyleSheet, View } from 'react-native';
import { verticalSpacing } from '@/components';
import { ConversationMessageSkeleton } from './ConversationMessageSkeleton';

const ROWS = Array.from({ length: 15 }, (_, index) => index);

/** Stands for messages, or for a list of conversations, that are still to come. */
export function ConversationLoadingView({ addDivider }: { addDivider?: boolean }) {
  return (
    <View role="progressbar" aria-label="Loading">
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          <ConversationMessageSkeleton addDivider={addDivider} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginBottom: verticalSpacing.large } });
