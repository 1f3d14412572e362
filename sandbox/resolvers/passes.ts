/*
 * Answers the GraphQL queries and mutations about passes: what a listing sells, who holds what,
 * what a pass costs or covers, and buying, changing or cancelling one. The resolvers look up the
 * listing or the guest pass, check that the viewer may see it, and leave the rules and the writing
 * to the functions under passes. Those report a problem as a message, which is turned here into a
 * typed error result. Visibility is decided in a few shared helpers: passesOf for passes on offer,
 * ownListing for hosts and ownGuestPass for holders. The records are the world's own, so what one
 * mutation changes, the next query sees.
 */
import { openPassPayment } from '../booking/paymentIntents';
import { type Context, type Resolvers, refuse, requireUser } from '../context';
import { findVisibleListing } from '../data/access';
import { isLive, type Listing } from '../data/Listing';
import { listingById } from '../data/lookups';
import { type GuestPass, type HostPass, isKept, type PassType } from '../data/Pass';
import { type CancelInput, cancelPass, chargesOf, findCancelProblem } from '../passes/cancelPass';
import { isCurrent } from '../passes/currentPass';
import { describePassPrice } from '../passes/describePassPrice';
import { explainCover, type PricingInput } from '../passes/explainCover';
import { guestPassFor, hostPassById, listingOfPass, paidUntil, passesHeldFor } from '../passes/heldPasses';
import { firstKinds } from '../passes/passKinds';
import { hasDaysFrom } from '../passes/passTimes';
import { type PurchaseInput, planPurchase } from '../passes/planPurchase';
import { monthRecords, monthsPaid, splitMonth } from '../passes/purchaseHistory';
import { announcePass, completePurchase } from '../passes/purchasePass';
import { renewalFor } from '../passes/renewPass';
import { type BundlesInput, saveHourBundles } from '../passes/saveHourBundles';
import { type AutoRenewInput, updateAutoRenew } from '../passes/updateAutoRenew';
import { updatePayment } from '../passes/updatePayment';
import { lastDayOf, toListingPass } from './passRecords';

type Period = 'ACTIVE' | 'BOTH' | 'EXPIRED';
type OfListing = {
  listingId: number;
  active?: boolean | null;
  totalGuests?: number | null;
  includeV3Passes?: boolean | null;
};
type HoldersInput = { listingId: number; activeOrExpired: Period; passType?: PassType | null };
type PaymentInput = { guestPassId: string; paymentSourceId: string };

/**
 * Such results are returned, not thrown; the __typename tells GraphQL which member of the result
 * union it has.
 */
const LISTING_NOT_FOUND = { __typename: 'ListingNotFoundError', message: 'Listing not found.' };
const NOT_CONFIRMED =
  "Your bank wants you to confirm this payment, which can't be done here. Please choose another card.";
const PASS_NOT_FOUND = { __typename: 'PassNotFound', message: "We couldn't find this pass." };

/**
 * The comparison with now is evaluated first and its outcome then matched to the period. A pass
 * that ends exactly now is EXPIRED, and a canceled one whose end is still ahead is ACTIVE, as the
 * state plays no part.
 */
const isIn = (period: Period, { end }: GuestPass, now: Date) =>
  period === 'BOTH' || end > now === (period === 'ACTIVE');

/**
 * Only the host sees those that are not on sale or have no day in the coming month, and nobody a pass's former terms.
 * But who holds a pass can go on with it, so to them it is there unless they ask for what is on sale.
 */
