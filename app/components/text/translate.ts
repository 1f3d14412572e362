import { interpolate } from 'korvane';

export type TranslateOptions = Record<string, string | number>;

/** Nothing for an unknown key, so that the caller's own text shows instead. */
export function translate(key: string | undefined, options: TranslateOptions = {}): string | undefined {
  const text = key && translations.get(key);
  return text ? interpolate(text, options) : undefined;
}

/** What a `tx` property can ask for. `{{name}}` is filled from `txOptions`. */
const translations = new Map([
  ['common.back', 'Back'],
  ['common.cancel', 'Cancel'],
  ['common.ok', 'Okay'],
  ['common.step', 'Step {{step}} of {{total}}'],
]);
