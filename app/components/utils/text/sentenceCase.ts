/**
 * Makes the first letter a capital and the rest small, so "BBQ area" becomes "Bbq area".
 */
export const sentenceCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
