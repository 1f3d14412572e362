import { useQuery } from '@/core/graphql/hooks';
import { type PassLineItems, passLineItems } from '@/domain/passes/guestPassDocuments';

/** What buying a pass costs, with or without the guest's credits. No price is ever that of the other choice. */
export function usePassLineItems(passId: string, useCredits: boolean, { skip = false } = {}) {
  const { data, loading, error, reload } = useQuery(passLineItems, {
    variables: { passId, useCredits },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
    skip,
  });

  const answer = loading || error ? undefined : data?.guestDisplayLineItemsForPass;
  const lineItems: PassLineItems | undefined =
    answer?.__typename === 'GuestDisplayLineItemsForPassOutput' ? answer : undefined;
  const refusal = answer?.__typename === 'PassNotFound' ? answer.message : undefined;

  return {
    lineItems,
    /** Why there is no price, once it is known that there will be none. */
    problem: loading || lineItems ? undefined : (refusal ?? "We couldn't load the price."),
    retry: reload,
  };
}
