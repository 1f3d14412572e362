import { createTokenImg, escapeXml } from './createTokenImg';

/** What a pill says, by the whole token that it stands for. */
export type TokenLabels = Readonly<Record<string, string>>;

const TOKEN = /(\{\{.*?\}\})/s;

/** A message as the editing view shows it: its variables as pills, everything else as it was written. */
export function textToHtml(text: string, labels: TokenLabels) {
  return text
    .split(TOKEN)
    .map((part, index) =>
      index % 2 === 1
        ? createTokenImg(labels[part] ?? part, part)
        : escapeXml(part).replace(/\r?\n/g, '<br>'),
    )
    .join('');
}

/** A quoted value may hold a ">". */
const IMAGE = /<img\b(?:[^>"']|"[^"]*"|'[^']*')*>/gi;

const readToken = (image: string) =>
  (/\sdata-token="([^"]*)"/i.exec(image)?.[1] ?? '').replace(/</g, '&lt;').replace(/>/g, '&gt;');

/** The message that an editing view holds. */
export function htmlToText(html: string) {
  return (
    html
      .replace(IMAGE, readToken)
      .replace(/\u200B/g, '')
      .replace(/&nbsp;/g, '\u00A0')
      .replace(/<(?!\/?(div|p|br)\b)\/?[^>]+>/gi, '')
      // Browsers end a block with a break that nobody sees, and leave a first line without a block of its own.
      .replace(/<br\s*\/?>(?=<\/(div|p)>)/gi, '')
      .replace(/([^>])(?=<(div|p)\b)/gi, '$1\n')
      .replace(/<\/(div|p)>|<br\s*\/?>/gi, '\n')
      .replace(/<\/?[^>]+>/g, '')
      .replace(/&lt;/g, '<')
      .replace(/&gt;/g, '>')
      .replace(/&quot;/g, '"')
      // The last: a typed "&lt;" arrives as "&amp;lt;".
      .replace(/&amp;/g, '&')
      // Each detail is added with such a blank, which another one or the start of a line makes needless.
      .replace(/(^|\s)\u00A0+(?=\{\{)/g, '$1')
      .replace(/\u00A0/g, ' ')
      .replace(/[ \t]+\n/g, '\n')
      .replace(/\n{3,}/g, '\n\n')
      .trim()
  );
}
