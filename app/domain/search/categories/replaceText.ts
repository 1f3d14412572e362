/**
 * Replaces every occurrence, taking `word` literally and never as a pattern.
 */
export const replaceText = (text: string, word: string, replacement: string) =>
  text.split(word).join(replacement);

/** The server says "Homes". */
export const homesAsMansions = (text: string) => replaceText(text, 'Homes', 'Mansions');
