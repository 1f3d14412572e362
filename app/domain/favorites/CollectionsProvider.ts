import { createContext, use } from 'react';
import type { GestureResponderEvent } from 'react-native';

type Collections = {
  /** `collectionId` names the list that is being browsed, if one is. */
  handleFavorite(event: GestureResponderEvent | undefined, listingId: number, collectionId?: number): void;
  /** Whether that list holds the listing; without a list, whether any does. */
  shouldShowFavorite(collectionId: number | undefined, listingId: number | string): boolean;
};

export const CollectionsProvider = createContext<Collections | undefined>(undefined);
CollectionsProvider.displayName = 'Collections';

export function useCollectionsProvider() {
  const collections = use(CollectionsProvider);
  if (!collections) throw new Error('A heart needs a CollectionsDialogs around it.');
  return collections;
}
