import { create } from 'zustand';

const RETRY_MS = 2000;

/** What the browser's second script brings, once it has arrived. */
export const useSecondScript = create<Partial<typeof import('./renderAppScreens')>>(() => ({}));

export function loadSecondScript() {
  import('./renderAppScreens').then(
    ({ renderAppScreens, LibrarySheetHost }) =>
      useSecondScript.setState({ renderAppScreens, LibrarySheetHost }),
    () => setTimeout(loadSecondScript, RETRY_MS),
  );
}
