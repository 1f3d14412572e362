/*
 * Holds a map from user to booking id in memory and mirrors it to storage as JSON. Loading the
 * module starts the restore; peeking and consuming wait for it, while marking writes to the store
 * at once.
 */
import { createUserStore } from '@/core/stores/createUserStore';
import { persist } from '@/core/stores/persist';
import { storage } from '@/platform/storage';

// Per user, the booking whose "promotion unlocked" sheet the guest home has yet to show. Nothing here rejects:
// at worst a sheet is missed.

const KEY = 'guest-referral-pending-booking-ids';

type UserId = string | number;

const pendingStore = createUserStore<Record<UserId, string | undefined>>(() => ({}));

const restored = persist(pendingStore, {
  key: KEY,
  read(text) {
    const stored = JSON.parse(text);
    // Turns away null and arrays, which also parse as JSON.
    return stored?.constructor === Object ? stored : undefined;
  },
  write: (ids) => storage.setItem(KEY, JSON.stringify(ids)).catch(() => {}),
}).catch(() => {});

export async function markPromotionUnlockedSheetPending(userId: UserId, bookingId?: string | null) {
  // The state is merged, so other users' entries stay.
  if (bookingId) pendingStore.setState({ [userId]: bookingId });
}

export async function peekPendingPromotionBookingId(userId: UserId): Promise<string | undefined> {
  await restored;
  return pendingStore.getState()[userId];
}

export async function hasPendingPromotionBookingId(userId: UserId) {
  return !!(await peekPendingPromotionBookingId(userId));
}

export async function consumePendingPromotionBookingId(userId: UserId): Promise<string | undefined> {
  await restored;
  const bookingId = pendingStore.getState()[userId];
  // Nothing is awaited between the read and this reset, so two callers cannot both get the id.
  if (bookingId) pendingStore.setState({ [userId]: undefined });
  return bookingId;
}

export async function clearPromotionUnlockedSheetPending(userId: UserId) {
  await consumePendingPromotionBookingId(userId);
}
