import type { ReactNode } from 'react';
import { FlatList, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import type { TrackedList } from '@/domain/favorites/favoriteTracking';
import { ListViewCardLoading } from '@/domain/results/card/ListViewCardLoading';
import { StaticListViewCard } from '@/domain/results/card/StaticListViewCard';
import type { SearchPool } from '@/domain/search/SearchPool';

export type MapListSearchProps = {
  /** Stands above the results, and scrolls with them. */
  children?: ReactNode;
  /** Opens the map on the listings, not around the guest. */
  fitToPins?: boolean;
  /** Other results are on their way; a further page does not count. */
  loading: boolean;
  listings?: readonly SearchPool[];
  collection: TrackedList;
  hasMore: boolean;
  /** The further page did not come: the guest may ask `onEnd` for it again. */
  hasPageFailed?: boolean;
  /** Of all pages, also those not loaded yet. */
  total?: number;
  /** Asks for the next page. */
  onEnd(): void;
};

const NONE: readonly SearchPool[] = [];

/** A list of favourites: its listings in a sheet, over a map of them. */
export function MapListSearch({ children, listings = NONE, collection, hasMore, onEnd }: MapListSearchProps) {
  return (
    <CollectionsDialogs favoritedFrom="favorites">
      <FlatList
        data={listings}
        keyExtractor={({ id }) => id}
        ListHeaderComponent={<View>{children}</View>}
        ListFooterComponent={hasMore ? <ListViewCardLoading /> : null}
        onEndReached={onEnd}
        renderItem={({ item, index }) => (
          <View style={{ paddingHorizontal: horizontalSpacing.midLarge }}>
            <StaticListViewCard
              listing={item}
              position={index}
              badgeName="none"
              collectionId={collection.id}
            />
          </View>
        )}
      />
    </CollectionsDialogs>
  );
}
