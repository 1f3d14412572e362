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
import { tellRefusal } from '@/core/toast/tellRefusal';
import { refreshHostListing } from '@/domain/hosting/refreshHostListing';
import { latestVideoUpload, startVideoUpload, type VideoUpload } from './videoUploads';

type ListingVideoStatus = 'NotUploaded' | 'Uploading' | 'Processing' | 'Ready' | 'Failed';

/** What this phone is sending, of which the server doesn't tell yet. */
type Sending = { status: 'Uploading' | 'Processing' | 'Failed'; isStored: boolean };

type Options = { listingId: string; onVideoSuccess?(): void; onVideoFailure?(): void };

const POLL_MS = 5000;
const WAIT_MS = { beingPrepared: 5000, justSent: 1000 };

/** The one video of a listing, from the pick to the moment when guests can play it. */
export function useListingVideos({ listingId, onVideoSuccess, onVideoFailure }: Options) {
  const client = useApolloClient();
  const cameraSheetRef = useRef<SheetHandle>(null);
  const request = useLatestRequest(listingId);
  const [ask] = useLazyQuery(getListingVideo, { ...ownErrors, variables: { id: listingId } });
  const [remove] = useMutation(removeListingVideo, { ...ownErrors, variables: { id: listingId } });

  /** Undefined until the server has said. */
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
    // An upload may outlive its screen, and even the session.
    if (isLate()) return;
    const { data } = await ask();
    if (isLate()) return;
    setHasFailedToLoad(!data);
    if (!data) return;
    setListingVideo(data.listingVideo ?? null);
    if (!data.listingVideo) return;
    // From here on, the server knows best.
    setSending(undefined);
    // After an upload of which only the answer was lost, the host may be about to pick the video again.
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
      // Only the answer may have been lost.
      void load();
    }
    return outcome;
  }

  async function cameraSheetCallback(...[path, { mime }]: PickedVideo) {
    const hasSignedOut = watchSession();
    const outcome = await follow(startVideoUpload({ listingId, path, mime }));
    // It would be told of whoever uses the phone next.
    if (hasSignedOut()) return;
    if (outcome === 'stored') onVideoSuccess?.();
    else if (outcome === 'failed') onVideoFailure?.();
  }

  const [removeVideo, isRemoving] = useSubmit(async () => {
    const upload = latestVideoUpload(listingId);
    const isStored = !!listingVideo || !!sending?.isStored;
    upload?.cancel();
    const answer = await remove();
    // An upload that was cut short has mostly left nothing to remove, and a server may say so.
    if (isStored && tellRefusal(answer, { words: 'Error deleting video' })) return;

    request.drop();
    setSending(undefined);
    setListingVideo(null);
    setVideoChanged(true);
    if (upload && !listingVideo) removeLate(upload);
  });

  /** What the server had not told of may turn up only now. */
  function removeLate(upload: VideoUpload) {
    const hasSignedOut = watchSession();
    setTimeout(() => {
      if (latestVideoUpload(listingId) === upload && !hasSignedOut()) void remove().then(load);
    }, POLL_MS);
  }

  const open = useEffectEvent(() => {
    const upload = latestVideoUpload(listingId);
    if (upload?.isRunning) void follow(upload);
    void load();
  });
  useEffect(() => open(), []);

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
    /** To be called when the timed progress of the upload ends, whether or not all of it has been sent. */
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
