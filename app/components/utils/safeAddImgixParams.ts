import { PixelRatio } from 'react-native';
import { appendQuery } from './appendQuery';

/** Asks the image service for a rendition, one density step sharper than the screen. Other addresses stay. */
export function safeAddImgixParams<Url extends string | null | undefined>(url: Url, params?: string | null) {
  return url?.includes('imgix') && params ? appendQuery(url, `${params}&dpr=${PixelRatio.get() + 1}`) : url;
}
