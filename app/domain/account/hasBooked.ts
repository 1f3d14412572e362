import type { User } from '@/core/stores/userStore';

/** Whether a stay of theirs has ended well. */
export const hasBooked = (user: User | null) =>
  user?.verificationsPrivate?.some((record) => record.successful_booking) ?? false;
