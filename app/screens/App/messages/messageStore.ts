import { createUserStore } from '@/core/stores/createUserStore';

type MessageState = {
  /** What is typed and not sent yet. Both composers write it. */
  message?: string;
  setMessage(message?: string): void;
  recipientId?: string;
  /** Drops what was typed for somebody else. */
  writeTo(recipientId: string): void;
};

export const useMessageStore = createUserStore<MessageState>((set) => ({
  message: undefined,
  setMessage: (message) => set({ message }),
  writeTo: (recipientId) =>
    set((state) => (state.recipientId === recipientId ? state : { recipientId, message: undefined })),
}));
