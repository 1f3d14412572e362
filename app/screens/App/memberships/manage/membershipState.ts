import { readIso, type TimeText } from '@/components/utils/time/readTime';
import { type DayForm, writeInstant } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { AutoRenewState, PremiumStatus, PremiumType } from '@/core/enums/membership';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import type { Premium } from '@/domain/memberships/membershipDocuments';

const HELD: PremiumStatus[] = [PremiumStatus.ACTIVE, PremiumStatus.TRIAL, PremiumStatus.PENDING];
/** These keep their benefits until the end of what is paid. */
const ENDING: PremiumStatus[] = [PremiumStatus.PAUSED, PremiumStatus.CANCELED];

export const isRenewing = ({ autoRenewState }: Premium) => autoRenewState === AutoRenewState.ENABLED;

export const isPaused = ({ status }: Premium) => status === PremiumStatus.PAUSED;

/** Also while its payment is under way: nobody should be asked to pay for it again. */
export const isHeld = ({ status }: Premium) => HELD.includes(status);

const isOver = ({ endDatetimeUtc }: Premium) => readIso(endDatetimeUtc) <= Date.now();

/** Whether its benefits hold now. */
export function isRunning(membership: Premium) {
  if (isHeld(membership)) return isRenewing(membership) || !isOver(membership);
  return ENDING.includes(membership.status) && !isOver(membership);
}

/** Whether it may charge again unless somebody stops it: a paused one does so next summer. */
export function canCancel(membership: Premium) {
  if (membership.type === PremiumType.SUMMER) return false;
  if (isPaused(membership) || membership.status === PremiumStatus.PAYMENT_FAILED) return true;
  return isHeld(membership) && isRenewing(membership);
}

const APRIL = 3;
const MAY = 4;
const SEPTEMBER = 8;

/** Most pools are closed from September to March. */
export function isOffSeason() {
  const month = new Date().getMonth();
  return month >= SEPTEMBER || month < APRIL;
}

const SOUTHERN: Region[] = [Region.AU, Region.NZ];

/** One pause is for one off season, and lasts until the northern summer: the south would miss its own. */
export function canPause(membership: Premium) {
  if (SOUTHERN.includes(Localization().getRegion())) return false;
  const today = new Date();
  const year = today.getMonth() >= SEPTEMBER ? today.getFullYear() : today.getFullYear() - 1;
  const hasPaused = readIso(membership.pausedAt) >= new Date(year, SEPTEMBER, 1).getTime();
  return membership.type === PremiumType.REGULAR && isHeld(membership) && isOffSeason() && !hasPaused;
}

/** Empty for a date that is missing. */
export const formatDay = (date: TimeText, form: DayForm = 'Jul 04, 2024') =>
  writeInstant(date, form, DEVICE_ZONE);

/** The day on which a pause ends that began on `date`: in the summer of the year after it. */
export function formatPauseEnd(date: TimeText, form?: DayForm) {
  const year = Number(formatDay(date, '2024'));
  return year ? formatDay(new Date(year + 1, MAY, 1, 12).toISOString(), form) : '';
}
