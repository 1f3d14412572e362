/*
 * Offers the user's lists in a sheet, either to tick those that hold a listing or, without a
 * listing, to open one. `ManageCollectionsSheet` waits for the store to say that the lists have
 * loaded, and shows `PendingLists` until then. `SheetContent` draws the rows from the store and
 * leaves ticks and saving to `useListSelection`. It is keyed by `listingId`, so ticks that were
 * not saved for one listing are never carried over to another.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, CustomSheet, horizontalSpacing, ListNotice, Loader, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { FavoriteListItem } from '@/domain/favorites/FavoriteListItem';
import type { FavoritedFrom } from '@/domain/favorites/favoritedFrom';
import { getManageCollectionsSheetTitle, hasListingContext } from '@/domain/favorites/favoriteRules';
import { type FavCollection, useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { ListRowLoading } from '@/domain/favorites/ListRowLoading';
import { SMALL_COVER } from '@/domain/favorites/listRow';
import { useGetCollections } from '@/domain/favorites/useGetCollections';
import { useToastOffset } from '@/domain/favorites/useToastOffset';
import { FavoriteListCreate } from './FavoriteListCreate';
import { type SelectionOptions, useListSelection } from './useListSelection';

/**
 * Kept outside the component, so that each render passes the same array.
 */
const SNAP_POINTS = ['90%'];

type Props = {
  forwardRef: Ref<SheetHandle>;
  /** Without it the sheet is a plain chooser, whose rows open their lists. */
  listingId?: string;
  /**
   * Passed on to the tracking and to the toast after a save.
   */
  favoritedFrom?: FavoritedFrom;
  /** Not called after a failure: the sheet then stays, with its ticks. */
  onSaveComplete?(): void;
  /**
   * Called by the first row. This sheet neither creates the list nor closes itself for it.
   */
  onCreate(): void;
  onChangeList?(): void;
  /** Gives the plain chooser's rows a button that shares their list. */
  onShare?(list: FavCollection): void;
};

/** The sheet in which a guest ticks the lists that are to hold a listing. */
export function ManageCollectionsSheet({ forwardRef, listingId, ...rest }: Props) {
  const sheet = useSheetHandle(forwardRef);
  // `PendingLists` shares the store with this line: once its request has filled the lists in, the
  // rows take its place without the sheet being presented again.
  const hasLoaded = useFavoritesStore((state) => state.hasLoadedCollections);
  // Read here: the content is drawn at the app's root, which knows of no tab bar.
  const bottomOffset = useToastOffset();
  // Serves as both the visible heading and the name that a screen reader gives the sheet, so the
  // two cannot drift apart.
  const title = getManageCollectionsSheetTitle(listingId);

  return (
    <CustomSheet
      isModal
      wavySheet
      canClose
      sheetRef={sheet}
      snapPoints={SNAP_POINTS}
      accessibilityLabel={title}
    >
      <Text role="heading" preset="title-3" style={styles.title}>
        {title}
      </Text>
      {hasLoaded ? (
        <SheetContent
          key={listingId}
          {...rest}
          listingId={listingId}
          bottomOffset={bottomOffset}
          onNavigate={() => sheet.current?.dismiss()}
        />
      ) : (
        <PendingLists />
      )}
    </CustomSheet>
  );
}

/**
 * `SelectionOptions` is what the hook needs; the three callbacks here concern only the rows.
 */
type SheetContentProps = SelectionOptions & {
  onCreate(): void;
  onNavigate(): void;
  onShare?(list: FavCollection): void;
};

function SheetContent({ onCreate, onNavigate, onShare, ...options }: SheetContentProps) {
  // Read live, so a list created while the sheet is open appears as a row at once, and the ticks
  // already set stay.
  const collections = useFavoritesStore((state) => state.collections);
  const { selection, toggleList, saveSelection, isSaving } = useListSelection(options);
  // Decides three things together: rows tick instead of opening their list, they lose the share
  // button, and the footer with 'Save' appears.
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

/**
 * The widths double as React keys, so no two may be equal.
 */
const NAME_WIDTHS = ['55%', '70%', '45%'] as const;

/** Stands in for lists that have not arrived, and asks for them once more. */
function PendingLists() {
  // Mounting this is what sends the request, through the hook's own query.
  const { loading, error, reload } = useGetCollections();

  // An error may still be set while 'Try again' is under way. Checking `loading` too brings the
  // placeholder rows back for that time.
  if (error && !loading) {
    return (
      <View style={styles.pending}>
        <ListNotice
          picture="ErrorNetwork"
          title="We couldn't load your lists"
          action="Try again"
          onPress={reload}
        />
      </View>
    );
  }

  // Grouped as one accessible element, so a screen reader meets a single progress bar and not
  // three empty rows.
  return (
    <View accessible role="progressbar" aria-label="Loading your lists" style={styles.pending}>
      {NAME_WIDTHS.map((width) => (
        <ListRowLoading key={width} cover={SMALL_COVER} nameWidth={width} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: horizontalSpacing.midLarge, marginTop: presets[1], marginBottom: presets[2] },
  rows: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  footer: {
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
    borderTopWidth: 1,
    borderColor: colors['border-secondary'],
  },
  pending: { flex: 1, paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
});
