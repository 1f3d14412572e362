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

/** No sentence begins like these. */
const COMMON_ENDING = /\.(com|net|org|edu|gov)(\.au)?$/;

// "Heated.Kids/adults welcome" is followed by a slash as well, but a capital begins a sentence.
const HAS_PATH = /^[^/?#]+\.([a-z\d-]+|[A-Z\d-]+)(:\d+)?\//;

/** Unlike "3.5", "2.5ft", "Sure...thanks" and "See you soon.Cool", which are found as links too. */
export function isSite(link: string, isOwn: boolean) {
  const host = hostOf(toAddress(link));
  if (host.includes('..')) return false;
  if (isOwn) return true;
  const isMeant = /^https?:/i.test(link) || HAS_PATH.test(link) || COMMON_ENDING.test(host);
  return isMeant && /\.[a-z][a-z\d-]+$/.test(host);
}

/** A host's promo for a listing is a short link that carries the listing's id. */
export function readPromo(text: string) {
  const isPromo = text.includes(config.ONELINK_URL);
  return { isPromo, listingId: isPromo ? /listing_id=(\d+)/.exec(text)?.[1] : undefined };
}
