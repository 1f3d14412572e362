/*
 * Drives the buying, switching and cancelling of memberships without drawing anything. Small
 * components that render null run the app's real hooks and put the resulting handlers into the
 * module's shared shown object; the exported functions open such a component and then press those
 * handlers. An offer or a cancellation therefore has to be opened before it can be bought or
 * confirmed. Presses that pay or cancel go on to wait for untilPaid, and what the guest gets to
 * read is passed to app.say.
 */
import { useEffect } from 'react';
import { OTHER_REASON } from '@/components/reasons/Reason';
import { PremiumType, PurchaseSource } from '@/core/enums/membership';
import { clientRef } from '@/core/graphql/clientRef';
import { useUserStore } from '@/core/stores/userStore';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { getPurchaseFigures } from '@/domain/memberships/offer/getPurchaseFigures';
import { useSummerPass } from '@/domain/memberships/offer/useSummerPass';
import { CancellationStep } from '@/screens/App/memberships/cancel/CancellationStep';
import { useCancellation } from '@/screens/App/memberships/cancel/useCancellation';
import { canCancel, isRenewing, isRunning } from '@/screens/App/memberships/manage/membershipState';
import { useMemberships } from '@/screens/App/memberships/manage/useMemberships';
import { fetchLatestPremium } from '@/screens/App/memberships/purchase/fetchLatestPremium';
import { usePurchasePremium } from '@/screens/App/memberships/purchase/usePurchasePremium';
import { getBuyOffer } from '@/screens/App/memberships/sell/getBuyOffer';
import { usePremiumPrice } from '@/screens/App/memberships/sell/usePremiumPrice';
import { useSwitchToNivlo } from '@/screens/App/memberships/sell/useSwitchToNivlo';
import * as app from './app';
import { untilPaid } from './untilPaid';

export type MembershipName = 'REGULAR' | 'NIVLO' | 'SUMMER';

/**
 * Written during render by the components below and read by the exported functions. It holds the
 * handlers of the latest render, so read it afresh after each step instead of keeping a copy.
 */
const shown: { offer?: { price: number; buy(): void }; cancellation?: ReturnType<typeof useCancellation> } =
  {};

const sayBought = ({ type }: Premium) => app.say(`You are a member now: ${type}`);

function useShownOffer({ handleBuy, outcome }: ReturnType<typeof usePurchasePremium>, price?: number) {
  useEffect(() => {
    if (outcome?.message) app.say(outcome.message);
  }, [outcome]);
  // Set on every render, outside an effect, so that buy closes over the current price. An
  // undefined price takes the offer away, and buyMembership then presses nothing.
  shown.offer = price === undefined ? undefined : { price, buy: handleBuy };
}

/** The sheet that sells the monthly membership or the Nivlo pass, on the membership's own page. */
function MonthlyOffer({ nivloMode }: { nivloMode: boolean }) {
  const { mostRecent, isLoading } = useMemberships();
  const { actionType } = getBuyOffer({
    touchpointScreen: 'details',
    nivloMode,
    mostRecentPass: mostRecent,
  });
  const { total, isTold } = usePremiumPrice({ nivloMode, actionType, mostRecentPass: mostRecent });
  // Rounding removes floating point residue: 19.99 * 100 gives 1998.9999999999998, which becomes
  // 1999.
  const price = Math.round(total * 100);
  const purchase = usePurchasePremium({
    nivloMode,
    actionType,
    expectedPriceCents: price,
    onBuySuccess: sayBought,
  });
  // Nothing can be bought until both the memberships and the price have loaded. A downgrade isn't
  // sold here; switchToNivlo goes that way.
  const isForSale = !isLoading && isTold && !!actionType && actionType !== 'downgrade';
  useShownOffer(purchase, isForSale ? price : undefined);
  return null;
}

/** The Profile tab's, for those who are no members. */
function SummerOffer() {
  const isMember = useUserStore((state) => state.userIsLagunexPremiumActive());
  const { summerPassProps } = useSummerPass({ entryPoint: PurchaseSource.PROFILE });
  const price = Math.round(getPurchaseFigures(summerPassProps.passCopy ?? undefined).total * 100);
  const purchase = usePurchasePremium({
    premiumType: PremiumType.SUMMER,
    purchaseSource: PurchaseSource.PROFILE,
    expectedPriceCents: price,
    onBuySuccess: sayBought,
  });
  // A price of 0 counts as nothing to sell, as does NaN.
  useShownOffer(purchase, isMember || !price ? undefined : price);
  return null;
}

