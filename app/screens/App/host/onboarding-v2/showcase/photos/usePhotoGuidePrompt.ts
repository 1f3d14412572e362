import { type RefObject, useEffect } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { storage } from '@/platform/storage';

type Prompt = {
  infoSheet: RefObject<SheetHandle | null>;
  listingId: string | number | undefined;
  /** Whoever comes for the guide sees it introduced each time. */
  isAskedFor: boolean;
  /** Unknown until they have loaded. */
  hasPhotos: boolean | undefined;
};

/** Introduces the photo guide, once for each listing, to a host who has no photos yet. */
export function usePhotoGuidePrompt({ infoSheet, listingId, isAskedFor, hasPhotos }: Prompt) {
  const isFocused = useIsScreenFocused();
  const isDue = isFocused && hasPhotos !== undefined && (isAskedFor || !hasPhotos);

  useEffect(() => {
    if (!isDue || listingId === undefined) return;
    let isCancelled = false;
    const present = () => {
      if (!isCancelled) infoSheet.current?.present();
    };

    async function maybeShowPhotoGuide() {
      const key = `photo_guide_info_shown_${listingId}`;
      // Shown once too often is better than never.
      const wasShown = await storage.getItem(key).catch(() => null);
      if (isCancelled || wasShown) return;
      present();
      await storage.setItem(key, 'true').catch(() => {});
    }

    const frame = isAskedFor ? requestAnimationFrame(present) : undefined;
    if (!isAskedFor) void maybeShowPhotoGuide();
    const sheet = infoSheet.current;
    return () => {
      isCancelled = true;
      if (frame !== undefined) cancelAnimationFrame(frame);
      sheet?.dismiss();
    };
  }, [isDue, isAskedFor, listingId, infoSheet]);
}
