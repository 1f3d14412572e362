/*
 * Gives the shape of a waitlist subscription, and the state in which a world keeps them per user.
 */
import { areaState } from '../data/areaState';

export interface WaitlistSubscription {
  email: string;
  fullName: string;
  listingType?: string | null;
  fullAddress?: string | null;
  phone?: string | null;
  useCaseId?: number | null;
}

/** By user id, oldest first. */
export const waitlistsOf = areaState(() => new Map<number, WaitlistSubscription[]>());
