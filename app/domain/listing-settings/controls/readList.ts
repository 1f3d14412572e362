/** The values of a multiple choice: a list while it is edited, a text with commas as it is saved. */
export const readList = (value: unknown): string[] =>
  [value ?? '']
    .flat()
    .flatMap((each) => String(each).split(','))
    .map((each) => each.trim())
    .filter(Boolean);
