import { createUserStore } from '@/core/stores/createUserStore';

type UnsavedNotesState = {
  /** By the guest's id. */
  notes: Partial<Record<string, string>>;
  keep(guestId: string, note: string): void;
  /** Without a note, whatever is kept; else only if no later one has taken its place. */
  drop(guestId: string, note?: string): void;
};

/** Notes that the server has not confirmed. The next edit begins with them, so that no words are lost. */
export const unsavedNotesStore = createUserStore<UnsavedNotesState>((set, get) => ({
  notes: {},
  keep: (guestId, note) => set({ notes: { ...get().notes, [guestId]: note } }),
  drop(guestId, note) {
    const { [guestId]: kept, ...others } = get().notes;
    if (note === undefined || note === kept) set({ notes: others });
  },
}));
