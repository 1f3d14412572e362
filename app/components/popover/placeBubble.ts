import type { ViewStyle } from 'react-native';

/** A control's left edge and width, in the window. */
export type Anchor = { x: number; width: number };

/**
 * The strip beside an anchor that its bubble may fill: centred on it, or, near an edge of the window, level
 * with the anchor's own edge there. `margin` stays free at both edges.
 */
export function placeBubble({ x, width }: Anchor, windowWidth: number, margin: number): ViewStyle {
  const centre = x + width / 2;
  if (centre < windowWidth / 4) {
    return { left: 0, width: windowWidth - margin - x, alignItems: 'flex-start' };
  }
  if (centre > (windowWidth * 3) / 4) {
    return { right: 0, width: x + width - margin, alignItems: 'flex-end' };
  }
  const reach = Math.min(centre, windowWidth - centre) - margin;
  return { left: centre - reach - x, width: reach * 2, alignItems: 'center' };
}
