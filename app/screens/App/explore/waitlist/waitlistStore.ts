import { createUserStore } from '@/core/stores/createUserStore';

type Entry = { running: number; joined: boolean };

type WaitlistState = {
  waitlists: Record<string, Entry | undefined>;
  noteSent(key: string): void;
  noteAnswered(key: string, joined: boolean): void;
};

/** Outlives the cards: one leaves the list when it is scrolled away, and when a new search begins. */
export const useWaitlistStore = createUserStore<WaitlistState>((set, get) => {
  function change(key: string, requests: number, joined: boolean) {
    const { waitlists } = get();
    const before = waitlists[key] ?? { running: 0, joined: false };
    const entry = { running: before.running + requests, joined: before.joined || joined };
    set({ waitlists: { ...waitlists, [key]: entry } });
  }

  return {
    waitlists: {},
    noteSent: (key) => change(key, 1, false),
    noteAnswered: (key, joined) => change(key, -1, joined),
  };
});
