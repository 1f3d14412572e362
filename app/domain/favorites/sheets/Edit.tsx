/*
 * Renders the form in which a list gets its name. It holds the text being typed and hands it to
 * `onSave`, while `useSubmit` supplies the busy flag for the step. What saving or deleting means
 * is left to the parent.
 */
import { colors, presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, TextInput, useSubmit } from '@/components';
import type { FavCollection } from '@/domain/favorites/favoritesStore';
import { SheetStep } from './SheetStep';

const MAX_NAME_LENGTH = 50;

type Props = {
  title: string;
  /**
   * Its presence decides the mode: with a list the button reads "Save changes" and the delete link
   * appears, without one it reads "Create" and there is no link.
   */
  favoriteList?: Pick<FavCollection, 'name'>;
  /** `isOpen` tells whether the sheet is still there when the answer comes. */
  onSave(name: string, isOpen: () => boolean): Promise<void>;
  onDeletePress(): void;
};

/** Names a new list, or renames one. */
export function Edit({ title, favoriteList, onSave, onDeletePress }: Props) {
  // The given name is only the starting value. If `favoriteList` changes while the form stays
  // mounted, the field keeps what it has, so another list needs a fresh mount.
  const [name, setName] = useState(favoriteList?.name ?? '');
  const [save, isSaving] = useSubmit((isOpen) => onSave(name, isOpen));

  // An empty name can be sent neither way: the keyboard's key has no handler then, and the button
  // is disabled.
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
          onSubmitEditing={name ? save : undefined}
          style={styles.field}
        />
      </View>
      <Button
        preset="fullWidthPrimary"
        text={favoriteList ? 'Save changes' : 'Create'}
        disabled={!name}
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

const styles = StyleSheet.create({
  field: { paddingHorizontal: presets[2], borderColor: colors['border-primary'], boxShadow: [] },
  danger: { color: colors['text-danger'] },
});
