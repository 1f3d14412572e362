import { holdRestart } from '@/core/updates/restartHold';
import { uploadVideo } from '@/domain/listing-photos/listingMedia';

type Video = { listingId: string; path: string; mime: string };

export type VideoUpload = {
  isRunning: boolean;
  outcome: Promise<'stored' | 'failed' | 'cancelled'>;
  cancel(): void;
};

/** The latest of each listing. An upload goes on without its screen, which finds it here when it opens again. */
const uploads = new Map<string, VideoUpload>();

export const latestVideoUpload = (listingId: string) => uploads.get(listingId);

export function startVideoUpload(video: Video): VideoUpload {
  // A listing has one video, and it would be whichever arrives last.
  uploads.get(video.listingId)?.cancel();

  const request = new AbortController();
  const upload = { isRunning: true, outcome: send(video, request.signal), cancel: () => request.abort() };
  void upload.outcome.then(() => {
    upload.isRunning = false;
  });
  uploads.set(video.listingId, upload);
  return upload;
}

async function send({ listingId, path, mime }: Video, signal: AbortSignal) {
  // The phone's picker has just led back to the app, which is when it looks for updates.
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
