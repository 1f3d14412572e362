/**
 * Names the Pro page and its two tabs.
 */
export const header = { title: 'Pro', proTab: 'Hosting', promoteTab: 'Promote' } as const;
