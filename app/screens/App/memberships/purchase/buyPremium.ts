import { PremiumType } from '@/core/enums/membership';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { PremiumInput } from '@/core/graphql/generated';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { createUserStore } from '@/core/stores/createUserStore';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { paymentContext } from '@/domain/payments/paymentContext';
import { isHeld, isPaused, isRenewing } from '@/screens/App/memberships/manage/membershipState';
import { fetchLatestPremium } from './fetchLatestPremium';
import { renewPremium, startPremium, upgradeToPremium } from './purchaseDocuments';

const MUTATIONS = { start: startPremium, renew: renewPremium, upgrade: upgradeToPremium };

type Outcome = {
  isBought: boolean;
  /** Also of a purchase that failed, if the server made one. */
  premium?: Premium;
  message?: string;
  /** The server did not answer, so nothing else is worth asking it. */
  isUnheard?: boolean;
};

/** The purchase whose answer never came. The next press asks after it before it pays for anything. */
const lostPurchase = createUserStore<{ type?: PremiumType }>(() => ({}));

/**
 * Nobody can buy what they have already, so after a purchase whose answer was lost, what goes on now was bought. One
 * that was cancelled runs until its end, but renews no more. The summer's never does.
 */
const goesOn = (premium: Premium) =>
  isHeld(premium) && (premium.type === PremiumType.SUMMER || isRenewing(premium));

const NOT_BOUGHT = 'Your membership did not go through, and nothing was charged. Please try again.';
const UNKNOWN =
  'We lost the connection and cannot tell yet whether you are a member. Try again in a moment: we look first, so you never pay twice.';

const isPremium = (answer: unknown): answer is Premium =>
  (answer as Premium | null)?.__typename === 'Premium';

/** Buys a membership, once. When the answer gets lost, it finds out what became of it. Never rejects. */
export async function buyPremium(
  client: GraphQLClient,
  way: keyof typeof MUTATIONS,
  input: PremiumInput,
): Promise<Outcome> {
  const hasSignedOut = watchSession();

  async function settle(type: PremiumType): Promise<Outcome | undefined> {
    const premium = await fetchLatestPremium(client);
    if (hasSignedOut()) return { isBought: false };
    if (premium === undefined) return { isBought: false, message: UNKNOWN, isUnheard: true };
    if (premium?.type !== type || !goesOn(premium)) return undefined;
    lostPurchase.setState({ type: undefined });
    return { isBought: true, premium };
  }

  const { type: lostType } = lostPurchase.getState();
  const earlier = lostType && (await settle(lostType));
  if (earlier) return earlier;
  lostPurchase.setState({ type: undefined });

  const { data, error } = await client
    .mutate({
      mutation: MUTATIONS[way],
      variables: { input },
      // A detail of the answer that failed does not undo the purchase.
      errorPolicy: 'all',
      context: paymentContext,
    })
    .catch((reason: unknown) => ({ data: undefined, error: reason }));
  if (hasSignedOut()) return { isBought: false };

  const premium = Object.values(data ?? {}).find(isPremium);
  // A record that comes back failed, canceled or expired is no purchase.
  if (premium) return { isBought: isHeld(premium) || isPaused(premium), premium };
  if (!error || isServerRefusal(error))
    return { isBought: false, message: readMutationAnswer({ data, error }).message };

  // The server may still be at work on it, so the next press looks again.
  lostPurchase.setState({ type: input.type });
  const message = mayStillHappen(error) ? UNKNOWN : NOT_BOUGHT;
  return (await settle(input.type)) ?? { isBought: false, message, isUnheard: true };
}
