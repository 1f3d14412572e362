/**
 * Gives the privacy step its heading, and no description.
 */
export const privacy = { title: 'How private is your space?' } as const;
