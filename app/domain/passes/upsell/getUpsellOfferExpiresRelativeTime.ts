import { formatRelativeTime } from '@/components/utils/time/formatRelativeTime';
import { readIso } from '@/components/utils/time/readTime';

/** "in 40 hours": hours press more than days do. */
export const getUpsellOfferExpiresRelativeTime = (expiresAt: string) =>
  formatRelativeTime(readIso(expiresAt), { hourLimit: 48 });
