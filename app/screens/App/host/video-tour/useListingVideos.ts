import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PickedVideo } from '@/components/camera/handleVideo';
import { useSubmit } from '@/components/form/useSubmit';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import type {
  GetListingVideoQuery,
  GetListingVideoQueryVariables,
  RemoveListingVideoMutation,
  RemoveListingVideoMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useLazyQuery, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import { latestVideoUpload, settleFailedUpload, startVideoUpload, type VideoUpload } from './videoUploads';

type ListingVideoStatus = 'NotUploaded' | 'Uploading' | 'Processing' | 'Ready' | 'Failed';

/** An upload from this phone that the server doesn't list yet. */
type Sending = { status: 'Uploading' | 'Processing' | 'Failed'; isStored: boolean };

type Options = { listingId: string; onVideoSuccess?(): void; onVideoFailure?(): void };

const POLL_MS = 5000;
const WAIT_MS = { beingPrepared: 5000, justSent: 1000 };

/** Uploads, follows and deletes the one video of a listing. */
export function useListingVideos({ listingId, onVideoSuccess, onVideoFailure }: Options) {
  const client = useApolloClient();
  const cameraSheetRef = useRef<SheetHandle>(null);
  const isFocused = useIsScreenFocused();
  const request = useLatestRequest(listingId);
  const [ask] = useLazyQuery(getListingVideo, { ...ownErrors, variables: { id: listingId } });
  const [remove] = useMutation(removeListingVideo, { ...ownErrors, variables: { id: listingId } });

  /** Undefined until the server has answered. */
  const [listingVideo, setListingVideo] = useState<GetListingVideoQuery['listingVideo']>();
  const [hasFailedToLoad, setHasFailedToLoad] = useState(false);
  const [sending, setSending] = useState<Sending>();
  const [videoChanged, setVideoChanged] = useState(false);

  const known = listingVideo && (listingVideo.isReady ? 'Ready' : 'Processing');
  const status: ListingVideoStatus = known ?? sending?.status ?? 'NotUploaded';
  const loading = listingVideo === undefined && !hasFailedToLoad;

  const closeVideoUploader = () => cameraSheetRef.current?.dismiss();

  async function load() {
    const isLate = request.join();
    // An upload can go on after its screen has closed, and even after a sign-out.
    if (isLate()) return;
    const { data } = await ask();
    if (isLate()) return;
    setHasFailedToLoad(!data);
    if (!data) return;
    // A record without an id stands for no video.
    const video = data.listingVideo?.id ? data.listingVideo : null;
    setListingVideo(video);
    if (!video) return;
    // From here on, the server's status counts.
    setSending(undefined);
    settleFailedUpload(listingId);
    // If only the answer to an upload was lost, the host may be about to pick the video again.
    closeVideoUploader();
  }

  function reload() {
    setHasFailedToLoad(false);
    void load();
  }

  async function follow(upload: VideoUpload) {
    setSending({ status: 'Uploading', isStored: false });
    const outcome = await upload.outcome;
    if (outcome === 'stored') {
      setVideoChanged(true);
      setSending((current) => current && { ...current, isStored: true });
    } else if (outcome === 'failed') {
      setSending({ status: 'Failed', isStored: false });
      // The upload may have succeeded, and only its answer got lost.
      void load();
    }
    return outcome;
  }

  async function cameraSheetCallback(...[path, { mime }]: PickedVideo) {
    const hasSignedOut = watchSession();
    const outcome = await follow(startVideoUpload({ listingId, path, mime }));
    // Otherwise it would be reported for the next user of this phone.
    if (hasSignedOut()) return;
    if (outcome === 'stored') onVideoSuccess?.();
    else if (outcome === 'failed') onVideoFailure?.();
  }

  const [removeVideo, isRemoving] = useSubmit(async () => {
    const upload = latestVideoUpload(listingId);
    const isStored = !!listingVideo || !!sending?.isStored;
    upload?.cancel();
    const answer = await remove();
    // A cancelled upload has usually left nothing to delete, which the server may report as an error.
    if (isStored && tellRefusal(answer, { words: 'Error deleting video' })) return;

    request.drop();
    setSending(undefined);
    setListingVideo(null);
    setVideoChanged(true);
    if (upload && !listingVideo) removeLate(upload);
  });

  /** A video that the server didn't list yet may appear only after the deletion, so it is deleted once more. */
  function removeLate(upload: VideoUpload) {
    const hasSignedOut = watchSession();
    setTimeout(() => {
      if (latestVideoUpload(listingId) === upload && !hasSignedOut()) void remove().then(load);
    }, POLL_MS);
  }

  const open = useEffectEvent(() => {
    const upload = latestVideoUpload(listingId);
    if (upload?.state === 'running') void follow(upload);
    else if (upload?.state === 'failed') setSending({ status: 'Failed', isStored: false });
    void load();
  });
  useEffect(() => open(), []);

  // Nothing is drawn before the server has answered.
  const isFailureShown = isFocused && status === 'Failed' && listingVideo === null;
  useEffect(() => {
    if (isFailureShown) settleFailedUpload(listingId);
  }, [isFailureShown, listingId]);

  const isAwaited = listingVideo ? !listingVideo.isReady : !!sending?.isStored;
  const poll = useEffectEvent(() => void load());
  const getWait = useEffectEvent(() => (listingVideo ? WAIT_MS.beingPrepared : WAIT_MS.justSent));
  useEffect(() => {
    if (!isAwaited) return;
    let polls: ReturnType<typeof setInterval> | undefined;
    const wait = setTimeout(() => {
      polls = setInterval(poll, POLL_MS);
    }, getWait());
    return () => {
      clearTimeout(wait);
      clearInterval(polls);
    };
  }, [isAwaited]);

  const isSettled = videoChanged && status !== 'Uploading' && status !== 'Processing';
  useEffect(() => {
    if (isSettled) void refreshHostListing(client, listingId);
  }, [isSettled, client, listingId]);

  return {
    status,
    listingVideo,
    loading,
    hasFailedToLoad: listingVideo === undefined && hasFailedToLoad,
    reload,
    isRemoving,
    saveDisabled: !isSettled || loading || isRemoving,
    cameraSheetRef,
    openVideoUploader: () => cameraSheetRef.current?.present(),
    closeVideoUploader,
    cameraSheetCallback,
    /** Call this when the simulated progress ends, whether or not the upload has finished. */
    startProcessing: () =>
      setSending((current) =>
        current?.status === 'Uploading' ? { ...current, status: 'Processing' } : current,
      ),
    removeVideo,
  };
}

const getListingVideo: TypedDocumentNode<GetListingVideoQuery, GetListingVideoQueryVariables> = gql`
  query getListingVideo($id: ID!) {
    listingVideo(listingId: $id) {
      id
      playbackUrl
      thumbnailUrl
      isReady
    }
  }
`;

const removeListingVideo: TypedDocumentNode<RemoveListingVideoMutation, RemoveListingVideoMutationVariables> =
  gql`
  mutation removeListingVideo($id: ID!) {
    removeListingVideo(listingId: $id) {
      succeeded
    }
  }
`;
