import { useEffect } from 'react';
import { OTHER_REASON } from '@/components/reasons/Reason';
import { PremiumType } from '@/core/enums/membership';
import { clientRef } from '@/core/graphql/clientRef';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { isPaying, usePaymentLock } from '@/domain/payments/paymentLock';
import { CancellationStep } from '@/screens/App/memberships/cancel/CancellationStep';
import { useCancellation } from '@/screens/App/memberships/cancel/useCancellation';
import { canCancel, isRenewing, isRunning } from '@/screens/App/memberships/manage/membershipState';
import { useMemberships } from '@/screens/App/memberships/manage/useMemberships';
import { fetchLatestPremium } from '@/screens/App/memberships/purchase/fetchLatestPremium';
import { usePurchasePremium } from '@/screens/App/memberships/purchase/usePurchasePremium';
import { getBuyOffer } from '@/screens/App/memberships/sell/getBuyOffer';
import { usePremiumPrice } from '@/screens/App/memberships/sell/usePremiumPrice';
import * as app from './app';

export type MembershipName = 'REGULAR' | 'NIVLO';

const shown: { offer?: { price: number; buy(): void }; cancellation?: ReturnType<typeof useCancellation> } =
  {};

/** The sheet that sells the monthly membership or the Nivlo pass, on the membership's own page. */
function Offer({ type }: { type: MembershipName }) {
  const { mostRecent, isLoading } = useMemberships();
  const nivloMode = type === PremiumType.NIVLO;
  const { actionType } = getBuyOffer({
    touchpointScreen: 'details',
    nivloMode,
    mostRecentPass: mostRecent,
  });
  const { total } = usePremiumPrice({ nivloMode, actionType, mostRecentPass: mostRecent });
  const price = Math.round(total * 100);
  const { handleBuy, outcome } = usePurchasePremium({
    nivloMode,
    actionType,
    expectedPriceCents: price,
    onBuySuccess: (premium) => app.say(`You are a member now: ${premium.type}`),
  });
  useEffect(() => {
    if (outcome?.message) app.say(outcome.message);
  }, [outcome]);
  const canBuy = !isLoading && actionType && actionType !== 'downgrade';
  shown.offer = canBuy ? { price, buy: handleBuy } : undefined;
  return null;
}

/** Gives the price on the sheet, in cents. Nothing where there is none to buy. */
/** In cents. Nothing where there is none to buy. */
export const readMembershipPrice = () => shown.offer?.price;

export async function openMembershipOffer(type: MembershipName) {
  shown.offer = undefined;
  await app.open(<Offer type={type} />);
  await app.wait(100);
}

const untilPaid = () =>
  new Promise<void>((resolve) => {
    if (!isPaying()) return resolve();
    const stop = usePaymentLock.subscribe(({ isPaying: isGoingOn }) => {
      if (isGoingOn) return;
      stop();
      resolve();
    });
  });

export async function buyMembership() {
  await app.settle(async () => {
    shown.offer?.buy();
    await untilPaid();
  });
}

function CancelSheet({ membership }: { membership: Premium }) {
  const flow = useCancellation(membership, () => {});
  shown.cancellation = flow;
  const { problem, step } = flow;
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
  shown.cancellation = undefined;
  if (!membership || !canCancel(membership)) return undefined;
  await app.open(<CancelSheet membership={membership} />);
  await app.wait(100);
  return membership.type;
}

/** Goes through the steps, up to the press that cancels. */
export async function cancelMembership() {
  await app.settle(async () => shown.cancellation?.onSecondary());
  await app.settle(async () => {
    const { cancellation } = shown;
    if (!cancellation) return;
    cancellation.reasonRef.current = OTHER_REASON;
    cancellation.messageRef.current = 'Moving away';
    cancellation.onPrimary();
    await untilPaid();
  });
  for (const warning of [CancellationStep.CreditsLost, CancellationStep.FeesLost]) {
    if (shown.cancellation?.step !== warning) continue;
    await app.settle(async () => {
      if (warning === CancellationStep.FeesLost) shown.cancellation?.onSecondary();
      else shown.cancellation?.onPrimary();
      await untilPaid();
    });
  }
}

/** As its page has it. Nothing where nobody can tell. */
export async function readMembership() {
  const membership = await loadMembership();
  if (membership === undefined) return undefined;
  return {
    type: membership && isRunning(membership) ? membership.type : undefined,
    isRenewing: !!membership && isRenewing(membership),
  };
}
