/** A number stays on the line of the word before it, as in "June 13". */
export const keepNumbers = (text: string) => text.replace(/ (?=\d)/g, '\u00a0');
