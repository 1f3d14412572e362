import { presets } from 'korvane';
import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DotsLoader, LoadFailure } from '@/components';
import { ScrollBody } from '@/components/frames/ScrollBody';
import type { ManageGuestsFilter, ManageGuestsSort } from '@/core/enums/manage';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { ManageGuestsFiltersSelector } from './ManageGuestsFiltersSelector';
import { ManageGuestsTable } from './ManageGuestsTable';
import { useGuestPages } from './useGuestPages';

/** How far from its end the list goes on, in points. */
const THRESHOLD = 160;

type Props = {
  sorting: ManageGuestsSort;
  filter: ManageGuestsFilter;
  setFilter(filter: ManageGuestsFilter): void;
  /** The listing for which the host could sell passes. */
  listingId?: string;
};

export function ManageGuestsTab({ sorting, filter, setFilter, listingId }: Props) {
  const paddingBottom = useSafeAreaInsets().bottom + presets[4];
  const { guests, error, loading, pageStatus, loadMore, retry } = useGuestPages(sorting, filter);

  // On a tall screen the first pages leave nothing to scroll, so the layout asks for more, too.
  const measures = useRef({ height: 0, offset: 0, end: 0 });
  function measure(change: Partial<typeof measures.current>) {
    const { height, offset, end } = Object.assign(measures.current, change);
    if (height > 0 && end - height - offset <= THRESHOLD) loadMore();
  }

  const body = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list is read from its top.
  useEffect(() => body.current?.scrollTo({ y: 0, animated: false }), [sorting, filter]);

  return (
    <ScrollBody
      ref={body}
      scrollEventThrottle={400}
      onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y })}
      onLayout={({ nativeEvent }) => measure({ height: nativeEvent.layout.height })}
      contentContainerStyle={{ paddingBottom }}
    >
      <ManageGuestsFiltersSelector filter={filter} setFilter={setFilter} />
      <View
        // Each list is measured anew, also one as high as the last.
        key={`${sorting} ${filter}`}
        onLayout={({ nativeEvent: { layout } }) => {
          if (pageStatus !== 'failed') measure({ end: layout.y + layout.height });
        }}
      >
        <ManageGuestsTable
          guests={loading ? guests : (guests ?? [])}
          filter={filter}
          listingId={listingId}
          errorMessage={error && !guests ? getErrorMessage(error) : undefined}
          onRetry={retry}
          listFooter={
            pageStatus && (
              <View style={styles.footer}>
                {pageStatus === 'loading' ? (
                  <DotsLoader size={8} />
                ) : (
                  <LoadFailure message="The next guests did not load." onRetry={loadMore} />
                )}
              </View>
            )
          }
        />
      </View>
    </ScrollBody>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', justifyContent: 'center', minHeight: 132 },
});
