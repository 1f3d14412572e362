/*
 * Holds the hub's open tab and search in one state, together with the listing they belong to. The
 * setters merge into the latest state, so two calls in one event both count.
 */
import { useState } from 'react';
import { ManageCategory } from '@/core/enums/manage';

type View = { activeTab: ManageCategory; searchQuery: string; isSearchOpen: boolean };

const FIRST: View = { activeTab: ManageCategory.Todos, searchQuery: '', isSearchOpen: false };

/** Where in the hub the host is. Another listing begins with its to-dos. */
export function useHubView(listingId: string) {
  const [{ of, ...view }, setView] = useState({ ...FIRST, of: listingId });
  // Set while rendering, so React starts over before listing 1's search could show under listing
  // 2; an effect would come a frame late.
  if (of !== listingId) setView({ ...FIRST, of: listingId });
  const change = (changes: Partial<View>) => setView((known) => ({ ...known, ...changes }));

  return {
    ...view,
    setActiveTab: (activeTab: ManageCategory) => change({ activeTab }),
    setSearchQuery: (searchQuery: string) => change({ searchQuery }),
    setIsSearchOpen: (isSearchOpen: boolean) => change({ isSearchOpen }),
  };
}
