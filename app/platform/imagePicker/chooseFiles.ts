import type { MediaRequest } from './types';

const ACCEPTED = { images: 'image/*', videos: 'video/*' };

/** Opens the browser's file chooser, or on a phone its camera. Empty after a cancel. */
export function chooseFiles({ source, mediaTypes, multiple, maxFiles }: MediaRequest) {
  const input = document.createElement('input');
  input.type = 'file';
  input.hidden = true;
  input.multiple = multiple;
  input.accept = mediaTypes.map((type) => ACCEPTED[type]).join();
  if (source === 'camera') input.setAttribute('capture', 'environment');

  return new Promise<File[]>((resolve) => {
    const finish = () => {
      input.remove();
      resolve(Array.from(input.files ?? []).slice(0, maxFiles || undefined));
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Some browsers tell only an input that is on the page.
    document.body.append(input);
    input.click();
  });
}
