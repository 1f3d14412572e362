import { PremiumStatus, PremiumType } from '@/core/enums/membership';
import { formatDay, isPaused } from '@/screens/App/memberships/manage/membershipState';
import type { MembershipState } from './describePassCards';

export type NextStep = { title: string; text: string; button: string; isAlarming?: boolean };

/** What a membership that doesn't go on by itself wants of its holder. Nothing for one that runs well. */
export function describeNextStep({
  mostRecent,
  isActive,
  isRenewEnabled,
}: MembershipState): NextStep | undefined {
  const { type, status, endDatetimeUtc } = mostRecent;
  if (type === PremiumType.SUMMER || (isActive && isRenewEnabled)) return undefined;
  const name = type === PremiumType.NIVLO ? 'Nivlo' : 'Premium';
  const lastDay = formatDay(endDatetimeUtc, 'MMMM d');

  if (status === PremiumStatus.PAYMENT_FAILED)
    return {
      title: "Your last payment didn't go through",
      text: 'Your benefits are on hold. Renew with a card that works, and they are back right away.',
      button: `Renew ${name}`,
      isAlarming: true,
    };
  if (isPaused(mostRecent))
    return {
      title: isActive ? `Your benefits last until ${lastDay}` : 'Taking a break until summer',
      text: 'Fancy a swim before you are back? Pick up where you left off, any time.',
      button: `Resume ${name}`,
    };
  if (isActive)
    return {
      title: `Your benefits last until ${lastDay}`,
      text: "Changed your mind? Renew, and you won't miss a day.",
      button: `Renew ${name}`,
    };
  return {
    title: "We'd love to have you back",
    text: 'Renew to book without service fees and to earn credits on every swim.',
    button: `Renew ${name}`,
  };
}
