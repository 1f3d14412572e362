import { config } from '@/core/config';

export const hostOf = (address: string) => /^https?:\/\/([^/:?#]+)/i.exec(address)?.[1] ?? '';

/** The product's own pages, which anybody may link to. */
export const ownDomains = [config.WEB_URL_US, config.WEB_URL_AU, config.HELP_CENTER_URL]
  .map(hostOf)
  .filter((host, index, hosts) => !!host && hosts.indexOf(host) === index);

const ADDRESS = /^(https?:\/\/)?([^/?#]+)(.*)$/is;

// A sentence may end in a link.
const END = /[.:;?]+$/;

/** A found link as an address to open. Paths keep their case, as servers tell `A` from `a`. */
export function toAddress(link: string) {
  const [, scheme = 'https://', host = '', rest = ''] = ADDRESS.exec(link.replace(END, '')) ?? [];
  return `${scheme.toLowerCase()}${host.toLowerCase()}${rest}`;
}

/** Unlike "3.5", "2.5ft" and "a.m", which are found as links too. */
export const hasSiteName = (link: string) => /\.[a-z][a-z\d-]+$/.test(hostOf(toAddress(link)));

/** A host's promo for a listing is a short link that carries the listing's id. */
export function readPromo(text: string) {
  const isPromo = text.includes(config.ONELINK_URL);
  return { isPromo, listingId: isPromo ? /listing_id=(\d+)/.exec(text)?.[1] : undefined };
}
