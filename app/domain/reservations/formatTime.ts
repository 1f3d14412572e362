import { readSql, type TimeText } from '@/components/utils/time/readTime';
import { writeInstant } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';

/** An older name for `writeInstant`, with a pattern of date-fns. */
export const formatTime = (time: TimeText, zone: Zone, pattern = 'h:mm a') =>
  writeInstant(readSql(time), { pattern }, zone);
