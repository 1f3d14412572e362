import { createUserStore } from '@/core/stores/createUserStore';

type MessageState = {
  /** What is typed and not sent yet, by the id of the person whom it is for. Both composers write it. */
  drafts: Readonly<Record<string, string | undefined>>;
  setDraft(personId: string, message?: string): void;
};

/** Only in memory: what people write to each other is not stored before it is sent. */
export const useMessageStore = createUserStore<MessageState>((set) => ({
  drafts: {},
  setDraft: (personId, message) => set(({ drafts }) => ({ drafts: { ...drafts, [personId]: message } })),
}));
