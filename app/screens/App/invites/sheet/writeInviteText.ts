import { Localization } from '@/core/localization/Localization';
import type { Invites } from '@/screens/App/invites/InvitesContext';
import { isFreeVisit } from '@/screens/App/invites/isFreeVisit';

/** What a text message says above the link. An amount that is unknown is not spoken of. */
export function writeInviteText({
  inviteMode,
  referredPayoutAmount: credit,
  useStrictReferralAmounts,
}: Pick<Invites, 'inviteMode' | 'referredPayoutAmount' | 'useStrictReferralAmounts'>) {
  if (inviteMode !== 'friends') return 'Use my link below to start hosting on Lagunex!';
  if (!credit) return 'Use my link below to join Lagunex!';
  if (!useStrictReferralAmounts && isFreeVisit(credit)) return 'Use my link below to get a free Lagunex!';
  return `Use my link below to get ${Localization().formatCurrency(credit)} in Lagunex credit!`;
}
