/*
 * Holds the steps behind the list sheets apart from any component: opening and closing a sheet,
 * sharing a list, and going on after a new one was made. Effects come in as arguments, so the
 * order of the steps can be checked without drawing anything.
 */
import type { RefObject } from 'react';
import type { SheetHandle } from '@/components';
import type { InviteRequest } from '@/domain/favorites/FavoriteListInviteSheetsService';
import type { FavoritedFrom } from '@/domain/favorites/favoritedFrom';
import type { FavCollection } from '@/domain/favorites/favoritesStore';

/** What the sheets of this screen report as their origin. */
export const FAVORITED_FROM = 'favorites' satisfies FavoritedFrom;

export const TestIds = { cta: 'FavoriteListIntroInviteBannerCTA' } as const;

type Sheet = RefObject<SheetHandle | null>;

/**
 * A sheet that is not mounted has a null ref, and the call is then skipped.
 */
export const presentSheet = (sheet: Sheet) => sheet.current?.present();
export const dismissSheet = (sheet: Sheet) => sheet.current?.dismiss();

type Sharing = {
  trackShare(list: { favoriteCollectionId: number }): void;
  showInviteFriends(request: InviteRequest): void;
};

export function shareFavoriteCollection(
  favoriteList: FavCollection,
  { trackShare, showInviteFriends }: Sharing,
) {
  // Reported before the invite opens, so the press counts whatever the guest does next.
  trackShare({ favoriteCollectionId: favoriteList.id });
  showInviteFriends({ favoriteList, isCollaborator: false });
}

type Creation = { closeCreateSheet(): void; openAddToListFlow(): void };

/** The new list is shown at once among the others. */
export function handleListCreation({ closeCreateSheet, openAddToListFlow }: Creation) {
  // Closing comes first, so the sheet of lists does not open over this one.
  closeCreateSheet();
  openAddToListFlow();
}
