/** A number stays on the line of the word before it, as in "June 13 at 6 PM". */
export const keepNumbers = (text: string) => text.replace(/ (?=\d|[AP]M\b)/g, '\u00a0');
