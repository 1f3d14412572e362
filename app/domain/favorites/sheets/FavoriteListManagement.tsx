/*
 * Shows a modal sheet with two steps: a form that names a list, and a confirmation before one is
 * deleted. Whether `favoriteList` is given decides if the form renames or creates. Each action
 * runs through `useSubmit`, awaits its change from `listChanges`, and goes on to tracking and
 * closing only if the answer is `done`. A dismissal puts the sheet back to the form, so the next
 * opening does not start at the confirmation.
 */
import { colors, presets } from 'korvane';
import pluralize from 'pluralize';
import { type Ref, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button, CustomSheet, DoubleTapGuard, type SheetHandle, TextInput, useSubmit } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { FavoritedFrom } from '@/domain/favorites/favoritedFrom';
import { type FavCollection, useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { getCollectionTrackAttributes, trackFavoriteEvents } from '@/domain/favorites/favoriteTracking';
import { createList, deleteList, renameList } from '@/domain/favorites/listChanges';
import { SheetStep } from './SheetStep';
import { StepStart } from './StepStart';

/**
 * The sheet needs no `listing_ids`, so a caller can pass a list without them.
 */
type EditedList = Omit<FavCollection, 'listing_ids'>;

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** Without it, the sheet creates a list. */
  favoriteList?: EditedList;
  /** Goes into the new list. */
  listingId?: number;
  /**
   * Used only to track a listing that goes into a new list; 'search' when left out.
   */
  favoritedFrom?: FavoritedFrom;
  /**
   * Runs after the sheet was told to close, and not at all if the user had closed it before the
   * answer came.
   */
  onCreation?(): void;
  onDelete?(): void;
  /**
   * Runs on every dismissal that the sheet reports, not just after a change.
   */
  onClose?(): void;
};

/** The sheet that creates, renames or deletes a list. */
export function FavoriteListManagement({
  sheetRef,
  favoriteList,
  listingId,
  favoritedFrom = 'search',
  onCreation,
  onDelete,
  onClose,
}: Props) {
  const sheet = useSheetHandle(sheetRef);
  const [step, setStep] = useState<'EDIT' | 'REMOVE'>('EDIT');
  const title = favoriteList ? 'Edit favorite list' : 'Create favorite list';

  function close() {
    sheet.current?.dismiss();
    Keyboard.dismiss();
  }

  async function create(name: string, isOpen: () => boolean) {
    // Without `done` nothing is tracked or closed: the form stays with the typed name, ready for
    // another try.
    if (!(await createList(name, listingId)).done) return;
    // Comes before the check of `isOpen`, because the list exists by now even if the user has
    // closed the sheet meanwhile.
    if (listingId) noteNewList(listingId, favoritedFrom);
    if (!isOpen()) return;
    close();
    onCreation?.();
  }

  async function rename(list: EditedList, name: string, isOpen: () => boolean) {
    if (!(await renameList(list.id, name)).done) return;
    // `list` is still the object that was passed in before the change, so the event carries the
    // old name.
    SegmentService.client?.userPressedSaveFavoriteListChanges(getCollectionTrackAttributes(list));
    if (isOpen()) close();
  }

  // Only moves to the confirmation; nothing is deleted until `remove` runs from there.
  function askToDelete() {
    if (!favoriteList) return;
    setStep('REMOVE');
    SegmentService.client?.userPressedDeleteFavoriteList(getCollectionTrackAttributes(favoriteList));
    // The name field may still have the keyboard open, and the next step has no field for it.
    Keyboard.dismiss();
  }

  // After a deletion the sheet closes in any case, since its list is gone. `onDelete` is held back
  // if the sheet is no longer in front, so a late answer does not set off the caller's next step.
  const [remove, isRemoving] = useSubmit(async (isInFront) => {
    if (!favoriteList || !(await deleteList(favoriteList.id)).done) return;
    SegmentService.client?.userDeletedFavoriteList(getCollectionTrackAttributes(favoriteList));
    close();
    if (isInFront()) onDelete?.();
  });

  // Resetting here rather than in `close` also covers a sheet that the user closes without
  // finishing.
  function handleDismiss() {
    setStep('EDIT');
    onClose?.();
  }

  return (
    // It scrolls, because the keyboard leaves little of a small screen.
    <CustomSheet
      isModal
      wavySheet
      canClose
      addHorizontalSpacing
      useScrollView
      sheetRef={sheet}
      accessibilityLabel={title}
      onDismiss={handleDismiss}
    >
      <StepStart step={step} />
      {step === 'REMOVE' && favoriteList ? (
        <RemoveStep listingCount={favoriteList.listing_count} loading={isRemoving} onDelete={remove} />
      ) : (
        <EditStep
          title={title}
          favoriteList={favoriteList}
          onSave={(name, isOpen) =>
            favoriteList ? rename(favoriteList, name, isOpen) : create(name, isOpen)
          }
          onDeletePress={askToDelete}
        />
      )}
    </CustomSheet>
  );
}

