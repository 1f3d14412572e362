/*
 * Picks the words that invite a holder to renew or resume, from the membership's status and
 * whether it still runs. The cases are tried in order, and the first that fits wins.
 */
import { PremiumStatus } from '@/core/enums/membership';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { formatDay, isPaused } from '@/screens/App/memberships/manage/membershipState';

export type NextStep = { text: string; alarm?: string };

type Latest = { mostRecent: Premium; isActive: boolean };

/** Why the holder of a membership that doesn't go on by itself would bring it back. */
export function describeNextStep({ mostRecent, isActive }: Latest): NextStep {
  // Comes first, so a failed payment raises the alarm even when a later case would fit too.
  if (mostRecent.status === PremiumStatus.PAYMENT_FAILED)
    return {
      alarm: "Your last payment didn't go through",
      text: 'Your benefits are on hold. Renew with a card that works, and they are back right away.',
    };

  // Ends in a space because another sentence follows directly.
  const stay = isActive
    ? `Your benefits last until ${formatDay(mostRecent.endDatetimeUtc, 'Jul 4, 2024')}. `
    : '';
  if (isPaused(mostRecent)) return { text: `${stay}Pick up where you left off, any time.` };
  if (isActive) return { text: `${stay}Renew, and you won't miss a day.` };
  return { text: 'Renew to book without service fees and to earn credits on every swim.' };
}
