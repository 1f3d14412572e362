/**
 * Holds the title of the vibes filter as a literal type.
 */
export const vibesFilter = { title: 'Vibes' } as const;
