import { processColor } from 'react-native';

/** Whether white shows better on the colour than ink does. A see-through one counts as light. */
export function isDarkColor(color: string) {
  const argb = processColor(color);
  if (typeof argb !== 'number') return false;
  const channel = (shift: number) => (argb >>> shift) & 0xff;
  return channel(24) > 127 && 0.299 * channel(16) + 0.587 * channel(8) + 0.114 * channel(0) < 128;
}
