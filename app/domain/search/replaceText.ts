/** Search shows "Homes" as "Mansions" through this. */
export const replaceText = (text: string, word: string, replacement: string) =>
  text.split(word).join(replacement);
