export const DateTimeFormats = {
  /** A 12-hour clock, whatever the name says. */
  HOUR_24: 'h:mm a',
  DAY_DATE_FULL: 'cccc, LLLL dd, yyyy',
  /** How the server writes an instant, in UTC. */
  DATE_TIME: 'yyyy-MM-dd HH:mm:ss',
  MONTH_DAY_FULL: 'MMMM dd, yyyy',
  DATE: 'yyyy-MM-dd',
  TIME: 'HH:mm:ss',
} as const;
