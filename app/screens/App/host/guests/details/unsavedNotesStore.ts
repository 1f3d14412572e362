import { createUserStore } from '@/core/stores/createUserStore';

type UnsavedNote = { text: string; isSaving: boolean };

type UnsavedNotesState = {
  /** By the guest's id. */
  notes: Partial<Record<string, UnsavedNote>>;
  /** Returns a function to be told how the save went. It counts unless a later save has begun. */
  beginSave(guestId: string, text: string): (isSaved: boolean) => void;
  /** Drops a note, unless it is being saved. */
  discard(guestId: string): void;
};

/** Notes that the server has not confirmed. The next edit begins with them, so that no words are lost. */
export const unsavedNotesStore = createUserStore<UnsavedNotesState>((set, get) => {
  const put = (guestId: string, note?: UnsavedNote) => set({ notes: { ...get().notes, [guestId]: note } });

  return {
    notes: {},
    beginSave(guestId, text) {
      const note = { text, isSaving: true };
      put(guestId, note);
      return (isSaved) => {
        if (get().notes[guestId] === note) put(guestId, isSaved ? undefined : { text, isSaving: false });
      };
    },
    discard(guestId) {
      if (!get().notes[guestId]?.isSaving) put(guestId);
    },
  };
});
