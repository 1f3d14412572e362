import { presets } from 'korvane';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DotsLoader, LoadFailure } from '@/components';
import { ScrollBody } from '@/components/frames/ScrollBody';
import type { ManageGuestsFilter, ManageGuestsSort } from '@/core/enums/manage';
import type { GetManageGuestsQuery } from '@/core/graphql/generated';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { ManageGuestsFiltersSelector } from './ManageGuestsFiltersSelector';
import { ManageGuestsTable } from './ManageGuestsTable';
import { getManageGuests } from './manageGuestsDocuments';

/** How far from the list's end the next page is loaded, in points. */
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
  const { guests, error, loading, isRenewing, pageStatus, loadMore, retry } = useGuestPages(sorting, filter);

  // On a tall screen the first pages leave nothing to scroll, so the layout asks for more, too.
  const measures = useRef({ height: 0, offset: 0, end: 0 });
  function measure(change: Partial<typeof measures.current>) {
    const { height, offset, end } = Object.assign(measures.current, change);
    if (height > 0 && end - height - offset <= THRESHOLD) loadMore();
  }

  // Before the list is drawn without its footer, which would move whoever has reached the end meanwhile.
  const goOn = useEffectEvent(() => measure({}));
  useLayoutEffect(() => {
    if (!isRenewing) goOn();
  }, [isRenewing]);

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

const PAGE_SIZE = 10;

/** A failure is shown in the place of the list. */
const context = { skipGenericErrorHandler: true };

/** The host's guests, ten at a time. The cache holds all pages of a list under the variables of its first. */
function useGuestPages(sort: ManageGuestsSort, filter: ManageGuestsFilter) {
  const client = useApolloClient();
  const variables = { input: { count: PAGE_SIZE, skip: 0, sort, filter } };
  const { data, error, loading, reload } = useQuery(getManageGuests, {
    variables,
    context,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const listed = data?.manageGuests;

  const list = `${sort} ${filter}`;
  const listsInFlight = useRef(new Set<string>());
  const [page, setPage] = useState<{ of: string; status: 'loading' | 'failed' }>();

  async function loadMore() {
    if (loading || !listed?.paginatorInfo?.hasMoreItems || listsInFlight.current.has(list)) return;
    listsInFlight.current.add(list);
    setPage({ of: list, status: 'loading' });
    const skip = listed.data.length;
    const hasCome = await client
      .query({
        query: getManageGuests,
        variables: { input: { ...variables.input, skip } },
        fetchPolicy: 'no-cache',
        context,
      })
      .then(
        ({ data: next }) => {
          client.cache.updateQuery({ query: getManageGuests, variables }, (held) =>
            // The list may have been loaded anew since, and then begins with its first page again.
            next && held?.manageGuests.data.length === skip ? join(held, next) : undefined,
          );
          return true;
        },
        () => false,
      );
    listsInFlight.current.delete(list);
    setPage((now) => (now?.of !== list ? now : hasCome ? undefined : { of: list, status: 'failed' }));
  }

  // A list begins anew whenever it opens. Its further pages wait for that, or they would vanish from under the host.
  const isRenewing = loading && !!listed?.paginatorInfo?.hasMoreItems;
  return {
    guests: loading ? listed?.data.slice(0, PAGE_SIZE) : listed?.data,
    error,
    loading,
    isRenewing,
    pageStatus: isRenewing ? 'loading' : page?.of === list ? page.status : undefined,
    loadMore: () => void loadMore(),
    retry: reload,
  };
}

function join(
  { manageGuests: held }: GetManageGuestsQuery,
  { manageGuests: next }: GetManageGuestsQuery,
): GetManageGuestsQuery {
  // A guest who has moved down the list in the meantime is on both pages.
  const ids = new Set(held.data.map(({ user }) => user.id));
  const added = next.data.filter(({ user }) => !ids.has(user.id));
  return {
    manageGuests: {
      ...next,
      data: [...held.data, ...added],
      // A page without new guests ends the list, or it would be asked for again and again.
      paginatorInfo: added.length > 0 ? next.paginatorInfo : null,
    },
  };
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', justifyContent: 'center', minHeight: 132 },
});
