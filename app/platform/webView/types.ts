import type { ComponentType } from 'react';

export type WebPageProps = {
  url: string;
  testID?: string;
  /** Called for every page that has loaded, the ones reached by links too. */
  onLoad(): void;
  /** A browser does not tell when a framed page fails; only the phone calls this. */
  onError(): void;
};

export type WebView = {
  /** Fills its parent with the page. */
  Page: ComponentType<WebPageProps>;
};
