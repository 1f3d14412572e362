import type { LayoutChangeEvent, TextProps } from 'react-native';

/** For a text with a limit of lines: hears at every layout whether some of it had to go. */
export const watchCutOff = (listener: (isCutOff: boolean) => void): TextProps => ({
  onLayout({ nativeEvent }: LayoutChangeEvent) {
    const { scrollHeight, clientHeight } = (nativeEvent as unknown as { target: HTMLElement }).target;
    listener(scrollHeight > clientHeight);
  },
});
