import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import type { UseDialogFocus } from './DialogFocus';

const openDialogs: HTMLElement[] = [];

export const useDialogFocus: UseDialogFocus = (ref, { isOpen, isHidden, onEscape }) => {
  const handleEscape = useEffectEvent(() => onEscape?.());

  useLayoutEffect(() => {
    const dialog = ref.current as unknown as HTMLElement;
    forbidScrollingAround(dialog);
    ignoreClicksAfterDrags(withFooter(dialog));
  }, [ref]);

  useEffect(() => {
    (ref.current as unknown as HTMLElement).toggleAttribute('inert', isHidden);
  }, [ref, isHidden]);

  useEffect(() => {
    if (!isOpen) return;
    const dialog = ref.current as unknown as HTMLElement;
    const opener = document.activeElement as HTMLElement | null;

    const handleKey = (event: KeyboardEvent) => {
      if (topDialog() !== dialog || isUnderModal(dialog)) return;
      if (event.key === 'Escape') handleEscape();
      if (event.key === 'Tab') keepTabInside(dialog, event);
    };

    openDialogs.push(dialog);
    // While capturing, because text fields keep their keys to themselves.
    document.addEventListener('keydown', handleKey, true);
    // The sheet is still below the edge, and a browser would scroll the app to reach it.
    if (!dialog.contains(opener)) dialog.focus({ preventScroll: true });

    return () => {
      openDialogs.splice(openDialogs.indexOf(dialog), 1);
      document.removeEventListener('keydown', handleKey, true);
      const focused = document.activeElement;
      if (focused === document.body || withFooter(dialog).contains(focused))
        opener?.focus({ preventScroll: true });
    };
  }, [ref, isOpen]);

  return { tabIndex: -1 };
};

/** To reach a focused field, a browser scrolls even the boxes that only clip the sheet, and leaves it adrift. */
function forbidScrollingAround(dialog: HTMLElement) {
  for (let box = dialog.parentElement; box; box = box.parentElement) {
    if (box.style.overflowY !== 'hidden') continue;
    box.scrollTop = 0;
    box.style.overflow = 'clip';
  }
}

const DRAG_DISTANCE = 16;

/** A dragged sheet stays under the mouse, so letting go would press the control by which it was held. */
function ignoreClicksAfterDrags(dialog: HTMLElement) {
  let startY = 0;
  const noteStart = (event: PointerEvent) => {
    startY = event.clientY;
  };
  const dropIfDragged = (event: MouseEvent) => {
    const isByPointer = event.detail > 0;
    if (isByPointer && Math.abs(event.clientY - startY) > DRAG_DISTANCE) event.stopPropagation();
  };
  dialog.addEventListener('pointerdown', noteStart, true);
  dialog.addEventListener('click', dropIfDragged, true);
}

/** The library draws a sheet's footer beside its content. */
const withFooter = (dialog: HTMLElement) => dialog.parentElement ?? dialog;

/** A sheet on a screen that another screen has covered is open, but not drawn. */
const topDialog = () => openDialogs.findLast((dialog) => dialog.offsetParent !== null);

/** Modals and alerts are drawn outside the app's root, above every sheet. */
function isUnderModal(dialog: HTMLElement) {
  const app = dialog.closest('body > *');
  return [...document.querySelectorAll('[aria-modal="true"]')].some((other) => !app?.contains(other));
}

const TAB_STOPS = 'a[href], button, input, select, textarea, [tabindex]';

function keepTabInside(dialog: HTMLElement, event: KeyboardEvent) {
  const sheet = withFooter(dialog);
  const stops = [...sheet.querySelectorAll<HTMLElement>(TAB_STOPS)].filter(
    (stop) => stop.tabIndex >= 0 && stop.offsetParent !== null && !stop.matches(':disabled'),
  );
  if (event.shiftKey) stops.reverse();
  const focused = document.activeElement;
  if (focused !== stops.at(-1) && focused !== dialog && sheet.contains(focused)) return;
  event.preventDefault();
  stops[0]?.focus();
}
