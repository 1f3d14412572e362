import type { LayoutChangeEvent, TextProps } from 'react-native';

/** Tells at every layout whether a text with a limit of lines was cut. */
export const watchCutOff = (listener: (isCutOff: boolean) => void): TextProps => ({
  onLayout({ nativeEvent }: LayoutChangeEvent) {
    const { scrollHeight, clientHeight } = (nativeEvent as unknown as { target: HTMLElement }).target;
    listener(scrollHeight > clientHeight);
  },
});
