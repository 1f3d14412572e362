import type { Page } from 'playwright-core';
import type { simulator } from '@/platform/simulator';

/** Follows one of the app's links, such as "messages/2", as if it were pressed elsewhere on the phone. */
export const openLink = (page: Page, path: string) =>
  page.waitForFunction((link) => {
    const phone = (globalThis as { lagunexSimulator?: typeof simulator }).lagunexSimulator;
    phone?.emit('link', link);
    return !!phone;
  }, `lagunex://lagunex.test/${path}`);
