import { createUserStore } from '@/core/stores/createUserStore';

type InquiryDrafts = {
  /** By the listing's id. */
  messages: Partial<Record<string, string>>;
  keep(listingId: string, message?: string): void;
};

/** What a guest has begun to write to a host, and finds again however they left. */
export const useInquiryDrafts = createUserStore<InquiryDrafts>((set) => ({
  messages: {},
  keep: (listingId, message) => set(({ messages }) => ({ messages: { ...messages, [listingId]: message } })),
}));
