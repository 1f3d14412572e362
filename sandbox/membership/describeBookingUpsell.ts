import type { Context } from '../context';
import { answerSummary } from '../pricing/answerSummary';
import type { SummaryInput } from '../pricing/SummaryInput';
import { CREDIT_PERCENT } from '../pricing/summarizePrice';

/** What a membership does for the booking that is being put together. Nothing for one that costs nothing. */
export function describeBookingUpsell(booking: SummaryInput | null | undefined, context: Context) {
  if (!booking?.pool_id) return null;
  const { guest_price, premium_savings: fees } = answerSummary(booking, context);
  const memberPrice = guest_price - fees.premium_not_saving;
  if (memberPrice <= 0) return null;

  const isMember = context.viewer?.membership?.active;
  return {
    upsellHeaderCopy: isMember
      ? 'You save {{serviceFeesSaved}} and earn {{earnableCredits}}'
      : 'Save {{serviceFeesSaved}} and earn {{earnableCredits}}',
    upsellCopy: isMember
      ? 'Your membership pays the service fee of this booking.'
      : 'Members pay no service fee, and get 10% back in credits.',
    serviceFeesSaved: fees.premium_savings + fees.premium_not_saving,
    earnableCredits: Math.round(memberPrice * CREDIT_PERCENT) / 100,
  };
}
