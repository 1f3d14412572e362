import type { Page } from 'playwright-core';
import type { Sandbox } from '../../sandbox/startSandbox';

/** Starts the app anew by one of its links, such as "messages/2". */
export const openLink = (page: Page, { url }: Sandbox, path: string) =>
  page.goto(`${url}?link=${encodeURIComponent(`lagunex://lagunex.test/${path}`)}`);
