import { type FocusEvent, type KeyboardEvent, useId, useRef, type WheelEvent } from 'react';
import type { ViewProps } from 'react-native';
import type { UseWheelInput } from './WheelControl';

const ROWS_A_PAGE = 5;
/** Less than one notch of a mouse wheel. A trackpad gets there in many small moves. */
const SCROLL_A_ROW = 40;

export const useWheelInput: UseWheelInput = ({ texts, row, moveTo, spinBy }) => {
  const id = useId();
  const scrolled = useRef(0);

  const targets: Record<string, number> = {
    ArrowDown: row + 1,
    ArrowUp: row - 1,
    PageDown: row + ROWS_A_PAGE,
    PageUp: row - ROWS_A_PAGE,
    Home: 0,
    End: texts.length - 1,
  };

  const wheelProps = {
    role: 'listbox',
    tabIndex: 0,
    'aria-activedescendant': `${id}-${row}`,
    // What is merely hidden, a browser may still scroll to.
    style: { overflow: 'clip' },
    // A clicked row hands the focus on, so that the keys carry on from there.
    onFocus: (event: FocusEvent<HTMLElement>) => event.currentTarget.focus({ preventScroll: true }),
    onKeyDown: (event: KeyboardEvent) => {
      const target = targets[event.key];
      if (target === undefined) return;
      event.preventDefault();
      moveTo(target);
    },
    onWheel: ({ deltaY }: WheelEvent) => {
      scrolled.current += deltaY;
      if (Math.abs(scrolled.current) < SCROLL_A_ROW) return;
      spinBy(Math.sign(scrolled.current));
      scrolled.current = 0;
    },
  };

  return {
    // React Native's types know none of the browser's events.
    wheelProps: wheelProps as unknown as ViewProps,
    getRowProps: (index) => ({
      id: `${id}-${index}`,
      role: 'option',
      tabIndex: -1,
      'aria-selected': index === row,
    }),
  };
};
