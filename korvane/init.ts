import { loadFonts } from './fonts/loadFonts';

/** Settles once the package is ready to draw. Running it again is harmless. */
export async function init(): Promise<void> {
  await loadFonts();
}
