/*
 * Works out which lists are ticked for a listing and sends the differences when the user saves.
 * The stored lists give the starting point, and `ticked` and `unticked` hold only what the user
 * changed; additions, removals and the visible selection are derived from these on each render.
 * Saving sends the additions and then the removals, tracks what succeeded, and shows toasts only
 * if nothing failed and the sheet is still in front.
 */
import { useState } from 'react';
import { useSubmit } from '@/components';
import { askForReviewIfDue } from '@/domain/favorites/askForReviewIfDue';
import type { FavoritedFrom } from '@/domain/favorites/favoritedFrom';
import { getCollectionsContainingListing, pickCollections } from '@/domain/favorites/favoriteRules';
import { showFavoritesSavedToast, showListingRemovedToast } from '@/domain/favorites/favoritesSavedToast';
import { type FavCollection, useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { trackFavoriteEvents } from '@/domain/favorites/favoriteTracking';
import { addToLists, removeFromLists } from '@/domain/favorites/listChanges';

/** The sheet has gone by then. */
const TOAST_DELAY_MS = 350;

export type SelectionOptions = {
  listingId?: string;
  favoritedFrom?: FavoritedFrom;
  /**
   * Handed to the toasts, which must clear the tab bar or footer of the page below the sheet.
   */
  bottomOffset: number;
  onSaveComplete?(): void;
  onChangeList?(): void;
};

/**
 * The ticks of the save sheet, held as differences to the stored lists: they then outlast a list that is created
 * meanwhile, and a save of which one half failed leaves just that half to be sent again.
 */
export function useListSelection({
  listingId,
  favoritedFrom,
  bottomOffset,
  onSaveComplete,
  onChangeList,
}: SelectionOptions) {
  const collections = useFavoritesStore((state) => state.collections);
  const [ticked, setTicked] = useState<number[]>([]);
  const [unticked, setUnticked] = useState<number[]>([]);

  const holders = getCollectionsContainingListing(collections, listingId);
  // A list that already holds the listing is no addition. Once a save has reached the store, its
  // ticks therefore drop out here by themselves, and `ticked` need not be cleared.
  const additions = pickCollections(collections, ticked)
    .map(({ id }) => id)
    .filter((id) => !holders.includes(id));
  const removals = holders.filter((id) => unticked.includes(id));
  // With holders 1 and 2, 5 ticked and 2 unticked, the additions are 5, the removals are 2 and the
  // selection is 1 and 5.
  const selection = [...holders.filter((id) => !removals.includes(id)), ...additions];

  function toggleList({ id }: FavCollection) {
    const isOn = !selection.includes(id);
    // Taking the id out before it is added keeps it from appearing twice, and each toggle leaves
    // it in at most one of the two arrays.
    const without = (ids: number[]) => ids.filter((each) => each !== id);
    setTicked((ids) => (isOn ? [...without(ids), id] : without(ids)));
    setUnticked((ids) => (isOn ? without(ids) : [...ids, id]));
  }

  function showSuccessToast(ids: number[], delay: number) {
    const lists = buildToastList(ids);
    if (lists.length === 0) return;
    const variant = lists.length === 1 ? 'quick' : 'default';
    showFavoritesSavedToast(lists, favoritedFrom, { variant, onChange: onChangeList, bottomOffset, delay });
  }

  function confirmSave() {
    if (additions.length > 0) return showSuccessToast(selection, TOAST_DELAY_MS);
    // A list just made from the sheet already holds the listing, so it is not among the additions.
    // It is confirmed from here instead, unless the user has unticked it since.
    const created = useFavoritesStore.getState().savedFromSheetCollection.map(({ id }) => id);
    showSuccessToast(
      created.filter((id) => selection.includes(id)),
      0,
    );
    showListingRemovedToast(buildToastList(removals), { bottomOffset, delay: TOAST_DELAY_MS });
  }

  const [saveSelection, isSubmitting] = useSubmit(async (isInFront) => {
    // The halves are sent one after the other, and a refused addition does not keep the removals
    // from being tried. A half with nothing to send stays undefined.
    const added =
      additions.length > 0 ? await addToLists(Number(listingId), additions, favoritedFrom) : undefined;
    const removed = removals.length > 0 ? await removeFromLists(Number(listingId), removals) : undefined;
    // A half that failed or was not needed is tracked as an empty array.
    trackFavoriteEvents(
      favoritedFrom,
      String(listingId),
      added?.done ? additions : [],
      removed?.done ? removals : [],
    );
    if (added?.done) useFavoritesStore.getState().setSessionFavoriteSelection(additions.at(-1) ?? null);

    // Compared with false because undefined means that nothing was sent, which is no failure.
    const hasFailed = added?.done === false || removed?.done === false;
    if (hasFailed || !isInFront()) return;
    if (added) void askForReviewIfDue();
    // `additions` and `removals` are still those from when this save began, though the store has
    // moved on; the toasts need exactly these.
    confirmSave();
    onSaveComplete?.();
  });

  // Saving without changes still confirms and calls `onSaveComplete`, but has no request to wait
  // for and so shows no loader.
  const hasChanges = additions.length + removals.length > 0;
  return { selection, toggleList, saveSelection, isSaving: isSubmitting && hasChanges };
}

/** Read from the store, which holds the saved lists by now. */
const buildToastList = (ids: number[]) => pickCollections(useFavoritesStore.getState().collections, ids);
