/*
 * Works out the note about membership beside a booking that is being priced. The price summary
 * supplies the total and the fees; from these come the texts and the amounts, or null when there
 * is nothing to say. Members whose membership is active but saves them nothing here take a path of
 * their own.
 */
import type { Context } from '../context';
import { findVisibleListing } from '../data/access';
import { answerSummary } from '../pricing/answerSummary';
import { isFreeOfFees, memberCredits } from '../pricing/fees';
import type { SummaryInput } from '../pricing/SummaryInput';

const ENDS_BEFORE = {
  upsellHeaderCopy: 'Your membership ends before this visit',
  upsellCopy: 'So this booking has the usual service fee.',
};

/** What a membership does for the booking that is being put together. Nothing for one that costs nothing. */
export function describeBookingUpsell(booking: SummaryInput | null | undefined, context: Context) {
  if (!booking?.pool_id) return null;
  const { guest_price, premium_savings: fees } = answerSummary(booking, context);
  // Takes off the fee that a membership would have saved: a price of 55 with 5 not saved leaves
  // 50.
  const memberPrice = guest_price - fees.premium_not_saving;
  if (memberPrice <= 0) return null;

  const isMember = context.viewer?.membership?.active;
  if (isMember && fees.premium_savings === 0) {
    const listing = findVisibleListing(context, Number(booking.pool_id));
    // A Nivlo pass does nothing elsewhere, and a member can't join.
    return listing && isFreeOfFees(context.viewer, listing) ? ENDS_BEFORE : null;
  }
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
