/**
 * Empty, so on Android WeekStrip spreads no key handlers onto its list.
 */
export const rowKeyProps: object = {};
