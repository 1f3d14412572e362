import { backButton } from '@/platform/backButton';
import { element } from '@/platform/element';

type Panel = {
  /** A column below the title for the caller to fill; it scrolls when the window is too low. */
  body: HTMLElement;
  close(): void;
};

type Options = {
  title: string;
  /** A quiet line under the title: the place to say that this is a simulation. */
  subtitle?: string;
  /** Called once, however the panel was closed. */
  onClose?(): void;
};

const FOCUSABLE = ':is(a[href], button, input, select, textarea, [tabindex="0"]):not(:disabled)';

// The panel belongs to the make-believe phone, not to the app, so it does without the app's tokens.
const STYLES = {
  veil: `box-sizing: border-box; width: 100%; height: 100%; max-width: none; max-height: none; margin: 0;
    padding: 12px; border: 0; display: flex; align-items: center; justify-content: center; overflow: hidden;
    background: #0b355866; outline: none`,
  card: `display: flex; flex-direction: column; width: 100%; max-width: 420px; max-height: 100%;
    overflow: hidden; border-radius: 28px; background: #fff; box-shadow: 0 12px 40px #0b355847;
    font: 16px/22px proxima-regular, system-ui; color: #12283a; outline: none`,
  header: 'display: flex; align-items: flex-start; gap: 8px; padding: 14px 14px 8px 24px',
  words: 'flex: 1; min-width: 0; padding-top: 9px',
  title: 'margin: 0; font: 20px/26px proxima-extrabold, system-ui',
  subtitle: 'margin: 2px 0 0; font-size: 14px; line-height: 19px; color: #465f74',
  close: `flex: none; width: 44px; height: 44px; padding: 0; border: 0; border-radius: 22px; background: #eef4f9;
    font: 26px/44px proxima-regular, system-ui; color: #12283a; cursor: pointer`,
  body: 'display: flex; flex-direction: column; gap: 8px; min-height: 0; padding: 8px 24px 24px; overflow-y: auto',
};

/** Stands for a vendor's own dialog in the browser. Its button, Escape, the veil and the back button close it. */
export function showPanel({ title, subtitle, onClose }: Options): Panel {
  const opener = document.activeElement as HTMLElement | null;
  const body = element('div', STYLES.body);
  const card = element('div', STYLES.card, { tabIndex: -1 }, [
    element('div', STYLES.header, {}, [
      element('div', STYLES.words, {}, [
        element('h2', STYLES.title, { textContent: title }),
        element('p', STYLES.subtitle, { textContent: subtitle, hidden: !subtitle }),
      ]),
      element('button', STYLES.close, { textContent: '×', ariaLabel: 'Close', onclick: close }),
    ]),
    body,
  ]);
  const dialog = element('dialog', STYLES.veil, { ariaLabel: title, onclose: close }, [card]);

  // The second half of a double click on the app's button lands on the veil.
  dialog.onclick = ({ target, detail }) => {
    if (target === dialog && detail < 2) close();
  };
  // No key may reach the app's own modals. They close when Escape is let go, so this one waits for that too.
  dialog.onkeydown = (event) => {
    event.stopPropagation();
    if (event.key === 'Escape') event.preventDefault();
    if (event.key === 'Tab') wrapFocus(card, event);
  };
  dialog.onkeyup = (event) => {
    event.stopPropagation();
    if (event.key === 'Escape') close();
  };

  // The newest listener hears the button first, and the press that opens a panel may also raise a loader.
  let stopListening = () => {};
  const frame = requestAnimationFrame(() => {
    stopListening = backButton.onPress(() => {
      close();
      return true;
    });
  });

  function close() {
    if (!dialog.isConnected) return;
    cancelAnimationFrame(frame);
    stopListening();
    dialog.close();
    dialog.remove();
    onClose?.();
    // A loader that goes with the panel takes the focus with it.
    requestAnimationFrame(() => document.activeElement === document.body && opener?.focus());
  }

  document.body.append(dialog);
  dialog.showModal();
  card.focus();
  if (!matchMedia('(prefers-reduced-motion: reduce)').matches) {
    const timing = { duration: 280, easing: 'cubic-bezier(.2, 0, 0, 1)' };
    dialog.animate({ opacity: [0, 1] }, timing);
    card.animate({ transform: ['translateY(24px)', 'none'] }, timing);
  }
  return { body, close };
}

/** Left to itself, Tab goes on from the last control to whatever surrounds the page. */
function wrapFocus(card: HTMLElement, event: KeyboardEvent) {
  const controls = [...card.querySelectorAll<HTMLElement>(FOCUSABLE)];
  if (event.shiftKey) controls.reverse();
  if (event.target !== controls.at(-1) && event.target !== card) return;
  event.preventDefault();
  controls[0]?.focus();
}
