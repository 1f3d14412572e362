import type { KeyboardEvent } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';
import type { ThumbControl } from './ThumbControl';

const STRIDES_A_PAGE = 10;

/** The browser keeps upright swipes for scrolling and leaves sideways ones to the slider. */
export const trackInputStyle = { touchAction: 'pan-y', userSelect: 'none', cursor: 'pointer' } as ViewStyle;

/** Whether a track with one thumb has the input props, in place of the thumb. */
export const TRACK_IS_INPUT: boolean = false;

/** Waits until the thumb is let go of: if a dialog around the slider lost the focus meanwhile, the drag would end. */
function takeFocus(thumb: HTMLElement | null) {
  if (thumb) window.addEventListener('pointerup', () => thumb.focus({ preventScroll: true }), { once: true });
}

export function getThumbInputProps({
  value,
  text,
  minimumValue,
  maximumValue,
  stride,
  held,
  moveTo,
}: ThumbControl) {
  const targets: Record<string, number> = {
    ArrowRight: value + stride,
    ArrowUp: value + stride,
    ArrowLeft: value - stride,
    ArrowDown: value - stride,
    PageUp: value + stride * STRIDES_A_PAGE,
    PageDown: value - stride * STRIDES_A_PAGE,
    Home: minimumValue,
    End: maximumValue,
  };

  return {
    role: 'slider',
    tabIndex: 0,
    // The arrows carry on where a drag has left off.
    ref: held ? takeFocus : undefined,
    'aria-valuemin': minimumValue,
    'aria-valuemax': maximumValue,
    'aria-valuenow': value,
    'aria-valuetext': text,
    onKeyDown: (event: KeyboardEvent) => {
      const target = targets[event.key];
      if (target === undefined) return;
      event.preventDefault();
      moveTo(target);
    },
  } as ViewProps;
}
