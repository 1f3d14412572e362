/*
 * Lays the collections out in a sideways list under a heading, one card each, and passes a pressed
 * collection on to the parent. The list snaps from card to card, which works because the snapping
 * distance and the separators are built from the same gap.
 */
import { presets, Typography } from 'korvane';
import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { mouseDragProps } from '@/components';
import type { DiscoveryCollection } from '@/domain/search/discovery';
import { CategoriesEntryScreenTestIds } from './CategoriesEntryScreenTestIds';
import { CollectionCard } from './CollectionCard';
import { COLLECTION_CARD_WIDTH, ENTRY_INSET, entryStyles } from './entryLook';

const COLLECTIONS_SECTION_TITLE = 'Trending collections';
/**
 * Used for both the separator and the snapping interval. With a gap of 12, say, cards would start
 * 197 apart; changing just one of the two would make the list stop off the cards' edges.
 */
const GAP = presets[3];
const SHADOW_ROOM = presets[4];

type Props = {
  collections: DiscoveryCollection[];
  onCollectionPress(collection: DiscoveryCollection): void;
};

/**
 * Defined once at the top, because a component created during render would be a new type each time
 * and its views would be mounted again.
 */
function CollectionItemSeparator() {
  return <View style={styles.separator} />;
}

export const CollectionsRow = memo(function CollectionsRow({ collections, onCollectionPress }: Props) {
  return (
    <View testID={CategoriesEntryScreenTestIds.collectionsRow} style={entryStyles.section}>
      <View style={entryStyles.header}>
        <Typography role="heading" variant="title" size="sm" emphasized>
          {COLLECTIONS_SECTION_TITLE}
        </Typography>
      </View>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        {...mouseDragProps}
        snapToInterval={COLLECTION_CARD_WIDTH + GAP}
        decelerationRate="fast"
        initialNumToRender={3}
        data={collections}
        keyExtractor={({ title }) => title}
        renderItem={({ item }) => <CollectionCard collection={item} onPress={onCollectionPress} />}
        ItemSeparatorComponent={CollectionItemSeparator}
        style={styles.list}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
});

/**
 * The padding makes room for the shadows inside the list and the negative margin gives the same
 * amount back, so the next section starts where it would without them.
 */
const styles = StyleSheet.create({
  // The list cuts off whatever leaves it, so it reaches down as far as the cards' shadows do.
  list: { marginBottom: -SHADOW_ROOM },
  cards: { paddingHorizontal: ENTRY_INSET, paddingBottom: SHADOW_ROOM },
  separator: { width: GAP },
});
