/*
 * Fetches the scores of a listing's photos and polls while some are still awaited. A change in the
 * number of uploaded photos reloads the query and starts the polling and its time limit afresh.
 */
import { useEffect } from 'react';
import { LoadingState } from '@/core/enums/onboarding';
import type { PhotoScoreFragment } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { ListingImageItem } from './listingImages';
import { listingPhotoScores } from './listingPhotoDocuments';

const POLL_MS = 5000;
const PATIENCE_MS = 60_000;

export type PhotoScore = PhotoScoreFragment;

/** What the assistant thinks of each photo. Asked for again while it looks at one, for a minute at most. */
export function usePhotoScores(listingId: string | number | undefined, images: ListingImageItem[]) {
  const { data, reload, startPolling, stopPolling } = useQuery(listingPhotoScores, {
    variables: { input: { listingId: String(listingId) } },
    skip: listingId === undefined,
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });

  const answer = data?.listingPhotoScores;
  // Any other kind of answer counts as no records, so uploaded photos stay awaited and polling
  // runs on until the timer ends it.
  const records = answer?.__typename === 'GetListingPhotoScoresResponse' ? answer.photos : [];
  const scores = records.filter(({ state }) => state !== LoadingState.NOT_PROCESSING);

  const uploadedIds = images.flatMap(({ serverId }) => serverId ?? []);
  // Looks in records and not in scores: a photo in the state NOT_PROCESSING is left out of the
  // result, but its record still ends the wait for it.
  const isAwaited =
    scores.some(({ state }) => state === LoadingState.PROCESSING) ||
    uploadedIds.some((uploaded) => !records.some(({ id }) => String(id) === uploaded));
  const uploads = uploadedIds.length;

  useEffect(() => {
    if (listingId !== undefined && uploads > 0) reload();
  }, [listingId, uploads, reload]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each upload renews the patience
  useEffect(() => {
    if (listingId === undefined || !isAwaited) return;
    startPolling(POLL_MS);
    const timer = setTimeout(stopPolling, PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      stopPolling();
    };
  }, [listingId, isAwaited, uploads, startPolling, stopPolling]);

  return scores;
}
