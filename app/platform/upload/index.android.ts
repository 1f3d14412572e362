import type { Upload } from './types';

/**
 * React Native's own request reads the file piece by piece as it sends it. The phone's `fetch` would hold all of it
 * in memory, which a video may be too large for, and takes no file by its address.
 */
export const upload: Upload = ({ address, headers, file, fields = {}, signal }) =>
  new Promise((resolve, reject) => {
    const form = new FormData();
    form.append('file', file);
    for (const [name, value] of Object.entries(fields)) form.append(name, value);

    const request = new XMLHttpRequest();
    const cancel = () => request.abort();
    request.onload = () =>
      resolve({ status: request.status, statusText: request.statusText ?? '', body: request.responseText });
    request.onerror = () => reject(new Error('Network request failed'));
    request.onabort = () => reject(new Error('The upload was cancelled.'));
    request.onloadend = () => signal?.removeEventListener('abort', cancel);
    signal?.addEventListener('abort', cancel);

    request.open('POST', address);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.send(form);
  });
