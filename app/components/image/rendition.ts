import { PixelRatio } from 'react-native';
import { appendQuery } from '@/components/utils/appendQuery';

/** What to ask of the image service. None of it sizes the box. */
export type Rendition = {
  /** In points. The box is measured when this is missing. */
  width?: number;
  height?: number;
  /** "min" by default; empty for none. */
  fit?: string | null;
  fill?: string | null;
  /** The aspect ratio, as "16:9". */
  ar?: string | null;
  flip?: string | null;
  /** The focal point, from 0 to 1. */
  fpx?: number | null;
  fpy?: number | null;
  /** Zooms in on the focal point, in place of `fit`. */
  fpz?: number | null;
  /** Asks for one density step more than the screen has. On by default. */
  useDpr?: boolean;
};

export const isImgix = (uri: string) => uri.includes('imgix');

export function renditionUrl(source: string, rendition: Rendition & { width: number }) {
  const { width, height = 0, fit = 'min', fill, ar, flip, fpx, fpy, fpz, useDpr = true } = rendition;
  const optional = {
    fill,
    ar,
    flip,
    'fp-x': fpx,
    'fp-y': fpy,
    ...(fpz ? { 'fp-z': fpz, fit: 'crop', crop: 'focalpoint' } : { fit }),
    dpr: useDpr && PixelRatio.get() + 1,
  };
  const given = Object.entries(optional).flatMap(([name, value]) => (value ? `${name}=${value}` : []));
  return appendQuery(source, [`w=${width}`, `h=${height}`, 'auto=format,compress', ...given].join('&'));
}
