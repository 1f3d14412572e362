/**
 * Narrows a value to a string, also as a callback for `every`.
 */
export const isString = (value: unknown): value is string => typeof value === 'string';
