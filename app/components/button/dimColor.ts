import { type ColorValue, processColor } from 'react-native';

const DIMMED_ALPHA = 0x3f;

const hex = (value: number, digits: number) => value.toString(16).toUpperCase().padStart(digits, '0');

/** The colour at a quarter of its strength, in whatever form it is written. */
export function dimColor(color: ColorValue): ColorValue {
  const argb = processColor(color);
  if (typeof argb !== 'number') return color;
  const alpha = Math.round(((argb >>> 24) * DIMMED_ALPHA) / 0xff);
  return `#${hex(argb & 0xffffff, 6)}${hex(alpha, 2).toLowerCase()}`;
}
