/*
 * Turns the latest membership into the data of a card, and adds an upgrade card when that
 * membership is a Nivlo pass. The label is worked out first, because it decides whether the card
 * carries a next step, which in turn decides how renderPassCard lays it out and which sheet a
 * press opens. Nothing here reads the clock: the caller passes in whether the membership runs and
 * renews.
 */
import type { IconName } from '@/components';
import type { TimeText } from '@/components/utils/time/readTime';
import { PremiumStatus, PremiumType } from '@/core/enums/membership';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { formatDay, formatPauseEnd, isPaused } from '@/screens/App/memberships/manage/membershipState';

type PassCardLabel = 'Active' | 'Inactive' | 'Resume' | 'Renew' | 'Upgrade';

type NextStep = { text: string; alarm?: string };

export type PassCard = {
  isMostRecent: boolean;
  icon: IconName;
  title: string;
  /** Why there is something to press, or since when there is not. */
  caption: string;
  label: PassCardLabel;
  isActive: boolean;
  isPaused: boolean;
  isPressable: boolean;
  /** Where the label is what the holder should do. */
  nextStep?: NextStep;
};

type ShownMembership = {
  mostRecent: Premium;
  /** The Premium membership that a Nivlo holder had before. */
  other?: Premium;
  /** Whether the latest one runs now. */
  isActive: boolean;
  isRenewEnabled: boolean;
};

const TITLES: Record<PremiumType, string> = { SUMMER: 'Zerazi Ziro', NIVLO: 'Nivlo', REGULAR: 'Premium' };
const ICONS: Record<PremiumType, IconName> = {
  SUMMER: 'LagunexSummerPass',
  NIVLO: 'LagunexNivloPass',
  REGULAR: 'LagunexPremiumPass',
};

// Dates are spelled out once the membership is over.
const formatShort = (date: TimeText) => formatDay(date, '07/04/2024');
/**
 * The sample date is the format: formatDay writes its day in the same pattern, as in December 30,
 * 2026.
 */
const LONG = 'July 04, 2024';

/**
 * Without a day for the pause, the caption leaves out both dates.
 */
function describePause({ pausedAt }: Premium) {
  const day = formatDay(pausedAt);
  if (!day) return 'Your subscription is paused';
  return `Your subscription was paused on ${day} and will resume ${formatPauseEnd(pausedAt)}`;
}

/**
 * The pause is checked before anything else, so a paused membership whose last month is over still
 * tells of its pause and not of its end. A summer pass that runs shows its start even with renewal
 * off, where another type would show its end, such as "Ends on 02/20/2027".
 */
function describeLatest({ mostRecent, isActive, isRenewEnabled }: ShownMembership) {
  const { type, startDatetimeUtc, endDatetimeUtc } = mostRecent;
  if (isPaused(mostRecent)) return describePause(mostRecent);
  if (!isActive) return withDay('Your subscription ended on', formatDay(endDatetimeUtc, LONG));
  if (isRenewEnabled || type === PremiumType.SUMMER)
    return withDay('Member since', formatShort(startDatetimeUtc));
  return withDay('Ends on', formatShort(endDatetimeUtc));
}

/**
 * An empty day gives an empty caption, which the card then leaves out, instead of words that break
 * off.
 */
const withDay = (words: string, day: string) => day && `${words} ${day}`;

/**
 * A summer pass gets only Active or Inactive, so it never has a next step. For the rest, Active
 * needs both flags: a membership paid until February 20 but with renewal off already reads Renew.
 */
function labelLatest({ mostRecent, isActive, isRenewEnabled }: ShownMembership): PassCardLabel {
  if (mostRecent.type === PremiumType.SUMMER) return isActive ? 'Active' : 'Inactive';
  if (isActive && isRenewEnabled) return 'Active';
  return isPaused(mostRecent) ? 'Resume' : 'Renew';
}

/** The latest membership, and for a Nivlo holder the way to Premium. */
export function describePassCards(state: ShownMembership): PassCard[] {
  const { mostRecent, other, isActive } = state;
  const label = labelLatest(state);
  const latest: PassCard = {
    isMostRecent: true,
    icon: ICONS[mostRecent.type],
    title: TITLES[mostRecent.type],
    caption: describeLatest(state),
    label,
    isActive,
    isPaused: isPaused(mostRecent),
    isPressable: mostRecent.type !== PremiumType.SUMMER,
    nextStep: label === 'Renew' || label === 'Resume' ? describeNextStep(state) : undefined,
  };
  if (mostRecent.type !== PremiumType.NIVLO) return [latest];

  // The caption depends on the earlier Premium membership and is empty when there was none. Its
  // date is short while the Nivlo pass runs, as in 12/30/2026, and spelled out once that is over.
  const premium: PassCard = {
    isMostRecent: false,
    icon: ICONS.REGULAR,
    title: TITLES.REGULAR,
    caption: withDay(
      'Last active on',
      isActive ? formatShort(other?.endDatetimeUtc) : formatDay(other?.endDatetimeUtc, LONG),
    ),
    label: 'Upgrade',
    isActive: !isActive,
    isPaused: !!other && isPaused(other),
    isPressable: true,
  };
  return [latest, premium];
}

/** Why the holder of a membership that doesn't go on by itself would bring it back. */
function describeNextStep({ mostRecent, isActive }: ShownMembership): NextStep {
  // Must stay ahead of the other cases: this is the only one that sets an alarm, and a later match
  // would hide it.
  if (mostRecent.status === PremiumStatus.PAYMENT_FAILED)
    return {
      alarm: "Your last payment didn't go through",
      text: 'Your benefits are on hold. Renew with a card that works, and they are back right away.',
    };

  // Empty once the membership is over, so the sentence about lasting benefits shows only while
  // there are some.
  const stay = isActive
    ? `Your benefits last until ${formatDay(mostRecent.endDatetimeUtc, 'Jul 4, 2024')}. `
    : '';
  if (isPaused(mostRecent)) return { text: `${stay}Pick up where you left off, any time.` };
  if (isActive) return { text: `${stay}Renew, and you won't miss a day.` };
  return { text: 'Renew to book without service fees and to earn credits on every swim.' };
}
