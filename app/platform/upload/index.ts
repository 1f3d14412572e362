/*
 * Reads the whole file into memory through its local address, then posts it as a form with the
 * browser's `fetch`.
 */
import type { Upload } from './types';

export const upload: Upload = async ({ address, headers, file, fields = {}, signal, patience }) => {
  // An absent signal drops out, and so does a patience of 0. With neither, the combined signal
  // never aborts.
  const ends = [signal, patience && AbortSignal.timeout(patience)].filter((end) => !!end);
  const content = await (await fetch(file.uri)).blob();
  const form = new FormData();
  form.append('file', new File([content], file.name, { type: file.type }));
  for (const [name, value] of Object.entries(fields)) form.append(name, value);

  const answer = await fetch(address, { method: 'POST', headers, body: form, signal: AbortSignal.any(ends) });
  return { status: answer.status, statusText: answer.statusText, body: await answer.text() };
};
