import type { User } from '@/core/stores/userStore';

/** Whether the user has completed a booking. */
export const hasBooked = (user: User | null) =>
  user?.verificationsPrivate?.some((record) => record.successful_booking) ?? false;
