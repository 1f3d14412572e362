import type { Upload } from './types';

/** Begins the wait of each upload anew. The phone sends only some at a time, and the others wait for these. */
const waits = new Set<() => void>();

function noteProgress() {
  for (const waitAnew of waits) waitAnew();
}

/**
 * React Native's own request reads the file piece by piece as it sends it. The phone's `fetch` would hold all of it
 * in memory, which a video may be too large for, and takes no file by its address.
 */
export const upload: Upload = ({ address, headers, file, fields = {}, signal, patience }) =>
  new Promise((resolve, reject) => {
    const form = new FormData();
    // Its form, unlike a page's, takes a file by its address.
    form.append('file', file as unknown as Blob);
    for (const [name, value] of Object.entries(fields)) form.append(name, value);

    const request = new XMLHttpRequest();
    const cancel = () => request.abort();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const waitAnew = () => {
      clearTimeout(timer);
      timer = setTimeout(cancel, patience);
    };
    request.upload.onprogress = noteProgress;
    request.onload = () => {
      noteProgress();
      resolve({ status: request.status, statusText: request.statusText ?? '', body: request.responseText });
    };
    // However else it ended: a timeout, for one, is no error to the request.
    request.onloadend = () => {
      clearTimeout(timer);
      waits.delete(waitAnew);
      signal?.removeEventListener('abort', cancel);
      reject(new Error('The upload got no answer.'));
    };

    request.open('POST', address);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.send(form);
    if (patience) {
      waits.add(waitAnew);
      waitAnew();
    }
    signal?.addEventListener('abort', cancel);
    if (signal?.aborted) cancel();
  });
