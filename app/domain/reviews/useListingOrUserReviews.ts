import { useRef, useState } from 'react';
import type { GuestReviewFragment, UserReviewsPaginatedQuery } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { listingReviewsPaginatedQuery, type UserReview, userReviewsPaginatedQuery } from './reviewQueries';

const FIRST_PAGE = { first: 10, page: 1 };

type Options = {
  listingId?: string | number | null;
  userId?: string | number | null;
  /** Lets the server choose the order of a listing's reviews. */
  applyOrdering?: boolean;
  skip?: boolean;
};

/** The reviews of the listing when there is one, else those about the user, ten at a time. */
export function useListingOrUserReviews({ listingId, userId, applyOrdering = false, skip = false }: Options) {
  const ofListing = useQuery(listingReviewsPaginatedQuery, {
    variables: { id: Number(listingId), ...FIRST_PAGE, applyOrdering },
    skip: skip || !listingId,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const ofUser = useQuery(userReviewsPaginatedQuery, {
    variables: { user_id: Number(userId), ...FIRST_PAGE },
    skip: skip || !!listingId || !userId,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });

  const { loading, error, reload } = listingId ? ofListing : ofUser;
  const held = listingId ? ofListing.data?.poolReviewsPaginated : ofUser.data?.userReviewsPaginated;
  const reviews: (GuestReviewFragment | UserReview)[] = held?.data ?? [];

  // `loading` follows only with the next drawing, and a query keeps no error of a further page.
  const isFetchingMore = useRef(false);
  const [failure, setFailure] = useState<{ after: typeof held; error: Error }>();

  function handleFetchMoreReviews() {
    if (loading || isFetchingMore.current || !held?.paginatorInfo.hasMorePages) return;
    isFetchingMore.current = true;
    setFailure(undefined);

    const variables = { page: held.paginatorInfo.currentPage + 1 };
    // The cache joins a listing's pages itself.
    const request = listingId
      ? ofListing.fetchMore({ variables })
      : ofUser.fetchMore({
          variables,
          updateQuery: (before, { fetchMoreResult }) => join(before, fetchMoreResult),
        });
    request
      .catch((pageError: Error) => setFailure({ after: held, error: pageError }))
      .finally(() => {
        isFetchingMore.current = false;
      });
  }

  return {
    reviews,
    reviewsLoading: loading,
    reviewsError: error ?? (failure?.after === held ? failure?.error : undefined),
    hasMoreReviews: held?.paginatorInfo.hasMorePages ?? false,
    totalReviewCount: held?.paginatorInfo.total ?? 0,
    handleFetchMoreReviews,
    /** What the listing's reviews came with. */
    listing: ofListing.data?.poolPublic,
    /** Asks again for what has failed: the first page, or a further one. */
    retry() {
      if (held) handleFetchMoreReviews();
      // Its failure comes back as `reviewsError`.
      else reload();
    },
  };
}

/** A review written in the meantime pushes one that is already held onto the next page. */
function join(
  { userReviewsPaginated: before }: UserReviewsPaginatedQuery,
  { userReviewsPaginated: page }: UserReviewsPaginatedQuery,
): UserReviewsPaginatedQuery {
  const added = page.data.filter(({ id }) => !before.data.some((review) => review.id === id));
  return { userReviewsPaginated: { ...page, data: [...before.data, ...added] } };
}