function passesOf(
  listing: Listing,
  { active, includeV3Passes }: Omit<OfListing, 'listingId'>,
  { world, viewer, now }: Context,
): HostPass[] {
  // Without a viewer this compares a host's id with undefined and is false, so a visitor who isn't
  // signed in gets the guest's view.
  const isHost = listing.hostId === viewer?.id;
  const onSaleOnly = active || !isHost;
  // A listing that isn't live sells nothing, but its host can still read the passes there unless
  // they ask for those on sale.
  const isOpen = isLive(listing) || !onSaleOnly;
  // Asking for active passes empties this list, so a held pass then gets no exception and has to
  // be on sale like the others.
  const held = active ? [] : world.guestPasses.filter(({ guestId }) => guestId === viewer?.id);
  const own = held.flatMap((each) => [hostPassById(world, each.passId), renewalFor(world, each, now())]);
  // The first three conditions bind held passes too: right listing, days left, requested kinds.
  // Being held lifts the rest, so a guest with an INACTIVE pass sees it while `active` is unset
  // and loses it when that is true. The held ones are matched by identity, so they must be the
  // very objects in world.passes.
  return world.passes.filter(
    (pass) =>
      pass.listingId === listing.id &&
      (isHost || hasDaysFrom(pass, listing, now())) &&
      (includeV3Passes || firstKinds.includes(pass.type)) &&
      (own.includes(pass) || (isOpen && isCurrent(world, pass) && (pass.state === 'ACTIVE' || !onSaleOnly))),
  );
}

/** The app tells small parties from larger ones, and no more: 5 stands for anybody from one guest to five. */
const SMALL_PARTY = 5;

/** A larger party sees the passes for more than a few; where there are none, any is better than none. */
function fitting(passes: HostPass[], guests: number): HostPass[] {
  // Compares with the fixed threshold and not with the party: for 10 guests a pass for 8 stays,
  // and one for 5 goes.
  const large = passes.filter(({ maxGuests }) => maxGuests > SMALL_PARTY);
  return guests > SMALL_PARTY && large.length > 0 ? large : passes;
}

/**
 * Somebody else's listing and one that doesn't exist get the same refusal, so the answer doesn't
 * tell them apart. Because refuse doesn't return, callers can use the result without a check.
 */
export function ownListing({ world, viewer }: Context, id: number): Listing {
  const listing = world.listings.find((candidate) => candidate.id === id && candidate.hostId === viewer?.id);
  return listing ?? refuse("We couldn't find this listing among yours.");
}

/**
 * Gives undefined for a pass that is unknown or held by another guest, so that each resolver can
 * answer with the error type of its own field. An id that isn't a number becomes NaN and matches
 * nothing.
 */
function ownGuestPass(context: Context, guestPassId: string): GuestPass | undefined {
  const { id } = requireUser(context);
  return context.world.guestPasses.find((held) => held.id === Number(guestPassId) && held.guestId === id);
}

function guestPassesOf(context: Context, period: Period) {
  const { id } = requireUser(context);
  const now = context.now();
  // The filter makes a new array, which is why sorting in place below leaves the world's order
  // alone. Within the current and the ended passes that order is kept, since the sort is stable.
  const held = context.world.guestPasses.filter((each) => each.guestId === id && isIn(period, each, now));
  // Those that are over come last.
  return held.sort((one, other) => Number(one.end <= now) - Number(other.end <= now));
}

