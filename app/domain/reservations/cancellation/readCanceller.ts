import { CANCELLED } from '@/domain/bookings/statusGroups';

export type Canceller = 'guest' | 'host' | 'support';

const ROLES: Partial<Record<string, Canceller>> = { Swimmer: 'guest', Host: 'host' };

/** Who has called a booking off. Absent while it stands. */
export const readCanceller = (booking: {
  status: number;
  cancelled_by_role?: string | null;
}): Canceller | undefined =>
  CANCELLED.includes(booking.status) ? (ROLES[booking.cancelled_by_role ?? ''] ?? 'support') : undefined;
