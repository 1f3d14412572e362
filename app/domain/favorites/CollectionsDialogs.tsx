/*
 * Turns a press on any heart below it into a quick add, a question about removal, a choice of
 * lists or the creation of a first one. The press arrives through the context value, passes the
 * sign-in gate and is then decided in `resolveFavoritePress` from the store as it stands at that
 * moment. The sheets share one target, `pressed`, which has to be set before a sheet is presented.
 * Opening a sheet or leaving the screen makes a quick add under way late: its listing may still be
 * saved, but it shows neither toast nor sheet.
 */
import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, type RefObject, use, useEffect, useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { type SheetHandle, useSubmit } from '@/components';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { CollectionsProvider } from './CollectionsProvider';
import type { FavoritedFrom } from './favoritedFrom';
import { isSaved } from './favoriteRules';
import { FAVORITES_GATE } from './favoritesGate';
import { showFavoritesSavedToast, withdrawFavoritesToast } from './favoritesSavedToast';
import { useFavoritesStore } from './favoritesStore';
import { removeFromLists } from './listChanges';
import { quickAddToLastList } from './quickAddToLastList';
import { DeleteListFromCollection } from './sheets/DeleteListFromCollection';
import { FavoriteListManagement } from './sheets/FavoriteListManagement';
import { ManageCollectionsSheet } from './sheets/ManageCollectionsSheet';
import { useGetCollections } from './useGetCollections';
import { useToastOffset } from './useToastOffset';

/**
 * `collectionId` is the list being browsed, which may belong to somebody else.
 */
type Target = { listingId: number; collectionId?: number };

type Props = { children?: ReactNode; favoritedFrom?: FavoritedFrom };

/** Stands around a screen with hearts: loads the lists, decides what a press does, and owns the sheets. */
export function CollectionsDialogs({ children, favoritedFrom = 'details' }: Props) {
  useGetCollections();
  const collections = useFavoritesStore((state) => state.collections);
  const { onNeedsAuthOrCompletion } = useNeedsAuth(FAVORITES_GATE);
  const screen = use(NavigationContext);
  const bottomOffset = useToastOffset();
  const presses = useLatestRequest();

  const [pressed, setPressed] = useState<Partial<Target>>({});
  const { listingId, collectionId } = pressed;
  // A ref, not state, so a second press sees it at once, without waiting for a render.
  const quickAdding = useRef<number>(undefined);
  const removeSheet = useRef<SheetHandle>(null);
  const manageSheet = useRef<SheetHandle>(null);
  const createSheet = useRef<SheetHandle>(null);

  // A tab is never unmounted, so losing the focus counts as leaving too.
  useEffect(() => {
    // Runs on blur and on unmount. Without the drop, an answer that comes afterwards would still
    // raise a toast or a sheet on a screen that was left.
    const leave = () => {
      presses.drop();
      withdrawFavoritesToast();
    };
    const stopListening = screen?.addListener('blur', leave);
    return () => {
      stopListening?.();
      leave();
    };
  }, [screen, presses]);

  function open(sheet: RefObject<SheetHandle | null>, target: Partial<Target>) {
    // The toast would lie over the sheet's button, and a quick add on its way must not take the sheet over.
    withdrawFavoritesToast();
    presses.drop();
    setPressed(target);
    // The wait of a frame lets the sheets render with the new target before one of them appears.
    requestAnimationFrame(() => sheet.current?.present());
  }

  const openManageSheet = () => open(manageSheet, pressed);
  // Keeps `pressed` as it is, so the new list is created for the listing whose lists were being
  // chosen.
  const openCreateSheet = () => createSheet.current?.present();
  const closeRemoveSheet = () => removeSheet.current?.dismiss();

  function closeManageSheet() {
    manageSheet.current?.dismiss();
    useFavoritesStore.getState().setSavedFromSheetCollection([]);
  }

  const [handleListRemoval, isRemoving] = useSubmit(async () => {
    if (!listingId || !collectionId) return;
    // After a failure the sheet stays open, so the removal can be tried again.
    const { done } = await removeFromLists(listingId, [collectionId]);
    if (done) closeRemoveSheet();
  });

  async function resolveFavoritePress(target: Target) {
    // Read afresh rather than from the render, because signing in may have come between the press
    // and this call.
    const { collections: lists, hasLoadedCollections } = useFavoritesStore.getState();
    if (quickAdding.current === target.listingId) return;
    // Undefined unless the browsed list is the user's own. With lists 1 and 2, browsing list 99
    // gives undefined, and the heart then works on the user's own lists.
    const browsedId = lists.find(({ id }) => id === target.collectionId)?.id;
    if (browsedId && isSaved(lists, target.listingId, browsedId)) return open(removeSheet, target);
    // An empty array before loading does not mean that there are no lists, hence the flag.
    if (hasLoadedCollections && lists.length === 0) return open(createSheet, target);
    // A heart that was emptied in a list puts its listing back there, and nowhere else.
    if (quickAdding.current || (!browsedId && isSaved(lists, target.listingId))) {
      return open(manageSheet, target);
    }

    const isLate = presses.begin();
    quickAdding.current = target.listingId;
    const list = await quickAddToLastList(target.listingId, favoritedFrom, browsedId);
    // Cleared before the late check, or an answer that came too late would leave this heart dead.
    quickAdding.current = undefined;
    if (isLate()) return;
    if (!list) return open(manageSheet, target);
    const onChange = () => open(manageSheet, target);
    showFavoritesSavedToast([list], favoritedFrom, { variant: 'quick', onChange, bottomOffset });
  }

  const value = {
    handleFavorite(event: GestureResponderEvent | undefined, id: number, listId?: number) {
      if (!id) return;
      event?.stopPropagation();
      onNeedsAuthOrCompletion(() => void resolveFavoritePress({ listingId: id, collectionId: listId }));
    },
    // Uses the subscribed `collections`, so a change in the lists gives the hearts a new value to
    // draw from.
    shouldShowFavorite: (listId: number | undefined, id: number | string) => isSaved(collections, id, listId),
  };

  return (
    <CollectionsProvider value={value}>
      {children}
      <DeleteListFromCollection sheetRef={removeSheet} loading={isRemoving} onDelete={handleListRemoval} />
      <ManageCollectionsSheet
        forwardRef={manageSheet}
        listingId={listingId?.toString()}
        favoritedFrom={favoritedFrom}
        onSaveComplete={closeManageSheet}
        onCreate={openCreateSheet}
        onChangeList={openManageSheet}
      />
      <FavoriteListManagement
        sheetRef={createSheet}
        listingId={listingId}
        favoritedFrom={favoritedFrom}
        onCreation={openManageSheet}
      />
    </CollectionsProvider>
  );
}