/** The answer does not say which list is new: it is the last that the user owns. */
function noteNewList(listingId: number, favoritedFrom: FavoritedFrom) {
  const favorites = useFavoritesStore.getState();
  // Relies on the store keeping a new list behind the user's older ones. With owner flags true,
  // true, false the second list is taken, as the third belongs to someone else.
  const created = favorites.collections.filter((list) => list.is_owner).at(-1);
  trackFavoriteEvents(favoritedFrom, String(listingId), [created?.id], []);
  if (!created) return;
  favorites.setSessionFavoriteSelection(created.id);
  // Builds a new array instead of changing the stored one. `useListSelection` reads it on saving,
  // to name a freshly made list in its toast.
  favorites.setSavedFromSheetCollection([...favorites.savedFromSheetCollection, created]);
}

const MAX_NAME_LENGTH = 50;

type EditStepProps = {
  title: string;
  /**
   * Only the name is needed. Its absence also turns the button to 'Create' and hides the link that
   * deletes.
   */
  favoriteList?: Pick<FavCollection, 'name'>;
  /** `isOpen` tells whether the sheet is still there when the answer comes. */
  onSave(name: string, isOpen: () => boolean): Promise<void>;
  onDeletePress(): void;
};

/** Names a new list, or renames one. */
function EditStep({ title, favoriteList, onSave, onDeletePress }: EditStepProps) {
  // Read once, on mounting: a later change of the stored name does not overwrite what is being
  // typed. Going to the confirmation unmounts the form, so unsaved text is dropped there.
  const [name, setName] = useState(favoriteList?.name ?? '');
  // A name of spaces alone, such as ' ', trims to nothing. This blocks both ways to save: the
  // button and the keyboard's done key.
  const isNamed = name.trim() !== '';
  // The spinner of `SheetStep` follows `isSaving`, which covers the whole of `onSave`, so that
  // function must not resolve before its request is answered.
  const [save, isSaving] = useSubmit((isOpen) => onSave(name, isOpen));

  return (
    <SheetStep title={title} loading={isSaving}>
      <View>
        <TextInput
          isBottomSheet
          aria-label="List name"
          placeholder="My favorite"
          maxLength={MAX_NAME_LENGTH}
          returnKeyType="done"
          value={name}
          onChangeText={setName}
          onSubmitEditing={isNamed ? save : undefined}
          style={styles.field}
        />
      </View>
      <Button
        preset="fullWidthPrimary"
        text={favoriteList ? 'Save changes' : 'Create'}
        disabled={!isNamed}
        onPress={save}
      />
      {favoriteList && (
        <Button
          preset="linkInline"
          text="Delete this list"
          textStyle={styles.danger}
          onPress={onDeletePress}
        />
      )}
    </SheetStep>
  );
}

type RemoveStepProps = { listingCount: number; loading: boolean; onDelete(): void };

/** Asks before a whole list is deleted. */
function RemoveStep({ listingCount, loading, onDelete }: RemoveStepProps) {
  // A count of 3 gives '3 saved listings' and 1 gives '1 saved listing'. An empty list has no
  // count worth warning about, so the message names the list itself.
  const loss = listingCount > 0 ? `${listingCount} saved ${pluralize('listing', listingCount)}` : 'this list';

  return (
    <SheetStep
      title="Are you sure you want to delete?"
      message={`You will permanently lose ${loss}`}
      loading={loading}
    >
      <DoubleTapGuard>
        <Button preset="fullWidthSummerSun" text="Delete this list" onPress={onDelete} />
      </DoubleTapGuard>
    </SheetStep>
  );
}

const styles = StyleSheet.create({
  field: { paddingHorizontal: presets[2], borderColor: colors['border-primary'], boxShadow: [] },
  danger: { color: colors['text-danger'] },
});
