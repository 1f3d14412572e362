import type { TextProps } from 'react-native';

/** For a text: hears at every layout what stands on each of its lines. */
export const watchLines = (listener: (lines: string[]) => void): TextProps => ({
  onTextLayout: ({ nativeEvent }) => listener(nativeEvent.lines.map(({ text }) => text)),
});
