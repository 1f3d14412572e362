/*
 * Lists the user's favourites below a row that creates a new one, and lets each be ticked or
 * opened. The rows come from the favourites store, while `useListSelection` holds the ticks and
 * saves them. With a listing, presses go to `toggleList` and take effect only on 'Save'; without
 * one, the rows navigate and no footer is shown.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, Loader } from '@/components';
import { FavoriteListItem } from '@/domain/favorites/FavoriteListItem';
import { hasListingContext } from '@/domain/favorites/favoriteRules';
import { type FavCollection, useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { SMALL_COVER } from '@/domain/favorites/listRow';
import { FavoriteListCreate } from './FavoriteListCreate';
import { type SelectionOptions, useListSelection } from './useListSelection';

/**
 * Must carry all that the hook needs, since whatever is not one of these three callbacks is passed
 * to it unread.
 */
type Props = SelectionOptions & {
  onCreate(): void;
  onNavigate(): void;
  onShare?(list: FavCollection): void;
};

export function SheetContent({ onCreate, onNavigate, onShare, ...options }: Props) {
  // Subscribed apart from the ticks, so a change in the stored lists redraws the rows without
  // resetting what the user has chosen.
  const collections = useFavoritesStore((state) => state.collections);
  // `selection` already combines the stored state with unsaved ticks, so a row needs only to look
  // for its id in it.
  const { selection, toggleList, saveSelection, isSaving } = useListSelection(options);
  // Sharing is left out for a selector even when `onShare` is given, because a press there means a
  // tick.
  const isSelector = hasListingContext(options.listingId);

  return (
    <>
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
        <FavoriteListCreate onCreate={onCreate} />
        {collections.map((list) => (
          <FavoriteListItem
            key={list.id}
            favoriteList={list}
            imageSize={SMALL_COVER}
            preset={isSelector ? 'selector' : 'navigator'}
            selected={selection.includes(list.id)}
            onSelect={() => toggleList(list)}
            onNavigate={onNavigate}
            onShare={onShare && !isSelector ? () => onShare(list) : undefined}
          />
        ))}
      </BottomSheetScrollView>
      {isSelector && (
        <View style={styles.footer}>
          <Button preset="fullWidthPrimary" text="Save" onPress={saveSelection} />
        </View>
      )}
      <Loader transparent loading={isSaving} />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  footer: {
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
    borderTopWidth: 1,
    borderColor: colors['border-secondary'],
  },
});
