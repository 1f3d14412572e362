import { storage } from '@/platform/storage';

// Per user, the booking whose "promotion unlocked" sheet the guest home has yet to show. Nothing here rejects:
// at worst a sheet is missed.

const KEY = 'guest-referral-pending-booking-ids';

type UserId = string | number;
type BookingIdsByUser = Record<UserId, string>;

// The promise is held, not its value, so that calls during the first read share one map.
let held: Promise<BookingIdsByUser> | undefined;

function load() {
  held ??= storage
    .getItem(KEY)
    .then((text) => {
      const stored = text ? JSON.parse(text) : undefined;
      return stored?.constructor === Object ? stored : {};
    })
    .catch(() => ({}));
  return held;
}

const save = (ids: BookingIdsByUser) => storage.setItem(KEY, JSON.stringify(ids)).catch(() => {});

export async function markPromotionUnlockedSheetPending(userId: UserId, bookingId?: string | null) {
  if (!bookingId) return;
  const ids = await load();
  ids[userId] = bookingId;
  await save(ids);
}

export async function peekPendingPromotionBookingId(userId: UserId): Promise<string | undefined> {
  return (await load())[userId];
}

export async function hasPendingPromotionBookingId(userId: UserId) {
  return !!(await peekPendingPromotionBookingId(userId));
}

export async function consumePendingPromotionBookingId(userId: UserId): Promise<string | undefined> {
  const ids = await load();
  const bookingId = ids[userId];
  if (!bookingId) return undefined;
  delete ids[userId];
  await save(ids);
  return bookingId;
}

export async function clearPromotionUnlockedSheetPending(userId: UserId) {
  await consumePendingPromotionBookingId(userId);
  held = undefined;
}
