import { holdRestart } from '@/core/updates/restartHold';
import { uploadVideo } from '@/domain/listing-photos/listingMedia';

type Video = { listingId: string; path: string; mime: string };

export type VideoUpload = {
  /** "failed" only until a screen has told the host. One that was stored may have been deleted since. */
  state: 'running' | 'failed' | 'settled';
  outcome: Promise<'stored' | 'failed' | 'cancelled'>;
  cancel(): void;
};

/**
 * The latest upload of each listing. It goes on after its screen has closed, and the screen finds it here when it opens
 * again.
 */
const uploads = new Map<string, VideoUpload>();

export const latestVideoUpload = (listingId: string) => uploads.get(listingId);

/** Once a screen has told of the failure, or the server has the video all the same. */
export function settleFailedUpload(listingId: string) {
  const upload = uploads.get(listingId);
  if (upload?.state === 'failed') upload.state = 'settled';
}

export function startVideoUpload(video: Video): VideoUpload {
  // A listing has only one video, and the older upload might arrive last.
  uploads.get(video.listingId)?.cancel();

  const request = new AbortController();
  const upload: VideoUpload = {
    state: 'running',
    outcome: send(video, request.signal),
    cancel: () => request.abort(),
  };
  void upload.outcome.then((outcome) => {
    upload.state = outcome === 'failed' ? 'failed' : 'settled';
  });
  uploads.set(video.listingId, upload);
  return upload;
}

async function send({ listingId, path, mime }: Video, signal: AbortSignal) {
  // Coming back from the phone's picker makes the app look for updates, and a restart would end the upload.
  const letRestart = holdRestart();
  const isStored = await uploadVideo({
    listingId,
    imageFileURI: path,
    imageFileMIMEType: mime,
    signal,
  }).then(
    () => true,
    () => false,
  );
  letRestart();
  if (signal.aborted) return 'cancelled';
  return isStored ? 'stored' : 'failed';
}
