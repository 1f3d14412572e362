import { simulator } from '@/platform/simulator';
import type { Links } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** The link that opened the app. The page's address can bring one too: `?link=<percent-encoded>`. */
    initialLink: string;
    /** The phone has an app for `geo:` addresses. A browser has none. */
    hasMapsApp: boolean;
  }
  interface SimulatorEvents {
    /** A link arrives while the app runs. */
    link: string;
  }
}

const OWN_SCHEME = 'lagunex://';
const OPENS_IN_A_TAB = /^(https?|tel|mailto|sms):/i;

// Component tests have no page.
const page = globalThis as Partial<Pick<Window, 'location' | 'history' | 'open'>>;

/** Off the address, so that a reload does not open the link again. */
function takeLinkFromAddress() {
  if (!page.location?.search) return;
  const address = new URL(page.location.href);
  const initialLink = address.searchParams.get('link');
  if (initialLink === null) return;
  simulator.set({ initialLink });
  address.searchParams.delete('link');
  page.history?.replaceState(page.history.state, '', address);
}

const isForMapsApp = (url: string) => url.startsWith('geo:') && !!simulator.get('hasMapsApp');

export const links: Links = {
  async getInitialLink() {
    takeLinkFromAddress();
    return simulator.get('initialLink') ?? null;
  },
  onLink: (listener) => simulator.on('link', listener),
  canOpen: async (url) => OPENS_IN_A_TAB.test(url) || url.startsWith(OWN_SCHEME) || isForMapsApp(url),
  async open(url) {
    simulator.record('links', 'open', url);
    if (OPENS_IN_A_TAB.test(url)) page.open?.(url, '_blank', 'noopener,noreferrer');
    else if (url.startsWith(OWN_SCHEME)) simulator.emit('link', url);
    else if (!isForMapsApp(url)) throw new Error('No app on this phone opens this kind of link.');
  },
};
