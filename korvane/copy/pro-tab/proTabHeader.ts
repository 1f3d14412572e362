/**
 * Names the Pro page and its tabs in the same words as `header.ts`, but as a copy: neither follows
 * a change to the other.
 */
const header = { title: 'Pro', proTab: 'Hosting', promoteTab: 'Promote' } as const;

export const proTabHeader = { header };
