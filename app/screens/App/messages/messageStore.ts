import { createUserStore } from '@/core/stores/createUserStore';

type MessageState = {
  /** What is typed and not sent yet. Both composers write it. */
  message?: string;
  setMessage(message?: string): void;
};

export const useMessageStore = createUserStore<MessageState>((set) => ({
  message: undefined,
  setMessage: (message) => set({ message }),
}));
