/*
 * Ends a paged list with nothing, a loading card, or a failure text with a retry button. When both
 * flags are set, the failure is shown.
 */
import { Button, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';
import { ListViewCardLoading } from '@/domain/results/card/ListViewCardLoading';

const PAGE_FAILED = "We couldn't load more spaces.";

type Props = { hasMore: boolean; hasFailed: boolean; onRetry(): void };

/** The further page: on its way, or not to be had just now. */
export function ListFooter({ hasMore, hasFailed, onRetry }: Props) {
  // Must stay above the early return, because hooks have to run in the same order in every render.
  useAnnouncement(hasFailed ? PAGE_FAILED : undefined);
  // A failure keeps the footer even when hasMore is false, so the retry button stays.
  if (!hasMore && !hasFailed) return null;

  return (
    <View style={styles.footer}>
      {hasFailed ? (
        <View style={styles.failure}>
          <Text role="alert" color="secondary">
            {PAGE_FAILED}
          </Text>
          <Button variant="outline" buttonStyle="capsule" onPress={onRetry}>
            Try again
          </Button>
        </View>
      ) : (
        <ListViewCardLoading />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: horizontalSpacing.midLarge },
  failure: { alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
});
