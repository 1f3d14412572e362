import { element } from '@/platform/element';
import { showPanel } from '@/platform/showPanel';
import type { ShareAnswer } from './types';

const BUTTON = `min-height: 48px; border: 0; border-radius: 24px; font: 16px proxima-bold, system-ui;
  cursor: pointer`;

const STYLES = {
  text: `margin: 0 0 8px; padding: 14px 16px; border-radius: 18px; background: #eef4f9; overflow-wrap: anywhere;
    white-space: pre-wrap; user-select: text`,
  copy: `${BUTTON}; background: #0a72c9; color: #fff`,
  fail: `${BUTTON}; background: #eef4f9; color: #12283a`,
};

/** The make-believe phone's share sheet: shows what would leave the app, and copies it. */
export function showSharePanel(message: string) {
  return new Promise<ShareAnswer>((resolve) => {
    const panel = showPanel({
      title: 'Share',
      subtitle: 'A phone offers its other apps here.',
      onClose: () => resolve('dismissed'),
    });

    const end = (answer: ShareAnswer) => {
      resolve(answer);
      panel.close();
    };
    // A browser may refuse its clipboard; the text can still be selected by hand.
    async function copy() {
      await navigator.clipboard?.writeText(message).catch(() => {});
      end('shared');
    }

    panel.body.append(
      element('p', STYLES.text, { textContent: message }),
      element('button', STYLES.copy, { textContent: 'Copy', onclick: copy }),
      element('button', STYLES.fail, { textContent: 'Make it fail', onclick: () => end('failed') }),
    );
  });
}
