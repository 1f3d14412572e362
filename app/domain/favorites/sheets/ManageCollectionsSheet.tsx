import { presets, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { CustomSheet, horizontalSpacing, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import type { FavoritedFrom } from '@/domain/favorites/favoritedFrom';
import { getManageCollectionsSheetTitle } from '@/domain/favorites/favoriteRules';
import { type FavCollection, useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { useToastOffset } from '@/domain/favorites/useToastOffset';
import { PendingLists } from './PendingLists';
import { SheetContent } from './SheetContent';

const SNAP_POINTS = ['90%'];

type Props = {
  forwardRef: Ref<SheetHandle>;
  /** Without it the sheet is a plain chooser, whose rows open their lists. */
  listingId?: string;
  favoritedFrom?: FavoritedFrom;
  /** Not called after a failure: the sheet then stays, with its ticks. */
  onSaveComplete?(): void;
  onCreate(): void;
  onChangeList?(): void;
  /** Gives the plain chooser's rows a button that shares their list. */
  onShare?(list: FavCollection): void;
};

/** The sheet in which a guest ticks the lists that are to hold a listing. */
export function ManageCollectionsSheet({ forwardRef, listingId, ...rest }: Props) {
  const sheet = useSheetHandle(forwardRef);
  const hasLoaded = useFavoritesStore((state) => state.hasLoadedCollections);
  // Read here: the content is drawn at the app's root, which knows of no tab bar.
  const bottomOffset = useToastOffset();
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

const styles = StyleSheet.create({
  title: { marginHorizontal: horizontalSpacing.midLarge, marginTop: presets[1], marginBottom: presets[2] },
});
