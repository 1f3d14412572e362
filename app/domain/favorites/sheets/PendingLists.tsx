/*
 * Fills the place of the lists while they load, with placeholder rows or, after a failure, a
 * notice with a button to retry. Mounting it starts the request through `useGetCollections`, whose
 * result goes to the favourites store; the parent has to watch that store and swap this out.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, ListNotice } from '@/components';
import { ListRowLoading } from '@/domain/favorites/ListRowLoading';
import { SMALL_COVER } from '@/domain/favorites/listRow';
import { useGetCollections } from '@/domain/favorites/useGetCollections';

/**
 * Each width is also the key of its row, so they have to differ.
 */
const NAME_WIDTHS = ['55%', '70%', '45%'] as const;

/** Stands in for lists that have not arrived, and asks for them once more. */
export function PendingLists() {
  const { loading, error, reload } = useGetCollections();

  // During a retry the rows return, even if the last error is still set.
  if (error && !loading) {
    return (
      <View style={styles.body}>
        <ListNotice
          picture="ErrorNetwork"
          title="We couldn't load your lists"
          action="Try again"
          onPress={reload}
        />
      </View>
    );
  }

  return (
    <View accessible role="progressbar" aria-label="Loading your lists" style={styles.body}>
      {NAME_WIDTHS.map((width) => (
        <ListRowLoading key={width} cover={SMALL_COVER} nameWidth={width} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
});
