/** The house rules that the app knows by name. */
export const ruleIds = { smoking: '8', alcohol: '10', parties: '6' } as const;
