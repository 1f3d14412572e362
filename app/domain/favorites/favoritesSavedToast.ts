/*
 * Shows and withdraws the toasts about saved and removed favourites. Both kinds go through `show`,
 * which displays them at once or after a delay, and they share one timer and one flag at module
 * level. So a newer toast replaces one that is still waiting, and `withdrawFavoritesToast` can
 * cancel either kind.
 */
import { hideToast, showToast } from '@/core/toast/showToast';
import type { ToastParameters, ToastRequest } from '@/core/toast/ToastRequest';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { FavoritedFrom } from './favoritedFrom';
import type { FavCollection } from './favoritesStore';

const VISIBILITY_MS = 5000;

type Placement = { bottomOffset?: number; delay?: number };
type Options = Placement & Pick<ToastParameters['favoritesSaved'], 'variant' | 'onChange'>;

let pending: ReturnType<typeof setTimeout> | undefined;
/**
 * Set when a toast is really displayed, not when it is scheduled, and cleared on withdrawal.
 */
let hasShown = false;

function show(request: ToastRequest, { bottomOffset = 0, delay = 0 }: Placement) {
  const now = () => {
    hasShown = true;
    showToast({
      position: 'bottom',
      bottomOffset,
      swipeable: true,
      visibilityTime: VISIBILITY_MS,
      ...request,
    });
  };
  // Has to come before the new timer is set, or the older toast would still appear later with its
  // handle lost.
  clearTimeout(pending);
  if (delay > 0) pending = setTimeout(now, delay);
  else now();
}

/** The quick variant stays, so that its "Change" link can be reached at leisure. */
export function showFavoritesSavedToast(
  list: FavCollection[],
  favoritedFrom: FavoritedFrom | undefined,
  { variant = 'default', onChange, ...placement }: Options = {},
) {
  const props = { list, fromPlp: favoritedFrom === 'details', onChange, variant };
  // Only the default variant with several lists hides by itself: two lists give true, one list
  // gives false.
  const autoHide = variant !== 'quick' && list.length > 1;
  show({ type: ToastTypes.FAVORITES_SAVED, props, autoHide }, placement);
}

export function showListingRemovedToast([first, ...others]: FavCollection[], placement: Placement) {
  if (!first) return;
  const text1 =
    others.length > 0 ? 'Listing removed from multiple collections' : `Listing removed from “${first.name}”`;
  show({ type: ToastTypes.FAVORITES_SUCCESS, text1 }, placement);
}

/** Takes back a toast about favourites, also one that is still to come. */
export function withdrawFavoritesToast() {
  clearTimeout(pending);
  // If no favourites toast was shown since the last withdrawal, whatever toast is up is left
  // alone.
  if (hasShown) hideToast();
  hasShown = false;
}

export function dismissFavoritesSavedToastOnScroll() {
  hideToast();
}
