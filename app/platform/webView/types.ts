import type { ComponentType } from 'react';

export type WebPageProps = {
  url: string;
  testID?: string;
  /** The page takes photos, so the person is asked for the camera before it opens. */
  usesCamera?: boolean;
  /** Called for every page that has loaded, the ones reached by links too. */
  onLoad(): void;
  /** A browser does not tell when a framed page fails: there only our own pages are known to. */
  onError(): void;
  /**
   * Called with the address of each page that is about to open, maybe twice; false keeps it from opening. A browser
   * does not tell either, so there only a page is heard of that posts `{ opened: location.href }` to its parent.
   */
  onNavigate?(url: string): boolean;
};

export type WebView = {
  /** Fills its parent with the page. */
  Page: ComponentType<WebPageProps>;
  /** Signs out of all that was signed in to on a page: they share one store. */
  clearCookies(): void;
};
