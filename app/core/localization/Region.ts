/**
 * Defines the known regions and a guard that accepts only their upper-case codes.
 */
export const Region = { US: 'US', CA: 'CA', AU: 'AU', NZ: 'NZ' } as const;
export type Region = keyof typeof Region;

export const isRegion = (value: unknown): value is Region => Object.values<unknown>(Region).includes(value);
