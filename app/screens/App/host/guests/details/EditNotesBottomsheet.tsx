/*
 * Lets the host write a note about a guest in a bottom sheet. The outer component owns the sheet
 * and its two ways out, while the inner editor owns the text being typed. Saving or leaving first
 * tells the parent what was chosen and then dismisses the sheet; `onClose` follows from the sheet
 * itself, and is the moment for the parent to unmount it.
 */
import { Button, colors, presets, proTabManageGuests, Typography } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, horizontalSpacing, type SheetHandle, useSnapPoints } from '@/components';
import { SheetTextBox } from '@/components/form/text/SheetTextBox';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import { Logger } from '@/core/logging/Logger';

const { editNote: copy } = proTabManageGuests.manageGuests.popup;

/** The height that shows all five lines of a note. */
const CONTENT_HEIGHT = 358;

type Props = {
  /**
   * Read once, when the editor mounts. A later change of this prop does not replace what the host
   * has typed.
   */
  initialNote: string;
  /**
   * Gets the text just as typed: untrimmed, and empty if the host has cleared the note.
   */
  onSaved(note: string): void;
  /** Called when the host leaves without saving. */
  onDiscard(): void;
  /** Called once the sheet has closed. */
  onClose(): void;
};

/** Opens as soon as it is mounted. Only its own buttons close it, so that no words are lost to a slip. */
export function EditNotesBottomsheet({ onClose, onSaved, onDiscard, initialNote }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // An effect, because the ref is still null during the first render. The empty list keeps later
  // renders from presenting the sheet again.
  useEffect(() => sheet.current?.present(), []);

  // Shared by the cross and by the sheet's own close request, so both drop the draft in the same
  // way.
  function leave() {
    onDiscard();
    sheet.current?.dismiss();
  }

  // The log gets the length alone, not the words of the note. `onSaved` is not awaited: the sheet
  // closes at once, and the parent has to deal with a save that fails.
  function save(note: string) {
    Logger.info('manage-guests.edit-note.save', { length: note.length });
    onSaved(note);
    sheet.current?.dismiss();
  }

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      accessibilityLabel={copy.title}
      snapPoints={useSnapPoints(40, CONTENT_HEIGHT)}
      backdropBehavior="none"
      enablePanDownToClose={false}
      enableContentPanningGesture={false}
      keyboardBehavior="interactive"
      onRequestClose={leave}
      onClose={onClose}
      style={styles.sheet}
    >
      <Editor initialNote={initialNote} onSave={save} onLeave={leave} />
    </BottomSheet>
  );
}

type EditorProps = { initialNote: string; onSave(note: string): void; onLeave(): void };

/**
 * Keeps the draft in its own state, so a keystroke renders this part again and not the sheet
 * around it. The text leaves only through `onSave`; `onLeave` carries none.
 */
function Editor({ initialNote, onSave, onLeave }: EditorProps) {
  const [note, setNote] = useState(initialNote);

  return (
    <View style={styles.content}>
      <View style={styles.header}>
        <Typography
          role="heading"
          variant="title"
          size="sm"
          weight="bold"
          numberOfLines={2}
          style={styles.title}
        >
          {copy.title}
        </Typography>
        <SheetCross onPress={onLeave} />
      </View>
      <SheetTextBox label={copy.title} placeholder={copy.placeholder} value={note} onChangeText={setNote} />
      <Typography size="sm" color="text-secondary">
        {copy.description}
      </Typography>
      <Button buttonStyle="capsule" size="lg" fullWidth onPress={() => onSave(note)}>
        {copy.cta}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: colors['background-elevated'],
  },
  content: {
    flex: 1,
    gap: presets[2],
    paddingVertical: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[3], marginBottom: presets[1] },
  title: { flex: 1 },
});
