/**
 * A name that ends in a small "s" takes only the apostrophe: "James'", but "Maya's".
 */
export const toPossesive = (name: string) => (name.endsWith('s') ? `${name}'` : `${name}'s`);
