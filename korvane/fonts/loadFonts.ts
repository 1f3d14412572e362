import type { Face } from './faces';
import { FONT_FILES } from './fontFiles';

const FIRST_SCREEN_FACES: Face[] = ['proxima-regular', 'proxima-bold', 'proxima-extrabold'];
const TIME_LIMIT_MS = 1500;
const SYSTEM_SANS = ['Roboto', 'Helvetica Neue', 'Segoe UI', 'Arial', 'Liberation Sans', 'DejaVu Sans']
  .map((name) => `local("${name}")`)
  .join(', ');

/** Empty until they are registered. */
const ownFaces = new Map<Face, FontFace>();

function registerFaces() {
  for (const [face, url] of Object.entries(FONT_FILES) as [Face, string][]) {
    // Styles name one family and no fallback. A system face under the same name stands in, instead of
    // the browser's serif, while the file is on its way or if it never comes; the later face wins.
    document.fonts.add(new FontFace(face, SYSTEM_SANS));
    const own = new FontFace(face, `url("${url}")`, { display: 'swap' });
    // A face doesn't tell its file, which a captured view has to take along.
    document.fonts.add(Object.assign(own, { file: url }));
    ownFaces.set(face, own);
  }
}

/** The browser fetches a face when a text first needs it; only the first screen's are waited for. */
export function loadFonts(): Promise<void> {
  if (ownFaces.size === 0) registerFaces();

  return new Promise((resolve) => {
    const limit = setTimeout(resolve, TIME_LIMIT_MS);
    Promise.allSettled(FIRST_SCREEN_FACES.map((face) => ownFaces.get(face)?.load())).then(() => {
      clearTimeout(limit);
      resolve();
    });
  });
}
