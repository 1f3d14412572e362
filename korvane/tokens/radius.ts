/**
 * Names the corner radii, where `full` is far beyond half of any usual side and so gives round
 * ends.
 */
export const radius = { sm: 8, md: 12, lg: 20, xl: 28, full: 9999 } as const;
