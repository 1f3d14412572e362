const OVERRIDES = /[\u202a-\u202e\u2066-\u2069]/g;

/** Without what turns the reading direction, by which a foreign link or a name can pass for another. */
export const withoutOverrides = (text: string) => text.replace(OVERRIDES, '');
