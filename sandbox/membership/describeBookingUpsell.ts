import type { Context } from '../context';
import { answerSummary } from '../pricing/answerSummary';
import { memberCredits } from '../pricing/fees';
import type { SummaryInput } from '../pricing/SummaryInput';

/** What a membership does for the booking that is being put together. Nothing for one that costs nothing. */
export function describeBookingUpsell(booking: SummaryInput | null | undefined, context: Context) {
  if (!booking?.pool_id) return null;
  const { guest_price, premium_savings: fees } = answerSummary(booking, context);
  const memberPrice = guest_price - fees.premium_not_saving;
  if (memberPrice <= 0) return null;

  const isMember = context.viewer?.membership?.active;
  // A Nivlo pass does nothing here, and a member can't join.
  if (isMember && fees.premium_savings === 0) return null;
  return {
    upsellHeaderCopy: isMember
      ? 'You save {{serviceFeesSaved}} and earn {{earnableCredits}}'
      : 'Save {{serviceFeesSaved}} and earn {{earnableCredits}}',
    upsellCopy: isMember
      ? 'Your membership pays the service fee of this booking.'
      : 'Members pay no service fee, and get 10% back in credits.',
    serviceFeesSaved: fees.premium_savings + fees.premium_not_saving,
    earnableCredits: memberCredits(memberPrice * 100) / 100,
  };
}
