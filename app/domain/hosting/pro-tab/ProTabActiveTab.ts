/** The tabs inside the host's pro tab. */
export const ProTabActiveTab = { Fans: 'fans', Marketing: 'marketing' } as const;
export type ProTabActiveTab = (typeof ProTabActiveTab)[keyof typeof ProTabActiveTab];
