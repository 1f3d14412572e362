import { interpolate } from 'korvane';
import { translations } from './translations';

export type TranslateOptions = Record<string, string | number>;

/** Nothing for an unknown key, so that the caller's own text shows instead. */
export function translate(key: string | undefined, options: TranslateOptions = {}): string | undefined {
  const text = key && translations.get(key);
  return text ? interpolate(text, options) : undefined;
}
