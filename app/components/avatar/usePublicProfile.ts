import type {
  BasicUserFragment,
  ListingHostInfoQuery,
  ListingHostInfoQueryVariables,
  UserPublicQuery,
  UserPublicQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { basicUserFragment } from '@/core/graphql/userFragments';

const userPublicQuery: TypedDocumentNode<UserPublicQuery, UserPublicQueryVariables> = gql`
  query userPublic($id: Int!) {
    userPublic(id: $id) {
      ...BasicUser
    }
  }
  ${basicUserFragment}
`;

// Without the listing's id this answer and that of its reviews would push each other out of the cache.
const listingHostInfoQuery: TypedDocumentNode<ListingHostInfoQuery, ListingHostInfoQueryVariables> = gql`
  query listingHostInfo($id: Int!) {
    listing: poolPublic(id: $id) {
      id
      user {
        ...BasicUser
      }
    }
  }
  ${basicUserFragment}
`;

/** The host of the listing when there is one, else the user. */
export type ProfileIds = { userId?: string | number | null; listingId?: string | number | null };

/**
 * `shownIds` say whose profile it is. `retry` is there once the profile has failed to load. Without an id it stays
 * loading.
 */
export function usePublicProfile(
  { userId, listingId }: ProfileIds,
  onLoaded?: (profile: BasicUserFragment) => void,
) {
  const byListing = useQuery(listingHostInfoQuery, {
    variables: { id: Number(listingId) },
    fetchPolicy: 'cache-first',
    skip: !listingId,
    context: ownErrors.context,
    notifyOnNetworkStatusChange: true,
    onCompleted: ({ listing }) => listing && onLoaded?.(listing.user),
  });
  // Guests no longer find a listing that its host has taken down, but still write with the host.
  const isListingGone = !!userId && byListing.data?.listing === null;
  const shownIds: ProfileIds = isListingGone ? { userId } : { userId, listingId };
  const isByListing = !!shownIds.listingId;
  const byUser = useQuery(userPublicQuery, {
    variables: { id: Number(userId) },
    fetchPolicy: 'cache-first',
    skip: isByListing || !userId,
    context: ownErrors.context,
    notifyOnNetworkStatusChange: true,
    onCompleted: ({ userPublic }) => userPublic && onLoaded?.(userPublic),
  });

  const person = isByListing ? byListing.data?.listing?.user : byUser.data?.userPublic;
  const { loading, reload } = isByListing ? byListing : byUser;
  const hasFailed = !person && !loading && !!(listingId || userId);
  return {
    person,
    shownIds,
    loading: loading || (!person && !hasFailed),
    retry: hasFailed ? reload : undefined,
  };
}
