import { AutoRenewState, PremiumStatus, PremiumType } from '@/core/enums/membership';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { userStore } from '@/core/stores/userStore';
import { getPassByUserId, type Premium } from '@/domain/memberships/membershipDocuments';

const RUNNING: PremiumStatus[] = [PremiumStatus.ACTIVE, PremiumStatus.PENDING, PremiumStatus.TRIAL];

/**
 * What a purchase has brought about whose answer was lost: nobody can buy what they have running already, so if it
 * runs now, it was bought. Null when it does not, undefined when that can't be told. Never rejects.
 */
export async function findRunningPremium(client: GraphQLClient, type: PremiumType) {
  const answer = await client
    .query({
      query: getPassByUserId,
      variables: { userId: Number(userStore.getState().user?.id) },
      fetchPolicy: 'no-cache',
      context: { skipGenericErrorHandler: true },
    })
    .catch(() => undefined);
  const latest = answer?.data?.passByUserId;
  if (!latest) return undefined;
  return latest.__typename === 'Premium' && latest.type === type && isRunning(latest) ? latest : null;
}

/** One that was cancelled runs until its end, but renews no more. The summer's never does. */
const isRunning = ({ type, status, autoRenewState }: Premium) =>
  RUNNING.includes(status) && (type === PremiumType.SUMMER || autoRenewState === AutoRenewState.ENABLED);
