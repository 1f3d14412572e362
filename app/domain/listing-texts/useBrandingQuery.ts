import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { serverListingBranding } from './listingTextDocuments';

/** How far the assistant is with the texts of a listing, and what it has written. */
export function useBrandingQuery(listingId: string | number | undefined) {
  const { data, ...query } = useQuery(serverListingBranding, {
    variables: { id: Number(listingId), input: { listingId: listingId ?? '' } },
    skip: listingId === undefined,
    fetchPolicy: 'network-only',
    context: ownErrors.context,
  });
  const answer = data?.listingBranding;
  return { ...query, branding: answer?.__typename === 'GetListingBrandingResponse' ? answer : undefined };
}
