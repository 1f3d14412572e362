/*
 * Ends the list according to the next page: nothing when there is none, an alert with a retry when
 * it failed, and a loading card in the remaining case.
 */
import { Button, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';
import { ListViewCardLoading } from '@/domain/results/card/ListViewCardLoading';
import type { NextPage } from '@/screens/App/explore/search/useSearchResults';

const PAGE_FAILED = "We couldn't load more spaces.";

export function ListFooter({ nextPage, onRetry }: { nextPage: NextPage; onRetry(): void }) {
  // Runs before the early return to keep the order of hooks. Undefined in the other states, so
  // only a failure is given to be announced.
  useAnnouncement(nextPage === 'failed' ? PAGE_FAILED : undefined);
  if (nextPage === 'none') return null;

  return (
    <View style={styles.footer}>
      {nextPage === 'failed' ? (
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
