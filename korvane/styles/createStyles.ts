/** Merges style records from left to right: a later field wins. */
export function createStyles<Style extends object>(...styles: (Style | false | null | undefined)[]): Style {
  return Object.assign({}, ...styles);
}
