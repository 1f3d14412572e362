import { format } from 'date-fns/format';
import { readDeviceClock } from '@/components/utils/time/readDeviceClock';
import { readIso } from '@/components/utils/time/readTime';

export const formatDate = (isoText: string, pattern = 'MMM d') =>
  format(readDeviceClock(readIso(isoText)), pattern);
