import { readIso, type TimeText } from '@/components/utils/time/readTime';
import { isoToFormat } from '@/components/utils/time/serverTimes';
import { AutoRenewState, PremiumStatus, PremiumType } from '@/core/enums/membership';
import type { Premium } from '@/domain/memberships/membershipDocuments';

/** One whose payment is under way counts too: nobody should be asked to pay for it again. */
const ACTIVE: PremiumStatus[] = [PremiumStatus.ACTIVE, PremiumStatus.TRIAL, PremiumStatus.PENDING];
/** These keep their benefits until the end of what is paid. */
const ENDING: PremiumStatus[] = [PremiumStatus.PAUSED, PremiumStatus.CANCELED];

export const isRenewing = ({ autoRenewState }: Premium) => autoRenewState === AutoRenewState.ENABLED;

export const isPaused = ({ status }: Premium) => status === PremiumStatus.PAUSED;

/** Whether it is held now, whatever its end. */
export const isHeld = ({ status }: Premium) => ACTIVE.includes(status);

const isOver = ({ endDatetimeUtc }: Premium) => readIso(endDatetimeUtc) <= Date.now();

/** Whether its benefits hold now. */
export function isRunning(membership: Premium) {
  if (isHeld(membership)) return isRenewing(membership) || !isOver(membership);
  return ENDING.includes(membership.status) && !isOver(membership);
}

/** Whether it may charge again unless somebody stops it: a paused one does so next summer. */
export function canCancel({ type, status, autoRenewState }: Premium) {
  if (type === PremiumType.SUMMER) return false;
  if (status === PremiumStatus.PAUSED || status === PremiumStatus.PAYMENT_FAILED) return true;
  return ACTIVE.includes(status) && autoRenewState === AutoRenewState.ENABLED;
}

const APRIL = 3;
const MAY = 4;
const SEPTEMBER = 8;

/** Most pools are closed from September to March. */
export function isOffSeason(today = new Date()) {
  const month = today.getMonth();
  return month >= SEPTEMBER || month < APRIL;
}

/** One pause is for one off season. */
export function canPause({ type, status, pausedAt }: Premium, today = new Date()) {
  const year = today.getMonth() >= SEPTEMBER ? today.getFullYear() : today.getFullYear() - 1;
  const hasPaused = readIso(pausedAt) >= new Date(year, SEPTEMBER, 1).getTime();
  return type === PremiumType.REGULAR && ACTIVE.includes(status) && isOffSeason(today) && !hasPaused;
}

/** In the phone's zone. Empty for a date that is missing. */
export const formatDay = (date: TimeText, format = 'MMM dd, yyyy') => isoToFormat({ date, format });

/** The day on which a pause ends that began on `date`: in the summer of the year after it. */
export function formatPauseEnd(date: TimeText, format?: string) {
  const year = Number(formatDay(date, 'yyyy'));
  return year ? formatDay(new Date(year + 1, MAY, 1).toISOString(), format) : '';
}
