/**
 * Holds the title of the must-haves filter as a literal type.
 */
export const mustHavesFilter = { title: 'Must haves' } as const;
