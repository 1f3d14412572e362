export const PHONE_REGEX = /(\d{3})(\d{3})(\d{4})/;

/** "+1 (213) 555-0101". Empty for a number without ten digits. */
export function formatPhone(number?: string | null, countryCode?: string | null, withoutCode = false) {
  const [, area, exchange, line] = number?.match(PHONE_REGEX) ?? [];
  if (!line) return '';
  const national = `(${area}) ${exchange}-${line}`;
  return withoutCode ? national : `+${countryCode} ${national}`;
}
