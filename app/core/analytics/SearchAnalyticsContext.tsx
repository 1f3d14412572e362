import { createContext, type ReactNode, use, useState } from 'react';

type SearchAnalytics = {
  /** The search that led to a listing. A holder, not state: it is read when an event is sent, and draws nothing. */
  searchId: { readonly current: string };
  setSearchId(id: string): void;
};

const Context = createContext<SearchAnalytics | undefined>(undefined);

function createSearchAnalytics(): SearchAnalytics {
  const searchId = { current: '' };
  return {
    searchId,
    setSearchId(id) {
      searchId.current = id;
    },
  };
}

export function SearchAnalyticsContext({ children }: { children: ReactNode }) {
  const [value] = useState(createSearchAnalytics);
  return <Context value={value}>{children}</Context>;
}

export function useSearchAnalytics() {
  const value = use(Context);
  if (!value) throw new Error('useSearchAnalytics needs the SearchAnalytics context above it');
  return value;
}
