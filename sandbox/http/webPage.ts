import { createHash } from 'node:crypto';
import type { ServerResponse } from 'node:http';
import { unescape as unescapeUrl } from 'node:querystring';
import { paths } from '../paths';
import { sectionsOf } from './webPageSections';

/**
 * Looked up by the lower-case name of a page, so the keys must be in lower case. Without its
 * entry, "en-us" would be titled "En us".
 */
const TITLES = new Map([
  ['', 'Lagunex'],
  ['terms', 'Terms of Service'],
  ['termsandconditions', 'Terms of Service'],
  ['smstermsandconditions', 'SMS Terms'],
  ['privacy', 'Privacy Policy'],
  ['hc', 'Help Center'],
  ['en-us', 'Help Center'],
]);

/**
 * One face for each weight that `STYLE` uses: 400 for running text, 700 for labels and links, 800
 * for the main heading. Until a file has loaded, the text shows in a fallback font.
 */
const FONT = [400, 700, 800].map(
  (weight) => `
  @font-face { font-family: Nunito; font-weight: ${weight}; font-display: swap;
    src: url("${paths.static}/fonts/nunito-${weight}.ttf"); }`,
);

const STYLE = `${FONT.join('')}
  * { box-sizing: border-box; }
  body { margin: 0; background: #fff; color: #12283A;
    font: 17px/1.55 Nunito, ui-rounded, system-ui, sans-serif; }
  header { background: linear-gradient(160deg, #0B3558, #0A72C9); color: #fff; }
  header div, main { max-width: 640px; margin: 0 auto; padding: 0 24px; }
  header p { margin: 0; padding-top: 40px; color: #FFC53D; font-size: 13px; font-weight: 700;
    letter-spacing: .08em; text-transform: uppercase; }
  h1 { margin: 6px 0 20px; font-size: 30px; font-weight: 800; line-height: 1.2; overflow-wrap: anywhere; }
  svg { display: block; width: 100%; height: 44px; margin-bottom: -1px; }
  aside { margin: 20px 0 28px; padding: 16px 20px; border-radius: 16px; background: #E6F5FD; color: #0B3558; }
  h2 { margin: 28px 0 4px; font-size: 19px; }
  main p { margin: 0; color: #3F586D; }
  nav { display: flex; flex-wrap: wrap; gap: 0 24px; padding: 12px 0 40px; }
  a { padding: 9px 0; color: #0A72C9; font-weight: 700; text-decoration: none; }
  form { display: grid; gap: 12px; margin: 20px 0 40px; }
  label { font-weight: 700; overflow-wrap: anywhere; }
  input, button { width: 100%; padding: 14px 16px; border: 1px solid #7C93A7; border-radius: 14px; font: inherit; }
  button { margin-top: 8px; border: 0; border-radius: 99px; background: #0A72C9; color: #fff; font-weight: 700; }
  main [role=alert] { color: #B22424; font-weight: 700; }`;

/** In the app's frame, each page that is gone on to would be a press on the browser's back button without effect. */
const KEEP_HISTORY = `if (parent !== window) {
  const open = (event, address) => { event.preventDefault(); location.replace(address); };
  addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    if (link) open(event, link.href);
  });
  addEventListener('submit', (event) => {
    const answers = new URLSearchParams(new FormData(event.target, event.submitter));
    if (event.target.method === 'get') open(event, location.pathname + '?' + answers);
  });
}
`;

const standIn = (page?: string) => `
  <aside><strong>This is sandbox text.</strong> It stands where the real page would open, and binds nobody.</aside>
  ${sectionsOf(page)
    .map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`)
    .join('')}
  <nav>
    <a href="${paths.web}/terms">Terms</a>
    <a href="${paths.web}/privacy">Privacy</a>
    <a href="${paths.web}/hc/en-us">Help Center</a>
  </nav>`;

export interface Page {
  status?: number;
  site?: string;
  title: string;
  /** HTML, with its outside text already escaped. */
  body: string;
  /** What this page looks like besides. */
  style?: string;
  /** What it does besides. */
  script?: string;
}

/** One page for every path of the web site and the help centre, so that links have something to open. */
export function sendWebPage(response: ServerResponse, path: string): void {
  // Empty parts are dropped, so "/hc/en-us/" and "/hc/en-us" give the same page, and "/" gives no
  // segments at all.
  const segments = path.split('/').filter(Boolean);
  const site = segments[0] === 'hc' ? 'Lagunex help' : undefined;
  // The text is looked up by the last segment exactly as it stands, with its id and capitals,
  // while `titleOf` cleans it up first.
  sendPage(response, { site, title: titleOf(segments), body: standIn(segments.at(-1)) });
}

/**
 * Only the title is escaped here. `site`, `body`, `style` and `script` are written as they are, so
 * a caller must escape outside text before passing it on.
 */
export function sendPage(response: ServerResponse, { status = 200, site = 'Lagunex', ...page }: Page): void {
  const title = escapeHtml(page.title);
  const script = KEEP_HISTORY + (page.script ?? '');
  // The browser hashes everything between the script tags. Even a space or line break added there,
  // but not in `script`, would stop the script from running.
  const ownScript = `'sha256-${createHash('sha256').update(script).digest('base64')}'`;
  response.writeHead(status, {
    'content-type': 'text/html; charset=utf-8',
    'content-security-policy': `default-src 'none'; style-src 'unsafe-inline'; img-src 'self'; font-src 'self'; script-src ${ownScript}`,
  });
  // The page's own style follows the shared one, so it wins between rules of equal weight.
  response.end(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${STYLE}${page.style ?? ''}</style>
<header>
  <div><p>${site}</p><h1>${title}</h1></div>
  <svg viewBox="0 0 400 44" preserveAspectRatio="none" aria-hidden="true">
    <path d="M0 14Q50-6 110 12T240 12T400 8V44H0Z" fill="#2BB8EE" opacity=".55"/>
    <path d="M0 28Q70 44 140 28T280 26T400 30V44H0Z" fill="#fff"/>
  </svg>
</header>
<main>${page.body}</main>
<script>${script}</script>
</html>`);
}

/** "/hc/en-us/articles/301-Host-Badges" gives "Host Badges"; an id at the end is passed over. */
function titleOf(segments: string[]): string {
  // For "/listings/42" this is "listings". With no segments, or only numbers, it is empty and the
  // title becomes "Lagunex".
  const name = segments.findLast((segment) => !/^\d+$/.test(segment)) ?? '';
  // Unlike `decodeURIComponent`, this `unescape` does not throw on a broken percent sign, so an
  // odd address still opens a page.
  const words = unescapeUrl(name).replace(/^\d+-/, '').replace(/[-_]+/g, ' ');
  return TITLES.get(name.toLowerCase()) ?? words.charAt(0).toUpperCase() + words.slice(1);
}

export function escapeHtml(text: string): string {
  // One pass over the text, so the ampersands of the new entities are not escaped again. Quotes
  // are included, which makes the result fit for quoted attributes too: `"` becomes `&#34;`.
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}
