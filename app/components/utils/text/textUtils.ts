import { cloneElement, isValidElement, type ReactNode } from 'react';
import { getGuestsText } from './getGuestsText';
import { replacePoolWords } from './replacePoolWords';
import { toPossesive } from './toPossesive';
import { unescapeContent } from './unescapeContent';

export const textUtils = {
  extractLinksFromString,
  toPossesive,
  replacePoolWords,
  unescapeContent,
  getGuestsText,
};

type LinkOptions = {
  /** With their subdomains. None means that every domain is allowed. */
  allowedDomains?: readonly string[];
  /** Has the last word on which candidates become links. */
  shouldAllowLink?(link: string, isOnAllowedDomain: boolean): boolean;
  /** Draws a link. Its element needs no key. */
  renderAsNodes?(link: string): ReactNode;
};

// The second branch swallows a word that is no link, so that it isn't tried again from each of its letters.
const LINK_OR_WORD = /((?:https?:\/\/)?[\w-]+\.[\w./%&=?:;-]+)|(?:(?!https?:\/\/)[\w-])+/gi;

/** `links` holds all that looks like a link, allowed or not; `nodes` is the text with the allowed ones drawn. */
function extractLinksFromString(
  text: string,
  options: LinkOptions & Required<Pick<LinkOptions, 'renderAsNodes'>>,
): { links: string[]; nodes: ReactNode[] };
function extractLinksFromString(
  text: string,
  options?: LinkOptions,
): { links: string[]; nodes?: ReactNode[] };
function extractLinksFromString(
  text: string,
  { allowedDomains = [], shouldAllowLink, renderAsNodes }: LinkOptions = {},
) {
  const candidates = [...text.matchAll(LINK_OR_WORD)].filter((match) => match[1]);
  const links = candidates.map(([link]) => link);
  if (!renderAsNodes) return { links };

  const nodes: ReactNode[] = [];
  let end = 0;
  for (const { 0: link, index } of candidates) {
    const isOnAllowedDomain = allowedDomains.length === 0 || isOnDomain(link, allowedDomains);
    if (!(shouldAllowLink ? shouldAllowLink(link, isOnAllowedDomain) : isOnAllowedDomain)) continue;
    const node = renderAsNodes(link);
    nodes.push(text.slice(end, index), isValidElement(node) ? cloneElement(node, { key: index }) : node);
    end = index + link.length;
  }
  return { links, nodes: [...nodes, text.slice(end)] };
}

function isOnDomain(link: string, domains: readonly string[]) {
  const [host] = link
    .toLowerCase()
    .replace(/^https?:\/\//, '')
    .split(/[/?:]/);
  return domains.some((domain) => `.${host}`.endsWith(`.${domain.toLowerCase()}`));
}