export const resolvers: Resolvers = {
  Query: {
    listingPassesV2(_root, { input }: { input: OfListing }, context) {
      const listing = findVisibleListing(context, input.listingId);
      if (!listing) return [];
      const { world, viewer } = context;
      const now = context.now();
      // For a viewer who has already paid, the month shown starts where the paid time ends; for
      // anybody else it starts now.
      const monthStart = viewer ? paidUntil(world, listing.id, viewer.id, now) : now;
      // A missing party size counts as 0, which is a small party, so no pass is held back for its
      // limit.
      return fitting(passesOf(listing, input, context), input.totalGuests ?? 0).map((pass) =>
        toListingPass(pass, listing, now, monthStart),
      );
    },

    listingPassesForGuestV2(_root, { listingId, includeV3Passes }: OfListing, context) {
      const listing = findVisibleListing(context, listingId);
      if (!listing) return LISTING_NOT_FOUND;
      const { world, viewer, now } = context;
      // The available passes are limited to those on sale, also for the host, since `active` is
      // fixed here. What the viewer holds is given apart from them: the current pass first, else
      // the first one kept.
      return {
        __typename: 'ListingPassesForGuestOutput',
        availablePasses: passesOf(listing, { active: true, includeV3Passes }, context),
        // One that is still to begin leaves no room for another, either.
        guestPass:
          viewer &&
          (guestPassFor(world, listing.id, viewer.id, now()) ??
            passesHeldFor(world, listing.id, viewer.id, now()).find(isKept)),
      };
    },

    hostPasses(_root, { input }: { input: { listingId: number } }, context) {
      requireUser(context);
      // Leaving `active` unset is what lets the host see passes that are switched off; ownListing
      // has already made sure that the viewer is the host.
      return passesOf(ownListing(context, input.listingId), { includeV3Passes: true }, context);
    },

    passHolders(_root, { input }: { input: HoldersInput }, context) {
      requireUser(context);
      const { id } = ownListing(context, input.listingId);
      // Finds the listing through the pass each guest holds, so holders of former terms are listed
      // as well, although passesOf no longer shows those terms.
      return context.world.guestPasses.filter((held) => {
        const pass = hostPassById(context.world, held.passId);
        return (
          pass.listingId === id &&
          (!input.passType || pass.type === input.passType) &&
          isIn(input.activeOrExpired, held, context.now())
        );
      });
    },

    guestPassesV2: (_root, args: { activeOrExpired: Period }, context) =>
      guestPassesOf(context, args.activeOrExpired),
    guestPasses: (_root, args: { activeOrExpired: Period }, context) =>
      guestPassesOf(context, args.activeOrExpired),

    guestPass(_root, { guestPassId }: { guestPassId: number }, { world, viewer }) {
      const held = world.guestPasses.find(({ id }) => id === guestPassId);
      // Both the holder and the host of the listing may open a pass. For an unknown id both
      // entries are undefined, which matches no viewer, and the answer is null.
      const hostId = held && listingById(world, hostPassById(world, held.passId).listingId).hostId;
      return viewer && [held?.guestId, hostId].includes(viewer.id) ? held : null;
    },

    guestPassChargeInfoV2(_root, { input }: { input: { guestPassId: string } }, context) {
      const guestPass = ownGuestPass(context, input.guestPassId);
      if (!guestPass) return { ...PASS_NOT_FOUND, __typename: 'GuestPassChargeInfoError' };
      // What is due for such a pass can be paid with another card, and it can't be cancelled.
      const isDue = guestPass.state === 'ACTIVATION_FAILED';
      // A failed activation skips the check for cancelling, which would otherwise hide the sum
      // still to be paid behind an error.
      const message = isDue ? undefined : findCancelProblem(guestPass, context.now());
      if (message) return { __typename: 'GuestPassChargeInfoError', message };
      const { activation, cancellation, hoursForfeited, isRefundable } = chargesOf(context.world, guestPass);
      // Charges are reckoned in cents and given in dollars, so 33,100 becomes 331. A date is given
      // just for a PENDING pass, the last day of its current period.
      return {
        __typename: 'GuestPassChargeInfo',
        activationChargeAmount: activation / 100,
        activationChargeDate:
          guestPass.state === 'PENDING'
            ? lastDayOf(listingOfPass(context.world, guestPass), guestPass.end)
            : null,
        cancelCharges: cancellation / 100,
        cancelEligible: isRefundable || guestPass.state === 'PENDING',
        cancelHoursForfeited: hoursForfeited,
      };
    },

    guestPassPurchaseHistory(_root, { input }: { input: { guestPassId: string } }, context) {
      const guestPass = ownGuestPass(context, input.guestPassId);
      return guestPass ? monthRecords(context.world, guestPass) : [];
    },

    guestPassPurchaseHistoryV2(_root, { input }: { input: { guestPassId: string } }, context) {
      const guestPass = ownGuestPass(context, input.guestPassId);
      const months = guestPass ? monthsPaid(guestPass) : [];
      return { purchases: months.map((month) => splitMonth(context.world, month)) };
    },

    guestPassPricing(_root, { input }: { input: PricingInput }, context) {
      const guestPass = ownGuestPass(context, input.guestPassId);
      return guestPass ? explainCover(guestPass, input, context) : PASS_NOT_FOUND;
    },

    guestDisplayLineItemsForPass(_root, args: { passId: string; useCredits: boolean }, context) {
      const pass = context.world.passes.find(({ id }) => id === Number(args.passId));
      // A pass on a listing the viewer can't see is answered like one that doesn't exist, so its
      // price isn't given away.
      if (!pass || !findVisibleListing(context, pass.listingId)) return PASS_NOT_FOUND;
      return describePassPrice(pass, args.useCredits, context);
    },
  },

  Mutation: {
    savePassV2(_root, { input }: { input: BundlesInput }, context) {
      // The presence of `items` tells success from refusal. For a refusal `message` carries the
      // first problem and `userMessages` the whole list.
      const saved = saveHourBundles(input, context);
      if ('items' in saved) return { __typename: 'PassArray', ...saved };
      return { __typename: 'InvalidPassError', message: saved.problems[0], userMessages: saved.problems };
    },

    purchaseFullPass(_root, { input }: { input: PurchaseInput }, context) {
      // A plan is either a purchase ready to be made or a string saying why not. Both exits come
      // before completePurchase, so a refused purchase writes nothing.
      const purchase = planPurchase(input, context);
      if (typeof purchase === 'string') return { __typename: 'PurchasePassError', message: purchase };
      if (purchase.isToConfirm) return { __typename: 'PurchasePassError', message: NOT_CONFIRMED };
      // Spreading makes a new object for the answer, which keeps __typename out of the record in
      // the world.
      return { __typename: 'GuestPass', ...completePurchase(context.world, purchase, context.now()) };
    },

    purchasePass(_root, { input }: { input: PurchaseInput }, context) {
      const { world } = context;
      const at = context.now();
      const purchase = planPurchase(input, context);
      if (typeof purchase === 'string') return { __typename: 'PurchasePassError', message: purchase };
      if (!purchase.isToConfirm) return { __typename: 'GuestPass', ...completePurchase(world, purchase, at) };
      // The pass has to be announced before the payment is opened, because the payment carries its
      // id. Both get the same `at`, read once above.
      const guestPass = announcePass(world, purchase, at);
      const { clientSecret } = openPassPayment(world, purchase, { guestPassId: guestPass.id, at });
      return { __typename: 'PaymentIntentOutput', clientSecret, guestPass };
    },

    updateGuestPassAutoRenew(_root, { input }: { input: AutoRenewInput }, context) {
      const guestPass = ownGuestPass(context, input.guestPassId);
      // The update changes the held record and returns a message just when it fails. The spread
      // below has to come after it, or the answer would show the old setting.
      const message = guestPass ? updateAutoRenew(guestPass, input, context) : PASS_NOT_FOUND.message;
      if (!guestPass || message) return { __typename: 'UpdateGuestPassAutoRenewError', message };
      return { __typename: 'GuestPass', ...guestPass };
    },

    cancelPass(_root, { input }: { input: CancelInput }, context) {
      // Takes no pass from ownGuestPass, unlike the updates around it, since a host may cancel a
      // pass as well as its holder; whose pass it is gets settled inside.
      const message = cancelPass(input, context);
      return message
        ? { __typename: 'CancelPassError', message }
        : { __typename: 'MutationResult', succeeded: true };
    },

    guestPassV2UpdatePayment(_root, { input }: { input: PaymentInput }, context) {
      // Looks among the viewer's own passes, so a host can't change the card their guest pays
      // with.
      const guestPass = ownGuestPass(context, input.guestPassId);
      const message = guestPass
        ? updatePayment(guestPass, input.paymentSourceId, context)
        : PASS_NOT_FOUND.message;
      if (!guestPass || message) return { __typename: 'UpdateGuestPassV2PaymentError', message };
      return { __typename: 'GuestPass', ...guestPass };
    },
  },
};
