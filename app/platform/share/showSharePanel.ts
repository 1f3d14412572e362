/*
 * Draws a panel in place of a phone's share sheet or of one target app, and answers with how the
 * person ended it. The message and a web address are joined into one text, while a `file:` or
 * `data:` address is shown as a picture instead. The picture is prepared before the panel opens,
 * so a failed read rejects the call and no panel appears. From then on the first ending decides
 * the answer, be it a button or the closing of the panel.
 */
import { element } from '@/platform/element';
import { files } from '@/platform/files';
import { showPanel } from '@/platform/showPanel';
import type { ShareAnswer } from './types';

export type Outgoing = {
  to: 'anyone' | 'textMessage' | 'instagramStories' | 'instagram' | 'facebook';
  message?: string;
  url?: string;
  recipient?: string;
};

const TITLES = {
  anyone: ['Share', 'A phone offers its other apps here.'],
  textMessage: ['Text message', 'A phone opens its app for texts, with this written in it.'],
  instagramStories: ['Instagram story', 'A phone opens Instagram, with this picture and link.'],
  instagram: ['Instagram post', 'A phone opens Instagram, with this picture.'],
  facebook: ['Facebook post', 'A phone opens Facebook, with this written in it.'],
} satisfies Record<Outgoing['to'], [string, string]>;

const BUTTON = `flex: none; min-height: 48px; border: 0; border-radius: 24px; font: 16px proxima-bold, system-ui;
  cursor: pointer`;

const STYLES = {
  recipient: 'margin: 0 0 4px; color: #465f74; overflow-wrap: anywhere; user-select: text',
  // Large enough to read what is in it.
  picture: `flex: none; display: block; max-width: 100%; max-height: 62vh; margin: 0 auto 8px; border-radius: 18px;
    box-shadow: 0 2px 14px #0b355833`,
  text: `margin: 0 0 8px; padding: 14px 16px; border-radius: 18px; background: #eef4f9; overflow-wrap: anywhere;
    white-space: pre-wrap; user-select: text`,
  copy: `${BUTTON}; background: #0a72c9; color: #fff`,
  fail: `${BUTTON}; background: #eef4f9; color: #12283a`,
};

/**
 * True for an address that is drawn rather than written out: `data:image/png;base64,` matches, a
 * web address or an empty string does not.
 */
const isFile = (url: string) => /^(file|data):/.test(url);

/** The sandbox draws its pictures, whatever their files are called. A browser must be told. */
const typeOf = (base64: string) =>
  atob(base64.slice(0, 8)).startsWith('<svg') ? 'image/svg+xml' : 'image/png';

async function readFile(url: string) {
  const base64 = await files.readBase64(url);
  return `data:${typeOf(base64)};base64,${base64}`;
}

async function drawPicture(url: string) {
  // A `data:` address already carries its bytes and goes to the image as it is.
  const src = url.startsWith('file:') ? await readFile(url) : url;
  return element('img', STYLES.picture, { src, alt: 'The picture that would be shared' });
}

/** The make-believe phone's other apps: shows what would leave the app, and copies its text. */
export async function showSharePanel({ to, message = '', url = '', recipient }: Outgoing) {
  // Dropping the empty parts avoids a stray space: the message 'Hi' with a picture gives just
  // 'Hi'.
  const text = [message, isFile(url) ? '' : url].filter(Boolean).join(' ');
  const picture = isFile(url) && (await drawPicture(url));

  return new Promise<ShareAnswer>((resolve) => {
    const [title, subtitle] = TITLES[to];
    const panel = showPanel({ title, subtitle, onClose: () => resolve('dismissed') });

    // Resolves before closing, because `close` runs `onClose`, which would otherwise settle the
    // promise as 'dismissed'. A promise keeps its first answer.
    const end = (answer: ShareAnswer) => {
      resolve(answer);
      panel.close();
    };
    // A browser may refuse its clipboard; the text can still be selected by hand.
    async function copy() {
      // Where `navigator.clipboard` is missing, the whole chain is skipped, `catch` included, and
      // the answer is still 'shared'.
      await navigator.clipboard?.writeText(text).catch(() => {});
      end('shared');
    }

    // With a picture and no text there is nothing to copy, so the first button reads 'Share' and
    // ends at once.
    panel.body.append(
      ...(recipient ? [element('p', STYLES.recipient, { textContent: `To ${recipient}` })] : []),
      ...(picture ? [picture] : []),
      ...(text ? [element('p', STYLES.text, { textContent: text })] : []),
      text
        ? element('button', STYLES.copy, { textContent: 'Copy', onclick: copy })
        : element('button', STYLES.copy, { textContent: 'Share', onclick: () => end('shared') }),
      element('button', STYLES.fail, { textContent: 'Make it fail', onclick: () => end('failed') }),
    );
  });
}
