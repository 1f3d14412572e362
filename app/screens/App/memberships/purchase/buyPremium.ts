import type { PremiumType } from '@/core/enums/membership';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type {
  PremiumInput,
  RenewPremiumMutation,
  RenewPremiumMutationVariables,
  StartPremiumMutation,
  StartPremiumMutationVariables,
  UpgradeToPremiumMutation,
  UpgradeToPremiumMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { couldNotCheck } from '@/core/toast/couldNotCheck';
import { type Premium, premiumFragment } from '@/domain/memberships/membershipDocuments';
import { paymentContext } from '@/domain/payments/paymentContext';
import { isHeld, isPaused } from '@/screens/App/memberships/manage/membershipState';
import { fetchLatestPremium } from './fetchLatestPremium';
import { findLostPremium, isBoughtSince, lostPremium } from './lostPremium';

export type PremiumOutcome = {
  /** The guest has what they asked for. */
  isBought: boolean;
  /** Also of a purchase that failed, if the server made one, and of an earlier one that turned out to stand. */
  premium?: Premium;
  message?: string;
  /** The server did not answer, so nothing else is worth asking it. */
  isUnheard?: boolean;
};

const NAMES: Record<PremiumType, string> = {
  SUMMER: 'Zerazi Ziro',
  NIVLO: 'Nivlo Pass',
  REGULAR: 'monthly Premium membership',
};

const NOT_BOUGHT = 'Your membership did not go through, and nothing was charged. Please try again.';
const NOT_REACHED = couldNotCheck('your membership');
const UNKNOWN =
  'We lost the connection and cannot tell yet whether you are a member. Try again in a moment: we look first, so you never pay twice.';
/** "you have the Nivlo Pass" */
export const describeOwned = ({ type }: Premium) => `you have the ${NAMES[type]}`;
const tellStanding = (premium: Premium) =>
  `Your earlier payment went through: ${describeOwned(premium)}. Nothing else was bought.`;

const isPremium = (answer: unknown): answer is Premium =>
  (answer as Premium | null)?.__typename === 'Premium';

/** Buys a membership, once. When the answer gets lost, it finds out what became of it. Never rejects. */
export async function buyPremium(
  client: GraphQLClient,
  way: keyof typeof MUTATIONS,
  input: PremiumInput,
): Promise<PremiumOutcome> {
  const hasSignedOut = watchSession();

  /** Nothing, once it is known that no purchase is lost. */
  async function settle(): Promise<PremiumOutcome | undefined> {
    const finding = await findLostPremium(client);
    if (hasSignedOut()) return { isBought: false };
    if (finding.outcome === 'unknown') return { isBought: false, message: UNKNOWN, isUnheard: true };
    if (finding.outcome !== 'bought') return undefined;
    lostPremium.setState({ type: undefined });
    const { premium } = finding;
    return premium.type === input.type
      ? { isBought: true, premium }
      : { isBought: false, premium, message: tellStanding(premium) };
  }

  const earlier = await settle();
  if (earlier) return earlier;
  lostPremium.setState({ type: undefined });

  const before = await fetchLatestPremium(client);
  if (hasSignedOut()) return { isBought: false };
  // Nobody could tell afterwards what this press has bought.
  if (before === undefined) return { isBought: false, message: NOT_REACHED };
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
  if (!error || isServerRefusal(error)) {
    // A phone sends again by itself what a broken connection has lost, and the second is refused.
    const latest = await fetchLatestPremium(client);
    if (hasSignedOut()) return { isBought: false };
    if (latest && isBoughtSince(latest, input.type, before)) return { isBought: true, premium: latest };
    return { isBought: false, message: readMutationAnswer({ data, error }).message };
  }

  // The server may still be at work on it, so the next press looks again.
  lostPremium.setState({ type: input.type, before });
  const message = mayStillHappen(error) ? UNKNOWN : NOT_BOUGHT;
  return (await settle()) ?? { isBought: false, message, isUnheard: true };
}

const startPremium: TypedDocumentNode<StartPremiumMutation, StartPremiumMutationVariables> = gql`
  mutation startPremium($input: PremiumInput!) {
    startPremium(input: $input) {
      ...LagunexPremium
      ... on BaseError {
        message
      }
      ... on PurchasePremiumError {
        message
      }
    }
  }
  ${premiumFragment}
`;

const renewPremium: TypedDocumentNode<RenewPremiumMutation, RenewPremiumMutationVariables> = gql`
  mutation renewPremium($input: PremiumInput!) {
    renewPremium(input: $input) {
      ...LagunexPremium
      ... on BaseError {
        message
      }
      ... on PurchasePremiumError {
        message
      }
    }
  }
  ${premiumFragment}
`;

const upgradeToPremium: TypedDocumentNode<UpgradeToPremiumMutation, UpgradeToPremiumMutationVariables> = gql`
  mutation upgradeToPremium($input: PremiumInput!) {
    upgradeToPremium(input: $input) {
      ...LagunexPremium
      ... on BaseError {
        message
      }
      ... on PurchasePremiumError {
        message
      }
    }
  }
  ${premiumFragment}
`;

const MUTATIONS = { start: startPremium, renew: renewPremium, upgrade: upgradeToPremium };
