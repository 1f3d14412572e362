import { storage } from '@/platform/storage';

/**
 * The keys that stores are persisted under, by owner; a store is refused any other. They stand here because a
 * store's module may never load in a run, and its copy must go at sign-out all the same.
 */
const KEYS = {
  user: [
    'app-store',
    'user-store',
    'today-tab-store',
    'host-to-do-store',
    'host-manage-tab-display',
    'referral-milestones-store',
    'guest-referral-pending-booking-ids',
    'awaited-payment',
    'listing-text-drafts',
    'address-drafts',
    'opening-offers',
    'unsent-messages',
    'passes-room',
    'hub-titles',
  ],
  device: ['search-store', 'sheets-store', 'all-search-filters-storage'],
} as const;

export type Owner = keyof typeof KEYS;
export type StoredKey<Of extends Owner = Owner> = (typeof KEYS)[Of][number];

type Read = { arrived: Promise<void>; text?: string | null };

const reads = new Map<StoredKey, Read>();

function startRead(key: StoredKey) {
  const read: Read = {
    arrived: storage.getItem(key).then((text) => {
      read.text = text;
    }),
  };
  reads.set(key, read);
  return read;
}

/** Fetches the texts and loads no store, so that one whose module loads later is whole from its first use. */
export function readStoredCopiesAhead() {
  for (const key of [...KEYS.user, ...KEYS.device]) {
    // A failure is for the store to tell, when it asks.
    if (!reads.has(key)) startRead(key).arrived.catch(() => {});
  }
}

/** Hands the copy over: at once if it was read ahead, and never if it has been removed meanwhile. */
export async function takeStoredCopy(key: StoredKey, restore: (text: string) => void) {
  const read = reads.get(key) ?? startRead(key);
  try {
    if (read.text === undefined) await read.arrived;
    if (read.text && reads.get(key) === read) restore(read.text);
  } finally {
    reads.delete(key);
  }
}

export function removeStoredCopy(key: StoredKey) {
  reads.delete(key);
  return storage.removeItem(key);
}

export function removeStoredCopies(owner: Owner) {
  for (const key of KEYS[owner]) removeStoredCopy(key).catch(() => {});
}
