/** Calling codes without the "+". Sign-in splits a key at its capitals for a label, so users read them. */
export const PhoneCountryCodes = { UnitedStates: '1', Australia: '61' } as const;
export type PhoneCountryCodes = (typeof PhoneCountryCodes)[keyof typeof PhoneCountryCodes];
