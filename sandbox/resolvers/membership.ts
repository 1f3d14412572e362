import { type Context, orBaseError, orMutationResult, type Resolvers, refuse, requireUser } from '../context';
import { findVisibleListing } from '../data/access';
import { describeOffers } from '../membership/describeOffers';
import { type Invoice, invoicesOf } from '../membership/invoices';
import { cancelMembership, changeCard, pauseMembership, switchToNivlo } from '../membership/moveMembership';
import { latestOf, premiumsOf, runningOf } from '../membership/Premium';
import { planCancellation } from '../membership/planCancellation';
import {
  costOf,
  type PremiumInput,
  renewMembership,
  startMembership,
  upgradeMembership,
} from '../membership/sellMembership';
import type { MembershipKind } from '../membership/terms';
import { answerSummary } from '../pricing/answerSummary';
import { isFreeOfFees, memberCredits } from '../pricing/fees';
import type { SummaryInput } from '../pricing/SummaryInput';

type ById = { id: number };
type ByUser = { userId: number };
type Purchase = { input: PremiumInput };
type CardChange = ById & { input: { paymentSourceId: string; appleGooglePay?: boolean | null } };

export const resolvers: Resolvers = {
  Query: {
    premiumInfo: (_root, { input }: { input?: { booking?: SummaryInput | null } | null }, context) => ({
      ...describeOffers(context),
      bookingUpsell: describeBookingUpsell(input?.booking, context),
    }),
    premiumByUserId: (_root, args: ByUser, context) => findLatest(args, context, 'REGULAR'),
    nivloByUserId: (_root, args: ByUser, context) => findLatest(args, context, 'NIVLO'),
    passByUserId: (_root, args: ByUser, context) => findLatest(args, context),
    getPassCosts(_root, args: ByUser, context) {
      requireSelf(args, context);
      const costsOf = (kind: MembershipKind) => {
        const { total, full } = costOf(context.world, args.userId, kind, context.now());
        return { total: total / 100, nonDiscounted: full / 100, discount: (full - total) / 100 };
      };
      return { __typename: 'PassCostsResult', premium: costsOf('REGULAR'), nivlo: costsOf('NIVLO') };
    },
    billingHistory(_root, { premiumId }: { premiumId: number }, context) {
      const { userId } = findOwn(premiumId, context);
      const invoices = invoicesOf(context.world).filter((invoice) => invoice.userId === userId);
      return { __typename: 'BillingHistoryResult', entries: invoices.reverse().map(describeInvoice) };
    },
    cancelPremiumFeesAndCredits: (_root, { id }: ById, context) =>
      orMutationResult(() => {
        const plan = planCancellation(context.world, findOwn(id, context));
        return {
          __typename: 'CancelPremiumFeesAndCredits',
          creditsLost: plan.creditsLost / 100,
          fees: plan.fees / 100,
          totalFeesSaved: plan.totalFeesSaved / 100,
          totalCreditsEarned: plan.totalCreditsEarned / 100,
          totalPremiumBookings: plan.totalPremiumBookings,
        };
      }),
  },

  Mutation: {
    startPremium: (_root, { input }: Purchase, context) => orBaseError(() => startMembership(input, context)),
    renewPremium: (_root, { input }: Purchase, context) => orBaseError(() => renewMembership(input, context)),
    upgradeToPremium: (_root, { input }: Purchase, context) =>
      orBaseError(() => upgradeMembership(input, context)),
    switchToNivloPass: (_root, _args, context) =>
      orMutationResult(() => switchToNivlo(context.world, findRunning(context), context.now())),
    pausePremium: (_root, _args, context) => pauseMembership(findRunning(context), context.now()),
    cancelPremium(_root, { id }: ById, context) {
      const premium = findOwn(id, context);
      cancelMembership(context.world, premium, context.now());
      return { premium };
    },
    changePremiumPaymentMethod: (_root, { id, input }: CardChange, context) =>
      orMutationResult(() => {
        const premium = findOwn(id, context);
        changeCard(premium, input.appleGooglePay ? undefined : input.paymentSourceId, context);
        return premium;
      }),
  },
};

function requireSelf({ userId }: ByUser, context: Context) {
  if (requireUser(context).id !== userId) refuse('You can only see your own membership.');
}

function findLatest(args: ByUser, context: Context, kind?: MembershipKind) {
  requireSelf(args, context);
  const none = { __typename: 'MutationResult', succeeded: false, message: 'No membership found.' };
  return latestOf(context.world, args.userId, kind) ?? none;
}

/** Somebody else's is as good as none. */
function findOwn(id: number, context: Context) {
  const { id: userId } = requireUser(context);
  const premium = premiumsOf(context.world).find((each) => each.id === id && each.userId === userId);
  return premium ?? refuse("We couldn't find this membership.");
}

const findRunning = (context: Context) => runningOf(context.world, requireUser(context).id);

const describeInvoice = ({ id, type, label, amount, currency, isPaid, at }: Invoice) => ({
  invoiceId: id,
  createdAt: at,
  status: isPaid ? 'SUCCESS' : 'FAILED',
  lineItems: [{ amount, currency, premiumType: type, label }],
});

const ENDS_BEFORE = {
  upsellHeaderCopy: 'Your membership ends before this visit',
  upsellCopy: 'So this booking has the usual service fee.',
};

/** What a membership does for the booking that is being put together. Nothing for one that costs nothing. */
function describeBookingUpsell(booking: SummaryInput | null | undefined, context: Context) {
  if (!booking?.pool_id) return null;
  const { guest_price, premium_savings: fees } = answerSummary(booking, context);
  const memberPrice = guest_price - fees.premium_not_saving;
  if (memberPrice <= 0) return null;

  const isMember = fees.premium_savings > 0;
  if (!isMember && context.viewer?.membership?.active) {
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
