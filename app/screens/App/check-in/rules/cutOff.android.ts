import type { TextProps } from 'react-native';

/** More letters than fit on a line: Android counts all the text that found no place to the last line. */
const FULL_LINE = 50;

// Cut between two short paragraphs, the last line is short as well.
const isCut = (line = '') => /(…|\.{3})$/.test(line.trim()) || line.length > FULL_LINE;

/** Tells at every layout whether a text with a limit of lines was cut. */
export const watchCutOff = (listener: (isCutOff: boolean) => void): TextProps => ({
  onTextLayout: ({ nativeEvent: { lines } }) => listener(isCut(lines.at(-1)?.text)),
});
