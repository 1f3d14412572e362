/*
 * Lets choice controls answer the space bar in a browser, and the arrow keys move the choice
 * within a radio group. The handler finds the control meant by the key, then focuses and clicks
 * it, so a key takes the same path as a pointer press.
 */
import type { KeyboardEvent } from 'react';
import type { Role } from 'react-native';

const CHOICES: Role[] = ['checkbox', 'switch', 'radio', 'tab'];
const ARROWS: Record<string, number> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };

/**
 * Wraps at both ends. With three radios, (2 + 1) % 3 is 0, the first, and (0 - 1) % 3 is -1, which
 * at() counts from the end. Outside a group the list is empty and the result undefined.
 */
function findNeighbour(radio: HTMLElement, distance: number) {
  const group = radio.closest('[role="radiogroup"]');
  const radios = [...(group?.querySelectorAll<HTMLElement>('[role="radio"]:not([aria-disabled])') ?? [])];
  return radios.at((radios.indexOf(radio) + distance) % radios.length);
}

function onKeyDown(event: KeyboardEvent<HTMLElement>) {
  const control = event.currentTarget;
  // Keys that bubble up from an element inside the control are left to that element.
  if (event.target !== control) return;
  const distance = control.role === 'radio' && ARROWS[event.key];
  const chosen = event.key === ' ' ? control : distance && findNeighbour(control, distance);
  if (!chosen) return;

  // Must come before the repeat check: a held key then neither scrolls the page nor toggles the
  // control again and again.
  event.preventDefault();
  if (event.repeat) return;
  chosen.focus();
  chosen.click();
}

/** A pressable answers the space bar only as a button, and knows nothing of the arrows in a radio group. */
export function getChoiceKeyProps(role: Role): object | undefined {
  return CHOICES.includes(role) ? { onKeyDown } : undefined;
}
