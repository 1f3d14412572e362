import { formatInZone } from '@/components/utils/time/formatInZone';
import { readSql, type TimeText } from '@/components/utils/time/readTime';
import type { Zone } from '@/components/utils/time/zones';

/** A booking's UTC time as the clocks of its listing show it, or those of the device without a zone. */
export const formatTime = (time: TimeText, zone: Zone, pattern = 'h:mm a') =>
  formatInZone(readSql(time), zone, pattern);
