/** "CalendarXTwoTone", "CALENDAR_X" and "calendar x 2" all become words in small letters, joined by hyphens. */
export const toKebabCase = (text: string) =>
  (text.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? []).join('-').toLowerCase();
