import type { Ref } from 'react';
import type { SheetHandle } from '@/components';
import type { FavCollection } from '@/domain/favorites/favoritesStore';

export type SharedList = Omit<FavCollection, 'listing_ids' | 'cover_image_url'>;

type Props = {
  /** Absent while it loads. */
  favoriteList?: SharedList;
  isCollaborator?: boolean;
  /** Only the sheets, without the card. */
  hideContent?: boolean;
  /** Opens the invite sheet. */
  incomingRef?: Ref<SheetHandle>;
};

export function FavoriteListInvite(_props: Props) {
  return null;
}
