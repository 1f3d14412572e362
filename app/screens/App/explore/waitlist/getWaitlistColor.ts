import { colors } from 'korvane';
import { processColor } from 'react-native';
import type { SpaceType } from '@/domain/search/categories/categories';

/** White stands out 4.5 to 1 from anything darker. */
const MAX_LUMINANCE = 1.05 / 4.5 - 0.05;

/** The space type's colour, deepened as far as it takes to write on it in white, or with it on white. */
export function getWaitlistColor({ color }: Pick<SpaceType, 'color'>): string {
  const argb = color && processColor(color);
  if (typeof argb !== 'number') return colors['accent-500'];

  let channels = [16, 8, 0].map((shift) => (argb >> shift) & 255);
  while (luminance(channels) > MAX_LUMINANCE)
    channels = channels.map((channel) => Math.floor(channel * 0.97));
  return `rgb(${channels.join(', ')})`;
}

function luminance(channels: number[]) {
  const [red = 0, green = 0, blue = 0] = channels
    .map((channel) => channel / 255)
    .map((share) => (share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}
