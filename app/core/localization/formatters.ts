/** Making a formatter costs far more than using it, and lists format while they scroll. */
export function cached<Options, Formatter>(make: (language: string, options: Options) => Formatter) {
  const made = new Map<string, Formatter>();
  return (language: string, options: Options) => {
    const key = language + JSON.stringify(options);
    const formatter = made.get(key) ?? make(language, options);
    made.set(key, formatter);
    return formatter;
  };
}

export const numberFormatter = cached(
  (language, options: Intl.NumberFormatOptions) => new Intl.NumberFormat(language, options),
);

export type DateOptions = Omit<Intl.DateTimeFormatOptions, 'timeStyle'>;

/** The phone's engine may not know `dateStyle`, and then writes mere digits. */
function spellOut(style: DateOptions['dateStyle'], language: string): DateOptions | undefined {
  if (!style) return undefined;
  if (style === 'short') {
    const hasWholeYear = language === 'en-CA' || language === 'en-NZ';
    return { day: 'numeric', month: 'numeric', year: hasWholeYear ? 'numeric' : '2-digit' };
  }
  return {
    weekday: style === 'full' ? 'long' : undefined,
    day: 'numeric',
    month: style === 'medium' ? 'short' : 'long',
    year: 'numeric',
  };
}

export const dateFormatter = cached(
  (language, { dateStyle, ...fields }: DateOptions) =>
    // Phones disagree on Canada's order: Android 14 writes 12/26/2026. All write Sweden's as Canada's should be.
    new Intl.DateTimeFormat(language === 'en-CA' && dateStyle === 'short' ? 'sv-SE' : language, {
      ...spellOut(dateStyle, language),
      ...fields,
    }),
);
