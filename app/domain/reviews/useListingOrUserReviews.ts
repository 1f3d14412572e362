import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { GuestReviewFragment } from '@/core/graphql/generated';
import { hasAnswered } from '@/core/graphql/hasAnswered';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { listingReviewsPaginatedQuery, type UserReview, userReviewsPaginatedQuery } from './reviewQueries';

const FIRST_PAGE = { first: 10, page: 1 };
const RENEWED = {
  fetchPolicy: 'cache-and-network',
  notifyOnNetworkStatusChange: true,
  context: ownErrors.context,
} as const;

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
    ...RENEWED,
  });
  const ofUser = useQuery(userReviewsPaginatedQuery, {
    variables: { user_id: Number(userId), ...FIRST_PAGE },
    skip: skip || !!listingId || !userId,
    ...RENEWED,
  });

  const query = listingId ? ofListing : ofUser;
  const { loading, error, reload, fetchMore } = query;
  const held = listingId ? ofListing.data?.poolReviewsPaginated : ofUser.data?.userReviewsPaginated;
  const rows: (GuestReviewFragment | UserReview)[] = held?.data ?? [];

  // The answer begins the list anew. Until then only its first page is shown, so that no rows are taken away again.
  const isRenewed = hasAnswered(query);
  const reviews = isRenewed ? rows : rows.slice(0, FIRST_PAGE.first);
  const hasMoreReviews = !!held?.paginatorInfo?.hasMorePages || reviews.length < rows.length;

  // `loading` follows only with the next drawing, and a query keeps no error of a further page.
  const isFetchingMore = useRef(false);
  const [failure, setFailure] = useState<{ after: typeof held; error: Error }>();
  const wantsMore = useRef(false);

  function handleFetchMoreReviews() {
    if (!held || !hasMoreReviews || isFetchingMore.current) return;
    wantsMore.current = !isRenewed;
    if (!isRenewed) return error && reload();
    isFetchingMore.current = true;
    setFailure(undefined);

    fetchMore({ variables: { page: (held.paginatorInfo?.currentPage ?? 1) + 1 } })
      .catch((pageError: Error) => setFailure({ after: held, error: pageError }))
      .finally(() => {
        isFetchingMore.current = false;
      });
  }

  // A list tells only once that its end is in sight, and that may be before it is renewed.
  const goOn = useEffectEvent(() => wantsMore.current && handleFetchMoreReviews());
  useEffect(() => {
    if (isRenewed) goOn();
  }, [isRenewed]);

  return {
    reviews,
    reviewsLoading: loading,
    reviewsError: error ?? (failure?.after === held ? failure?.error : undefined),
    hasMoreReviews,
    totalReviewCount: held?.paginatorInfo?.total ?? 0,
    handleFetchMoreReviews,
    /** What the listing's reviews came with. */
    listing: ofListing.data?.poolPublic,
    /** Asks again for what has failed: the first page, or a further one. Its failure comes back as `reviewsError`. */
    retry: error ? reload : handleFetchMoreReviews,
  };
}
