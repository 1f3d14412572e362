import { readIso } from '@/components/utils/time/readTime';
import { toOffset } from '@/components/utils/time/serverTimes';
import { DEVICE_ZONE, getInstantInZone, type Zone } from '@/components/utils/time/zones';

/** The device's where the zone is missing or unknown: "-07:00". */
const offsetAt = (instant: number, zone: Zone) => toOffset(instant, zone) || toOffset(instant, DEVICE_ZONE);

/** How far the listing's clocks are from UTC at this moment. */
export const getListingTzOffset = (zone?: Zone) => offsetAt(Date.now(), zone);

/** The offset at noon of a day ("yyyy-MM-dd"), which may lie beyond a change of the clocks. */
export function getListingTzOffsetOn(zone: Zone, day: string | null | undefined) {
  const noon = getInstantInZone(readIso(day && `${day}T12:00`), zone);
  return Number.isNaN(noon) ? getListingTzOffset(zone) : offsetAt(noon, zone);
}
