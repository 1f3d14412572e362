import { config } from '@/core/config';
import { isSignInLink } from '@/core/links/isSignInLink';

const [shortLinkHost = ''] = config.ONELINK_URL.replace(/^https?:\/\//, '').split('/');
const SHORT_LINK_HOST = shortLinkHost.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** A whole word, with neither path nor comma behind it. */
const BARE_ADDRESS = new RegExp(
  `^(https?://)?(?!(www\\.)?${SHORT_LINK_HOST})[a-zA-Z\\d-]+(\\.(?![A-Z][a-z])[a-zA-Z]{2,})+$`,
);
/** Endings that are no words: "no glass.children swim with an adult" only lacks a blank. */
const SURELY_ADDRESS = /^https?:|^www\.|\.(com|org|ca|au|nz)$/i;
const SHORT_LINK = new RegExp(`^(https?://)?(www\\.)?${SHORT_LINK_HOST}(/[\\w.~:/?#[\\]@!$&'()*+,;=%-]*)?$`);

const isBareAddress = (word: string) => BARE_ADDRESS.test(word) && SURELY_ADDRESS.test(word);

type DescriptionPart = { text: string; isLink: boolean };

/** Leaves out the bare addresses of other sites, and tells our own short links from the words around them. */
export function splitDescription(description: string): DescriptionPart[] {
  const lines = description
    .split(/\r?\n/)
    .map((line) => line.split(' ').filter((word) => word && !isBareAddress(word)));
  const text = lines.map((words) => words.join(' ')).join('\n');

  const parts: DescriptionPart[] = [];
  for (const piece of text.split(/([ \n])/)) {
    const isLink = SHORT_LINK.test(piece) && !isSignInLink(piece);
    const last = parts.at(-1);
    if (last && !last.isLink && !isLink) last.text += piece;
    else parts.push({ text: piece, isLink });
  }
  return parts;
}
