import { storage } from '@/platform/storage';

type ListingId = number | string;

const keyOf = (listingId: ListingId) => `lagunex:pool_passes_intro_seen:${listingId}`;

/** Whether the host has been introduced to the passes of this listing. */
export const hasSeenPoolPassesIntro = async (listingId: ListingId) =>
  (await storage.getItem(keyOf(listingId))) === 'true';

export const markPoolPassesIntroSeen = (listingId: ListingId) => storage.setItem(keyOf(listingId), 'true');
