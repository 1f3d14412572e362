import type { TextProps } from 'react-native';

/** Longer than a line can be: the last one holds all that found no place. */
const FULL_LINE = 50;

// Cut between two short paragraphs, the last line is short as well.
const isCut = (line = '') => /(…|\.{3})$/.test(line.trim()) || line.length > FULL_LINE;

/** For a text with a limit of lines: hears at every layout whether some of it had to go. */
export const watchCutOff = (listener: (isCutOff: boolean) => void): TextProps => ({
  onTextLayout: ({ nativeEvent: { lines } }) => listener(isCut(lines.at(-1)?.text)),
});
