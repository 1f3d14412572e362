export const header = { saveAndExit: 'Save and exit' } as const;
