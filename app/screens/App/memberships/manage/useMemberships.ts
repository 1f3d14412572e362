/*
 * Fetches the signed-in user's latest membership and, if that one is of type NIVLO, runs a second
 * query for the Premium one. An id of 0 stands for nobody signed in and skips both queries. Each
 * answer passes through the same ownership check before a caller gets it.
 */
import { PremiumType } from '@/core/enums/membership';
import { useQuery } from '@/core/graphql/hooks';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useUserStore } from '@/core/stores/userStore';
import { getPassByUserId, getPremiumByUserId, type Premium } from '@/domain/memberships/membershipDocuments';
import { isPaying } from '@/domain/payments/paymentLock';

type Answer = { __typename?: string } | null | undefined;

/** The signed-in guest's latest membership, and for a Nivlo holder the Premium one of before. */
export function useMemberships() {
  const userId = useUserStore(({ user }) => Number(user?.id ?? 0));
  const options = {
    variables: { userId },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  } as const;

  const latest = useQuery(getPassByUserId, { ...options, skip: !userId });
  // A return in the middle of a payment asks for nothing.
  useOnReturn(() => userId && !isPaying() && latest.reload());
  // What a refetch does not bring stays: the sheets of the page stand on it.
  const data = latest.data ?? latest.previousData;
  const mostRecent = findOwn(data?.passByUserId, userId);

  const premium = useQuery(getPremiumByUserId, {
    ...options,
    skip: !userId || mostRecent?.type !== PremiumType.NIVLO,
  });

  return {
    mostRecent,
    other: findOwn((premium.data ?? premium.previousData)?.premiumByUserId, userId),
    isLoading: latest.loading && !data,
    hasFailed: !!latest.error && !data,
    reload: latest.reload,
  };
}

/**
 * An error type gives undefined, and so does another user's record: `previousData` can still hold
 * the answer to an earlier `userId`.
 */
function findOwn(answer: Answer, userId: number) {
  const premium = answer?.__typename === 'Premium' ? (answer as Premium) : undefined;
  return premium?.userId === userId ? premium : undefined;
}