/** In cents. Nothing where there is none to buy. */
export const readMembershipPrice = () => shown.offer?.price;

export async function openMembershipOffer(type: MembershipName) {
  // Cleared first, so that a price from an earlier sheet can't be read as this one's.
  shown.offer = undefined;
  await app.open(type === 'SUMMER' ? <SummerOffer /> : <MonthlyOffer nivloMode={type === 'NIVLO'} />);
  await app.wait(100);
}

/** The offer's way down, for a member who would rather have the Nivlo pass. */
function NivloSwitch() {
  const [switchToNivlo] = useSwitchToNivlo(() => app.say('You are a member now: NIVLO'));
  // Shaped like any other offer, at a price of 0, so that buyMembership can press it too.
  shown.offer = { price: 0, buy: switchToNivlo };
  return null;
}

export async function switchToNivlo() {
  await app.open(<NivloSwitch />);
  await buyMembership();
  // Otherwise readMembershipPrice would go on giving 0 as if something were for sale.
  shown.offer = undefined;
}

export async function buyMembership() {
  await app.settle(async () => {
    // The press itself isn't awaited. untilPaid resolves at once when the payment lock is free, so
    // the wait covers the payment only if buy has taken the lock by the time it returns.
    shown.offer?.buy();
    await untilPaid();
  });
}

function CancelSheet({ membership }: { membership: Premium }) {
  const flow = useCancellation(membership, () => {});
  shown.cancellation = flow;
  const { problem, step } = flow;
  // Tied to the problem, so that further renders with the same one don't say it again.
  useEffect(() => {
    if (problem) app.say(problem);
  }, [problem]);
  useEffect(() => {
    if (step === CancellationStep.Success) app.say('Your membership is canceled.');
  }, [step]);
  return null;
}

async function loadMembership() {
  let membership: Premium | null | undefined;
  await app.settle(async () => {
    const { client } = clientRef;
    membership = client && (await fetchLatestPremium(client));
  });
  return membership;
}

/** Gives the kind that can be cancelled, if there is any. */
export async function openMembershipCancellation() {
  const membership = await loadMembership();
  // Reset before the early return, so that cancelMembership finds nothing to press when no sheet
  // opens.
  shown.cancellation = undefined;
  if (!membership || !canCancel(membership)) return undefined;
  await app.open(<CancelSheet membership={membership} />);
  await app.wait(100);
  return membership.type;
}

/** Goes through the steps, up to the press that cancels. */
export async function cancelMembership() {
  // Settled on its own, so that the next block reads the flow as rendered after this press.
  await app.settle(async () => shown.cancellation?.onSecondary());
  await app.settle(async () => {
    const { cancellation } = shown;
    if (!cancellation) return;
    // The reason and the message are refs, which cause no render, so they can be filled right
    // before the press that reads them.
    cancellation.reasonRef.current = OTHER_REASON;
    cancellation.messageRef.current = 'Moving away';
    cancellation.onPrimary();
    await untilPaid();
  });
  // Either warning may come, or both in this order, or none. A warning that isn't the current step
  // is skipped.
  for (const warning of [CancellationStep.CreditsLost, CancellationStep.FeesLost]) {
    if (shown.cancellation?.step !== warning) continue;
    await app.settle(async () => {
      // The two warnings go on by opposite buttons: the secondary one for lost fees, the primary
      // one for lost credits.
      if (warning === CancellationStep.FeesLost) shown.cancellation?.onSecondary();
      else shown.cancellation?.onPrimary();
      await untilPaid();
    });
  }
}

/** As its page has it. Nothing where nobody can tell. */
export async function readMembership() {
  const membership = await loadMembership();
  // Undefined means unknown, while null means no membership and gives no type and goesOn false.
  if (membership === undefined) return undefined;
  return {
    type: membership && isRunning(membership) ? membership.type : undefined,
    goesOn: !!membership && (membership.type === PremiumType.SUMMER || isRenewing(membership)),
  };
}
