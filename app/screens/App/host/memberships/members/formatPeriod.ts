import type { GuestPass } from '@/domain/passes/passFragments';
import { formatDate } from '@/domain/passes/upsell/formatDate';

/** "Mar 7 - Apr 6" */
export const formatPeriod = ({ start, end }: Pick<GuestPass, 'start' | 'end'>) =>
  `${formatDate(start)} - ${formatDate(end)}`;
