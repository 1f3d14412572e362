/**
 * Lets whoever holds it open and close a modal imperatively.
 */
export type SeasonalModalHandle = { present(): void; dismiss(): void };
