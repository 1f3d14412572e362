/** The spacing steps, in points. */
export const presets = { 0: 0, 1: 4, 2: 8, 3: 16, 4: 24, 5: 32, 6: 48, 7: 64 } as const;

export type SpacingStep = keyof typeof presets;
