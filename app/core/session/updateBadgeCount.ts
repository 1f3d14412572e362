import { badge } from '@/platform/badge';

/** Pushes raise the badge; the app only clears it, and only when it knows that nothing is unread. */
export function updateBadgeCount(unread: unknown) {
  if (unread === false) badge.setCount(0).catch(() => {});
}
