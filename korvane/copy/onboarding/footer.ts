export const footer = { back: 'Back', continue: 'Continue' } as const;
